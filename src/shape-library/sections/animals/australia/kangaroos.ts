// Kangaroos and a quokka. They face right and stand on the line y = 0.
import { dot, fused, k, limb, type Piece, slot, stroke } from '../../../drawing'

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
export const withJoey = (): Piece =>
  fused(
    k`${HEAD.at(20, -108)}, ${UPRIGHT}`,
    stroke(6, k`18 -76, 34 -75, 42 -82`),
    k`20 -36, 22 -58, 25 -62 c, 23 -73 c, 32 -66 c, 37 -72 c, 40 -62 c, 47 -57, 53 -52 c, 52 -46, 45 -44,
      41 -42, 40 -32, 32 -26, 22 -26`,
  ).holed(
    dot(21, -108, 2.5),
    dot(39, -55.4, 2.4),
    slot(k`16 -58, 15 -46, 20 -36, 32 -31`, 3),
    slot(k`-14 -34, 0 -35, 8 -24, 4 -12`, 3),
  )

/** They stand on their tails and box. */
export const boxing = (): Piece[] => {
  const boxer = fused(
    k`${HEAD.at(-28, -100, -4, 0.94)}, ${UPRIGHT.at(-46, 0)}`,
    stroke(7, k`-28 -72, -14 -74, -5 -84`),
    stroke(7, k`-26 -62, -14 -58, -5 -64`),
  ).holed(dot(-27, -100, 2.6), slot(k`-60 -34, -45 -36, -37 -24, -43 -13`, 4.8))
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

/** A joey looks out between her paws. */
export const joey = (): Piece =>
  fused(
    k`12 -92 c, 4 -106, 5 -118 c, 15 -110, 20 -95 c, 22 -108, 29 -118 c, 34 -106, 31 -91 c, 39 -85, 47 -77,
      46 -70, 38 -67, 29 -68, 26 -60, 30 -52, 40 -50, 54 -42, 58 -28, 52 -14, 54 -7, 68 -5, 70 0 c, 0 0 c,
      -18 -2, -40 -1, -62 0 c, -62 -7 c, -44 -12, -30 -18, -24 -32, -18 -50, -8 -66, 2 -80`,
    k`26 -32, 28 -48, 31 -52 c, 28 -68 c, 40 -58 c, 48 -70 c, 52 -54 c, 60 -48, 68 -42 c, 67 -35, 58 -32,
      54 -22, 34 -20`,
  ).holed(
    dot(30, -82, 2.8),
    dot(51, -45, 3),
    slot(k`24 -54, 20 -42, 24 -28, 36 -20, 50 -18`, 3.2),
    slot(k`4 -28, 16 -22, 18 -10`, 3),
  )
