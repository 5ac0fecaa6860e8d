// Ducks, swans and divers. They float on the line y = 0.
import { dot, fringe, fused, k, type Piece, slot, strip } from '../../../drawing'
import { angularEye } from '../../../kits/animals/angular'
import { openWing, ripples } from '../../../kits/birds'

export const mallard = (): Piece[] => [
  k`34 -49, 46 -46, 56 -43, 55 -37, 44 -36, 34 -37 c, 30 -28, 36 -18, 38 -8, 30 0 c, -38 0 c, -52 -6,
    -66 -18 c, -58 -22, -58 -33 c, -40 -28, -14 -31, 6 -29, 14 -35, 13 -47, 20 -57, 30 -56`.holed(
    dot(27, -48, 2.4),
    slot(k`15 -33, 22 -31, 29 -33`, 3),
    slot(k`16 -20, -6 -14, -28 -18, -42 -24`, 3.2),
  ),
  ripples(-60, 48, 9, 4),
]

/** Black and white, with a dagger of a bill. */
export const loon = (): Piece[] => [
  k`58 -29 c, 37 -23 c, 31 -18, 34 -8, 29 0 c, -42 0 c, -56 -4, -62 -10 c, -40 -16, -10 -19, 8 -18, 14 -24,
    14 -34, 22 -39, 33 -37, 38 -32 c`.holed(
    dot(28, -31, 2.2),
    slot(k`16 -22, 23 -20, 31 -21`, 2.6),
    [-34, -22, -10, 2].map((x) => dot(x, -11.4, 2.2)),
    [-28, -16, -4].map((x) => dot(x, -5.2, 2.2)),
  ),
  ripples(-62, 52, 8.4, 5),
]

export const swan = (): Piece =>
  fused(
    k`60 -64 c, 52 -58, 46 -60 c, 42 -52, 40 -42, 44 -32, 52 -20, 48 -6, 36 0 c, -34 0 c, -50 -6, -64 -22 c,
      -46 -26, -20 -24, 8 -28, 24 -32, 26 -44, 28 -60, 36 -72, 47 -73, 53 -68`,
    openWing({
      arm: k`10 -18, -8 -46, -10 -78`,
      thick: 16,
      feathers: 7,
      wide: 14,
      first: [50, 170],
      last: [34, 252],
    }),
  )

export const swanWingsRaised = (): Piece[] => [
  swan().holed(dot(44, -65, 2.2), slot(k`28 -18, 6 -10, -26 -12`, 3.2)),
  ripples(-60, 60, 9, 4),
]

export const swanGeometric = (): Piece =>
  k`70 -82, 54 -82, 44 -86, 40 -78, 44 -64, 54 -46, 54 -24, 42 -6, 26 0, -28 0, -52 -10, -82 -38, -62 -40,
    -74 -60, -50 -58, -56 -80, -30 -70, -8 -56, 10 -38, 24 -30, 36 -34, 34 -48, 26 -64, 24 -84, 32 -98, 46 -102,
    58 -94`
    .straight()
    .holed(
      angularEye(47, -93, 2.8),
      strip(3.4, k`14 -22, -10 -42, -34 -58`),
      strip(3.4, k`6 -14, -22 -24, -52 -34`),
    )

export const cygnet = (): Piece[] => [
  k`52 -46, 62 -43, 62 -37, 52 -36, 44 -37 c, 40 -30, 42 -18, 38 -6, 28 0 c, -20 0 c, -34 -4, -46 -18 c,
    ${fringe(k`-46 -18, -28 -28, -6 -30, 12 -30`, 5, 3, { style: 'soft' })}, 12 -30 c, 15 -40, 14 -52, 22 -64,
    36 -68, 48 -62, 51 -52`.holed(dot(36, -51, 4.6), slot(k`16 -20, 0 -11, -16 -14, -26 -19`, 3.2)),
  ripples(-52, 54, 8.4, 4),
]
