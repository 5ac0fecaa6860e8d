// Heads of big cats from the side, looking right, drawn about their eye: from the nape over the ear and the nose to the throat.
import { k } from '../../drawing'

export const BIG_CAT = k`-25 0, -20 -7, -16 -9.4 c, -18 -15, -14.6 -19, -10 -17.6, -7 -11 c, -2 -9.4, 3 -6,
  8 -4, 13.6 -3 c, 17 -0.4, 16.6 3.6, 14 5.4 c, 15 9, 12 12.6, 6 12.6, 0 12, -7 16`
