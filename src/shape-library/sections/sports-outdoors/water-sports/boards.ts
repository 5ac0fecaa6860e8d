// What stands on the beach.
import { behind, box, fused, half, k, type Piece, slot, stroke } from '../../../drawing'

/**
 * The leash begins inside the board and ends inside the ankle cuff, so the three fuse; the tilt
 * comes last and carries them along together.
 */
export const shortboard = (): Piece =>
  fused(
    half`0 -112 c, 5 -102, 12 -84, 16 -62, 16.4 -42, 12.6 -18, 5.6 0 c, 0 0`,
    stroke(3.4, k`0 -3, 8 10, 22 10, 28 -2, 24 -14, 32 -24, 44 -18, 44 -8`, 'butt'),
    box(38, -12, 50, -2, 2),
  )
    .holed(k`-8 -26 c, 8 -26 c, 7.4 -12 c, -7.4 -12 c`, slot(k`0 -96, 0 -34`))
    .turned(24, 0, -55)

export const paddleboard = (): Piece[] => {
  // Shaft, grip and blade overlap, so they become one piece before the turn.
  const paddle = fused(
    stroke(4, k`0 -110, 0 -14`, 'butt'),
    box(-8, -112, 8, -107.4, 1.6),
    half`0 -22, 5 -18, 9 -6, 8.4 6, 0 16 c`,
  ).turned(38, 0, -50)
  // Turned the opposite way about the same point as the paddle, so the two cross at 0 -50.
  const board = half`0 -112, 8 -107, 13.6 -90, 15 -66, 15 -40, 12 -14, 7 0 c, 0 0`
    .holed(box(-9, -40, 9, -12))
    .turned(-32, 0, -50)
  // The board is cut around the paddle, which lies in front.
  return [...behind(board, [paddle]), paddle]
}

/**
 * A short mast foot from y -8 to -20 bridges the space between deck and sail; without it the two
 * would not hold together as one shape.
 */
export const windsurfer = (): Piece =>
  fused(
    k`-56 -6 c, -54 -10 c, 20 -10, 44 -12, 57 -18 c, 52 -7, 38 -2, 10 -1, -40 -1`,
    k`-46 -3 c, -34 -3 c, -40 9 c, -44 9 c`,
    stroke(4, k`-4 -8, -1 -20`, 'butt'),
    k`-3 -16 c, -6 -50, -2 -86, 10 -116 c, 28 -100, 42 -78, 49 -52 c, 30 -34, 14 -22`,
    stroke(3.6, k`-3 -46, 16 -40, 36 -44, 50 -52`, 'butt', 'round'),
  ).holed(slot(k`5 -82, 33 -78`, 2.8), slot(k`2 -57, 38 -57`, 2.8))
