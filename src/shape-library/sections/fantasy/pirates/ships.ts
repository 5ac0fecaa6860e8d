// A galleon, an island and what drifts between them.
import { behind, box, dot, fused, half, k, type Piece, placed, stroke, taper } from '../../../drawing'

/** Even ripples: the line rises and falls so many times. */
const ripples = (from: number, to: number, y: number, swing: number, count: number): Piece =>
  stroke(
    5,
    Array.from({ length: 2 * count + 1 }, (_, i) => ({
      x: from + ((to - from) * i) / (2 * count),
      y: i % 2 ? y - swing : y + swing,
    })),
  )

/** It hangs on a mast and fills towards the bow. */
const sail = (x: number, top: number, bottom: number, half: number): Piece => {
  // Here half is the number passed in, half the sail's width, and hides the imported drawing tag
  // of that name.
  const middle = (top + bottom) / 2
  // Both sides lean the same way, which makes the cloth look blown to the right. For sail(2, -72,
  // -45, 14) the right edge goes from 16 out to 18.4 at mid height, and the left from -12 in to
  // -10.4.
  return k`${x - half} ${top} c, ${x + half} ${top} c, ${x + half + 2.4} ${middle}, ${x + half} ${bottom} c,
    ${x} ${bottom + 4}, ${x - half} ${bottom} c, ${x - half + 1.6} ${middle}`
}

/**
 * Masts, sails and hull are fused before the gun ports are cut. The middle mast covers x 0 to 4
 * and reaches down into the hull, so it would fill part of the port at 3 to 9 if it were added
 * afterwards.
 */
export const galleon = () => [
  fused(
    k`-58 -46 c, -38 -44 c, -36 -32 c, 34 -32 c, 38 -40 c, 58 -44 c, 50 -20, 36 -2, 20 0, -34 0, -50 -10,
      -54 -28`,
    [
      [-28, -100],
      [2, -120],
      [36, -100],
    ].map(([x, top]) => stroke(4, k`${x} -8, ${x} ${top}`, 'butt', 'round')),
    sail(-28, -72, -48, 9),
    sail(-28, -98, -80, 7.4),
    sail(2, -72, -45, 14),
    sail(2, -106, -80, 11),
    sail(36, -68, -44, 11),
    sail(36, -96, -76, 9),
    stroke(taper(5, 3.6), k`46 -34, 70 -50`),
    k`2 -122 c, 14 -126, 28 -122 c, 16 -118, 2 -112 c`,
  ).holed(placed(box(-3, 0, 3, 6), k`-22 -21, -8 -21, 6 -21, 20 -21`)),
  ripples(-62, 66, 11, 3, 4),
]

export const island = () => {
  // A frond is 12.4 wide at the crown and narrows evenly to 3.4 before its point; halfway it is
  // 7.9. The ways start at 12 -80, by the top of the trunk, so their thick ends merge there.
  const frond = (way: Piece) => stroke((share) => 9 * (1 - share) + 3.4, way, 'round', 'point')
  return [
    fused(
      k`-50 0 c, -34 -10, -12 -15, 12 -15, 34 -9, 50 0 c`,
      stroke(taper(9, 6), k`-8 -8, -4 -34, 4 -58, 12 -78`, 'butt', 'round'),
      frond(k`12 -80, 28 -86, 42 -78, 50 -60`),
      frond(k`12 -80, -4 -86, -20 -78, -28 -58`),
      frond(k`12 -80, 20 -98, 36 -106, 52 -102`),
      frond(k`12 -80, 4 -98, -12 -106, -28 -100`),
      dot(8, -72, 4.6),
      dot(17, -71, 4.6),
    ),
    ripples(-64, 64, 9, 2.6, 4),
  ]
}

/** Its mouth is up before it is laid on the wave. */
export const bottle = () => {
  // The bottle is drawn upright with its base at the origin. Glass and message go through the same
  // move, which keeps the message inside the opening.
  const laid = (piece: Piece) => piece.at(-30, -20, 70)
  const glass = laid(
    half`0 -82, 6.6 -82 c, 6.6 -75 c, 5 -74 c, 5 -62, 9 -54, 13 -46, 13 -5, 9 0 c, 0 0`.holed(
      half`0 -47, 5 -45, 8 -40, 8 -6 c, 0 -6`,
    ),
  )
  // The wave is cut by the whole outline of the glass, not by the glass with its opening, so no
  // water shows around the message.
  return [
    glass,
    laid(half`0 -40, 4 -40 c, 4 -10 c, 0 -10`),
    behind(
      k`-60 4 c, -60 -8, -46 -14, -34 -8, -20 -4, -6 -10, 8 -16, 22 -8, 36 -5, 48 -12, 60 -14 c, 60 4 c`,
      [glass.whole()],
      { gap: 3 },
    ),
  ]
}
