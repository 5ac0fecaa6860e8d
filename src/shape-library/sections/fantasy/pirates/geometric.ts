// A pirate's things of straight edges.
import { box, fused, k, type Piece, paned, stroke } from '../../../drawing'

export const ship = () => [
  paned(
    k`-52 -24, 52 -24, 40 -4, -40 -4`,
    [-28, 12].map((x) => box(x, -18, x + 16, -12)),
  ),
  k`-4 -106, -4 -30, -40 -30`.straight(),
  k`4 -112, 16 -112, 16 -104, 8 -104, 46 -30, 4 -30`.straight(),
]

export const chest = () => [
  box(-44, -40, 44, 0)
    .straight()
    .holed(box(-34, -34, -24, -6), box(24, -34, 34, -6), box(-5, -30, 5, -16)),
  paned(
    k`-44 -45, -44 -58, -30 -70, 30 -70, 44 -58, 44 -45`,
    k`-34 -50, -34 -59, -26 -65, -24 -65, -24 -50`,
    k`34 -50, 34 -59, 26 -65, 24 -65, 24 -50`,
  ),
]

/**
 * The two sabres are fused before they are cut, so their crossing is one hole and not two that
 * overlap.
 */
export const flag = () => [
  k`4 -100, 88 -100, 74 -74, 88 -48, 4 -48`
    .straight()
    .holed(fused(stroke(4.6, k`21 -89, 55 -59`, 'butt'), stroke(4.6, k`21 -59, 55 -89`, 'butt')).straight()),
  k`-2.5 0, -2.5 -104, -5.1 -104, 0 -114, 5.1 -104, 2.5 -104, 2.5 0`.at(-4, 0).straight(),
]

export const spyglass = () => {
  const profile = k`0 -6, 4 -6, 4 -4, 12 -4, 12 -6.5, 42 -6.5, 42 -9, 74 -9, 74 -11.5, 108 -11.5, 108 -14,
    120 -14`
  // The tube is drawn from x 0 to 120, so it is moved back by 60 first and then tilts about its
  // middle.
  const held = (piece: Piece) => piece.at(-60, 0).at(0, -40, -18)
  // Each pair is an x and half a height, kept 3.1 to 3.5 inside the tube's own edge: at x 32 the
  // tube reaches 6.5 and the window 3.4.
  const windows = [
    [32, 3.4],
    [62, 5.6],
    [80, 8],
    [98, 8],
  ].map(([x, reach]) => box(x - 1.8, -reach, x + 1.8, reach))
  return held(k`${profile}, ${profile.flipped()}`.holed(windows)).straight()
}
