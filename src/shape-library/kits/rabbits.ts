// Rabbits in curves. They face right and sit on the line y = 0.
import { dot, k, type Piece, slot } from '../drawing'

/** Both ears, from the nape to the forehead, of a head whose eye is at the origin. */
const EARS = k`-17 -5, -16 -13 c, -25 -29, -28 -46, -23 -55, -15 -48, -9 -32, -6 -15 c, -2 -30, 4 -44, 11 -48,
  13 -38, 9 -22, 3 -11 c`

/** The rest of its face, down to the throat. */
const FACE = k`10 -6, 16 1, 17 6, 13 10, 4 13`

/** Ears, face and eye: `x` and `y` say where the eye is. */
export const headAt = (x: number, y: number, degrees = 0): Piece => k`${EARS}, ${FACE}`.at(x, y, degrees)

export const sittingRabbit = (): Piece =>
  k`${headAt(12, -68)}, 15 -44, 16 -26, 17 -9, 25 -5, 26 0 c, 8 0 c, 5 -7, 2 0 c, -30 0 c, -37 -6, -46 -5,
    -52 -12, -48 -20,
    -41 -21, -39 -38, -28 -54`.holed(
    dot(12, -68, 2.3),
    slot(k`-24 -33, -10 -35, -1 -25, -3 -13, -10 -8`, 4.4),
  )

/** It holds its forepaws before its chest. */
export const standingRabbit = (): Piece =>
  k`${headAt(10, -88)}, 14 -66, 26 -62, 30 -56, 25 -52, 14 -54, 17 -36, 14 -16, 18 -6, 28 -4, 28 0 c, -20 0 c,
    -26 -6, -34 -8, -37 -15,
    -32 -21, -26 -20, -26 -40, -20 -62, -10 -76`.holed(
    dot(10, -88, 2.3),
    slot(k`-16 -30, -3 -33, 4 -22, 1 -9`, 4),
  )

/** It sits like the other one, but looks over its shoulder. */
export const rabbitLookingBack = (): Piece =>
  k`${headAt(-8, -68).mirrored(-4)}, 12 -46, 16 -26, 17 -9, 25 -5, 26 0 c, 8 0 c, 5 -7, 2 0 c, -30 0 c,
    -37 -6, -46 -5, -52 -12, -48 -20,
    -41 -21, -39 -36, -26 -46`.holed(dot(0, -68, 2.3), slot(k`-24 -33, -10 -35, -1 -25, -3 -13, -10 -8`, 4.4))
