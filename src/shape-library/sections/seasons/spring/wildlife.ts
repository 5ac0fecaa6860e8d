// Animals of spring. They look to the right and stand on the line y = 0.
import { box, dot, fused, half, k, limb, type Piece, slot, stacked, stroke, taper } from '../../../drawing'
import { duck, duckling } from '../../../kits/animals/ducks'
import { HARE, hareEars } from '../../../kits/animals/hares'
import { LAMB_HEAD } from '../../../kits/animals/lambs'
import { wool } from '../../../kits/animals/wool'
import { leg } from '../../../kits/birds'
import { robinBody } from '../../../kits/garden-birds'

export const robinOnPost = (): Piece[] => [
  ...stacked([
    k`-58 13 c, 56 13 c, 58 21 c, -56 21 c`,
    k`-58 36 c, 56 36 c, 58 44 c, -56 44 c`,
    box(-8.5, 1.5, 8.5, 60).holed(dot(-1.6, 29, 2.2, 3.4, 8)),
    fused(robinBody(), leg(16, -14, { lean: 3 }), leg(4, -12, { lean: 3 })).at(-6, 0, 0, 0.86),
  ]),
]

/** All four feet are off the ground. */
export const lambLeaping = (): Piece[] => [
  fused(
    k`${LAMB_HEAD.at(36, -78, -8)}, ${wool(k`31 -60, 31 -48, 24 -38, 12 -33, -4 -32, -20 -33, -31 -38`, 6, 5)}, ${wool(
      k`-31 -38, -39 -46, -37 -58, -26 -65, -10 -66, 6 -67, 19 -72`,
      6,
      5,
    ).nodes.slice(1)}`,
    [
      k`20 -42, 36 -34, 37 -18`,
      k`12 -40, 24 -26, 21 -11`,
      k`-26 -42, -40 -30, -55 -25`,
      k`-20 -40, -30 -24, -44 -15`,
    ].map((way) => stroke(taper(11, 6), way, 'butt')),
    stroke(8, k`-34 -56, -46 -62, -49 -54`),
  ).holed(dot(36.6, -78, 2.4)),
  fused(
    [k`0 6, -7 0, -14 -7`, k`-1 6, 0 -2, -2 -13`, k`2 6, 8 0, 15 -7`].map((way) =>
      stroke(taper(6, 3.6), way),
    ),
  ),
]

/** On their toes, their forepaws up. */
export const haresBoxing = (): Piece[] => {
  const hare = fused(
    k`${HARE.at(8, -106)}, 6 -80, 9 -64, 8 -50, 16 -40, 19 -28, 11 -14, 16 -6, 26 -4, 27 0 c, -5 0 c, -9 -10, -8 -22,
      -20 -28, -25 -42, -22 -62, -20 -84`,
    hareEars(0, 0).map((ear) => ear.at(8, -106, -16, 0.84)),
    limb(k`-4 -78, 16 -82, 32 -98`, [13, 9, 8.4]),
    limb(k`0 -68, 18 -64, 33 -72`, [13, 9, 8.4]),
    dot(-26, -34, 7),
  ).holed(dot(8, -106, 2.9), slot(k`-14 -46, -2 -48, 6 -38, 5 -28`, 3.4))
  return [hare, hare.mirrored(40)]
}

export const duckFamily = (): Piece[] => [
  duck()
    .whole()
    .holed(dot(32, -60, 2.8), slot(k`-26 -28, -10 -20, 8 -20, 18 -28`, 3.6)),
  ...[-72, -118].map((x) =>
    duckling()
      .whole()
      .holed(dot(21, -52, 3.4))
      .at(x, 0, 0, 0.62),
  ),
]

/** Seen from above, on a turn. */
export const swallow = (): Piece =>
  half`0 -44, 4.4 -40, 6.6 -33, 8.4 -27, 20 -33, 36 -32, 50 -25, 61 -12.4 c, 48 -18, 34 -20, 22 -17, 12.6 -10, 8 -2,
    8 6, 10 18, 14.4 33 c, 7 22, 3 13, 0 6.4 c`.turned(56, 0, -10)
