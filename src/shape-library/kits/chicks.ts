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
    k`-46 -38 c, -34 -45, -22 -55, -6 -55, 8 -48, 16 -42, 28 -40, 38 -31, 39 -19, 34 -10 c, 31 3 c, 27 3 c, 24 -8 c,
      16 -12, 8 -9, -14 -9, -27 -16, -34 -28`,
    leg(-3, -12, { toes: 8, wide: 4.4 }),
    leg(-20, -12, { toes: 8, wide: 4.4 }),
  ).holed(dot(28, -26, 3), slot(k`-26 -34, -18 -25, -7 -25, 0 -35`, 3))
