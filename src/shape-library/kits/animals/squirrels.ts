import { k } from '../../drawing'

/** The head of a squirrel that looks right, drawn about its eye: from the nape over the ears and the nose to the throat. */
export const SQUIRREL = k`-25 10, -22 -2, -18 -9 c, -20 -25 c, -10 -17, -5 -11 c, 4 -12, 13 -6, 19 0, 17 6,
  8 10, 0 13, -1 24`
