// Animals of Christmas. They look to the right.
import {
  dot,
  fringe,
  fused,
  k,
  layered,
  limb,
  type Piece,
  slot,
  stacked,
  stroke,
  taper,
} from '../../../drawing'
import { REINDEER_ANTLER } from '../../../kits/animals/antlers'
import { REINDEER } from '../../../kits/animals/deer'
import { robinBody } from '../../../kits/garden-birds'
import { berries, hollyLeaf } from '../../../kits/holly'

/** No hoof touches the ground. */
export const reindeerLeaping = (): Piece =>
  fused(
    k`${REINDEER.at(58, -90, -6)}, ${fringe(k`57 -73, 46 -64, 38 -50`, 3, 7, { lean: 0.2 })}, 38 -50 c, 28 -42,
      8 -40, -14 -41, -30 -42, -42 -50, -47 -60, -42 -69, -26 -74, -4 -72, 16 -74, 34 -86`,
    limb(k`32 -54, 50 -46, 64 -48, 66 -32`, [16, 9, 6.4, 6]),
    limb(k`24 -50, 36 -32, 48 -28, 46 -12`, [16, 9, 6.4, 6]),
    limb(k`-30 -54, -46 -36, -60 -34, -78 -22`, [24, 11, 7, 6]),
    limb(k`-26 -50, -34 -30, -46 -22, -58 -6`, [24, 11, 7, 6]),
    limb(k`-42 -64, -54 -70, -57 -78`, [7, 8, 5]),
    REINDEER_ANTLER.at(49, -99, -6),
  ).holed(dot(58, -90, 2.8))

export const robinOnHolly = (): Piece[] =>
  stacked([
    fused(
      stroke(taper(5.4, 4.4), k`-56 6, -20 2, 20 2, 56 -5`),
      hollyLeaf(36, 11).at(-40, 4, 172),
      hollyLeaf(34, 11).at(-30, 3, 118),
      hollyLeaf(34, 11).at(32, 0, 62),
      hollyLeaf(36, 11).at(42, -2, -4),
      stroke(3.6, k`2 2, 4 12`),
      berries(k`-2 14, 8 14, 3 22`, 5.6),
    ),
    fused(
      robinBody().at(-4, -8),
      [2, 14].map((x) => stroke(4.4, k`${x} -24, ${x + 1} 1`)),
    ),
  ])

/** It walks, its scarf hanging down on both sides of its neck. */
export const polarBearInScarf = (): Piece[] => {
  const fringed = (from: number, to: number, y: number) =>
    k`${to - 0.8} ${y + 4.5} c, ${(from + to) / 2} ${y + 1.2} c, ${from + 0.8} ${y + 4.5} c`
  const bear =
    k`-48 -34, -45 -43, -36 -49.6, -24 -52, -8 -53, 16 -52, 28 -51, 36 -52, 38.4 -54.8, 41 -55.5, 43.4 -54.2, 44.5 -50.5 c, 49 -49.6,
      54 -47.6, 59 -44.6, 63.5 -42 c, 62.4 -39.6, 58.5 -38.5 c, 52 -36.6, 45 -33, 40 -27, 36 -21, 33 -14, 32 -7, 33.5 0 c, 21.5 0 c,
      20.4 -8, 18.5 -19 c, 16.6 -8, 18 0 c, 7.5 0 c, 6 -8, 3 -15, -4 -18, -12 -18, -17 -14, -17.4 -7, -15.5 0 c, -26 0 c, -26.4 -8,
      -27.5 -19 c, -30 -8, -29.5 0 c, -41 0 c, -43 -10, -46 -20`.holed(
      dot(52, -44.5, 1.3),
      slot(k`-24 -28, -18 -36`, 2.4),
    )
  const backEnd = k`30 -32 c, 36.5 -31 c, 34.5 -21, 33.5 -10 c, ${fringed(26.5, 33.5, -10)}, 26.5 -10 c, 28.5 -21`
  const scarf = fused(
    stroke(8, k`33 -50, 35 -41, 37.5 -31`, 'butt'),
    k`35 -33 c, 42.5 -33 c, 44 -22, 45.5 -12 c, ${fringed(37.5, 45.5, -12)}, 37.5 -12 c, 36.5 -22`,
  )
  return layered([scarf, backEnd, bear])
}
