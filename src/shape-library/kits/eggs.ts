import { half, type Piece } from '../drawing'

const EGG = half`0 -1, 0.42 -0.86, 0.7 -0.5, 0.78 0.05, 0.66 0.6, 0.36 0.91, 0 1`

/** An egg of curves about its middle, by half its height. */
export const egg = (x: number, y: number, half: number, degrees = 0): Piece => EGG.at(x, y, degrees, half)
