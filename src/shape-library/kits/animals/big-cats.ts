// What big cats are put together from. They look to the right and stand on the line y = 0.
import { k } from '../../drawing'
import { forelegsOf, hindLegsOf } from './legs'

/** From the nape over both ears and the nose to the throat, drawn about the eye. */
export const BIG_CAT = k`-30 2, -24 -7, -20 -11 c, -20.6 -18, -18 -20.6, -14 -18.4, -9.4 -15 c, -5.4 -14.6 c,
  -1.6 -18.6, 1.4 -20, 3.2 -17, 3 -10.4 c, 6 -6.4, 9 -4, 13 -3.4 c, 15.4 0, 14 3.4 c, 15 7.4, 11.6 11, 5 12.6,
  -1 14, -8 20`

const FORE = k`6.6 -28, 5.8 -14, 6 -7, 11 -4.8, 12.4 0 c, -3.6 0 c, -4.8 -7, -5 -16, -6.4 -26`
const HIND = k`12 -32, 9 -23, 3.4 -15, 3.8 -7, 9 -4.8, 10.4 0 c, -5 0 c, -5.4 -7, -7.6 -14 c, -6.4 -20,
  -5 -28`

export const catForelegs = forelegsOf(FORE)
export const catHindLegs = hindLegsOf(HIND)
