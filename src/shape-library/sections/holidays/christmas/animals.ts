// Animals of Christmas. They look to the right.
import {
  both,
  dot,
  fringe,
  fused,
  half,
  k,
  layered,
  limb,
  type Piece,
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

/** It looks at us over the scarf that is wound round its neck. */
export const polarBearInScarf = (): Piece[] => {
  const head =
    half`0 -27, 10 -26, 16 -23 c, 18 -31, 27 -34, 32 -27, 30 -18, 25 -14 c, 32 -3, 32 11, 24 20, 10 25, 0 25`.holed(
      both(dot(11.4, -4, 3, 3.3)),
      half`0 1, 7 2, 15 9, 14 17, 7 20, 0 20`,
    )
  const nose = half`0 4, 7 4.6, 5.6 9, 2 11, 2 12.6, 7 14, 6.4 17, 0 16`
  const end = (length: number) =>
    k`-6 0 c, 6 0 c, 7.4 ${length} c, 4 ${length + 7} c, 0 ${length + 1} c, -4 ${length + 7} c, -7.4 ${length} c`
  const scarf = fused(
    k`14 -46 c, 24 -40, 48 -40, 62 -48 c, 66 -42, 63 -34 c, 48 -26, 26 -27, 12 -35 c`,
    end(22).at(28, -34, 14),
    end(16).at(40, -33, -14),
  )
  const body = k`58 -40, 50 -26, 44 -14, 46 -6, 52 -4, 53 0 c, 32 0 c, 30 -8, 28 -18, 23 -18, 22 -8, 28 -4, 28 0 c,
    8 0 c, 6 -10, 2 -20, -10 -22,
    -14 -16, -14 -6, -8 -4, -7 0 c, -27 0 c, -28 -10, -32 -18, -36 -12, -36 -6, -30 -4, -29 0 c, -50 0 c, -54 -12,
    -54 -28, -60 -34, -58 -42, -48 -54,
    -28 -62, -6 -62, 14 -62, 38 -60`
  return [...layered([head.at(38, -64, 0, 1.02), scarf, body], { gap: 3.6 }), nose.at(38, -64, 0, 1.02)]
}
