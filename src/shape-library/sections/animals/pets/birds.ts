// Birds that live in cages, and their cage.
import { box, crease, disc, dot, fused, half, k, type Piece, slot } from '../../../drawing'
import { inFlight, RAISED_WING } from '../../../kits/birds'

/** From the crown round the hooked beak, the breast, the perch and the tail to the nape. */
const BUDGIE = k`12 -104, 22 -105, 30 -100, 33 -93, 33 -85 c, 28 -82, 28 -72, 26 -56, 18 -42, 10 -36, -4 -22,
  -14 -6, -22 6 c, -28 3 c, -24 -14, -20 -30, -18 -46, -16 -64, -8 -82, 2 -97`
const PERCH = k`-36 -41 c, 40 -41 c, 40 -35 c, -36 -35 c`

export const budgie = (): Piece =>
  fused(BUDGIE, PERCH).holed(
    dot(21, -94, 2.6),
    slot(k`-11 -42, -8 -58, 2 -70, 12 -72`, 2.8),
    slot(k`27 -91, 23 -86`, 2.4),
  )

/** A tall crest, and a round patch on its cheek. */
export const cockatiel = (): Piece =>
  fused(
    k`8 -102, 6 -114, 0 -126 c, 12 -122, 20 -112, 24 -102, 31 -97, 33 -90, 33 -83 c, 28 -80, 29 -70, 27 -56,
      19 -42, 11 -36, -6 -16, -18 2, -28 14 c, -34 11 c, -28 -8, -22 -28, -20 -44, -18 -62, -10 -80, 2 -94`,
    PERCH,
  ).holed(dot(24, -94.6, 2), dot(17, -85, 3.6), slot(k`-13 -42, -10 -58, 0 -69, 11 -70`, 2.8))

export const budgieFlying = (): Piece[] =>
  inFlight(
    k`36 -30, 48 -33, 59 -28, 64 -18, 62 -6 c, 56 -10, 54 0, 42 10, 24 16, 4 16, -16 16, -48 24, -82 34 c, -85 27 c,
      -58 10, -34 0,
      -10 -8, 12 -16`.holed(dot(52, -20, 2.7), crease(k`44 -26, 40 -16, 45 -7`, 4)),
    RAISED_WING.at(4, -4, -20, 0.96),
    RAISED_WING.at(26, -14, 20, 0.8),
  )

export const cage = (): Piece[] => {
  const dome = half`0 -112, 18 -108, 34 -94, 41 -74, 41 -12 c, 46 -12 c, 46 -2, 40 0 c, 0 0`
  const bars = [-29.5, 29.5].map((x) => box(x - 3.6, -82, x + 3.6, -16, 2))
  const bird = BUDGIE.at(-1, -37, 0, 0.42)
  return [
    fused(dome, disc(8, 24).at(0, -116)).holed(
      dot(0, -117, 3.4),
      half`0 -104, 10 -100, 18 -90, 20 -78, 20 -16 c, 0 -16`,
      bars,
    ),
    bird,
  ]
}
