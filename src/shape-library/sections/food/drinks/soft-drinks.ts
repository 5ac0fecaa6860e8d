// Drinks for everybody.
import { arc, box, disc, fused, half, k, layered, type Piece, placed, stroke } from '../../../drawing'
import { foodPen } from '../../../kits/pens'
import { cherry } from '../../../kits/sweets'
import { citrusSlice, iceCube, segments, whippedCream } from './garnish'

const { slot, dot } = foodPen

/** A straw or a handle. */
const tube = (width: number, way: Piece): Piece => stroke(width, way, 'butt')

/**
 * From front to back come cherry, cream, straw and glass. The cream reaches down to -76, below the
 * glass's top at -80, so the glass is cut to follow the cream's lower edge.
 */
export const milkshake = (): Piece[] =>
  layered(
    [
      cherry(6.5).at(4, -121),
      whippedCream().at(0, -78),
      tube(5, k`12 -92, 22 -118, 28 -136`),
      half`0 -80, 25 -80 c, 22 -54, 15 -32, 6 -15 c, 5 -6 c, 12 -3.6, 18 -1.6 c, 18 0 c, 0 0`.holed(
        slot(k`-15 -70, -9.5 -32`, 3),
        slot(k`15 -70, 9.5 -32`, 3),
      ),
    ],
    { gap: 2.8 },
  )

/**
 * The bottle is listed before the straw, which starts at -82 inside the neck, so the straw shows
 * just above the mouth at -90.
 */
export const sodaBottle = (): Piece[] =>
  layered([
    half`0 -90, 8 -90 c, 8 -86 c, 7 -86 c, 7 -74, 11 -60, 16.5 -44, 14.6 -30, 16.5 -16, 16.5 -5, 15.6 -1.6,
      13 0 c, 0 0`.holed(dot(-6, -40, 3.4), dot(4, -28, 2.8), dot(-3, -16, 3)),
    tube(4.8, k`2 -82, 8 -104, 14 -122`),
  ])

export const lemonadeJug = (): Piece => {
  // Six cells, 60 degrees apart, go round the full circle. They are cut straight into the jug, so
  // the rind and the ribs between them are the jug's own surface, and the drawing stays one piece.
  const slice = segments(13, 30, 90, 150, 210, 270, 330)
  return fused(
    k`-34 -88 c, -14 -85.4, 25 -84 c, 27 -72, 30 -44, 26 -16, 18 0 c, -18 0 c, -26 -16, -30 -44, -27 -68,
      -26.4 -79`,
    tube(6, k`23 -76, 40 -74, 46 -56, 40 -34, 27 -24`),
  ).holed(
    k`-21.8 -80.5 c, 21.8 -80.5 c, 23.2 -74 c, -23.2 -74 c`,
    slice.map((cell) => cell.at(-9, -53)),
    slice.map((cell) => cell.at(8, -18)),
    iceCube(15, -42, 18, 9),
  )
}

/**
 * The turn of 90 is left out because the slice has its slit there, between 84 and 96 degrees. A
 * cell in that place would run into the slit.
 */
export const orangeJuice = (): Piece[] =>
  layered([
    citrusSlice(15, 150, 210, 270, 330, 30).at(21, -84),
    tube(4.6, k`-6 -60, -12 -96, -18 -116`),
    half`0 -80, 21 -80 c, 17 -6 c, 15.6 -1.8, 11 0 c, 0 0`.holed(
      k`-17.6 -76.5 c, 17.6 -76.5 c, 17.3 -71 c, -17.3 -71 c`,
    ),
  ])

/**
 * The cream's lowest point is -64 + 2 = -62, which overlaps the mug's top at -66. Being first, the
 * cream stays whole and the mug gives way.
 */
export const hotChocolate = (): Piece[] =>
  layered([
    whippedCream().at(0, -64),
    fused(
      half`0 -66, 22 -66 c, 21.4 -40, 18 -18, 10 -8.6, 0 -7`,
      k`-10 -9 c, 10 -9 c, 15 0 c, -15 0 c`,
      tube(5.2, k`20 -58, 34 -56, 37 -40, 30 -28, 17 -26`),
    ),
  ])

/**
 * The straw starts at 4 -58, within the opening, and comes first so that it passes over the far
 * rim. The curved slot repeats the near side of the rim a little lower down.
 */
export const coconutDrink = (): Piece[] =>
  layered([
    tube(4.6, k`4 -58, 7 -80, 12 -92, 26 -102`),
    k`${arc(30, 180, 360, 10, 0, -60, 7)}, 38 -49, 41.5 -32, 36 -14, 20 -2.6, 0 0.5, -20 -2.6, -36 -14,
      -41.5 -32, -38 -49`.holed(
      dot(0, -60, 25, 4.2),
      slot(arc(30, 30, 150, 10, 0, -60, 9.5), 2.6),
      slot(k`-26 -34, -19 -18`, 2.6),
      slot(k`24 -38, 18 -22`, 2.6),
      slot(k`-3 -26, 3 -11`, 2.6),
    ),
  ])

/**
 * The straw starts within the lid, between -86 and -75.5, and lies in front of it. The lid itself
 * ends 3.5 above the jar.
 */
export const smoothieJar = (): Piece[] =>
  layered([
    tube(5.6, k`4 -78, 10 -108, 16 -124`),
    box(-19, -86, 19, -75.5),
    half`0 -72, 17 -72 c, 18.4 -66, 24 -59, 25 -50, 25 -26, 25 -8, 22.6 -2, 16 0 c, 0 0`.holed(
      slot(k`-11 -56, -18 -18`, 3.4),
    ),
  ])

/**
 * The pearls are holes of radius 3.6. The closest two, at 1 -9.5 and 11 -12.5, are 10.4 apart,
 * which leaves a wall of 3.2 between them; check this distance when adding more.
 */
export const bubbleTea = (): Piece[] =>
  layered([
    tube(7.4, k`3 -72, 10 -110, 15 -130`),
    half`0 -92, 25.5 -92 c, 25.5 -87.6 c, 0 -86.4`,
    half`0 -84, 23 -84 c, 20 -10 c, 17 -2.4, 11 0 c, 0 0`.holed(
      placed(disc(3.6, 18), k`-10 -12, 1 -9.5, 11 -12.5, -5 -21.5, 7 -22.5`),
    ),
  ])

/**
 * The ring pull is drawn upright and then tilted about 0 -95, close to its lower end, so it stays
 * attached at the top of the can. It comes first and cuts into the can's upper edge.
 */
export const drinkCan = (): Piece[] =>
  layered([
    half`0 -107, 6 -105.6, 8.5 -99.5, 3.6 -94.6 c, 0 -94.6`.holed(dot(0, -101.5, 4, 2.1)).turned(-24, 0, -95),
    half`0 -96, 18.5 -96 c, 20 -94.4, 20 -92.4, 18.6 -91 c, 21.4 -84, 25 -79, 25 -76 c, 25 -10 c, 23.6 -3.4,
      20 0 c, 0 0`.holed(
      slot(k`-21 -73, 21 -73`),
      dot(-9, -30, 5),
      dot(7, -44, 4),
      dot(8, -19, 3.4),
      dot(-6, -56, 3),
    ),
  ])
