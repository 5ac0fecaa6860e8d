// Flower heads and buds on their stalks. They stand on the origin and point up, so that twigs can carry them.
import { both, dot, fused, half, k, type Piece, slot, spot, stroke } from '../../../drawing'
import { blossom as petals } from '../../../kits/blossoms'

const onStalk = (head: Piece, length: number, width = 3.6): Piece =>
  fused(stroke(width, k`0 0, 0 ${-length - 2}`, 'butt'), head.whole().at(0, -length)).holed(
    head.at(0, -length).holes,
  )

/** Five round petals. */
export const blossom = (radius: number, stalk: number): Piece =>
  onStalk(
    petals(5, 0.5, k`${[spot(0.82, -26), spot(1, 0), spot(0.82, 26)]}`, 90)
      .flipped()
      .holed(dot(0, 0, 0.17))
      .at(0, -0.9 * radius, 0, radius),
    stalk,
  )

/** Four narrow petals, as forsythias have them. */
export const fourStar = (): Piece => {
  const petal = [spot(5, -27), spot(8.6, -20), spot(10, 0), spot(8.6, 20), spot(5, 27)]
  return onStalk(petals(4, 3, k`${petal}`, -45).at(0, -2.1), 10, 2.8)
}

export const bud = (stalk: number, height = 19, halfWidth = 4.6): Piece =>
  onStalk(
    half`0 ${-height} c, ${0.62 * halfWidth} ${-0.8 * height}, ${halfWidth} ${-0.52 * height},
      ${0.9 * halfWidth} ${-0.22 * height}, 2 0, 0 0`,
    stalk,
  )

/** An open cup. */
export const magnolia = (stalk: number): Piece =>
  onStalk(
    half`0 -27 c, 3 -22, 4 -17.6 c, 6 -19.2, 9 -22 c, 10 -15, 8.5 -8, 5 -2.5, 2 0, 0 0`.holed(
      both(slot(k`3.9 -14, 3.5 -8.4`, 2.4)),
    ),
    stalk,
    4,
  )

export const tulip = (): Piece =>
  k`-1.7 0 c, -5.4 -3, -7.6 -10.5, -6.2 -18.2 c, -2.4 -14.2 c, 0 -19 c, 2.4 -14.2 c, 6.2 -18.2 c, 7.6 -10.5,
    5.4 -3, 1.7 0 c`.holed(slot(k`-2.6 -11.2, -3.4 -4.4`, 2.2))
