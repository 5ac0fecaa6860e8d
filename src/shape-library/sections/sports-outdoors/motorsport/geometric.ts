/*
 * Builds five emblems from straight-edged and faceted shapes, most of them with paned, which takes
 * the outline first and the inner shapes after it. Where a pattern repeats, as with lamps, flag
 * squares or teeth, positions are computed from an index or an angle.
 */
import { behind, box, each, k, ngon, type Piece, paned, spot } from '../../../drawing'
import { facetedDisc } from '../../../kits/motifs'

/** Five lamps under a chequered beam. */
export const geoStartLights = () => [
  paned(
    k`-66 -116, 66 -116, 66 0, 58 0, 58 -92, -58 -92, -58 0, -66 0`,
    Array.from({ length: 14 }, (_, i) => {
      // Fourteen squares, 8 apart and 6.8 wide, run from x = -52 to 52. Even ones take the upper
      // row and odd ones the lower, which gives the chequered pattern.
      const x = 8 * i - 52
      return box(x - 3.4, i % 2 ? -104 : -111.6, x + 3.4, i % 2 ? -96.8 : -104.4)
    }),
  ),
  ...each([-43, -21.5, 0, 21.5, 43], (x) => paned(box(x - 9, -88, x + 9, -62), ngon(8, 6, 22.5).at(x, -75))),
]

export const geoHelmet = (): Piece[] => [
  paned(
    k`-46 10, -56 -8, -58 -30, -52 -50, -38 -66, -18 -76, 6 -77, 28 -70, 44 -56, 50 -42, 6 -42, -4 -34, -4 -18,
      6 -8, 54 -4, 56 12, 46 28, 30 34, 12 34, -8 22, -30 18`,
    k`-44 -38, -36 -52, -22 -62, -20 -57, -32 -48, -39 -35`,
    ngon(8, 5, 22.5).at(-20, -26),
    k`26 8, 42 9, 42 13, 25 12`,
    k`24 17, 39 18, 38 22, 22 21`,
  ),
  paned(k`9 -38, 51 -38, 58 -24, 57 -8, 8 -12, 0 -19, 0 -32`, k`38 -33, 43 -33, 34 -15, 29 -15`),
]

/**
 * Placing the centre at -radius rests the wheel on y = 0, whatever its size.
 */
const geoWheel = (x: number, radius: number): Piece =>
  paned(facetedDisc(radius), facetedDisc(0.36 * radius, 10)).at(x, -radius)

export const geoCar = (): Piece[] => {
  const wheels = [geoWheel(-42, 16), geoWheel(48, 14.4)]
  const body =
    k`-74 -46, -50 -46, -50 -38, -57 -38, -56 -31, -36 -32, -22 -44, -9 -44, -3 -33, 4 -31, 10 -36, 15 -36,
      18 -30, 42 -26, 64 -18, 82 -9, 82 -3, -64 -5, -66 -30, -65 -38, -74 -38`.straight()
  // The pieces that come out of behind are made straight again, so that they keep the faceted look
  // of the body.
  return [...wheels, ...behind(body, wheels, { gap: 3, least: 30 }).map((piece) => piece.straight())]
}

/**
 * The cloth slopes down by 2 for each column: the square at column 2, row 0 lands at (-8, -100),
 * not at -104.
 */
export const geoFlag = () => [
  k`-50 2, -50 -110, -54 -110, -47.8 -122, -41.6 -110, -45.6 -110, -45.6 2`.straight(),
  ...Array.from({ length: 20 }, (_, i) => [Math.floor(i / 4), i % 4])
    .filter(([column, row]) => (column + row) % 2 === 0)
    .map(([column, row]) =>
      k`1.2 1.2, 15.8 1.6, 15.8 15.4, 1.2 13.8`
        .straight()
        .at(-42 + 17 * column, -104 + 15 * row + 2 * column),
    ),
]

export const geoChainring = () => {
  // Each tooth takes 13 of its 15 degrees, rising from radius 44 to 51 and back, so 2 degrees of
  // floor remain before the next one.
  const teeth = Array.from({ length: 24 }, (_, i) => 15 * i).flatMap((a) => [
    spot(44, a),
    spot(51, a + 4),
    spot(51, a + 9),
    spot(44, a + 13),
  ])
  // Five openings stand 72 degrees apart and span at most 52, which leaves arms of at least 20
  // degrees between them.
  const spiders = [-90, -18, 54, 126, 198].map(
    (a) => k`${[spot(16, a - 20), spot(34, a - 26), spot(36, a), spot(34, a + 26), spot(16, a + 20)]}`,
  )
  return paned(k`${teeth}`, ngon(8, 6, 22.5), spiders)
}
