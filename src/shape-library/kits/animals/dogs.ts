// What dogs are put together from. They look to the right and stand on the line y = 0; heads are drawn about their eye.
import { k, type Piece } from '../../drawing'
import { type Build, forelegsOf, legAt } from './legs'

const FORE = k`4.4 -27, 3 -17, 2.8 -8.5, 4.6 -5.2, 8.6 -3.2, 9 0 c, -2.4 0 c, -2.8 -7, -3 -17, -5.6 -27`
const HIND = k`15 -33 c, 13.4 -27, 6 -20, 1 -14, 1 -8, 2.6 -5, 6.8 -3.2, 7.4 0 c, -3.6 0 c, -4.4 -7, -5.8 -13,
  -9 -18.4, -7.4 -24, -6 -29`

export const forelegs = forelegsOf(FORE)

/** The far one first, from the flank. */
export const hindLegs = (far: number, near: number, build?: Build): Piece =>
  k`${legAt(HIND, far, build)}, ${legAt(HIND, near, build).nodes.slice(3)}`

/** Heads from the nape over the skull and the muzzle to the throat. */
export const LABRADOR = k`-15 1, -14 -7, -8 -12.4, 0 -12.6, 5 -8.4, 8 -5, 13 -4.4, 20.6 -5 c, 23.6 -2.4,
  22.6 1.6, 20.4 3.6, 19.4 7.6, 15 9.8, 8 10, 2.6 12.4, -0.4 17`
export const SHEPHERD = k`-17 1, -17 -8, -14 -13 c, -15 -31 c, -10 -29, -4.6 -20 c, -2 -31 c, 3 -24, 3 -11 c,
  7 -6, 12 -4.4, 23.6 -3.4 c, 26 -0.4, 24.4 3, 21 7, 14 9, 7 10.6, 2 14, -1 20`
/** With eyebrows and a beard. */
export const SCOTTIE = k`-18 -6, -16 -14 c, -18 -33 c, -9 -27, -5 -17 c, -1 -32 c, 6 -25, 6 -13 c, 12 -16, 17 -11 c,
  22 -8, 32 -7 c, 35 -3, 33 3 c, 33 13, 25 27 c, 20 20 c, 15 26 c, 10 18 c, 4 20, 0 27`

/** Round, with an ear that hangs. */
export const PUPPY = k`-24 0, -25 -9, -19 -17, -8 -20, 2 -17, 7 -10, 9 -5, 14 -5, 18 -2 c, 19 4, 15 9, 6 11,
  -4 13`
export const PUPPY_EAR = k`-9 -13, -6 -4, -7 6, -13 10, -19 5`
