// What fruit, vegetables, dishes and drinks share: leaves on their stalk, pips, round fruit, a wicker basket.
import {
  arc,
  bent,
  blade,
  box,
  grownTogether,
  half,
  k,
  type Node,
  type Piece,
  type Profile,
  row,
  spot,
  stroke,
} from '../drawing'
import { foodPen } from './pens'

export const LEAF: Profile = k`0.08 0.5, 0.3 0.92, 0.55 0.92, 0.8 0.52`

/** A leaf that stands on the origin and points up; its tip lies so far aside. */
export const leaf = (
  length: number,
  halfWidth: number,
  aside = 0,
  rib: readonly [number, number] | false = [0.4, 0.8],
): Piece => leaning(blade(length, halfWidth, LEAF, { rib, slot: foodPen.slot }), aside)

/** Bends what stands on the origin until its tip lies so far to the right. */
export const leaning = (piece: Piece, aside: number): Piece => {
  const height = -Math.min(...piece.nodes.map(({ y }) => y))
  return bent(piece, (360 * aside) / (Math.PI * height))
}

/** A stalk with its leaves, in one piece. */
export const stalk = (way: Iterable<Node>, width: number, ...leaves: readonly Piece[]): Piece =>
  grownTogether(stroke(width, way, 'butt'), leaves)

/** A pip about its middle, its point up. */
export const pip = (length: number): Piece => half`0 -0.56 c, 0.26 -0.16, 0.27 0.2, 0 0.44`.scaled(length)

/** A round fruit about its middle, with the dimple in which its stalk stands. */
export const dimpled = (radius: number): Piece =>
  k`0 -0.8 c, ${[spot(1, -68, 0, -0.04)]}, ${arc(1.03, -30, 215, 7)}, ${[spot(1, 248, 0, -0.04)]}`.scaled(
    radius,
  )

/** A basket of wicker that stands on the origin, 104 wide and 46 high. */
export const wickerBasket = (): Piece => {
  const bricks = (count: number, y: number) =>
    row(count, 13, box(-4.6, -2.8, 4.6, 2.8)).map((brick) => brick.at(-6.5 * (count - 1), y))
  return half`0 -46, 52 -46 c, 50 -37 c, 43 -8, 34 0 c, 0 0`.holed(
    bricks(7, -30),
    bricks(6, -19),
    bricks(5, -8.4),
  )
}
