// Heads of foxes from the side, looking right, drawn about their eye: from the nape over the ears and the nose to the throat.
import { k } from '../../drawing'

export const RED_FOX = k`-19 -3, -16 -10 c, -18.6 -28 c, -8.6 -15.6 c, -4 -29 c, 1.6 -9.6 c, 7 -5, 15 -1.4,
  25 3 c, 25.6 6, 20 8, 12 9.6, 6 15 c, 0 14, -6 20`
/** Small round ears in thick fur. */
export const ARCTIC_FOX = k`-22 -4, -18 -11 c, -18 -19, -14 -22, -9 -15 c, -6 -22, -1 -20, 1 -10 c, 6 -6,
  12 -3.6, 19 -1.4 c, 20.6 2, 17 5, 11 7.4, 7 13 c, 0 13, -8 20`
/** A large round head. */
export const FOX_KIT = k`-24 3, -23 -7, -19 -13 c, -23 -33 c, -9 -21 c, -2 -35 c, 4 -15 c, 8 -8, 12 -3,
  19 1 c, 19.6 4.6, 14 7.4, 6 9.4, 0 14 c, -6 13`
