// Giant pandas: what is white on them stays open.
import { dot, fused, k, limb, type Piece, stroke } from '../../../drawing'

/** Ears and the edge of a head that looks at us, round the origin. */
const HEAD = fused(
  k`0 -26, 14 -24, 25 -14, 29 0, 25 14, 12 23, 0 24, -12 23, -25 14, -29 0, -25 -14, -14 -24`,
  dot(-22, -22, 10),
  dot(22, -22, 10),
)
/**
 * This is the edge of the head drawn smaller: 26 - 20.6 = 5.4 at the crown and 29 - 23.4 = 5.6 at
 * the sides stay dark. It has to be moved and scaled exactly like the head, or that rim becomes
 * uneven.
 */
const WHITE = k`0 -20.6, 12 -19, 20 -11, 23.4 0, 20 10, 10 17.6, 0 18.6, -10 17.6, -20 10, -23.4 0, -20 -11,
  -12 -19`
const FACE = [
  dot(10, -1, 5, 7, 32).holed(dot(9.4, -2.6, 1.9)),
  dot(-10, -1, 5, 7, -32).holed(dot(-9.4, -2.6, 1.9)),
  k`-4.6 6, 0 5, 4.6 6, 2.6 10, 0 11.4, -2.6 10`,
]
/**
 * These pieces lie inside the white opening, so callers add them beside the holed shape. Fused
 * into it beforehand, they would be cut away with the white.
 */
const faceAt = (x: number, y: number, scale = 1): Piece[] => FACE.map((piece) => piece.at(x, y, 0, scale))

/** It sits and eats. */
export const eating = (): Piece[] => [
  fused(
    HEAD.at(0, -82),
    k`-20 -66, 20 -66, 30 -56, 33 -42, 34 -26, 36 -14, 46 -16, 54 -8, 50 0, 34 2, 0 2, -34 2, -50 0, -54 -8,
      -46 -16, -36 -14, -34 -26, -33 -42, -30 -56`,
    stroke(13, k`26 -54, 42 -46, 54 -54`),
    stroke(5, k`58 -4, 56 -50, 52 -96`),
    limb(k`52 -92, 62 -104, 76 -108`, [4, 9, 5], { tip: 'point' }),
    limb(k`53 -80, 66 -86, 80 -84`, [4, 9, 5], { tip: 'point' }),
    limb(k`52 -94, 44 -108, 44 -122`, [4, 9, 5], { tip: 'point' }),
  ).holed(WHITE.at(0, -82), k`0 -45, 16 -42, 22 -30, 18 -15, 0 -10, -18 -15, -22 -30, -16 -42`),
  ...faceAt(0, -82),
]

/**
 * The head's place and its scale of 1.3 occur three times, for edge, white and features, and have
 * to change together. Between the white of the face, which ends at -62 + 18.6 * 1.3 = -37.8, and
 * the belly patch, which starts at -22, a dark band remains.
 */
export const cub = (): Piece[] => [
  fused(
    HEAD.at(0, -62, 0, 1.3),
    k`-22 -40, 22 -40, 34 -30, 36 -18, 44 -14, 48 -5, 40 2, 24 2, 0 1, -24 2, -40 2, -48 -5, -44 -14, -36 -18,
      -34 -30`,
  ).holed(WHITE.at(0, -62, 0, 1.3), k`0 -22, 14 -22, 20 -15, 14 -7, 0 -5, -14 -7, -20 -15, -14 -22`),
  ...faceAt(0, -62, 1.3),
]
