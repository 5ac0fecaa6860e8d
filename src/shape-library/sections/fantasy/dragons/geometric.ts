// Dragons of straight edges.
import { half, k, lowPoly, type Piece, paned, placed, places } from '../../../drawing'

/** Each row lies in the gaps of the one above. */
export const scales = () =>
  placed(
    k`-8 0, 8 0, 8 12, 0 20, -8 12`.straight(),
    k`-30 -84, -10 -84, 10 -84, 30 -84, -20 -60, 0 -60, 20 -60, -30 -36, -10 -36, 10 -36, 30 -36`,
  )

export const egg = () =>
  lowPoly(
    places`T 0 -80, R1 14 -71, R2 20 -48, R3 23 -24, R4 15 -11, B 0 0, L4 -15 -11, L3 -23 -24, L2 -20 -48, L1 -14 -71,
      c1 0 -52, c2 0 -26`,
    'T R1 R2 R3 R4 B L4 L3 L2 L1',
    `T R1 c1, T c1 L1, R1 R2 c1, L1 c1 L2, R2 R3 c2, R2 c2 c1, L2 c1 c2, L2 c2 L3, R3 R4 c2, L3 c2 L4, R4 B c2, B L4 c2`,
  )

/** A slash along the level axis. */
const slash = (length: number, width: number): Piece => {
  const edge = k`0 -1.4, ${0.3 * length} ${-width / 2}, ${0.75 * length} ${-0.4 * width}, ${length} -1.4`
  return k`${edge}, ${edge.flipped()}`.straight()
}

export const clawMarks = () => [
  slash(101, 12).at(-42, -92, 62),
  slash(104, 13).at(-16, -100, 62),
  slash(92, 12).at(12, -96, 62),
]

export const phoenix = () =>
  paned(
    half`0 -96, 6 -90, 5 -80, 10 -70, 26 -84, 58 -104, 56 -80, 48 -62, 36 -48, 20 -40, 12 -38, 20 -8, 10 -16,
      6 4, 0 -10`,
    [k`22 -72, 48 -90, 38 -60`, k`-22 -72, -48 -90, -38 -60`],
    k`0 -72, 6 -58, 4 -34, 0 -24, -4 -34, -6 -58`,
  )

export const head = () =>
  paned(
    k`-48 0, -42 -38, -24 -58, -64 -84, -12 -80, -2 -104, 14 -74, 44 -66, 58 -52, 56 -36, 14 -40, 46 -14,
      34 -5, 2 -14, -4 0`,
    k`-6 -68, 12 -64, 0 -54`,
    k`40 -58, 51 -50, 42 -48`,
    k`-28 -46, -8 -38, -26 -18`,
  )

export const eye = () => [
  k`-56 0, -34 -20, -10 -30, 14 -30, 38 -18, 56 0, 28 24, 0 30, -28 24`
    .straight()
    .holed(k`-8 -20, 8 -20, 20 -8, 20 8, 8 20, -8 20, -20 8, -20 -8`),
  k`0 -18, 5 -8, 5 8, 0 18, -5 8, -5 -8`.straight(),
]

export const wings = () =>
  paned(
    half`0 -30, 9 -42, 26 -92, 62 -112, 50 -84, 60 -66, 42 -61, 46 -36, 28 -41, 22 -12, 0 -18`,
    k`30 -84, 46 -94, 38 -74, 24 -58`,
    k`-30 -84, -46 -94, -38 -74, -24 -58`,
  )
