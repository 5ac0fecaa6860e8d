// Heads of hens that look to the right, drawn about their eye.
import { k } from '../../drawing'

/** The beak and the wattle, down to the throat. */
export const HEN_FACE = k`16 3 c, 8 6, 9 12, 5 17, 0 13`
/** From the nape over the comb to the beak. */
export const HEN_COMB = k`-11 6, -10 -3, -7 -8 c, -10 -14, -5 -16, -3 -11 c, -3.4 -19, 3 -19, 3.4 -10.6 c, 6 -16,
  10.6 -13, 8 -6 c,
  9 -2`
