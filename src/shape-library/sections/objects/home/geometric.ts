// Things of a home, of straight edges.
import { each, fused, half, k, octagon, type Piece, paned, row } from '../../../drawing'

/**
 * Takes two opposite corners, with y negative above the ground line at 0, so the smaller y is the
 * top edge.
 */
const rectangle = (x0: number, y0: number, x1: number, y1: number): Piece =>
  k`${x0} ${y0}, ${x1} ${y0}, ${x1} ${y1}, ${x0} ${y1}`.cornered()
export const homeHeart = () =>
  paned(
    k`0 -118, 26 -96, 26 -112, 38 -112, 38 -86, 56 -70, 46 -70, 46 0, -46 0, -46 -70, -56 -70`,
    k`0 -70, 6 -78, 13 -78, 16 -71, 13 -62, 0 -50, -13 -62, -16 -71, -13 -78, -6 -78`,
    rectangle(-10, -38, 10, -6),
  )

/**
 * The key is built lying flat, since the shaft and its teeth are then plain upright rectangles.
 * The bow is pierced after the parts are fused, and the turn by -38 comes last so that the hole
 * moves with the rest.
 */
export const skeletonKey = () =>
  fused(
    octagon(24).at(-40, 0),
    rectangle(-20, -5, 60, 5),
    rectangle(-13, -9, -6, 9),
    rectangle(34, 0, 42, 19),
    rectangle(50, 0, 60, 23),
  )
    .straight()
    .holed(octagon(13).at(-40, 0))
    .turned(-38)

export const tableLamp = () => [
  k`-22 -118, 22 -118, 42 -72, -42 -72`.straight(),
  half`0 -68, 4 -68, 4 -58, 17 -44, 17 -30, 6 -14, 0 -14`.straight(),
  half`0 -10.6, 14 -10.6, 24 -5, 24 0, 0 0`.straight(),
]

/**
 * Each row is x, height and lean. For -26, 92, -8 the foot spans -32 to -20 at y -44, the
 * shoulders -39 to -29 at -74, and the tip stands at -34, -92. Feet end at -44 and the rim starts
 * at -40, which keeps 4 clear between them.
 */
export const snakePlant = () => [
  each(
    [
      [-26, 92, -8],
      [-12, 116, -3],
      [2, 124, 2],
      [16, 108, 5],
      [30, 86, 9],
    ],
    ([x, height, lean]) =>
      k`${x - 6} -44, ${x + lean - 5} ${18 - height}, ${x + lean} ${-height}, ${x + lean + 5} ${18 - height}, ${x + 6} -44`.straight(),
  ),
  rectangle(-38, -40, 38, -32).straight(),
  k`-34 -29, 34 -29, 26 0, -26 0`.straight(),
]

export const wallClock = () => [
  octagon(58).holed(octagon(48)).straight(),
  paned(
    octagon(43),
    [0, 90, 180, 270].map((degrees) => rectangle(27, -2.4, 35, 2.4).turned(degrees)),
    k`-3 3, -3 -22, 0 -26, 3 -22, 3 -3, 20 -3, 24 0, 20 3`,
  ),
]

export const shutters = () => {
  // Slats start at -100 and step by 15; the sixth ends at -16.6, still inside the shutter's lower
  // edge at -12.
  const louvres = (x: number) =>
    Array.from({ length: 6 }, (_, i) => k`0 0, 18 4, 18 8.4, 0 4.4`.at(x, -100 + 15 * i))
  // Panes are 19.4 wide and repeat at 24.6, so the upright bar between them is 5.2 wide.
  const panes = [-102, -57].flatMap((y) => row(2, 24.6, rectangle(-22, y, -2.6, y + 39)))
  return [
    rectangle(-62, -108, -32, -12).holed(louvres(-56)).straight(),
    rectangle(-28, -108, 28, -12).holed(panes).straight(),
    rectangle(32, -108, 62, -12).holed(louvres(38)).straight(),
    rectangle(-34, -8, 34, 0).straight(),
  ]
}
