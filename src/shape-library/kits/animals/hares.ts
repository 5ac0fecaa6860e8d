// What hares are put together from. They look to the right.
import { k, limb, type Piece } from '../../drawing'

/** From the nape over the skull and the nose to the throat, drawn about the eye; the ears stand on it. */
export const HARE = k`-26 3, -20 -7, -8 -13, 6 -9, 16 3, 14 11, 4 15, -4 19`

/** Both ears of a head whose eye is there. */
export const hareEars = (x: number, y: number): Piece[] => [
  limb(k`-12 -7, -20 -25, -26 -43, -28 -57`.at(x, y), [9, 13, 13, 7]),
  limb(k`-4 -9, -2 -27, 2 -43, 8 -55`.at(x, y), [9, 13, 13, 7]),
]
