// Where campers sleep.
import { arc, box, dot, fused, half, k, type Piece, placed, slot, stroke, taper } from '../../../drawing'
import { wheel } from '../../../kits/vehicles'

/**
 * The door ends at y -4, so a strip of ground cloth stays and keeps the tent in one piece.
 */
export const ridgeTent = (): Piece =>
  k`-63 0 c, -25.8 -61 c, -25.8 -68 c, -22 -68 c, -22 -61.6 c, 38 -48 c, 38 -54 c, 41.8 -54 c, 41.8 -46 c,
    63 0 c`.holed(
    k`-25.6 -43 c, -22.6 -43 c, -22 -30, -14 -4 c, -42 -4 c, -29 -22`,
    slot(k`-20 -52, 10 -4.4`, 2.8),
  )

export const domeTent = (): Piece => {
  // Just the seam is mirrored; the door is lopsided, from x -15 to 20, and has to be written in
  // full.
  const seam = slot(k`9 -51, 24 -33, 34 -5`, 3)
  return half`0 -58, 21 -54.8, 41 -43.6, 56 -25, 65 0 c, 0 0`.holed(
    seam,
    seam.mirrored(),
    k`-1.6 -42 c, 1.6 -42 c, 10 -24, 20 -4 c, 0 -4 c, -7 -14, -15 -17 c, -8 -28`,
  )
}

/**
 * Each pole starts at y -70 or -66, below the canvas top at -78, so that it fuses with the tent.
 */
export const tipi = (): Piece =>
  fused(
    half`0 -78 c, 4 -78 c, 46 0 c, 0 0`,
    stroke(taper(4.4, 3.6), k`4 -66, -13 -101`, 'butt'),
    stroke(taper(4.4, 3.6), k`0 -70, 1 -106`, 'butt'),
    stroke(taper(4.4, 3.6), k`-4 -66, 15 -102`, 'butt'),
  ).holed(
    half`0 -28 c, 7 -17, 10.6 -4 c, 0 -4 c`,
    placed(k`0 -9 c, 4.8 0 c, -4.8 0 c`, k`-12.4 -35, 0 -35, 12.4 -35`),
  )

/**
 * The cross seams stop 8.6 short on the right to leave room for the long slot there: the pair -70,
 * 17 runs from -17 -68 to 8.4 -72. The turn comes last, so all of this is in upright coordinates.
 */
export const mummyBag = (): Piece =>
  half`0 -112, 11 -108.4, 16.6 -98, 20 -82, 22.4 -62, 20 -36, 15 -12, 8.4 -1.8, 0 0`
    .holed(
      dot(0, -96, 9, 9.6),
      [
        [-70, 17],
        [-52, 17],
        [-34, 14.6],
        [-17, 11],
      ].map(([y, across]) => slot(k`${-across} ${y + 2}, ${across - 8.6} ${y - 2}`, 3)),
      slot(k`13 -78, 13.8 -62, 12.4 -38, 8.4 -15`),
    )
    .turned(24, 0, -55)

/**
 * The wheel arch is an arc of radius 16 about x 10, the same x that wheel gets. Shift both
 * together.
 */
export const teardropTrailer = (): Piece[] => [
  fused(
    k`-50 -12 c, -52 -18, -47 -29, -34 -45, -14 -58, 8 -64, 28 -60, 42 -48, 49 -30, 50 -12 c,
      ${arc(16, 0, -180, 8, 10, -12)}`,
    stroke(4.4, k`46 -16, 72 -16`, 'butt'),
    k`68 -20 c, 78 -20 c, 78 -13 c, 74 -13 c, 74 -4 c, 70 -4 c, 70 -13 c, 68 -13 c`,
  ).holed(
    slot(k`-33 -16, -33 -34, -29 -42, -22 -45, -15 -42, -11.6 -34, -11.6 -16`, 2.9),
    box(-26.6, -38, -18, -29, 2),
    box(14, -52, 32, -40, 3),
  ),
  ...wheel(10, 12),
]
