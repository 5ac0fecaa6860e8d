// Polar bears. They face right and stand on the line y = 0.
import { dot, fused, k, layered, limb, type Piece, slot, stroke } from '../../../drawing'
import { BEAR_CUB, bearForelegs, bearHindLegs, POLAR_BEAR } from '../../../kits/animals/bears'

export const standing = (): Piece =>
  k`${POLAR_BEAR.at(20, -112, -4, 1.3)}, 26 -84, 34 -78, 44 -70, 51 -60, 50 -51 c, 42 -50, 34 -56, 28 -61 c,
    31 -50, 31 -38, 28 -26, 25 -14, 28 -7, 38 -5, 40 0 c, 10 0 c, 8 -10, 4 -20 c, 1 -10, -4 -5, 0 0 c,
    -28 0 c, -32 -12, -32 -26, -36 -30, -38 -36, -33 -40, -32 -54, -26 -72, -18 -88, -12 -100`.holed(
    dot(21, -112, 2.8),
    slot(k`26 -74, 17 -66, 21 -57`, 3),
    slot(k`-16 -42, -4 -38, 1 -28`, 3),
  )

/** Its head and its shoulders are above the waves, between floes. */
export const swimming = (): Piece[] => {
  const wave = (x: number, y: number, count: number) =>
    stroke(
      6,
      k`${Array.from({ length: 2 * count + 1 }, (_, i) => ({ x: x + 14 * i, y: y + (i % 2 ? -4 : 4) }))}`,
    )
  return [
    k`-58 -10 c, -55 -26, -42 -36, -24 -38, -10 -42, 0 -52, 8 -62, 17 -71 c, 12 -79, 16 -86, 24 -86, 30 -82, 31 -75 c,
      40 -76 c, 40 -84, 46 -87, 52 -84, 54 -77, 51 -70 c, 60 -66, 70 -61, 84 -59 c, 89 -54, 89 -46, 85 -41 c,
      84 -32, 76 -27, 64 -27, 54 -24, 48 -18, 48 -10 c`.holed(dot(54, -58, 3.6), dot(81, -53, 3.4, 2.6, -15)),
    k`-106 -10 c, -104 -30 c, -94 -44 c, -84 -34 c, -76 -38 c, -68 -10 c`.straight(),
    wave(-106, 4, 7),
    wave(-64, 20, 4),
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

/** It sits on a floe. */
export const cub = (): Piece[] => [
  k`${BEAR_CUB.at(32, -72, 0, 1.25)}, 36 -48, 38 -32, 36 -14, 41 -6, 51 -5, 52 0 c, 27 0 c, 25 -12, 20 -26 c,
    16 -16, 12 -7, 20 -5, 21 0 c, -26 0 c, -40 -6, -44 -22, -38 -42, -24 -56, -10 -66`.holed(
    dot(34, -72, 3.8),
  ),
  k`-64 6 c, 70 6 c, 58 18 c, 40 17 c, 28 28 c, -6 22 c, -28 30 c, -50 18 c`.straight(),
]

/** From the side. */
export const head = (): Piece =>
  k`-44 0 c, -42 -30, -32 -56, -18 -72, -8 -80 c, -14 -90, -9 -99, 1 -99, 8 -94, 8 -85 c, 16 -86, 21 -86 c,
    21 -95, 28 -99, 35 -95, 37 -87, 33 -80 c, 42 -75, 52 -69, 66 -67 c, 71 -62, 71 -55, 67 -50 c, 66 -40,
    58 -35, 46 -35, 36 -31, 30 -20, 31 0 c`.holed(
    dot(36, -66, 3.2),
    dot(63.6, -61, 3.2, 2.4, -15),
    slot(k`62 -49, 53 -47, 45 -50`, 3),
  )
