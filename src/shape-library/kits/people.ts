// People from the side. They look to the right and stand on the line y = 0, some 100 high; heads are drawn about their
// middle, to be part of an outline or a piece by themselves.
import { k } from '../drawing'

/** From the nape over the crown, the nose and the chin to the throat. */
export const PROFILE = k`-4.6 7.6, -7.2 2.4, -6.8 -3.6, -2.6 -7.8, 2.6 -8, 6 -5.6, 7 -2.6, 7 -1, 9.2 1.8 c,
  8.8 2.9 c, 7.6 3.4, 8 5, 7 7.8 c, 4 8.6`
/** With his hair brushed up. */
const QUIFF_PROFILE = k`-4.6 7.6, -7.6 2.4, -7.8 -4, -4 -9, 2 -11.4, 8.6 -10.4 c, 6.6 -5.6, 7 -2.6, 7 -1,
  9.2 1.8 c, 8.8 2.9 c, 7.6 3.4, 8 5, 7 7.8 c, 4 8.6`
/** With her hair in a bun. */
const BUN_PROFILE = k`-3.6 8.4, -6.4 5.6 c, -10.6 5.4, -13 1.6, -11.6 -2.4, -7.4 -3.2 c, -5 -6.8,
  0 -8.2, 4 -7.2, 6.5 -4, 6.9 -1.2, 9 1.7 c, 8.6 2.7 c, 7.5 3.2, 7.8 4.8, 6.6 7.4 c, 3.8 8.2`

/** A woman in a wide gown, without her arms; her shoulder is at 0 -73. */
export const gownedWoman = k`${BUN_PROFILE.at(0, -92.5, 0, 1.1)}, 2.8 -80.6, 6.6 -75, 7.6 -69, 4.6 -56 c,
  10 -42, 16 -22, 22.6 0 c, -24 0 c, -17 -22, -10 -42, -4.6 -56 c, -6.6 -66, -6 -76, -3.2 -80.4`

/** A man in a tail coat, without his arms; his shoulder is at -1 -72. */
export const suitedMan = k`${QUIFF_PROFILE.at(0, -93.5, 0, 1.1)}, 4 -81, 9 -77, 10.8 -69, 10 -57, 10.6 -42 c,
  9.4 -41 c, 9.6 -24, 9.4 -6 c, 12.6 -4, 17 -3, 17.4 0 c, 2.6 0 c, 2.4 -14, 0.4 -33 c, -2.4 -18, -4.6 -6 c,
  -1.4 -3.6, -0.8 0 c, -12.6 0 c, -12 -16, -10 -40 c, -11.8 -41 c, -9.6 -54, -9.6 -68, -8.4 -77, -4.6 -81.6`
