// Lambs look to the right.
import { k } from '../../drawing'

/** About its eye: an ear that hangs behind, a tuft, and a short face. */
export const LAMB_HEAD = k`-14 -2 c, -20 0, -29 3 c, -31 -6, -24 -12, -13 -11 c, -13 -18, -8 -23, -1 -23, 5 -20,
  7 -13 c, 11 -7, 14 -1, 18 4 c, 18 11, 12 14, 4 13, -5 13`
