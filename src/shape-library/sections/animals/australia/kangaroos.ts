// Kangaroos and a quokka. They face right and stand on the line y = 0.
import { dot, fused, k, layered, limb, type Piece, slot, stroke } from '../../../drawing'

/** From the nape over both ears and the nose to the throat, drawn about the eye. */
const HEAD = k`-13 4, -14 -5, -12 -10 c, -20 -22, -21 -34 c, -12 -28, -6 -12 c, -7 -26, -3 -37 c, 4 -26,
  2 -10 c, 8 -5, 16 -1, 21 3 c, 22 8, 17 11, 9 11, 1 11, -4 16`

/** With both feet off the ground. */
export const hopping = (): Piece =>
  fused(
    k`${HEAD.at(48, -84)}, 41 -60, 36 -50, 28 -42, 14 -38, 2 -30, -12 -26, -28 -32, -36 -46, -32 -62, -18 -74,
      -2 -80, 14 -80, 28 -80`,
    stroke(6, k`34 -56, 46 -48, 54 -52`),
    stroke(6, k`28 -50, 38 -38, 47 -40`),
    stroke((share) => 20 - 11 * share, k`-16 -44, 2 -36, 8 -22, -8 -10`),
    stroke(8, k`-8 -10, 10 -2, 28 2`),
    stroke((share) => 19 - 13 * share, k`-26 -54, -44 -50, -62 -56, -86 -72`),
  ).holed(dot(49, -84, 2.5), slot(k`-4 -60, -16 -56, -20 -44`, 3.2))

const UPRIGHT = k`24 -74, 28 -58, 27 -42, 24 -34, 26 -24, 22 -14, 28 -7, 44 -5, 47 0 c, 2 0 c, -2 -7, -12 -5,
  -30 -4, -50 -2, -74 0 c, -74 -6 c, -54 -12, -38 -18, -30 -28, -29 -44, -20 -60, -8 -76, 2 -90`

/** Her joey looks out of her pouch. */
export const withJoey = (): Piece[] =>
  layered(
    [
      k`${HEAD.at(38, -44, 0, 0.95)}, 34 -26, 26 -24, 22 -32`.holed(dot(39, -44, 3)),
      fused(
        k`${HEAD.at(18, -124, 0, 1.2)}, ${UPRIGHT}`,
        stroke(8, k`12 -90, 32 -94, 46 -103`),
        k`14 -42, 30 -40, 50 -36, 53 -25, 44 -15, 28 -11, 16 -15`,
      ).holed(dot(19, -124, 3.2), slot(k`-14 -34, 0 -35, 8 -24, 4 -12`, 3.4)),
    ],
    { gap: 4.2 },
  )

/** They lean back on their tails and box; a leg kicks. */
export const boxing = (): Piece[] => {
  const boxer = fused(
    k`${HEAD.at(-34, -104, -10, 1.1)}, -46 -76, -42 -60, -44 -44, -48 -34, -58 -28, -70 -28, -80 -36, -82 -50,
      -76 -66, -66 -80, -56 -92`,
    stroke(8, k`-50 -76, -32 -70, -16 -80`),
    dot(-14, -82, 7),
    stroke(8, k`-48 -64, -34 -54, -20 -60`),
    dot(-18, -61, 7),
    limb(k`-62 -44, -46 -34, -54 -18, -60 -5`, [28, 18, 10, 9]),
    k`-65 -9, -55 -9, -34 -6, -32 0 c, -65 0 c`,
    limb(k`-72 -44, -86 -26, -96 -8, -112 -5, -124 -14`, [26, 17, 12, 9, 6]),
  ).holed(dot(-33, -104, 3.2))
  return [boxer, boxer.mirrored()]
}

/** Round cheeks, small round ears and a smile. */
export const quokka = (): Piece =>
  fused(
    k`18 -86 c, 15 -96, 20 -101, 27 -98, 29 -89 c, 33 -89 c, 36 -98, 42 -98, 44 -91, 42 -84 c, 52 -78, 61 -70,
      64 -62, 59 -55, 50 -53, 42 -48, 38 -40, 38 -26, 32 -14, 36 -8, 52 -6, 56 0 c, -2 0 c, -20 0, -32 -8,
      -34 -24, -29 -40, -18 -54, -4 -64, 4 -72, 10 -80`,
    stroke(7, k`26 -40, 42 -36, 48 -44`),
    limb(k`-22 -10, -42 -6, -66 -4`, [16, 11, 7]),
  ).holed(
    dot(42, -70, 3.4),
    slot(k`59 -61, 50 -58, 41 -61, 37 -67`, 3),
    slot(k`-8 -30, 10 -32, 20 -20, 12 -8`, 3),
  )

/** A joey looks out of her pouch, as large as her own head. */
export const joey = (): Piece[] => {
  const young = k`20 -24, 20 -38, 24 -50, 27 -56 c, 18 -72, 20 -86 c, 31 -76, 36 -61 c, 39 -76, 47 -87 c,
    53 -72, 46 -57 c, 56 -52, 66 -46, 74 -41 c, 76 -34, 68 -29, 56 -28, 50 -22, 44 -18, 30 -16`
  const mother = k`6 -112 c, -8 -126, -9 -142 c, 5 -132, 14 -115 c, 15 -130, 22 -142 c, 30 -128, 26 -111 c,
    36 -105, 46 -97, 52 -91 c, 51 -84, 40 -82, 28 -83, 22 -76, 26 -62, 38 -48, 46 -32, 46 -16, 48 -8, 66 -6,
    70 0 c, -4 0 c, -24 0, -46 2, -76 0 c, -76 -8 c, -52 -12, -38 -20, -36 -38, -28 -58, -14 -76, -2 -92`
  return layered([young.holed(dot(48, -45, 3.8)).at(5, 0, 0, 0.86), mother.holed(dot(25, -99, 3.2))], {
    gap: 4,
  })
}
