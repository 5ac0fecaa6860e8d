// Teapots and kettles: a body with spout and handle, and its lid.
import { disc, fused, half, k, type Piece, stroke, taper } from '../../../drawing'
import { foodPen } from '../../../kits/pens'

const { dot } = foodPen

const handle = (way: Piece, width = 5.4): Piece => stroke(width, way, 'butt')
/**
 * The first width belongs to the start of the path, so the path has to run from the body to the
 * mouth.
 */
const spout = (from: number, to: number, way: Piece): Piece => stroke(taper(from, to), way, 'butt')

/**
 * Body, foot, spout and handle become one piece, and the lid stays separate by 3.5, from -73.5 to
 * -70. The other pots here keep the same gap.
 */
export const roundTeapot = (): Piece[] => [
  fused(
    half`0 -70, 16 -70 c, 26 -64, 33 -52, 35 -38, 32 -22, 24 -11, 14 -6, 0 -5`,
    k`-17 -8 c, 17 -8 c, 19.5 0 c, -19.5 0 c`,
    spout(11, 5, k`24 -24, 40 -32, 50 -48, 58 -62`),
    handle(k`-27 -60, -46 -60, -52 -44, -44 -26, -29 -22`),
  ),
  fused(half`0 -83.5, 6 -82.5, 13 -79, 15 -73.5 c, 0 -73.5`, disc(4.8).at(0, -87.5)),
]

/**
 * The knob starts at -96, just inside the top of the lid at -97, so that fusing leaves no seam.
 */
export const tallTeapot = (): Piece[] => [
  fused(
    half`0 -82, 17 -82 c, 20 -72, 25 -48, 29 -22, 30 -9, 27 -2, 21 0 c, 0 0`,
    spout(10, 4.4, k`24 -20, 38 -26, 44 -44, 52 -66, 62 -78`),
    handle(k`-20 -74, -38 -76, -46 -60, -44 -36, -28 -16`),
  ),
  fused(
    half`0 -97, 6 -96, 13 -92, 16 -85.5 c, 0 -85.5`,
    k`-2.6 -96 c, 2.6 -96 c, 4.6 -103 c, 0 -108 c, -4.6 -103 c`,
  ),
]

/**
 * The handle arches over the lid, whose knob tops out at -71.7, well below the arch at -88.5. The
 * lower row of three studs sits between the four of the upper row, at -18, 0 and 18.
 */
export const castIronTeapot = (): Piece[] => [
  fused(
    half`0 -52, 24 -52 c, 34 -47, 40 -36, 41 -24, 37 -12, 28 -5, 0 -3.5`,
    k`-24 -6 c, -14 -6 c, -15 0 c, -23 0 c`,
    k`14 -6 c, 24 -6 c, 23 0 c, 15 0 c`,
    spout(10, 7, k`34 -26, 46 -36, 56 -42`),
    handle(k`-22 -50, -24 -72, -12 -86, 0 -88.5, 12 -86, 24 -72, 22 -50`, 5),
  ).holed(
    [...k`-27 -38, -9 -40, 9 -40, 27 -38, -18 -22, 0 -23, 18 -22`].map(({ x, y }) => dot(x, y, 3.3, 2.9)),
  ),
  fused(half`0 -64, 5 -64, 12 -61, 15 -55.5 c, 0 -55.5`, disc(4.2).at(0, -67.5)),
]

/**
 * The spout leaves the body low, at -12, and climbs to -62, about level with the knob of the lid.
 */
export const gooseneckKettle = (): Piece[] => [
  fused(
    half`0 -44, 24 -44 c, 28 -30, 30 -8, 28 -2, 22 0 c, 0 0`,
    spout(7, 4.4, k`24 -12, 36 -16, 42 -32, 46 -50, 54 -60, 62 -62`),
    handle(k`-18 -42, -30 -58, -42 -52, -40 -30, -27 -16`),
  ),
  fused(half`0 -56, 5 -56, 12 -53, 15 -47.5 c, 0 -47.5`, disc(4).at(0, -59.5)),
]
