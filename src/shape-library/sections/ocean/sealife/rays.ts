// Rays from above.
import { both, half, k, limb, type Piece, taper } from '../../../drawing'
import { animalPen } from '../../../kits/pens'

const { dot } = animalPen

/** Round wings, and a tail as long as the body. */
export const stingray = (): Piece =>
  half`0 -122, 8 -118, 24 -106, 44 -92, 57 -78, 60 -66, 52 -54, 36 -45, 20 -38, 15 -28, 9 -25, 4.4 -31 c, 3.4 -10, 2.2 19 c,
    0 20`.holed(both(dot(9, -100, 1.9)))

/** Two lobes beside its wide mouth, and wings like sails. */
export const manta = (): Piece =>
  half`0 -91, 8 -91 c, ${limb(k`13 -90, 16.4 -99, 15 -108, 10 -114`, taper(8, 6.4))}, 21 -90, 34 -90, 52 -83, 66 -70, 74 -50 c,
    72 -48 c, 58 -58, 42 -56, 28 -46, 16 -37, 7 -33, 2.8 -28, 2.4 -2 c, 0 -1`

const SPOTS = [
  [8, -86, 2.2],
  [20, -84, 2.1],
  [33, -78, 2],
  [46, -70, 1.8],
  [8, -71, 2.2],
  [20, -69, 2.1],
  [32, -65, 1.9],
  [9, -56, 2],
] as const

/** A snout like a duck's bill, pointed wings, a whip for a tail. */
export const eagleRay = (): Piece =>
  half`0 -116, 5 -114, 7.4 -108, 8 -102, 14 -96 c, 30 -97, 50 -90, 66 -76, 77 -54 c, 75 -52 c, 60 -62, 44 -62, 28 -54, 16 -44,
    14 -33, 8 -30 c, 3.6 -37 c, 2.8 -6, 2 26 c, 0 27`.holed(
    SPOTS.flatMap(([x, y, radius]) => both(dot(x, y, radius))),
  )
