// The laughing and the weeping mask, about their middle.
import { behind, both, fused, half, k, type Piece, stroke, taper } from '../../../drawing'

/**
 * The mouth's corners sit at y = 9 and its lower edge sinks to 26, which makes the smile; y grows
 * downwards.
 */
const COMEDY = half`0 -38, 12 -39, 25 -37, 32.6 -28, 34 -8, 31 9, 24 23, 14 33.4, 6 37.2, 0 38`.holed(
  both(k`6 -9 c, 10 -16, 16 -19, 22 -16, 26 -9 c, 22 -12, 16 -13.6, 10 -12`),
  k`-20 9 c, -10 13.4, 0 14.4, 10 13.4, 20 9 c, 13 21, 0 26, -13 21`,
)

/**
 * Here the mouth's corners hang at y = 29 and its middle rises to 14.
 */
const TRAGEDY = half`0 -38, 12 -39, 24 -37, 30.8 -28, 32 -8, 29 11, 22 27, 13 38, 6 42, 0 43`.holed(
  both(k`6 -16 c, 14 -17, 21 -13, 26 -5 c, 18 -5.6, 10 -9`),
  k`-17 29 c, -12 18.6, 0 14, 12 18.6, 17 29 c, 10 23.6, 0 21.4, -10 23.6`,
)

export const maskPair = (): Piece[] => {
  const comedy = COMEDY.at(22, -62, 12)
  // Before turning, tragedy reaches right to x = 10 and comedy left to -12, so the hind mask must
  // be cut.
  return [...behind(TRAGEDY.at(-22, -58, -14), [comedy]), comedy]
}

export const maskWithRibbons = (): Piece[] => {
  // Starts at x = 39, beyond the mask's outermost point at 34, so nothing needs cutting.
  const ribbon = stroke(taper(5, 3.6), k`39 -14, 46 -9, 52 4, 47 18, 53 32, 49 48`, 'butt', 'point')
  return [COMEDY, ribbon.mirrored(), ribbon]
}

export const maskOnStick = (): Piece =>
  fused(TRAGEDY.at(0, -70, -6), stroke(4.8, k`24 -60, 32 -30, 36 10`, 'butt', 'round'))
