// Spring in straight edges.
import { blunted, both, fused, k, type Piece, placed, stacked, strip } from '../../../drawing'

/**
 * Builds a new shape from the blunted corners alone, so holes in the shape passed in are not
 * carried over.
 */
const pane = (corners: Piece): Piece => k`${blunted(corners.nodes)}`

export const tulip = (): Piece[] => {
  const leaf = k`4 -2, 30 -30, 40 -66, 16 -44, 4 -22`
  // Stem and leaves sit outside the stacking, so their spacing is in the numbers: the head ends at
  // y -72 and the stem starts at -68, and the leaf's foot at 4 + 3 = 7 clears the stem's edge at
  // 3.2 by 3.8.
  return [
    ...stacked(
      [
        ...both(k`2 -74, 18 -80, 32 -98, 30 -134, 8 -112, 2 -100`.cornered()),
        k`0 -128, 14 -106, 12 -84, 0 -72, -12 -84, -14 -106`.cornered(),
      ],
      { gap: 3.2 },
    ),
    k`-3.2 -68, 3.2 -68, 3.2 0, -3.2 0`.straight(),
    ...both(leaf.at(3, 0)).map((piece) => piece.straight()),
  ]
}

export const umbrella = (): Piece[] => {
  // Drawn for the right side and mirrored for the left, so both windows change together.
  const panel = pane(k`8 -104, 42 -90, 52 -75, 19.5 -80`)
  return [
    k`0 -116, 44 -98, 62 -66, 41 -74, 21 -66, 3.2 -74, 3.2 -10, -1 -1, -12 -1, -17 -8, -17 -15, -11.6 -15, -11.6 -9.6,
      -8 -7, -3.2 -12, -3.2 -74, -21 -66, -41 -74, -62 -66, -44 -98`
      .straight()
      .holed(panel, panel.mirrored(), pane(k`0 -106, 11 -80, -11 -80`)),
    ...placed(k`0 -7, 3.4 0, 0 4.6, -3.4 0`.straight(), k`48 -38, 36 -14, 58 -6`),
  ]
}

export const wateringCan = (): Piece =>
  fused(
    k`-26 0, 22 0, 16 -44, -20 -44`.cornered(),
    k`16 -8, 42 -40, 36 -46, 54 -54, 58 -40, 49 -36, 20 0`.cornered(),
    strip(5.4, k`-20 -38, -44 -38, -46 -18, -26 -8`).cornered(),
    strip(5.4, k`-16 -42, -8 -58, 6 -58, 13 -42`).cornered(),
  ).holed(strip(3.2, k`-15 -32, 12 -32`).straight(), k`-4 -24, 4 -10, -12 -10`.straight())
