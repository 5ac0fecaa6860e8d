// Love in straight edges.
import { half, joined, k, type Piece, single } from '../../../drawing'

/**
 * Only the right side is given, from the notch at -0.45 to the tip at 1.05 on the axis. At radius
 * 17 it is 34 wide and its tip lies 17.85 down.
 */
const heart = (radius: number): Piece =>
  half`0 -0.45, 0.36 -0.95, 0.8 -0.9, 1 -0.45, 0.88 0.05, 0 1.05`.scaled(radius)

/** Its bow is a heart. */
export const key = (): Piece =>
  single(
    joined(
      heart(17).at(-42, 0, -90),
      k`-30 -3.2, -21 -3.2, -21 -5.5, -16 -5.5, -16 -3.2, 46 -3.2, 46 17, 41 17, 41 11, 37 11, 37 17, 30 17,
        30 3.2, -16 3.2, -16 5.5, -21 5.5, -21 3.2, -30 3.2`,
    ),
  )
    .holed(heart(8).at(-40, 0, -90))
    .turned(-32)

export const loveLock = (): Piece =>
  half`0 -72, 11 -72, 18 -65, 18 -45, 28 -45, 38 -35, 38 -20, 27 -3, 0 24`
    .holed(half`0 -64, 7.5 -64, 11 -60.5, 11 -43, 0 -32`, half`0 -23, 4 -20, 4 -14, 2.4 -11.5, 3.6 2, 0 2`)
    .straight()

export const garland = (): Piece => {
  // The string rises 18 over 58 to each side, which makes about 17.24 degrees.
  const slope = (Math.atan2(18, 58) * 180) / Math.PI
  const hearts = [-31, 0, 31].map((x) => {
    if (x === 0) return { x, y: -34.5, turn: 0 }
    const side = Math.sign(x)
    // A step of 7.5 square to the sloping string: about 2.22 outwards and 7.16 down.
    const drop = {
      x: side * 7.5 * Math.sin((slope * Math.PI) / 180),
      y: 7.5 * Math.cos((slope * Math.PI) / 180),
    }
    // For x 31 this gives about 33.22, -42.96 and a turn of -17.24; x -31 gives the mirror image.
    return { x: x + drop.x, y: drop.y - 40.5 - (18 * Math.abs(x)) / 58, turn: -side * slope }
  })
  // The height is worked out for 15.5 from the middle, so it suits only x of 15.5 or -15.5.
  const bead = (x: number) => k`0 -6, 3.6 0, 0 6, -3.6 0`.at(x, -42.75 - (18 * 15.5) / 58)
  return single(
    joined(
      k`-58 -63, 0 -45, 58 -63, 58 -58.5, 0 -40.5, -58 -58.5`,
      ...hearts.map(({ x, y, turn }) => heart(11).at(x, y, turn)),
      bead(-15.5),
      bead(15.5),
    ),
  )
    .whole()
    .holed(hearts.map(({ x, y, turn }) => heart(4.8).at(x, y + 0.5, turn)))
}
