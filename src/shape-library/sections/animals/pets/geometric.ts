// A rabbit and the homes of pets, of straight edges.
import { box, half, k, type Piece, strip } from '../../../drawing'
import { angularEye } from '../../../kits/animals/angular'

/**
 * Negative y is up, so the ears peak at -108 and -104. The cuts are added after straight() and
 * bring their own angular forms; the second strip stays inside the left ear, between its edges at
 * x 0 and x 18.
 */
export const rabbit = (): Piece =>
  k`-53 -18, -47 -26, -42 -26, -38 -42, -18 -54, 6 -56, 8 -66, 0 -88, 2 -108, 12 -98, 18 -72, 26 -104, 36 -96,
    32 -68, 40 -60, 47 -48, 44 -40, 34 -36, 30 -20, 34 -6, 42 -4, 42 0, 24 0, 14 -6, 8 0, -34 0, -42 -8,
    -50 -8`
    .straight()
    .holed(
      angularEye(31, -53, 3.6),
      strip(3.2, k`-30 -12, -24 -32, -6 -36, 6 -22, 0 -8`),
      strip(3, k`6 -96, 13 -72`),
    )

/** Wire on the left, a bedroom on the right. */
export const hutch = (): Piece => {
  // Five columns by three rows give 15 square holes. Each is 6 wide and they start 9 apart, so 3
  // units of wire stay between them; a step of 6 or less would merge the holes and leave no wire.
  const mesh = [-47, -38, -29, -20, -11].flatMap((x) => [-55, -46, -37].map((y) => box(x, y, x + 6, y + 6)))
  return half`0 -92, 62 -68, 62 -61, 56 -61, 56 -20, 50 -20, 50 0, 42 0, 42 -20, 0 -20`
    .straight()
    .holed(mesh, k`14 -28, 14 -43, 18 -49, 25 -51, 32 -49, 36 -43, 36 -28`, box(-44, -66.5, 44, -63.3))
}

export const carrier = (): Piece => {
  // Heights of the seven openings in the door, highest in the middle so that their tops form an
  // arch. The x values run from -25.5 through 0 to 25.5, which stays centred only with seven
  // entries; each opening is 5 wide with 3.5 left between neighbours.
  const bars = [58.5, 62.5, 65, 66, 65, 62.5, 58.5].map((top, i) => {
    const x = -25.5 + 8.5 * i
    return box(x - 2.5, -top, x + 2.5, -12)
  })
  // The first hole leaves a handle about 5 thick under the top edge.
  return half`0 -95, 15 -95, 20 -78, 40 -78, 50 -66, 50 0, 0 0`
    .straight()
    .holed(k`-12 -90, 12 -90, 14.5 -82, -14.5 -82`, bars)
}

/** The glass, and the water in it with a fish, bubbles and weed. */
export const tank = (): Piece[] => [
  half`0 -86, 62 -86, 62 -78, 58 -78, 58 -8, 62 -8, 62 0, 0 0`.straight().holed(box(-52, -76, 52, -12)),
  box(-48, -64, 48, -16)
    .straight()
    .holed(
      k`24 -40, 14 -49, 2 -50, -8 -43, -20 -50, -17 -40, -20 -30, -8 -37, 2 -31, 14 -31`,
      angularEye(31, -52, 3),
      angularEye(36, -59, 2.6),
      k`-43 -20, -42 -34, -46 -44, -39 -50, -36 -40, -32 -46, -28 -38, -35 -30, -36 -20`,
      k`32 -20, 30 -32, 35 -40, 38 -32, 43 -36, 42 -26, 38 -20`,
    ),
]

/** It hangs with its spout down; a drop falls. */
export const bottle = (): Piece[] => [
  half`0 -120, 14 -120, 18 -116, 18 -44, 14 -38, 14 -28, 10 -25, 5 -24, 4 -10, 7 -6, 4 -1, 0 -1`
    .straight()
    .holed(
      box(-12, -114, 12, -98),
      angularEye(4, -84, 3.4),
      angularEye(-5, -68, 3.4),
      box(-8, -35, 8, -31.6),
    ),
  half`0 5, 5 13, 3.4 18, 0 19`.straight(),
]
