import { half, type Piece } from '../drawing'

/** A dog's bone that lies across, its middle at the origin. */
export const bone = (): Piece =>
  half`0 -9, 16 -9, 33 -10, 33 -17, 41 -22.5, 51 -20, 56 -11, 51 0 c, 56 11, 51 20, 41 22.5, 33 17, 33 10, 16 9, 0 9`
