// Animals of Christmas. They look to the right.
import { dot, fringe, fused, k, limb, type Piece, slot, stacked, stroke, taper } from '../../../drawing'
import { REINDEER_ANTLER } from '../../../kits/animals/antlers'
import { WALKING_POLAR_BEAR } from '../../../kits/animals/bears'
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

export const polarBearInScarf = (): Piece[] => {
  const end = (length: number) =>
    k`-5 0 c, 5 0 c, 6 ${length} c, 3.4 ${length + 6} c, 0 ${length + 1} c, -3.4 ${length + 6} c, -6 ${length} c`
  return stacked(
    [
      WALKING_POLAR_BEAR.holed(dot(51, -62, 2.8), slot(k`-34 -34, -26 -44, -14 -46`, 3)),
      fused(stroke(12, k`23 -72, 30 -56, 42 -44`), end(24).at(42, -46, -22), end(15).at(40, -46, 16)),
    ],
    { gap: 2.8 },
  )
}
