// Books, a scroll, and who sits or stands on a book.
import { both, box, dot, fused, half, k, layered, rosette, slot, star, stroke } from '../../../drawing'
import { sparkle } from '../../../kits/festive'

/**
 * The text lines are cut before both() doubles the page, so each page gets them. The lowest line
 * is at y = -32 and the cover starts at -20, so fusing the cover on doesn't fill a line.
 */
export const spellBook = () =>
  layered([
    fused(
      both(
        k`0 -44 c, 12 -53, 34 -56, 56 -50 c, 61 -18 c, 38 -25, 16 -23, 0 -13 c`.holed(
          slot(k`14 -42, 32 -45, 48 -42`, 3),
          slot(k`14 -32, 32 -35, 49 -32`, 3),
        ),
      ),
      k`-62 -20 c, 0 -14 c, 62 -20 c, 62 -10 c, -62 -10 c`,
    ),
    star(8, 22, 11).at(0, -74),
    sparkle(-42, -78, 10),
    sparkle(40, -82, 9),
  ])

export const scroll = () => {
  // The seal, its star hole and the two ribbons all centre on x = 20 and must move together. The
  // ribbons start at y = -6, behind the seal, which hides their cut ends.
  const seal = rosette(8, 13, 1.4).at(20, -13)
  return layered([
    seal.holed(star(5, 7.4, 3.2).at(20, -13)),
    fused(box(-33, -90, 33, -12), stroke(12, k`-37 -92, 37 -92`), stroke(12, k`-37 -10, 37 -10`)).holed(
      [-36, 36].flatMap((x) => [dot(x, -92, 2.4), dot(x, -10, 2.4)]),
      slot(k`-21 -74, 21 -74`, 3),
      slot(k`-21 -62, 21 -62`, 3),
      slot(k`-21 -50, 8 -50`, 3),
    ),
    stroke(8, k`15 -6, 10 20`, 'butt'),
    stroke(8, k`25 -6, 30 20`, 'butt'),
  ])
}

/**
 * The flame is drawn about x = 0 and shifted by 2 to the middle of the candle, which spans -7 to
 * 11. Its foot at -67 stays 3 above the wick side of the candle's top at -64.
 */
export const grimoire = () =>
  layered([
    k`0 -92 c, 6 -82, 8 -75, 5 -69, 0 -67, -5 -69, -8 -75, -5 -83`.at(2, 0),
    fused(
      k`-7 -62 c, -3 -64, 2 -61, 6 -64, 11 -61 c, 11 -50, 14 -45, 11 -42 c, 11 -26 c, -7 -26 c`,
      dot(2, -26, 20, 5.4),
    ),
    k`-54 -18 c, -22 -36 c, 54 -30 c, 54 -16 c, 24 4 c, -54 -4 c`.holed(
      slot(k`-46 -12, 22 -5`, 3),
      slot(k`28 -6, 49 -19`, 3),
    ),
  ])

/**
 * Each pupil shares the centre of its eye hole, which leaves an open ring of 6.2 - 2.6 = 3.6. The
 * owl ends at y = -26 and the book starts at -22, so the list needs no layering.
 */
export const owl = () => [
  half`0 -92, 10 -94, 22 -106 c, 25 -90, 23 -74, 26 -56, 23 -38, 13 -26, 0 -26`.holed(
    both(dot(9.6, -79, 6.2)),
    k`0 -73 c, 4 -68 c, 0 -61 c, -4 -68 c`,
    both(slot(k`16 -58, 17 -46, 11 -36`, 2.8)),
  ),
  k`-44 -22 c, 48 -22 c, 48 -17 c, 44.6 -13, 44.6 -9, 48 -5 c, 48 0 c, -44 0 c, -50 -4, -52 -11,
    -50 -18`.holed(slot(k`-42 -14.6, 38 -14.6`, 3), slot(k`-42 -7.4, 38 -7.4`, 3)),
  both(dot(9.6, -79, 2.6).detail()),
]
