// Tigers, a leopard, a cheetah and a hyena. They face right and stand on the line y = 0.
import { both, dot, fringe, fused, half, k, limb, type Piece, placed, slot, stroke } from '../../../drawing'
import { BIG_CAT, catForelegs, catHindLegs } from '../../../kits/animals/big-cats'

/** A large head, and stripes from its cheek to its rump. */
export const tiger = (): Piece =>
  fused(
    k`${BIG_CAT.at(52, -68, 0, 1.36)}, 38 -36, ${catForelegs(28, 10, { tall: 1.08, wide: 1.25 }).nodes.slice(1)},
      2 -29, -14 -31, ${catHindLegs(-24, -47, { tall: 1.06, wide: 1.2 })}, -56 -46, -54 -57, -44 -64, -24 -65, -4 -63`,
    stroke(7, k`-50 -54, -64 -50, -70 -36, -80 -24, -92 -30`),
  ).holed(
    dot(53, -68, 3.2, 2.4, -15),
    [-42, -29, -16, -3].map((x) => slot(k`${x} -59, ${x - 2} -50, ${x - 6} -41`, 4)),
    slot(k`11 -59, 10 -50, 6 -41`, 4),
    slot(k`25 -74, 26 -62, 20 -50`, 4),
    slot(k`37 -61, 42 -57, 49 -57`, 3.6),
  )

/** From the front, with a ruff on its cheeks. */
export const tigerHead = (): Piece =>
  half`0 -104, 14 -103, 25 -98 c, 28 -110, 40 -116, 50 -108, 51 -94, 43 -82 c, 50 -72, 52 -62, 53 -54 c,
    66 -48 c, 56 -40, 55 -38 c, 62 -28 c, 50 -24, 46 -22 c, 48 -11 c, 34 -11, 22 -3, 0 0`.holed(
    both(
      dot(19, -62, 5.6, 4, 20),
      slot(k`9 -90, 18 -86`, 4.4),
      slot(k`10 -78, 24 -76`, 4.4),
      slot(k`47 -64, 36 -60`, 4.4),
      slot(k`51 -49, 36 -46`, 4.4),
      slot(k`47 -33, 34 -32`, 4.4),
      slot(k`3 -25, 11 -21, 19 -25`, 3.4),
      dot(38, -98, 4, 5, 30),
    ),
    slot(k`0 -97, 0 -74`, 4.4),
    half`0 -47, 10 -48 c, 7 -39, 0 -34`,
  )

/** It lies along a bough; a leg and its tail hang down. */
export const leopard = (): Piece =>
  fused(
    k`-78 -12 c, -20 -10, 30 -13, 84 -18 c, 84 -4 c, 30 0, -20 3, -78 2 c`,
    k`${BIG_CAT.at(52, -42, 4, 1.2)}, 50 -22, 62 -20, 68 -14, 62 -8, 0 -8, -42 -8, -50 -18, -48 -32, -36 -42,
      -16 -42, 4 -40, 16 -44`,
    stroke(10, k`24 -14, 26 6, 24 20`),
    stroke(9, k`-26 -10, -30 8, -28 22`),
    stroke(6.4, k`-46 -22, -58 -10, -60 12, -54 30, -42 34`),
  ).holed(
    dot(52.6, -42, 2.7, 2, -15),
    placed(
      dot(0, 0, 2.8),
      k`-40 -30, -28 -35, -16 -34, -4 -33, 8 -34, 20 -38, -34 -20, -22 -24, -10 -23, 2 -23, 14 -24, 26 -27,
        31 -40, 36 -20`,
    ),
  )

/** At full stretch. */
export const cheetah = (): Piece =>
  fused(
    k`${BIG_CAT.at(62, -74, 8, 1.36).nodes.slice(1)}, 50 -50, 40 -38, 26 -32, 8 -36, -10 -45, -28 -42, -42 -36,
      -52 -46, -48 -60, -34 -68, -14 -67, 6 -63, 22 -68`,
    limb(k`40 -48, 54 -42, 68 -44, 82 -38`, [18, 10, 7, 6.6]),
    limb(k`32 -44, 44 -26, 58 -24, 68 -14`, [18, 10, 7, 6.6]),
    limb(k`-40 -50, -54 -34, -64 -34, -80 -18`, [24, 12, 7, 6.6]),
    limb(k`-34 -46, -40 -26, -50 -20, -60 -2`, [24, 12, 7, 6.6]),
    stroke(6.6, k`-46 -58, -62 -66, -76 -66, -92 -76`),
  ).holed(
    dot(63, -74, 3.2, 2.4, -15),
    placed(
      dot(0, 0, 3),
      k`-40 -57, -28 -59, -16 -58, -4 -57, 8 -54, 20 -58, 32 -62, -34 -46, -21 -49, 13 -43, 26 -46, 38 -52`,
    ),
  )

/** Its back falls from its shoulders; a crest, round ears and spots. */
export const hyena = (): Piece =>
  fused(
    k`74 -72 c, 75 -66, 72 -62 c, 62 -58, 52 -58, 46 -52, 42 -40,
      ${catForelegs(32, 17, { tall: 1.32, wide: 1 }).nodes.slice(1)}, 8 -34, -8 -31,
      ${catHindLegs(-18, -34, {
        tall: 0.92,
        wide: 1.05,
      })}, -43 -36, -42 -46, -34 -52, -16 -58, 0 -66 c, ${fringe(k`0 -66, 14 -76, 30 -85`, 4, 6, {
        lean: 0.3,
      })}, 30 -85 c, 25 -96, 31 -102, 38 -98, 41 -88 c, 48 -86, 54 -80, 62 -76`,
    limb(k`-38 -42, -48 -38, -54 -26`, [6, 6, 9], { tip: 'point' }),
  ).holed(
    dot(51, -76, 2.7),
    slot(k`70 -66.6, 62 -66`, 2.8),
    placed(
      dot(0, 0, 3, 2.5),
      k`-32 -44, -20 -49, -8 -53, 4 -58, 16 -64, 28 -70, -24 -38, -11 -41, 2 -45, 14 -50, 26 -56, 30 -44`,
    ),
  )
