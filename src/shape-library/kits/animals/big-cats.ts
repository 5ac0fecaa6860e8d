// What big cats are put together from. They look to the right and stand on the line y = 0.
import { k, type Piece } from '../../drawing'
import { legAt } from './legs'

/** From the nape over the ear and the nose to the throat, drawn about the eye. */
export const BIG_CAT = k`-25 0, -20 -7, -16 -9.4 c, -18 -15, -14.6 -19, -10 -17.6, -7 -11 c, -2 -9.4, 3 -6,
  8 -4, 13.6 -3 c, 17 -0.4, 16.6 3.6, 14 5.4 c, 15 9, 12 12.6, 6 12.6, 0 12, -7 16`

const FORE = k`6.6 -28, 5.8 -14, 6 -7, 11 -4.8, 12.4 0 c, -3.6 0 c, -4.8 -7, -5 -16, -6.4 -26`
const HIND = k`12 -32, 9 -23, 3.4 -15, 3.8 -7, 9 -4.8, 10.4 0 c, -5 0 c, -5.4 -7, -7.6 -14 c, -6.4 -20,
  -5 -28`

type Build = Parameters<typeof legAt>[2]

/** Both forelegs, the near one first. */
export const catForelegs = (near: number, far: number, build?: Build): Piece =>
  k`${legAt(FORE, near, build)}, ${legAt(FORE, far, build).nodes.slice(1)}`

/** Both hind legs, the far one first. */
export const catHindLegs = (far: number, near: number, build?: Build): Piece =>
  k`${legAt(HIND, far, build)}, ${legAt(HIND, near, build).nodes.slice(2)}`
