// Polar bears. They face right and stand on the line y = 0.
import { dot, fused, k, layered, limb, type Piece, slot, stroke } from '../../../drawing'
import {
  BEAR_CUB,
  bearForelegs,
  bearHindLegs,
  POLAR_BEAR,
  WALKING_POLAR_BEAR,
} from '../../../kits/animals/bears'

/** It reaches forward with both forepaws. */
export const standing = (): Piece =>
  fused(
    k`${POLAR_BEAR.at(18, -124, -8, 1.5)}, 22 -96, 30 -78, 34 -58, 32 -40, 28 -26, 27 -12, 32 -6, 47 -5, 49 0 c,
      12 0 c, 10 -12, 4 -24 c, 0 -14, -2 -7, 6 -5, 6 0 c, -28 0 c, -32 -14, -37 -34, -38 -54, -34 -78, -26 -100,
      -16 -114`,
    limb(k`6 -92, 34 -92, 54 -92, 68 -84`, [20, 15, 13, 13]),
    limb(k`6 -74, 30 -70, 46 -64, 56 -52`, [20, 15, 13, 13]),
  ).holed(dot(19, -124, 3.4))

/** Its head and its shoulders are above the waves, before an iceberg. */
export const swimming = (): Piece[] => {
  const wave = (x: number, y: number, count: number) =>
    stroke(
      6,
      k`${Array.from({ length: 2 * count + 1 }, (_, i) => ({ x: x + 13 * i, y: y + (i % 2 ? -4 : 4) }))}`,
    )
  return [
    ...layered(
      [
        k`-40 -10 c, -38 -28, -28 -42, -14 -52, -2 -62, 8 -76, 16 -88 c, 10 -96, 14 -104, 22 -104, 29 -99, 30 -92 c,
          42 -94 c, 42 -102, 49 -105, 55 -101, 57 -94, 53 -86 c, 62 -80, 74 -73, 92 -70 c, 98 -64, 98 -54, 93 -49 c,
          91 -38, 82 -33, 68 -32, 56 -29, 50 -22, 50 -10 c`.holed(dot(56, -72, 4), dot(89, -63, 3.8, 3, -15)),
        k`-72 -10 c, -66 -46 c, -52 -74 c, -38 -60 c, -26 -84 c, -4 -40 c, 0 -10 c`.straight(),
      ],
      { gap: 5 },
    ),
    wave(-76, 4, 7),
    wave(-37, 20, 4),
  ]
}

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
      WALKING_POLAR_BEAR.holed(dot(51, -62, 2.8)),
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
