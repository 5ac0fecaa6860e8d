// What bears are put together from. They look to the right and stand on the line y = 0; heads are drawn about their eye.
import { dot, k, slot } from '../../drawing'
import { forelegsOf, hindLegsOf } from './legs'

const FORE = k`8 -27, 7.4 -14, 8 -7, 13 -4.6, 15 0 c, -5 0 c, -7 -7, -7.4 -16, -7 -25`
const HIND = k`11 -28, 8 -18, 6 -9, 8 -5, 14 -4, 15.6 0 c, -6 0 c, -8 -8, -9 -17, -8 -26`

export const bearForelegs = forelegsOf(FORE)
export const bearHindLegs = hindLegsOf(HIND, true)

/** From the nape over the ear and the nose to the throat: long and flat. */
export const POLAR_BEAR = k`-22 -7, -14 -9.6, -11.6 -10.4 c, -13 -15.4, -9.6 -18.4, -5.6 -16.4, -4.8 -11.4 c,
  -1 -10.8 c, -0.6 -15.4, 3 -17, 6.4 -14.6, 6.4 -8.6 c, 12 -6.4, 21 -5.4 c, 24.6 -2, 24 4, 20 8, 11 10.4,
  3 11.4, -4 15.4`
/** With a steep brow and a short muzzle. */
export const BROWN_BEAR = k`-23 -6, -17 -12, -14 -14 c, -16.6 -21, -12 -26, -6 -24, -3.6 -16 c, 2 -13, 5 -7,
  9 -4, 19 -3.6 c, 22.6 0, 21.6 5, 18 8, 10 10, 4 12, -2 18`
/** Round, with both of its ears. */
export const BEAR_CUB = k`-23 4, -25 -7, -21 -15 c, -26 -21, -23 -28, -16 -28, -12 -21 c, -8 -22, -3 -21 c,
  -2 -28, 5 -30, 9 -25, 7 -15 c, 9 -10, 12 -8, 19 -7 c, 23 -3, 22 4, 17 9, 8 12, 0 15`

/** All of a polar bear that walks; its eye is at 51 -62. */
export const WALKING_POLAR_BEAR = k`${POLAR_BEAR.at(50, -62, 6, 1.2)}, 42 -40, 37 -30,
  ${bearForelegs(28, 5, { tall: 1.1 }).nodes.slice(1)}, -6 -23, -12 -24,
  ${bearHindLegs(-18, -42, { tall: 1.1 })}, -53 -40, -57 -43, -55 -50, -46 -60, -28 -65, -8 -63, 8 -66,
  20 -70`

/** A toy bear that sits and holds out a paw, at 42 -45. */
export const seatedTeddy =
  k`-4 -90 c, 1 -92, 7 -92 c, 7 -100, 15 -103, 21 -99, 20 -89 c, 25 -84, 28 -79, 36 -77,
  40 -70, 37 -63, 28 -59, 19 -56 c, 24 -53, 34 -52, 42 -48, 43 -41, 37 -37, 28 -37, 21 -37 c, 23 -29, 26 -24,
  34 -24, 42 -21, 47 -12, 44 0 c, -14 0 c, -24 -6, -27 -20, -25 -36, -18 -49, -10 -57, -15 -68, -13 -80 c,
  -21 -84, -22 -94, -14 -99, -6 -97`.holed(dot(18, -77, 2.8), slot(k`18 -5, 12 -14, 18 -23`, 3))
