// Faces and fins of mermaids. A face looks to the right, about the middle of its head.
import { k, type Piece } from '../../../drawing'
import { animalPen } from '../../../kits/pens'

const { dot } = animalPen

export const FACE = k`4.6 -7.6 c, 6.6 -4.6, 7.2 -1.6, 8 0.6, 10 2.4 c, 8.2 3.5 c, 8.9 4.8, 7.8 6.2 c, 8.4 7.6,
  6.8 9.6, 3.6 10 c`
export const BEARDED_FACE = k`4.4 -7.8 c, 6.6 -4.8, 7.3 -1.6, 8.2 0.6, 10.4 2.4 c, 8.4 3.6 c, 9.4 5.4, 9.4 8,
  10.2 10.6, 10.8 13.2 c, 6.4 13.4, 2.4 12 c`

/** A hole for the eye of a face, before the face is placed. */
export const eye = (across = 1.45, down = 1.15): Piece => dot(4.4, -0.6, across, down)

/** Tail fins, their root at the origin; they point to the right. */
export const FIN = k`2.5 -4.2, 4 -8, 6.4 -14, 11 -20.6, 18.5 -25 c, 18.6 -17, 17.4 -10, 15.6 -4.6, 13.2 0 c, 15.6 4.6,
  17.4 10, 18.6 17, 18.5 25 c, 11 20.6, 6.4 14, 4 8, 2.5 4.2`
export const SOFT_FIN = k`2.5 -4.5, 4.5 -11, 9 -18, 15 -21.5, 20.6 -19.4, 22.6 -13, 20.8 -6.6, 18 -2.6, 15 0 c,
  18 2.6, 20.8 6.6, 22.6 13, 20.6 19.4, 15 21.5, 9 18, 4.5 11, 2.5 4.5`
