// What dogs are put together from. They look to the right and stand on the line y = 0; heads are drawn about their eye.
import { k } from '../../drawing'
import { forelegsOf, hindLegsOf } from './legs'

const FORE = k`4.5 -27, 3.6 -16, 3.2 -8, 4.4 -4.6, 8.2 -2.6, 8.4 0 c, -2 0 c, -2.6 -6, -2.8 -16, -3.8 -25`
const HIND = k`10.5 -32, 11 -26, 6.5 -19, 3.4 -12, 3.6 -7, 5 -4.4, 8.6 -2.6, 8.8 0 c, -1.6 0 c, -2.2 -6,
  -3.8 -13, -6.2 -18, -3.6 -24, -2.8 -31`

export const forelegs = forelegsOf(FORE)
export const hindLegs = hindLegsOf(HIND)

/** Heads from the nape over the skull and the muzzle to the throat. */
export const LABRADOR = k`-14 -5, -8 -10.8, -1 -11, 4 -8.2, 6.4 -4.8, 11 -3.8, 19 -3.8 c, 22 -1, 20.8 2.6,
  19.8 7.4, 15.5 10, 9 10.4, 4 12, -1 15`
export const SHEPHERD = k`-16 -4, -14 -10 c, -15 -26 c, -7 -15 c, -3.6 -26 c, 1.6 -9.4 c, 6 -6, 12 -4.4,
  23 -3.4 c, 25.6 -0.4, 24.4 3, 21 7, 14 9, 7 10.6, 2 14, -3 19`

/** Round, with an ear that hangs. */
export const PUPPY = k`-24 0, -25 -9, -19 -17, -8 -20, 2 -17, 7 -10, 9 -5, 14 -5, 18 -2 c, 19 4, 15 9, 6 11,
  -4 13`
export const PUPPY_EAR = k`-9 -13, -6 -4, -7 6, -13 10, -19 5`
