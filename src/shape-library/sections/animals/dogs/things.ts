// What dogs need.
import { box, dot, half, k, type Piece, slot } from '../../../drawing'
import { pawMark } from '../../../kits/animals/paw-mark'
import { bone } from '../../../kits/bones'

export const dogBone = (): Piece => bone()

/**
 * The tag hangs by narrow gaps: the collar ends at y = 3.4, the ring spans 3.6 to 12.4 and the
 * disc starts at 13. Shift one and the others must follow.
 */
export const collarWithTag = (): Piece[] => [
  k`0 -44, 20 -42, 36 -34, 42 -22, 36 -8, 20 1, 0 3.4, -20 1, -33 -6, -37 -13 c, -47 -13 c, -47 -31 c,
    -37 -31 c, -30 -38, -16 -43`.holed(
    half`0 -35, 16 -33, 28 -28, 32 -20, 26 -12, 14 -7, 0 -6`,
    box(-43.4, -27, -39.6, -17),
  ),
  dot(0, 8, 4.4)
    .holed(dot(0, 8, 1.8))
    .detail(),
  dot(0, 27, 14)
    .holed(pawMark(0, 28, 0.92))
    .detail(),
]

/**
 * The doorway stops at y = -4, which leaves a sill joining the two walls.
 */
export const kennel = (): Piece =>
  k`0 -62 c, 46 -24 c, 41 -17 c, 33 -23 c, 33 0 c, -33 0 c, -33 -23 c, -41 -17 c, -46 -24 c`.holed(
    k`-13 -4 c, -13 -20, -9 -29, 0 -32, 9 -29, 13 -20, 13 -4 c`,
  )

export const dogBowl = (): Piece =>
  k`-34 -32 c, 34 -32 c, 38 -28 c, 38 -24 c, 36 -23 c, 42 0 c, -42 0 c, -36 -23 c, -38 -24 c, -38 -28 c`.holed(
    slot(k`-31 -25, 31 -25`, 2.6),
    bone().at(0, -11, 0, 0.36),
  )

export const tennisBall = (): Piece => {
  // Its ends lie about 24.8 from the centre, so the slots stop short of the rim at 30 and the ball
  // stays in one piece.
  const seam = k`-17 -18, -9.6 -7, -9.6 7, -17 18`
  return dot(0, 0, 30).holed(slot(seam, 3), slot(seam.mirrored(), 3)).detail()
}
