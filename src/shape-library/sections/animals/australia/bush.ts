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
export const platypus = (): Piece => {
  const foot = k`-8 0 c, 8 0 c, 9 10, 20 24 c, 12 22 c, 7 30 c, 1 24 c, -7 28 c, -6 12`
  return fused(
    half`0 -98, 15 -98, 25 -92, 27 -80, 22 -68, 17 -60, 21 -52, 25 -40, 29 -22, 31 0, 27 22, 17 36, 14 42, 23 54, 25 74, 16 92, 0 97`,
    both(foot.at(24, -30, -50), foot.at(22, 18, -30)),
  )
    .holed(
      both(dot(11, -46, 3.8)),
      crease(k`-14 -61, 0 -66, 14 -61`, 4.4),
      [54, 67, 80].flatMap((y) => [
        slot(k`-15 ${y + 4}, -3 ${y - 1}`, 4),
        slot(k`15 ${y + 4}, 3 ${y - 1}`, 4),
      ]),
    )
    .turned(68)
}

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
  fused(
    k`${forelegs(28, 14, { tall: 1.1, wide: 1.1 })}, 6 -30, -6 -33, ${hindLegs(-24, -40, { tall: 1.04, wide: 1.06 })},
      -48 -46, -46 -58, -34 -63, -16 -62, 4 -63, 16 -69, ${k`-16 0, -17 -8, -13 -12 c, -14 -26 c, -7 -23, -3 -14 c,
      1 -25 c, 6 -18, 6 -9 c, 10 -6, 15 -5, 24 -4.4 c, 27 -1, 25 4, 20 7, 12 10, 6 12, 2 15, -1 20`.at(
        42,
        -80,
        0,
        1.22,
      )},
      40 -52, 38 -44, 34 -35`,
    limb(k`-40 -54, -56 -58, -66 -72, -60 -90`, [10, 14, 16, 7]),
  ).holed(dot(46, -81, 2.6, 2.2, 10))

/** It faces us and screams: round ears, fangs, a white band on its chest. */
export const devil = (): Piece => {
  const head = half`0 -27, 10 -27, 17 -32, 20 -43, 31 -48, 41 -41, 41 -28, 35 -18, 40 -3, 37 13, 26 26, 10 31, 0 31`
  const body = half`0 10, 24 14, 29 32, 35 44, 35 58, 32 70, 37 77, 37 82 c, 9 82 c, 10 70, 6 62, 0 62`
  const tail = limb(k`26 60, 48 68, 62 61, 72 45`, [16, 17, 14, 6])
  return fused(head, body, tail).holed(
    both(dot(29, -34, 4.8, 5.6, 25), dot(15, -11, 3.6)),
    half`0 -5, 7 -5 c, 4.6 0.6, 0 2.4`,
    half`0 9, 8 8 c, 12 17 c, 16 7 c, 27 2 c, 25 14, 14 23, 0 24`,
    half`0 43, 10 42, 23 37, 23 44, 10 51, 0 52`,
  )
}
