// Foxes, cats and an ermine of the cold. They face right and stand on the line y = 0.
import { both, dot, fused, half, k, layered, limb, type Piece, placed, slot, stroke } from '../../../drawing'
import { BIG_CAT, catForelegs, catHindLegs } from '../../../kits/animals/big-cats'
import { ARCTIC_FOX } from '../../../kits/animals/foxes'

/** Asleep, its brush over its feet up to its nose. */
export const curled = (): Piece[] => {
  const face =
    half`0 -15, 8 -17 c, 11 -26, 18 -29, 23 -24, 23 -12 c, 27 -4, 35 2 c, 27 8, 16 14, 7 24, 0 26`.holed(
      both(slot(k`7 1, 12 4, 17 1`, 3)),
      dot(0, 18, 3.4, 2.6),
    )
  return layered(
    [
      face.at(28, -34, 6, 1.2),
      limb(k`-50 -28, -42 -12, -18 -6, 8 -6, 34 -5`, [16, 24, 26, 23, 8], { tip: 'point' }),
      k`34 -30, 16 -14, 0 -6, -24 -2, -48 -8, -60 -26, -56 -46, -38 -62, -12 -69, 14 -64, 32 -50`,
    ],
    { gap: 3.6 },
  )
}

/** It dives into the snow, head first. */
export const pouncing = (): Piece[] => [
  fused(
    k`${ARCTIC_FOX.at(44, -44, 58)}, 22 -40, 14 -46, -2 -52, -16 -54, -26 -60, -28 -70, -18 -78, 0 -82,
      20 -80, 36 -72`,
    stroke(7, k`24 -44, 26 -34, 22 -24`),
    stroke(7, k`12 -50, 10 -40, 4 -32`),
    stroke((share) => 13 - 6 * share, k`-18 -62, -30 -50, -44 -48, -56 -40`),
    stroke((share) => 12 - 5 * share, k`-14 -60, -24 -44, -38 -38`),
    limb(k`-20 -74, -34 -84, -48 -96, -50 -112`, [8, 14, 15, 8]),
  ).holed(dot(44.6, -43, 2.4)),
  k`-62 0 c, -44 -10, -20 -8, 0 -13, 20 -9, 44 -12, 66 -6, 82 0 c`,
]

/** A ball of fur that looks at us, its brush round its feet. */
export const kit = (): Piece =>
  fused(
    half`0 -87, 8 -87, 14 -86 c, 22 -97, 33 -107 c, 40 -90, 37 -73 c, 42 -66, 54 -54 c, 42 -51 c, 43 -43 c,
      32 -41, 25 -38 c, 31 -26, 31 -10, 26 0 c, 0 0`,
    limb(k`-14 -8, 14 -7, 40 -8, 56 -18, 58 -36`, [12, 17, 19, 17, 7], { tip: 'point' }),
  ).holed(
    both(dot(14, -62, 4), k`25 -87 c, 32 -96 c, 33 -81 c`),
    k`-4.4 -53, 0 -54, 4.4 -53, 0 -48.4`,
    slot(k`-6 -44, 0 -42, 6 -44`, 2.8),
    slot(k`-22 -13, 4 -16, 24 -18`, 3.2),
  )

/** Tufts on its ears, whiskers on its cheeks, and hardly a tail. */
export const lynx = (): Piece =>
  fused(
    k`19 -64, 22 -74, 26 -80 c, 25 -91, 22 -107 c, 31 -98, 38 -87 c, 43 -87 c, 47 -96, 54 -106 c, 55 -92,
      54 -82 c, 59 -77, 61 -72, 66 -70 c, 68 -67, 67 -64, 65 -62 c, 65 -56, 60 -53, 54 -54 c, 52 -44 c,
      46 -50 c, 41 -38 c, 36 -47 c, 37 -40, 36 -34,
      ${catForelegs(28, 11, {
        tall: 1.2,
      }).nodes.slice(1)}, 2 -33, -8 -35, ${catHindLegs(-22, -40, { tall: 1.24 })}, -48 -46, -48 -56,
      -41 -64, -28 -66, -10 -62, 6 -60`,
    limb(k`-42 -58, -54 -60, -60 -54`, 8),
  ).holed(
    dot(54, -71, 2.9, 2.2, -15),
    slot(k`31 -75, 28 -64, 32 -54`, 3),
    placed(dot(0, 0, 2.8), k`-32 -52, -19 -56, -24 -42, -8 -52, -10 -42, 5 -50, 18 -56`),
  )

/** White all over but for the tip of its tail. */
export const ermine = (): Piece =>
  fused(
    k`64 -46 c, 65 -42, 58 -38, 50 -36, 46 -28, 42 -16, 30 -11, 10 -12, -10 -18, -26 -14, -38 -10, -48 -14,
      -50 -26, -42 -36, -26 -42, -6 -40, 12 -32, 24 -28, 30 -36, 33 -50, 35 -55 c, 36 -62, 43 -62, 44 -56 c,
      50 -54, 57 -50`,
    stroke(7, k`38 -18, 42 -4`),
    stroke(5, k`41 -2.5, 49 -2.5`),
    stroke(6.4, k`24 -16, 20 -4`),
    stroke(5, k`20 -2.5, 27 -2.5`),
    stroke(8, k`-28 -18, -20 -10, -26 -4`),
    stroke(5, k`-26 -2.5, -14 -2.5`),
    stroke(8, k`-42 -18, -42 -4`),
    stroke(5, k`-42 -2.5, -33 -2.5`),
    limb(k`-44 -28, -58 -30, -70 -38, -82 -40`, [6, 5.4, 6, 9], { tip: 'point' }),
  ).holed(dot(48, -48, 2.6))

const LEDGE = k`-46 -17 c, 60 -17 c, 70 -12 c, 66 0 c, 44 6 c, 20 2 c, -4 8 c, -30 3 c, -50 -4 c`

/** It lies on a ledge; its thick tail hangs down. */
export const snowLeopard = (): Piece[] => [
  fused(
    k`${BIG_CAT.at(46, -52, 0, 1.12)}, 38 -34, 48 -30, 62 -29, 65 -24, 62 -20.4 c, -34 -20.4 c, -46 -24,
      -50 -36, -44 -48, -28 -54, -8 -52, 8 -52`,
    limb(k`-40 -32, -58 -34, -64 -20, -63 -2, -56 12, -44 14`, (share) => 12 - 2 * share),
  ).holed(
    dot(46.6, -52, 2.6, 2, -15),
    placed(dot(0, 0, 3, 2.6), k`12 -44, 0 -45, -12 -45, -24 -46, 6 -34, -6 -36`),
    slot(k`-38 -38, -26 -38, -20 -28`, 3),
    slot(k`26 -42, 26 -32, 36 -26`, 3),
  ),
  LEDGE.straight().holed(slot(k`12 -12, 18 -4`, 3)),
]
