// Chicks: two balls of down. They look to the right and stand on the line y = 0.
import { crease, dot, fused, k, type Piece } from '../drawing'
import { leg } from './birds'

/** From the breast round the back to the crown, with a tuft. */
const BODY = k`30 -52, 34 -40, 31 -25, 20 -13, 4 -9, -13 -12, -25 -22, -30 -33, -39 -43 c, -29 -46, -18 -47, -11 -53,
  -12 -66, -7 -78, 3 -85, 5 -94 c, 11 -91, 12 -88 c, 17 -94, 20 -93 c, 20 -88, 19 -86 c, 27 -81, 31 -74`
const WING = crease(k`-15 -35, -7 -25, 6 -25, 13 -35`, 4.4)
const LEGS = [leg(13, -12, { toes: 9, wide: 4.4 }), leg(-5, -12, { toes: 9, wide: 4.4 })].flat()

export const chick = (): Piece =>
  fused(k`32 -70 c, 43 -64 c, 32 -59 c, ${BODY}`, LEGS).holed(dot(20, -68, 3), WING)

/** With its bill wide open. */
export const chickCheeping = (): Piece =>
  fused(k`31 -74 c, 46 -76 c, 37 -67 c, 44 -58 c, 31 -59 c, ${BODY}`, LEGS).holed(dot(19, -70, 3), WING)

/** Its bill touches the ground. */
export const chickPecking = (): Piece =>
  fused(
    k`-48 -52 c, -36 -55, -24 -63, -8 -64, 6 -58, 13 -48, 22 -50, 34 -47, 43 -36, 43 -23, 37 -13 c, 35 2 c, 26 -8 c,
      16 -9, 9 -14, 2 -11, -14 -10, -28 -17, -35 -30, -38 -42`,
    leg(-2, -12, { toes: 9, wide: 4.4 }),
    leg(-20, -12, { toes: 9, wide: 4.4 }),
  ).holed(dot(31, -26, 3), crease(k`-27 -40, -20 -29, -6 -28, 1 -38`, 4.4))
