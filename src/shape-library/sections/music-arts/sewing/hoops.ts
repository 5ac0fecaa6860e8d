// Embroidery hoops with their work.
import { along, arc, dot, fused, half, k, type Piece, slot, spot, stroke } from '../../../drawing'

/** The outer ring, split under its screw, and the inner ring. */
const hoop = (): Piece[] => [
  fused(
    k`${arc(47, -79, 259, 26)}, -9 -49 c, -9 -60 c, -1.4 -60 c, -1.4 -50 c, 1.4 -50 c, 1.4 -60 c, 9 -60 c,
      9 -49 c`.holed(dot(0, 0, 41.6)),
    stroke(3.6, k`-14 -54.6, 16 -54.6`),
    k`14 -58.4 c, 19 -58.4 c, 19 -50.8 c, 14 -50.8 c`,
  ),
  dot(0, 0, 39)
    .holed(dot(0, 0, 34.4))
    .detail(),
]

/**
 * A petal is one corner at radius 7 and three softer points that peak at 13.6. For turn 0 the
 * corner is at -126 degrees and the points at -112, -90 and -68; the next petal's corner at -54
 * closes it.
 */
export const hoopWithFlower = (): Piece[] => [
  ...hoop(),
  fused(
    k`${[0, 72, 144, 216, 288].flatMap((turn) => [
      { ...spot(7, turn - 126), corner: true as const },
      spot(12.4, turn - 112),
      spot(13.6, turn - 90),
      spot(12.4, turn - 68),
    ])}`.at(0, -8),
    stroke(2.8, k`0 -2, 1.4 12, 0 26`, 'butt', 'round'),
    k`0.4 17 c, -5 9.4, -14 7 c, -9 14.6, 0.4 21 c`,
    k`0.8 13.4 c, 6.4 7.4, 14 6.4 c, 9 15, 0.6 17.4 c`,
  ).holed(dot(0, -8, 2.8)),
]

export const hoopWithHeart = (): Piece[] => {
  const heart = half`0 -8 c, 5 -14.6, 13 -16.4, 20 -11.6, 21 -3, 16 6, 8 13, 0 19 c`
  // The stitches follow a copy of the heart enlarged by 1.32, so they run outside it.
  const stitches = along(12, stroke(2.8, k`-3.4 0, 3.4 0`), heart.scaled(1.32), { shift: 0.5 })
  // The outline starts at the notch, where the first and last stitches would crowd together.
  // Slicing both off leaves ten of the twelve.
  return [...hoop(), heart, ...stitches.slice(1, -1)]
}

/**
 * Legs, branch and leaf overlap, so bird and branch hold together as one piece: the legs end near
 * y 15, inside the branch's stroke.
 */
export const hoopWithBird = (): Piece[] => [
  ...hoop(),
  fused(
    k`-25 -13 c, -14 -10.4, -8 -12, -3 -15.4, 3 -16.6, 9.6 -15, 13.4 -10.8 c, 19.4 -8.6 c, 12.6 -7 c, 11.6 0,
      7 6.4, 0 8.6, -8 6.8, -15 1, -24.6 -5.4 c`,
    stroke(2.8, k`-2 7.4, -3 15`, 'butt'),
    stroke(2.8, k`4 6.6, 5 14.4`, 'butt'),
    stroke(3.2, k`-25 17, -8 14.6, 12 15, 26 12`),
    k`16 13.6 c, 18 6, 26 2 c, 25 9, 17.6 14.4 c`,
  ).holed(dot(6.6, -11.2, 1.6), slot(k`-12 -7, -1 -3, 6 1.6`, 2.4)),
]
