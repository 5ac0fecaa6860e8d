// Sheep. They face right and stand on the line y = 0; heads are drawn about their eye.
import { dot, k, type Piece, slot } from '../../../drawing'
import { wool } from '../../../kits/animals/wool'

const LEG = k`4 -22, 3.2 -8, 4.4 0 c, -3.6 0 c, -3 -8, -3.6 -21`

const LEGS = k`${LEG.at(22, 0)}, ${LEG.at(9, 0).nodes.slice(1, 5)}`
const HINDLEGS = k`${LEG.at(-21, 0)}, ${LEG.at(-34, 0).nodes.slice(1)}`
const BELLY = wool(k`5 -21, -17 -21`, 2, 4)
const EAR = k`-10 -5 c, -18 -6, -26 -11 c, -17 -16, -7 -13 c`
const FACE = k`4 -10, 10 -2, 15 5, 18 8 c, 17.6 14, 12 17, 5 15, -3 14`

export const sheep = (): Piece =>
  k`${LEGS}, ${BELLY}, ${HINDLEGS}, ${wool(k`-38 -22, -46 -38, -43 -56, -28 -67, -6 -69, 14 -69, 31 -72`, 7)},
    ${EAR.at(48, -69)}, 42 -80, 46 -82, ${FACE.at(48, -69)}, ${wool(k`41 -55, 38 -38, 27 -22`, 3)}`.holed(
    dot(48, -69, 2.3),
  )

/** Its horn winds round its ear. */
export const ram = (): Piece =>
  k`${LEGS}, ${BELLY}, ${HINDLEGS}, ${wool(k`-38 -22, -46 -38, -43 -56, -28 -67, -6 -69, 10 -68, 24 -72`, 7)},
    ${k`-25 -6 c, -26 -15, -20 -24, -10 -27, 0 -22, 6 -11`.at(49, -66.5)},
    ${FACE.at(49, -66.5).nodes.slice(1)}, ${wool(k`41 -52, 38 -37, 27 -22`, 3)}`.holed(
    dot(50.5, -66, 2.3),
    slot(k`-3 -16, -11 -19, -18 -13, -18 -2, -11 4, -4 0, -6 -7, -11 -7`.at(49, -66.5), 2.8),
  )

/** Short wool, and a bare dark face. */
export const suffolk = (): Piece =>
  k`${LEGS}, 4 -22, -17 -22, ${HINDLEGS}, ${wool(
    k`-38 -24, -45 -38, -44 -54, -34 -64, -14 -67, 6 -67, 22 -69, 32 -76`,
    12,
    2.6,
  )}, ${k`-15 -6 c, -22 -5, -31 -7 c, -26 -15, -17 -17, -8 -13 c, -4 -16, 2 -13, 8 -5, 14 4, 19 9 c,
    19 15, 13 19, 6 17, -2 15`.at(47.5, -74)}, ${wool(k`42 -56, 39 -40, 28 -24`, 4, 2.6)}`.holed(
    dot(48, -74, 2.3),
    slot(k`36 -76, 35 -66, 40 -59`, 3),
  )

/** Only its head has kept its wool; the rest lies before it. */
export const sheared = (): Piece[] => [
  k`${LEG.at(21, 0)}, ${LEG.at(8, 0).nodes.slice(1)}, 2 -20, -8 -19, -15 -21, ${LEG.at(-22, 0)},
    ${LEG.at(-35, 0).nodes.slice(1)}, -42 -30, ${wool(k`-44 -32, -51 -36, -50 -45, -43 -48`, 3, 3)}, -36 -54,
    -20 -56, -2 -55, 14 -56, ${wool(k`19 -58, 21 -69, 30 -76, 40 -78, 48 -72`, 5, 4.4)}, ${k`4 -8, 10 -1,
    16 6, 18 9 c, 17 15, 11 18, 4 16, -4 16`.at(44, -60)}, ${wool(k`37 -44, 35 -34, 27 -24`, 2, 3.4)}`.holed(
    dot(46, -61, 2.3),
    slot(k`22 -60, 28 -56, 36 -57, 38 -64`, 3),
  ),
  wool(k`46 0, 42 -10, 48 -20, 60 -24, 74 -22, 82 -12, 80 0`, 7, 4),
]
