// Doves, swans and lovebirds, in pairs. They look to the right.
import { both, dot, fused, k, layered, slot, stroke } from '../../../drawing'
import { plumpHeart } from '../../../kits/festive'
import { gem, hoopRing, setting } from './rings'

/** In flight, one wing raised. */
export const DOVE =
  k`31 -9 c, 26.4 -7 c, 24 -1.6, 16 3, 6 4, -6 2.4, -17 1, -30 4 c, -26.6 -0.6 c, -32 -4.4 c, -22 -7, -13 -12,
    -18 -22, -21 -38 c, -14.6 -34 c, -12 -47 c, -6.4 -41 c, -1 -49 c, 5 -40, 9 -30, 11 -19 c, 15 -21,
    20 -21.6, 25 -19.4, 27.4 -15, 28 -11.6 c`.holed(dot(21.6, -14.2, 1.7))

export const dovesRing = () => {
  // The stone spans about -81.7 to -66 here (-8.4 and 12.6 times 0.75, from -75.4), so it reaches
  // down into the setting, whose top is at -71. It is listed first because it lies in front.
  const stone = gem(0, -75.4, 0.75)
  const dove = DOVE.at(-37, -40, -12, 0.84)
  // The setting's foot at -66.6 falls inside the metal of the hoop, which runs from -68.1 to -63.9
  // at its top, so fusing them leaves no seam.
  return layered([stone, fused(hoopRing(0, -54, 9.6, 12, 4.2), setting(0, -66.6, 3, 5, 4.4)), both(dove)])
}

export const dovesRibbonHeart = () => {
  const side = k`5 -66.6, 13 -73, 25 -72, 33 -60, 31 -44, 21 -29, 8 -16, 0 -8`
  // Down the mirrored left side, then up the right one in reverse, as a single stroke. The slice
  // drops the last node, 0 -8, which both sides share, so that it does not occur twice. The ends
  // stay 10 apart at the top.
  const ribbon = stroke(4.2, k`${side.scaled(-1, 1)}, ${side.nodes.slice(0, -1).toReversed()}`, 'butt')
  return layered([ribbon, both(DOVE.at(-27, -72, 6, 0.72))])
}

/**
 * The left bird of the pair. Its first point lies at x 1.6, a little past the middle, so that the
 * beak meets that of the mirrored bird.
 */
const SWAN =
  k`1.6 -58.4 c, -2.4 -56.6 c, -8 -59, -14 -55, -18.6 -45, -18 -33, -12 -22, -4 -13, -3 -7, -7 -1.4, -14 0 c,
    -38 0 c, -50 -4, -58 -16 c, -52 -17.4 c, -56 -25 c, -49.6 -25.6 c, -52 -35 c, -45.4 -34 c, -46 -44 c,
    -38 -38, -30 -30, -25.4 -22 c, -27.6 -34, -27 -48, -21.6 -62, -15 -69.6, -9.4 -71, -4.4 -68.6,
    -2.4 -63 c`.holed(dot(-9, -65, 1.7))

export const swansHeart = () => [SWAN, SWAN.mirrored(), plumpHeart(0, -36, 15)]

export const lovebirdsRing = () => {
  // After the move the foremost point is at x -3.25 (23 times 1.05, less 27.4), which leaves 6.5
  // between the two birds.
  const bird = k`23 -31 c, 16 -26 c, 17 -18, 12 -7, 3 -2, -7 -3 c, -27 13 c, -33 6 c, -16 -14, -11 -27,
    -2 -37, 8 -40, 15 -36 c`
    .holed(dot(8, -31.4, 2.4), slot(k`-1 -24, -3 -15, -12 -8`, 2.8))
    .at(-27.4, -52.4, 0, 1.05)
  // The heart floats clear above the pair, so it stays out of the layering and joins the flat list
  // by itself.
  return [...layered([both(bird), hoopRing(0, -30, 31, 31, 7)]), plumpHeart(0, -103, 16)]
}
