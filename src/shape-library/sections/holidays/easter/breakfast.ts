// Eggs cut like gems, eggs to eat, and a chick of marshmallow.
import { dot, fused, half, k, layered, lowPoly, type Piece, places, slot, stroke } from '../../../drawing'
import { egg } from '../../../kits/eggs'

/**
 * Facets are built from named points: the first string names the points, the second walks the ten
 * of the outline in order, and the third lists the triangles by those same names. The points ul,
 * ur and d lie inside and are absent from the outline. Ten rim points and three inner ones need 2
 * × 13 - 2 - 10 = 14 triangles, which is how many are listed. Moving a point moves every facet
 * that names it, but adding one means splitting triangles so that no gap is left.
 */
export const lowPolyEgg = (): Piece =>
  lowPoly(
    places`t 0 -62, tr 21 -49, r 36 -20, s 41 12, br 28 42, b 0 56, bl -28 42, m -41 12, l -36 -20, tl -21 -49,
      ul -16 -22, ur 16 -22, d 0 20`,
    't tr r s br b bl m l tl',
    't ur ul, t tr ur, tr r ur, r s ur, s d ur, s br d, br b d, t tl ul, tl l ul, l m ul, m d ul, m bl d, bl b d, ul ur d',
    { rim: 4, wall: 4, sharpest: 20 },
  )

/** A boiled egg with its spoon. */
export const eggInCup = (): Piece[] =>
  layered(
    [
      half`0 -6, 29 -6 c, 28 12, 17 26, 5 30 c, 5 44 c, 20 52 c, 20 60 c, 0 60`.holed(
        slot(k`-20 6, 0 9, 20 6`, 3.4),
      ),
      egg(0, -22, 36).holed(slot(k`-14 -26, -11 -38, -3 -45`, 3.4)),
      fused(k`50 -48, 59 -42, 61 -28, 55 -14, 50 -12, 45 -14, 39 -28, 41 -42`, stroke(5.4, k`50 -16, 50 57`)),
    ],
    { gap: 3.4 },
  )

/** A soft lump with sugar on it. */
export const marshmallowChick = (): Piece =>
  fused(
    k`-58 6 c, -46 10, -34 0, -24 -8, -20 -22, -22 -38, -12 -54, 8 -60, 28 -54, 36 -38, 34 -22, 38 -6, 48 12, 48 32,
      36 46, 12 50, -20 50, -42 44, -54 28`,
    k`30 -46 c, 50 -36 c, 32 -28 c`,
  ).holed(
    dot(16, -38, 4),
    [-28, 0, 26].flatMap((x, i) => [dot(x, 18 + 3 * (i % 2), 2.6), dot(x + 12, 34 - 2 * i, 2.6)]),
    dot(6, -8, 2.6),
    dot(20, 2, 2.6),
    dot(-10, 6, 2.6),
  )
