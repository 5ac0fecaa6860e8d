// Paintbrushes. They stand upright, their bristles above a gap over the ferrule.
import { behind, both, half, k, type Piece, slot, together } from '../../../drawing'

/**
 * The order matters: brushJar takes the pair apart by position, so that it can put only the handle
 * behind the jar.
 */
type Brush = readonly [handle: Piece, bristles: Piece]

const FLAT: Brush = [
  half`0 -30, 8.4 -30 c, 6 -1.8 c, 4.6 -1 c, 5.4 12, 4.2 36, 2.8 56, 0 63`.holed(
    slot(k`-2.8 -8, 2.8 -8`, 2.4),
  ),
  half`0 -60.6, 5.4 -59.6, 9.6 -56.6 c, 8.4 -33 c, 0 -33`.holed(slot(k`0 -41, 0 -52`, 2.4)),
]

const ROUND: Brush = [
  half`0 -30, 5 -30 c, 5 -5.6 c, 3.6 -5 c, 4 10, 3.4 36, 2.4 58, 0 64`,
  half`0 -63 c, 3.4 -54, 7 -42, 5 -33 c, 0 -33`,
]

/**
 * Shares the round brush's handle, so a change to ROUND[0] shows in both brushes.
 */
const FAN: Brush = [
  ROUND[0],
  half`0 -56.6, 8 -55.6, 14 -52 c, 5 -33 c, 0 -33`.holed(both(slot(k`2.8 -42, 7 -50`, 2.4))),
]

export const flatBrush = (): Piece[] => together(FLAT, 0, 0, 60)

export const roundBrush = (): Piece[] => [
  ...together(ROUND, -6, -34, 125),
  half`0 0 c, 2.4 5, 4.4 10, 3 13.6, 0 14.6`.at(49, 15),
]

export const brushJar = (): Piece[] => {
  const jar = half`0 -62, 28 -62 c, 28 -56 c, 25 -53 c, 31 -46, 32.2 -34, 31.6 -8, 29 -2, 22 0, 0 0`.holed(
    slot(k`-25 -40, -21 -26`),
  )
  // The outer two mirror each other, -17 leaning -16 and 17 leaning 16, with the round one upright
  // between them.
  const brushes = [
    together(FLAT, -17, -60, -16, 0.8),
    together(ROUND, 0, -59, 0, 0.8),
    together(FAN, 17, -60, 16, 0.8),
  ]
  // Only the handles dip below the rim at -62, so only they go through behind; the bristles stay
  // clear above it.
  return [...brushes.flatMap(([handle, bristles]) => [...behind(handle, [jar]), bristles]), jar]
}
