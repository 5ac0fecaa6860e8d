// What deer and their kin are put together from. They look to the right and stand on the line y = 0.
import { k } from '../../drawing'
import { forelegsOf, hindLegsOf } from './legs'

const FORE = k`5.4 -42, 4.4 -30, 3.2 -22, 2.6 -9, 3.8 -4, 5.4 0 c, -2.8 0 c, -2.8 -7, -2.8 -20, -4.2 -30,
  -4.6 -40`
const HIND = k`12 -46, 9 -36, 2 -27, 1.4 -20, 1.4 -9, 2.8 -4, 4.6 0 c, -3.8 0 c, -4.2 -8, -4.6 -18,
  -7.6 -25 c, -5.6 -33, -5 -41`

export const deerForelegs = forelegsOf(FORE)
export const deerHindLegs = hindLegsOf(HIND, true)

/** From the nape over the ear and the nose to the throat, drawn about the eye. */
export const DEER = k`-13 -3, -12 -7 c, -21 -11, -30 -19 c, -20 -23, -9 -16, -6 -10 c, 0 -9, 6 -5, 13 -1,
  21 3 c, 23 6, 20.6 10, 15 10.6, 8 10, 2 11, -4 16`

/** The same of a reindeer, with a fuller muzzle. Its antlers grow at -8 -10. */
export const REINDEER = k`-8 -7, -10 -11 c, -20 -12, -27 -16 c, -22 -21, -12 -19, -5 -14 c, 2 -9, 8 -1,
  16 5 c, 19 11, 14 17, 6 17, -1 17`
