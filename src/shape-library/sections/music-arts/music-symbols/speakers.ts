// Loudspeakers, large and small.
import { box, dot, fused, k, oval, type Piece, row, stroke } from '../../../drawing'

/** The cone of a loudspeaker lies free in the round opening of its cabinet, and its cap in the cone. */
const cone = (x: number, y: number, opening: number): Piece[] => [
  dot(x, y, opening - 3.2)
    .holed(dot(x, y, 0.34 * opening))
    .detail(),
  dot(x, y, 0.34 * opening - 2.6).detail(),
]

/**
 * Position and radius are given twice, once for the hole and once for the cone, and must agree. An
 * opening of 26 gets a cone of 22.8.
 */
export const speaker = (): Piece[] => [
  box(-36, -116, 36, 0, 6).holed(dot(0, -92, 9.6), dot(0, -40, 26)),
  dot(0, -92, 6.4).detail(),
  ...cone(0, -40, 26),
]

/**
 * The upper cabinet ends at -62 and the lower begins at -58, so they stay separate. The hole of
 * 4.4 gets no piece inside it.
 */
export const speakerStack = (): Piece[] => [
  box(-56, -58, 56, 0, 5).holed(dot(-27, -29, 20), dot(27, -29, 20)),
  ...cone(-27, -29, 20),
  ...cone(27, -29, 20),
  box(-38, -118, 38, -62, 5).holed(dot(-12, -90, 18), dot(22, -99, 7.4), dot(22, -76, 4.4)),
  ...cone(-12, -90, 18),
  dot(22, -99, 4.6).detail(),
]

export const guitarAmplifier = (): Piece[] => [
  fused(box(-56, -84, 56, 0, 5), stroke(5, k`-20 -82, -14 -95, 0 -99, 14 -95, 20 -82`, 'butt')).holed(
    row(5, 16, dot(-36, -72, 3.2)),
    box(-48, -62, 48, -8, 4),
  ),
  ...cone(0, -35, 22),
]

export const earbuds = (): Piece => {
  // Only the right bud is drawn. Its cord ends at (0, -26) on the centre line, where the mirrored
  // cord and the straight one from -32 meet it.
  const bud = [
    oval(12, 11, 18).at(22, -98),
    k`8 -106 c, 13 -108 c, 13 -96 c, 8 -98 c`,
    stroke(7, k`22 -90, 20 -60`, 'butt', 'round'),
    stroke(3.6, k`20 -64, 18 -47, 9 -36, 0 -26`, 'butt'),
  ]
  return fused(
    bud,
    bud.map((piece) => piece.mirrored()),
    stroke(3.6, k`0 -32, 0 -10`, 'butt'),
    box(-4.6, -12, 4.6, 6, 1.6),
  )
}
