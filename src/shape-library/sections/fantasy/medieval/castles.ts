// Castles and what stands before them. They stand on the line y = 0.
import { box, disc, dot, fused, k, type Piece, slot, stroke, taper } from '../../../drawing'
import { archway, battlement } from '../../../kits/castles'

/**
 * One outline, run from left to right along the battlements and closed along the ground.
 * Neighbouring stretches share their x values (-48, -22, 22, 48), so a wall that is moved has to
 * be changed in both. The steps between the heights -54, -34 and -86 become the upright walls.
 */
export const keep = (): Piece =>
  k`${battlement(-70, -48, -54, 2, 6)}, ${battlement(-48, -22, -34, 3, 5)}, ${battlement(-22, 22, -86, 4, 6)},
    ${battlement(22, 48, -34, 3, 5)}, ${battlement(48, 70, -54, 2, 6)}, 70 0 c, -70 0 c`.holed(
    archway(0, -3, 9, 26),
    archway(0, -58, 3.8, 14),
  )

/** Its drawbridge is down, its portcullis half raised. */
export const gatehouse = (): Piece[] => {
  // The bars stand 6.6 apart, and the panes are centred midway between them. A bar is 3 wide and a
  // pane 3.6, which add up to the 6.6: the bar at -3.3 ends at -1.8, just where the middle pane
  // begins.
  const bars = [-9.9, -3.3, 3.3, 9.9]
  // The outline goes along its lower edge from right to left, so the bars are taken in reverse and
  // each spike lists its right shoulder first. The outer shoulders, 9.9 + 1.5 = 11.4, meet the
  // sides of the portcullis. The spread makes a copy because reverse works in place.
  const spikes = [...bars].reverse().map((x) => k`${x + 1.5} -18.4 c, ${x} -13.6 c, ${x - 1.5} -18.4 c`)
  const panes = [-6.6, 0, 6.6].flatMap((x) =>
    [-29.8, -23.2].map((y) => box(x - 1.8, y - 1.8, x + 1.8, y + 1.8)),
  )
  const slit = (x: number, y: number) => slot(k`${x} ${y}, ${x} ${y + 8}`, 3.2)
  // About the towers at x -41 and 41 this spans 23 to 59 on each side, 3 beyond the tower walls at
  // 26 and 56.
  const parapet = (x: number) => battlement(x - 18, x + 18, -90, 3, 7)
  // The portcullis is a piece of its own that hangs in the gateway cut from the first one; its
  // sides at 11.4 keep clear of the gateway's 14. The drawbridge belongs to the first outline: it
  // leaves the ground line at x 14 on both sides and widens to 22 at y 22, below that line.
  return [
    k`${parapet(-41)}, -23 -82 c, -26 -78 c, ${battlement(-26, 26, -64, 4, 6)}, 26 -78 c, 23 -82 c, ${parapet(41)},
      59 -82 c, 56 -78 c, 56 0 c, 14 0 c, 22 22 c, -22 22 c, -14 0 c, -56 0 c, -56 -78 c, -59 -82 c`.holed(
      archway(0, -3, 14, 38),
      [-41, 41].flatMap((x) => [slit(x, -60), slit(x, -30)]),
    ),
    k`-11.4 -27.5, -8.2 -34.6, 0 -38.2, 8.2 -34.6, 11.4 -27.5, 11.4 -18.4 c, ${spikes.flatMap(({ nodes }) => nodes)},
      -11.4 -18.4 c`.holed(panes),
  ]
}

/**
 * The parts have to overlap to become one piece. The pole starts at y -116, 6 below the roof's tip
 * at -122, where the roof is already 6 wide and covers the pole's square end. The knob sits over
 * its upper end, and the banner begins on its axis at x 0.
 */
export const towerAndBanner = (): Piece =>
  fused(
    k`-19 0 c, -16 -12 c, -16 -80 c, -21 -80 c, 0 -122 c, 21 -80 c, 16 -80 c, 16 -12 c, 19 0 c`,
    stroke(3.2, k`0 -116, 0 -147`, 'butt'),
    dot(0, -148, 3.2),
    k`0 -144 c, 14 -147, 28 -141, 50 -145 c, 43 -138 c, 51 -131 c, 30 -129, 15 -135, 0 -132 c`,
  ).holed(archway(0, -3, 6, 18), archway(0, -56, 3.6, 12), slot(k`0 -36, 0 -28`, 2.8))

/** Cocked: its long end with the sling is up, the counterweight hangs at the right. */
export const trebuchet = (): Piece =>
  fused(
    stroke(7, k`-48 -12, 50 -12`, 'butt'),
    [-38, 40].map((x) => disc(9, 24).at(x, -8)),
    stroke(taper(7, 6), k`-26 -12, 0 -82`),
    stroke(taper(7, 6), k`16 -12, 0 -82`),
    stroke(5, k`-17 -34, 10 -34`, 'butt'),
    stroke(taper(5, 8.4), k`-56 -122, 28 -62`),
    k`15 -62 c, 46 -62 c, 42 -30 c, 19 -30 c`,
    stroke(3.6, k`-56 -122, -64 -112, -64 -98`),
    disc(7.4).at(-64, -93),
  ).holed(
    slot(k`20 -46, 40 -46`, 2.8),
    [-38, 40].map((x) => dot(x, -8, 2.8)),
  )

/** In its sconce on the wall. */
export const wallTorch = (): Piece =>
  fused(
    stroke(taper(5, 8.4), k`9 -16, 9 -64`, 'round', 'butt'),
    k`2 -62 c, 16 -62 c, 20 -76 c, -2 -76 c`,
    k`-1 -74 c, -7 -82, -7 -91, -2 -100 c, 1 -96, 3 -94, 4 -93, 3 -102, 8 -110, 12 -116 c, 13 -107, 17 -101, 19 -94,
      21 -97, 21 -101 c, 27 -91, 25 -81, 19 -74 c`,
    stroke(5, k`1.5 -46, 16.5 -46`, 'butt'),
    stroke(5, k`-18 -46, 6 -46`, 'butt'),
    stroke(4.4, k`-18 -24, 5 -43`, 'butt'),
    box(-26, -58, -17, -14, 1.5),
  ).holed(
    dot(-21.5, -52, 1.9),
    dot(-21.5, -20, 1.9),
    slot(k`3 -69, 15 -69`, 2.4),
    k`10 -98 c, 13 -91, 14 -85, 10 -81, 6 -85, 7 -91`,
  )
