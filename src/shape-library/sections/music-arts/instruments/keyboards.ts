// Instruments with keys.
import { box, dot, fused, k, type Piece, placed, slot, stroke, taper } from '../../../drawing'

/**
 * Parts are made to run into each other before fusing: the legs start at y -31, one unit inside
 * the case whose lower edge is -30, and end at -3, past the top of their feet at -3.4. A part
 * moved without such an overlap would come loose.
 */
export const grandPiano = (): Piece =>
  fused(
    k`-58 -47 c, 50 -47 c, 57 -44, 59 -38.5, 57 -33, 50 -30 c, -58 -30 c`,
    box(-67, -44, -56, -36),
    [-50, 48].flatMap((x) => [
      stroke(taper(6.4, 4), k`${x} -31, ${x} -3`, 'butt'),
      box(x - 3.2, -3.4, x + 3.2, 0),
    ]),
    stroke(3.4, k`-36 -31, -36 -9`, 'butt'),
    box(-43, -10, -29, -5.6),
    k`-49 -46 c, -49 -50 c, -31 -55 c, -31 -46 c`,
    k`-50 -52 c, 57 -95 c, 59 -82 c, 30 -72, 0 -62, -26 -54, -48.6 -48.6 c`,
    stroke(3.4, k`24 -46, 24 -71`, 'butt'),
  )

/**
 * Everything is laid out upright and turned last, about (0, -44), halfway between the top at -84
 * and the foot at -4. Holes added after the turn would no longer line up with the body.
 */
export const accordion = (): Piece =>
  fused(
    k`-46 -84 c, -26 -84 c, -26 -78 c, 26 -78 c, 26 -84 c, 46 -84 c, 46 -4 c, 26 -4 c, 26 -10 c, -26 -10 c,
      -26 -4 c, -46 -4 c`,
    stroke(3, k`30 -83, 32 -89, 36.5 -91, 40.5 -89, 42 -83`, 'butt'),
  )
    .holed(
      [-15, -5, 5, 15].map((x) => slot(k`${x} -71.6, ${x} -16.4`, 3.4)),
      [-23, 23].map((x) => slot(k`${x} -71.6, ${x} -16.4`, 3.2)),
      placed(dot(0, 0, 2), k`-37.7 -66, -37.7 -52, -37.7 -38, -34.3 -60, -34.3 -46, -34.3 -32`),
      [-68, -58, -44, -34, -24].map((y) => stroke(3.4, k`32.6 ${y}, 39.6 ${y}`, 'butt')),
    )
    .turned(20, 0, -44)
