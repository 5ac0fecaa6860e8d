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

/** It looks at us over the scarf that is wound round its neck. */
export const polarBearInScarf = (): Piece[] => {
  const head =
    half`0 -27, 10 -26, 16 -23 c, 18 -31, 27 -34, 32 -27, 30 -18, 25 -14 c, 32 -3, 32 11, 24 20, 10 25, 0 25`.holed(
      both(dot(11.4, -4, 3, 3.3)),
      half`0 0.6, 7 1.4, 15.6 8.6, 14.8 17.4, 7 20.6, 0 20.6`,
    )
  const nose = half`0 4, 7 4.6, 5.6 9, 2 11, 2 12.6, 7 14, 6.4 17, 0 16`
  const scarf = fused(
    k`12 -47 c, 24 -39, 50 -39, 64 -48 c, 68 -41, 64 -33 c, 48 -25, 26 -26, 10 -35 c`,
    k`22 -36 c, 36 -34 c, 34 -18, 36 -4 c, 20 -4 c, 20 -18`,
  ).holed(slot(k`23.6 -13, 32 -13`, 3.6))
  const body = k`58 -40, 54 -26, 52 -14, 54 -6, 60 -4, 61 0 c, 38 0 c, 37 -10, 34 -22, 22 -22, 18 -14, 18 -6, 24 -4, 24 0 c, 2 0 c, 1 -12, -4 -19, -12 -20,
    -15 -14, -14 -6, -8 -4, -7 0 c, -29 0 c, -30 -10, -33 -16, -36 -10, -36 -6, -32 -4, -31 0 c, -52 0 c, -56 -12, -56 -28, -62 -36, -60 -46, -50 -56,
    -28 -63, -6 -63, 14 -63, 38 -60`
  return [
    ...layered([head.at(38, -64, 0, 1.02), scarf, body], { gap: 3.6, opening: 1.6 }),
    nose.at(38, -64, 0, 1.02),
  ]
}
