import { half, type Piece } from '../../../drawing'

/** A full heart of curves about its middle; its tip lies a little further down than the radius. */
export const softHeart = (radius: number): Piece =>
  half`0 -0.42 c, 0.14 -0.72, 0.32 -0.91, 0.55 -0.95, 0.84 -0.82, 1 -0.45, 0.9 0, 0.5 0.55, 0 1.02 c`.scaled(
    radius,
  )
