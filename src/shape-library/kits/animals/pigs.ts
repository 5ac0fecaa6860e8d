import { k, type Piece, stroke } from '../../drawing'

/** From the forehead over the snout to the throat, drawn about the eye. */
export const PIG_SNOUT = k`3 -13, 8 -8, 12 -3, 18 -5 c, 21 7 c, 15 9, 10 15, 2 19`

/** A pig's tail, by the middle of its ring. */
export const curl = (x: number, y: number): Piece =>
  stroke(3.8, k`8 3, -1 4, -7 -1, -5 -8, 1 -7, 0 0, -8 4`.at(x, y))
