// Animals of spring. They look to the right and stand on the line y = 0.
import {
  box,
  crease,
  dot,
  fused,
  half,
  k,
  limb,
  type Piece,
  slot,
  stacked,
  stroke,
  taper,
} from '../../../drawing'
import { duck, duckling } from '../../../kits/animals/ducks'
import { HARE, hareEars } from '../../../kits/animals/hares'
import { woollyLamb } from '../../../kits/animals/lambs'
import { pompom } from '../../../kits/animals/wool'
import { leg } from '../../../kits/birds'
import { robinBody } from '../../../kits/garden-birds'

/**
 * Assembles animals from kit bodies and plotted limbs, with y growing downward. Parts are placed
 * by shared points and fused, and eyes and creases are cut from the finished silhouette, after
 * whole() where the kit's own openings are to be replaced. The swallow is one piece given as a
 * half outline, while the others return arrays.
 */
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
  ...woollyLamb(
    { x: 32, y: -84, degrees: -10 },
    pompom(34, 19, 11).at(-6, -58, -16),
    [
      k`16 -56, 34 -50, 42 -36, 34 -26`,
      k`10 -52, 25 -38, 24 -24`,
      k`-28 -50, -44 -40, -60 -38`,
      k`-22 -46, -32 -30, -48 -24`,
    ].map((way) => stroke(taper(12, 7), way, 'butt')),
    k`-33 -58, -42 -64, -49 -60, -51 -50, -46 -46, -38 -48`,
  ),
  fused(
    [k`0 6, -7 0, -14 -7`, k`-1 6, 0 -2, -2 -13`, k`2 6, 8 0, 15 -7`].map((way) =>
      stroke(taper(6, 3.6), way),
    ),
  ),
]

/** On their toes, their forepaws up. */
export const haresBoxing = (): Piece[] => {
  // Head, ears and eye share the point 8 -106, so a move of the head has to change it in three
  // places. The eye and the thigh line are cut after fusing, as the overlapping limbs could
  // otherwise fill them.
  const hare = fused(
    k`${HARE.at(8, -106)}, 6 -80, 9 -64, 8 -50, 16 -40, 19 -28, 11 -14, 16 -6, 26 -4, 27 0 c, -5 0 c, -9 -10, -8 -22,
      -20 -28, -25 -42, -22 -62, -20 -84`,
    hareEars(0, 0).map((ear) => ear.at(8, -106, -16, 0.84)),
    limb(k`-4 -78, 16 -82, 32 -98`, [13, 9, 8.4]),
    limb(k`0 -68, 18 -64, 33 -72`, [13, 9, 8.4]),
    dot(-26, -34, 7),
  ).holed(dot(8, -106, 2.9), slot(k`-14 -46, -2 -48, 6 -38, 5 -28`, 3.4))
  // The second hare is reflected in the upright line x = 40: a forepaw ending at x = 33 faces one
  // at 47, which leaves room between them.
  return [hare, hare.mirrored(40)]
}

/**
 * Eyes are cut before at(), so they shrink with the ducklings: a radius of 3.6 at scale 0.62
 * becomes about 2.2.
 */
export const duckFamily = (): Piece[] => [
  duck()
    .whole()
    .holed(dot(33, -62, 3), crease(k`-30 -31, -14 -20, 6 -19, 20 -29`, 6)),
  ...[-88, -138].map((x) =>
    duckling()
      .whole()
      .holed(dot(20, -57, 3.6))
      .at(x, 0, 0, 0.62),
  ),
]

/** Seen from above, on a turn. */
export const swallow = (): Piece =>
  half`0 -44, 4.4 -40, 6.6 -33, 8.4 -27, 20 -33, 36 -32, 50 -25, 61 -12.4 c, 48 -18, 34 -20, 22 -17, 12.6 -10, 8 -2,
    8 6, 10 18, 14.4 33 c, 7 22, 3 13, 0 6.4 c`.turned(56, 0, -10)
