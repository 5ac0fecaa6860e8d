// Chicks, round and fluffy. They look to the right and stand on the line y = 0.
import { dot, fused, k, type Piece, slot } from '../drawing'
import { leg } from './birds'

/** From the breast round the back to the crown, with a tuft. */
const BODY = k`31 -44, 32 -32, 28 -18, 16 -9, -4 -8, -19 -14, -26 -25, -34 -35 c, -25 -40, -12 -44, -2 -52, -1 -64,
  6 -73, 14 -77, 15 -85 c, 21 -80, 28 -75, 33 -68`
const WING = slot(k`-12 -33, -3 -25, 8 -27, 13 -36`, 3)
const LEGS = [leg(13, -12, { toes: 8, wide: 4.4 }), leg(-5, -12, { toes: 8, wide: 4.4 })].flat()

export const chick = (): Piece =>
  fused(k`34 -62 c, 45 -55 c, 34 -50 c, ${BODY}`, LEGS).holed(dot(22, -61, 3), WING)

/** With its bill wide open. */
export const chickCheeping = (): Piece =>
  fused(k`33 -66 c, 48 -69 c, 36 -58 c, 46 -50 c, 33 -50 c, ${BODY}`, LEGS).holed(dot(21, -62, 3), WING)

/** Its bill touches the ground. */
export const chickPecking = (): Piece =>
  fused(
    k`35 -12 c, 35 2 c, 26 -4 c, 18 -4, 12 -7, 0 -9, -14 -9, -27 -16, -33 -28, -43 -36 c, -35 -43, -26 -52, -10 -54,
      4 -48, 11 -38, 20 -38, 30 -32, 35 -22`,
    leg(-2, -12, { toes: 8, wide: 4.4 }),
    leg(-19, -12, { toes: 8, wide: 4.4 }),
  ).holed(dot(24, -20, 3), slot(k`-24 -32, -16 -23, -5 -24, 1 -34`, 3))
