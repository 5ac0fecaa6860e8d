// Polar bears. They face right and stand on the line y = 0.
import { dot, k, layered, type Piece, slot, stroke } from '../../../drawing'
import { BEAR_CUB, bearForelegs, bearHindLegs, POLAR_BEAR } from '../../../kits/animals/bears'

export const standing = (): Piece =>
  k`${POLAR_BEAR.at(20, -112, -4, 1.3)}, 26 -84, 34 -78, 44 -70, 51 -60, 50 -51 c, 42 -50, 34 -56, 28 -61 c,
    31 -50, 31 -38, 28 -26, 25 -14, 28 -7, 38 -5, 40 0 c, 10 0 c, 8 -10, 4 -20 c, 1 -10, -4 -5, 0 0 c,
    -28 0 c, -32 -12, -32 -26, -36 -30, -38 -36, -33 -40, -32 -54, -26 -72, -18 -88, -12 -100`.holed(
    dot(21, -112, 2.8),
    slot(k`26 -74, 17 -66, 21 -57`, 3),
    slot(k`-16 -42, -4 -38, 1 -28`, 3),
  )

/** Its head and its back are above the waves. */
export const swimming = (): Piece[] => {
  const wave = (x: number, y: number, count: number) =>
    stroke(
      5,
      k`${Array.from({ length: 2 * count + 1 }, (_, i) => ({ x: x + 14 * i, y: y + (i % 2 ? -3 : 3) }))}`,
    )
  return [
    k`-58 -10 c, -56 -24, -42 -34, -24 -34, -8 -36, 4 -48, 12 -60, 17 -66 c, 13 -76, 20 -82, 28 -78, 29 -70 c,
      36 -71 c, 38 -80, 47 -80, 49 -72, 46 -66 c, 54 -62, 62 -57, 72 -55 c, 77 -50, 76 -43, 72 -40 c, 68 -32,
      58 -31, 48 -30, 42 -26, 40 -18, 42 -10 c`.holed(
      dot(49, -54, 3),
      dot(70, -49, 2.4, 2),
      slot(k`67 -39, 60 -37, 53 -39`, 3.1),
    ),
    wave(-70, 0, 5),
    wave(-36, 14, 3),
  ]
}

const WALKING = k`${POLAR_BEAR.at(50, -62, 6, 1.2)}, 42 -40, 37 -30,
  ${bearForelegs(28, 5, { tall: 1.1 }).nodes.slice(1)}, -6 -23, -12 -24,
  ${bearHindLegs(-18, -42, { tall: 1.1 })}, -53 -40, -57 -43, -55 -50, -46 -60, -28 -65, -8 -63, 8 -66,
  20 -70`

const CUB = k`${BEAR_CUB.at(24, -30, 0, 0.72)},
  ${bearForelegs(16, -1, { tall: 0.4, wide: 0.64, foot: 8 }).nodes.slice(1)}, -7 -11, -10 -12,
  ${bearHindLegs(-17, -33, { tall: 0.4, wide: 0.64, foot: 8 }).nodes.slice(1)}, -40 -20, -37 -31, -24 -37,
  -8 -36`

/** The cub stands under her chin. */
export const motherAndCub = (): Piece[] =>
  layered(
    [
      CUB.holed(dot(25, -30, 2.8))
        .mirrored()
        .at(84, 0),
      WALKING.holed(dot(51, -62, 2.8)),
    ],
    { gap: 3.4 },
  )

export const cub = (): Piece =>
  k`${BEAR_CUB.at(28, -58, 0, 1.4)}, 34 -36, 36 -24, 33 -12, 38 -6, 46 -4, 47 0 c, 16 0 c, 14 -6, 12 -13,
    6 -8, 10 -4, 11 0 c, -26 0 c, -39 -5, -43 -20, -38 -36, -26 -48, -14 -53`.holed(
    dot(30, -58, 3.6),
    slot(k`-18 -27, -5 -27, 1 -17`, 3.2),
  )

/** From the side. */
export const head = (): Piece =>
  k`-44 0 c, -42 -30, -32 -56, -18 -72, -8 -80 c, -14 -90, -9 -99, 1 -99, 8 -94, 8 -85 c, 16 -86, 21 -86 c,
    21 -95, 28 -99, 35 -95, 37 -87, 33 -80 c, 42 -75, 52 -69, 66 -67 c, 71 -62, 71 -55, 67 -50 c, 66 -40,
    58 -35, 46 -35, 36 -31, 30 -20, 31 0 c`.holed(
    dot(36, -66, 3.2),
    dot(63.6, -61, 3.2, 2.4, -15),
    slot(k`62 -49, 53 -47, 45 -50`, 3),
  )
