// Animals of the bush. They face right and stand on the line y = 0.
import { both, crease, dot, fringe, fused, half, k, layered, limb, type Piece, slot } from '../../../drawing'
import { forelegs, hindLegs } from '../../../kits/animals/dogs'

/** A barrel on short legs, and a broad face that is mostly nose. */
export const wombat = (): Piece[] => {
  const stump = k`9 -18, 8 -7, 13 -4, 14 0 c, -8 0 c, -9 -6, -9 -18`
  const face =
    half`0 -25, 11 -25, 17 -22 c, 20 -32, 30 -32, 31 -21, 28 -14 c, 34 -2, 33 12, 22 22, 9 26, 0 26`.holed(
      both(dot(18, -8, 3)),
      k`-10 -3 c, -5 -7, 5 -7, 10 -3 c, 9 5, 4 8, -4 8, -9 5`,
      crease(k`-8 16, 0 18.6, 8 16`, 4),
    )
  const body = fused(
    k`54 -40, 48 -20, 38 -14, 18 -10, -12 -9, -36 -11, -50 -18, -58 -32, -56 -48, -42 -60, -18 -65, 6 -65, 26 -62,
      46 -58`,
    [31, 7, -17, -43].map((x) => stump.at(x, 0)),
  )
  return layered([face.at(42, -44), body], { gap: 3.8 })
}

/** A duck's bill, a beaver's tail and webbed feet, seen from above. */
export const platypus = (): Piece =>
  fused(
    k`42 -9, 50 -10, 62 -17, 76 -17, 84 -8, 85 0, 84 8, 76 17, 62 17, 50 10, 42 9, 34 14, 14 18, -12 18,
      -30 11, -38 8, -52 15, -70 15, -82 8, -86 0, -82 -8, -70 -15, -52 -15, -38 -8, -30 -11, -12 -18, 14 -18,
      34 -14`,
    ...[1, -1].map((side) => [
      k`14 ${12 * side}, 24 ${26 * side}, 38 ${36 * side} c, 32 ${38 * side} c, 30 ${44 * side} c,
        24 ${40 * side} c, 18 ${43 * side} c, 12 ${30 * side}, 4 ${14 * side}`,
      k`-20 ${12 * side}, -24 ${24 * side}, -20 ${38 * side} c, -26 ${37 * side} c, -31 ${42 * side} c,
        -35 ${36 * side} c, -42 ${36 * side} c, -38 ${22 * side}, -32 ${8 * side}`,
    ]),
  ).holed(
    dot(41, -5.4, 2.2),
    dot(41, 5.4, 2.2),
    dot(74, -5, 2.2, 1.8),
    dot(74, 5, 2.2, 1.8),
    slot(k`-47 -7, -57 7`, 3.6),
    slot(k`-58 -9, -68 8`, 3.6),
    slot(k`-69 -9, -78 5`, 3.6),
  )

/** Spines all over, and a long thin beak. */
export const echidna = (): Piece =>
  k`72 -9, 72 -4, 56 -5, 44 -8, 38 -8, 36 -4, 42 0 c, 18 0 c, 18 -5, 4 -5, -14 -5, -15 0 c, -38 0 c, -36 -6,
    -42 -10 c, ${fringe(
      k`-42 -10, -46 -26, -36 -42, -18 -51, 2 -52, 20 -46, 32 -34,
    36 -24`,
      14,
      12,
      { lean: 0.2, belly: 0.15 },
    )}, 36 -24 c, 44 -22, 52 -16, 62 -11`.holed(dot(44, -16, 2.3))

/** A lean dog with a bushy tail. */
export const dingo = (): Piece =>
  k`${forelegs(28, 14, { tall: 1.14, wide: 0.96 })}, 6 -30, -6 -35, ${hindLegs(-24, -40, { tall: 1.08 })},
    -47 -46, -54 -44, -60 -36, -66 -24, -74 -18, -80 -22, -78 -36, -70 -50, -58 -60, -44 -64, -28 -64,
    -10 -62, 6 -64, 18 -70, 26 -79, ${k`-14 -7, -12 -12 c, -14 -29 c, -4 -16 c, 1 -28 c, 5 -10 c, 11 -5,
    18 -3.4, 25 -2 c, 27.6 1, 26 4.6, 18 7.4, 9 9, 3 10, -1 17`.at(44, -80)}, 40 -54, 38 -44, 34 -35`.holed(
    dot(44.6, -80, 2.4),
  )

/** Stocky, its head as large as a dog's, with a white band on its chest; it opens its jaws and screams. */
export const devil = (): Piece =>
  fused(
    k`${k`-30 -6, -26 -12, -20 -16 c, -25 -25, -19 -34, -10 -30, -6 -19 c, 6 -17, 20 -15, 34 -12 c, 38 -6, 35 1 c, 30 11 c, 25 1 c, 12 1 c,
      10 10 c, 17 16 c, 22 8 c, 25 17 c, 29 23, 22 32, 8 35, -8 33`.at(
      46,
      -58,
      -4,
      1.1,
    )}, 40 -12, 41 -5, 47 0 c, 27 0 c, 24 -14, 18 -18, -12 -17, -18 -14,
      -17 -5, -12 0 c, -33 0 c, -36 -14, -48 -24, -54 -38, -50 -54, -34 -64, -10 -68, 8 -68`,
    k`20 -20 c, 8 -20 c, 6 0 c, 20 0 c`,
    k`-30 -20 c, -42 -24 c, -50 0 c, -34 0 c`,
    limb(k`-44 -50, -64 -50, -80 -40, -92 -24`, [18, 17, 13, 7]),
  ).holed(dot(48, -63, 3.6), crease(k`14 -56, 17 -42, 27 -30`, 7))
