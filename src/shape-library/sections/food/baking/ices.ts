// Ice cream in cones, glasses, on sticks and between wafers.
import { half, k, layered, type Piece, placed, rhomb, stroke } from '../../../drawing'
import { foodPen } from '../../../kits/pens'
import { cherry, drips, scoop } from '../../../kits/sweets'
import { bitten, crumb } from './biscuits'

const { slot, dot } = foodPen

/**
 * The flake is listed between the scoops: the upper one hides its blunt lower end at y = -96. The
 * holes in the cone go three, two, one, as it narrows from 23.5 at the top to a point at 0.
 */
export const doubleCone = (): Piece[] =>
  layered(
    [
      scoop(25, 22, [
        [15, 6, 4.2],
        [-1, 9, 4.4],
        [-16, 5, 4.2],
      ]).at(2, -84),
      stroke(10.6, k`6 -96, 14 -112, 22 -128`, 'butt').holed(slot(k`12.6 -109.2, 19 -122`, 2.4)),
      scoop(29.5, 22, [
        [19, 7, 4.4],
        [2, 10, 4.6],
        [-16, 6, 4.4],
      ]).at(0, -60),
      k`-23.5 -64 c, 23.5 -64 c, 0 0 c`.holed(
        placed(rhomb(3.1, 3.4), k`-9.4 -43, 0 -43, 9.4 -43, -4.7 -31, 4.7 -31`),
        rhomb(2.8, 3.4).at(0, -19),
      ),
    ],
    { gap: 2.8 },
  )

/**
 * From the front: cherry, cream, scoop, glass. Each piece reaches behind the one before it, so the
 * order decides which edge is seen. The glass starts at y = -56, above the scoop's centre at -52.
 */
export const sundaeGlass = (): Piece[] =>
  layered(
    [
      cherry(6.5).at(3, -117),
      k`-22 -74 c, -25 -80, -19 -85 c, -20 -90, -13 -95 c, -11 -100, -4 -106, 4 -110 c, 7 -103, 12 -96 c,
        16 -91, 19 -86 c, 24 -81, 22 -74 c, 0 -71`,
      scoop(32, 24, [
        [18, 7, 4.4],
        [0, 10, 4.6],
        [-18, 6, 4.4],
      ]).at(0, -52),
      half`0 -56, 31 -56 c, 29.5 -44, 23 -31, 12 -23.5, 5 -20 c, 5 -6 c, 15 -4, 21 -2 c, 21 0 c, 0 0`,
    ],
    { gap: 2.8 },
  )

export const dippedLolly = (): Piece[] => {
  // A level edge at y = -62, spliced into the coat's outline below. That outline comes down the
  // right side, so the drops go from right to left.
  const edge = drips(18.5, () => -62, [
    [11, 9, 4.2],
    [-3, 14, 4.4],
    [-14.5, 7, 4],
  ])
  // The coat is 21.5 wide to each side and the ice 20, so it overhangs by 1.5. The stick starts at
  // y = -30 and the ice ends at -22, which hides the stick's upper end.
  return layered([
    k`-21.5 -84, -18.5 -97.5, -8.5 -103.5, 0 -104, 8.5 -103.5, 18.5 -97.5, 21.5 -84, 21.5 -66, ${edge},
      -21.5 -66`.holed(
      crumb(-9, -89, 30, 5),
      crumb(7, -93, -35, 5),
      crumb(9, -76, 70, 5),
      crumb(-7, -74, -15, 5),
    ),
    half`0 -102, 8 -101, 17 -96, 20 -84, 20 -22 c, 0 -22`,
    half`0 -30, 5.5 -30 c, 5.5 -8, 4 -1.5, 0 0`,
  ])
}

export const iceCreamSandwich = (): Piece[] => {
  // Two rows of four, placed by fractions across and down the slanting top. (0, 0) would be its
  // corner (-48, -54) and (1, 1) its corner (52, -52). For across 0.2 and down 0.3 the prick is at
  // (-25.8, -52.2). If the top's corners change, these factors must change with them.
  const pricks = [0.3, 0.7].flatMap((down) =>
    [0.2, 0.4, 0.6, 0.8].map((across) =>
      dot(78 * across + 22 * down - 48, 14 * down - 12 * across - 54, 2.2, 1.6, -9),
    ),
  )
  /** The two sides that are seen, between two depths under the top. */
  const side = (top: number, foot: number) =>
    k`-26 ${top - 40} c, 52 ${top - 52} c, 52 ${foot - 52} c, -26 ${foot - 40} c, -48 ${foot - 54} c,
      -48 ${top - 54} c`
  // The top wafer's outline includes its edge, 7 deep. The parts below start 3.4 under the one
  // above, as from 22 to 25.4. The two teeth are 22 apart with radii of 13 and 13.5, so they
  // overlap and take one bite out of all three parts.
  return bitten(
    [
      k`-48 -54 c, 30 -66 c, 52 -52 c, 52 -45 c, -26 -33 c, -48 -47 c`.holed(pricks),
      side(10.4, 22),
      side(25.4, 32.5),
    ],
    [54, -49, 13],
    [53, -27, 13.5],
  )
}
