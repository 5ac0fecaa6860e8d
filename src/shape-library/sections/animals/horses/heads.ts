// Heads and necks of horses. They look to the right.
import { crease, dot, k, layered, type Piece, slot, stroke } from '../../../drawing'
import { wool } from '../../../kits/animals/wool'

/** From the poll over both ears, the nose and the jaw to the throat. */
const FACE = k`-2 -80, -5 -90, -1 -103 c, 9 -94, 12 -83 c, 16 -92, 25 -99 c, 28 -88, 24 -77, 30 -66, 39 -51, 49 -37,
  59 -26, 66 -17, 68 -8, 63 -1, 56 -1 c, 57 5, 50 8, 43 3, 37 -6, 29 -13, 19 -18, 10 -22, 7 -14`
const EYE = dot(26, -60, 3.6, 2.6, 50)
const NOSTRIL = crease(k`57 -15, 60.6 -13, 61.4 -8`, 3.8)
const CHEEK = crease(k`3 -46, 11 -36, 23 -33`, 5)
const BREAST = k`9 0, 15 14, 25 28 c, 0 36, -28 36, -56 27 c`

export const thoroughbred = (): Piece =>
  k`${FACE}, ${BREAST}, -52 2, -43 -26, -30 -50, -15 -70`.holed(EYE, dot(59, -11, 2.2, 3.2, -20))

/** Its nose is dished, its mane flies. */
export const arabian = (): Piece =>
  k`-2 -80, -6 -90, -3 -102 c, 7 -95, 11 -84 c, 15 -93, 24 -99 c, 27 -89, 24 -78, 31 -67, 37 -54, 43 -43, 52 -35,
    61 -30,
    67 -23, 67 -14, 61 -9, 55 -9 c, 54 -4, 47 -2, 41 -7, 35 -13, 28 -17, 18 -19, 9 -22, 6 -14, 7 0, 12 12, 22 26 c,
    0 36,
    -20 38, -34 35 c, -38 42, -50 46, -64 44 c, -54 36, -55 24 c, -62 28, -70 27, -78 20 c, -64 16, -56 0 c, -63 3,
    -70 0,
    -76 -7 c, -62 -10, -50 -26 c, -56 -24, -62 -28, -66 -35 c, -50 -36, -38 -52, -20 -70`.holed(
    EYE,
    crease(k`56 -24, 60 -22.6, 61 -18`, 3.8),
    CHEEK,
    crease(k`-8 -68, -24 -44, -30 -18, -34 14`, 5.6),
  )

/** Its mane is plaited. */
export const bridled = (): Piece =>
  k`${FACE}, ${BREAST}, ${wool(k`-56 27, -50 0, -40 -28, -26 -52, -4 -76`, 7, 5.4).nodes.slice(1)}`.holed(
    EYE,
    NOSTRIL,
    slot(k`47 -30, 40 -22, 34 -13`, 3.6),
    slot(k`33 -21, 20 -30, 8 -45`, 3.6),
    slot(k`20 -69, 11 -66, 2 -58`, 3.6),
  )

/** A draught horse, with a bent nose and a padded collar. */
export const collared = (): Piece[] => {
  const collar = stroke(17, k`-62 -22, -46 4, -20 20, 20 24`).holed(
    crease(k`-56 -14, -42 5, -18 19, 14 23`, 4.6),
  )
  const bust =
    k`${FACE.nodes.slice(0, 7)}, 26 -78, 35 -68, 45 -53, 55 -38, 63 -27, 69 -17, 70 -7, 64 0, 56 0 c, 57 6,
    50 9, 43 4, 36 -5, 28 -11, 18 -15, 11 -16, 9 -6, 12 8, 22 26, 32 44, 34 56 c, -76 56 c, -76 30, -66 0 c, ${wool(
      k`-58 -8, -46 -32, -30 -54, -4 -77`,
      4,
      6,
    )}`.holed(EYE, NOSTRIL, CHEEK)
  return layered([collar, bust], { gap: 4.4 })
}
