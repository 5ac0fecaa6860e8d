// Birds of the coast and the open sea.
import { both, dot, fused, half, k, limb, type Piece, slot, stroke } from '../../../drawing'
import { angularEye } from '../../../kits/animals/angular'
import { openWing, patch, ripples } from '../../../kits/birds'

/** A white face, a bright bill; sand eels hang from it. */
export const puffin = (): Piece[] => [
  fused(
    k`26 -92 c, 42 -90, 58 -74 c, 46 -68, 29 -66 c, 30 -56, 36 -44, 36 -28, 26 -12, 14 -6, -8 -6, -22 -12,
      -40 2 c, -42 -10, -32 -32, -22 -48, -12 -62, -10 -76, -4 -90, 8 -98, 20 -97`,
    [
      [41, 3],
      [51, -2],
    ].flatMap(([x, lean]) => [
      limb(k`${x} -72, ${x - lean} -58, ${x - 0.4 * lean} -44`, [4.6, 5.4, 3.8]),
      k`-5 5 c, 0 -4 c, 5 5 c`.at(x - 0.4 * lean, -42),
    ]),
    both(k`3 -9 c, 16 -10 c, 25 0 c, 1.6 0 c`).map((foot) => foot.at(4, 0)),
  ).holed(
    k`0 -80, 8 -88, 19 -87, 24 -78, 20 -68, 8 -67, 1 -72`,
    slot(k`32 -86, 35 -77, 34 -70`, 3),
    slot(k`2 -52, 8 -38, 2 -25, -10 -18`, 3.2),
  ),
  dot(14, -79, 3.4).detail(),
]

export const cutePuffin = (): Piece[] => [
  fused(
    k`28 -76 c, 44 -72, 58 -57 c, 46 -51, 33 -50 c, 38 -36, 36 -16, 20 -5, -4 -5, -24 -12, -34 -28, -32 -50,
      -22 -70, -4 -82, 16 -82`,
    both(k`3 -8 c, 20 -8 c, 24 0 c, 1.6 0 c`),
  ).holed(
    k`0 -62, 7 -73, 20 -72, 27 -62, 24 -50, 10 -46, 2 -52`,
    slot(k`36 -69, 39 -61, 38 -54`, 3),
    slot(k`-14 -44, -10 -28, -22 -20`, 3.4),
  ),
  dot(15, -60, 5).detail(),
]

export const gullOnPost = (): Piece =>
  fused(
    k`58 -68, 58 -61 c, 50 -62, 40 -60 c, 36 -50, 36 -38, 28 -26, 14 -18, -2 -18, -18 -22, -66 -26 c,
      -68 -34 c, -34 -40, -10 -46, 6 -52, 14 -66, 20 -76, 32 -79, 42 -74, 46 -70`,
    k`-16 -2 c, 26 -2 c, 25 52 c, -15 52 c`,
    [0, 12].flatMap((x) => [stroke(4, k`${x} -22, ${x} 0`), stroke(4, k`${x - 3} -2.4, ${x + 8} -2.4`)]),
  ).holed(
    dot(33, -69, 2.4),
    slot(k`14 -44, 4 -30, -16 -27, -38 -30`, 3.2),
    slot(k`-10 14, 5 17, 20 14`, 3.2),
    slot(k`-10 24, 5 27, 20 24`, 3.2),
  )

export const pelicanFlying = (): Piece =>
  fused(
    k`84 -10 c, 70 8, 52 12, 38 2 c, 28 8, 8 12, -16 10, -34 6, -50 10 c, -54 -4 c, -28 -10, -4 -12, 14 -12,
      18 -24, 28 -31, 39 -29, 46 -21 c`,
    openWing({
      arm: k`8 -6, -2 -34, -20 -60`,
      thick: 14,
      feathers: 8,
      wide: 12,
      first: [26, 180],
      last: [44, 214],
    }),
    openWing({
      arm: k`18 -8, 20 -40, 34 -68`,
      thick: 12,
      feathers: 5,
      wide: 12,
      first: [10, 220],
      last: [32, 294],
    }),
  ).holed(dot(35, -21, 2.2), slot(k`45 -9, 58 -8, 72 -8`, 3))

/** It holds its wings out to dry. */
export const cormorant = (): Piece =>
  fused(
    k`-7 -52 c, -9 -68, -8 -80, 2 -88, 12 -86, 18 -80, 34 -79, 34 -72 c, 26 -73, 14 -70 c, 8 -64, 8 -52 c`,
    half`0 -60, 9 -56, 14 -44, 15 -26, 9 -10, 0 -6`,
    both(
      openWing({
        arm: k`6 -48, 30 -64, 50 -56`,
        thick: 12,
        feathers: 7,
        wide: 11,
        first: [30, 96],
        last: [36, 82],
      }),
      stroke(4.4, k`6 -14, 7 0`),
      stroke(4.4, k`3 -1.4, 16 -1.4`),
    ),
    k`-24 -1 c, 24 -1 c, 38 14, 44 26 c, -44 26 c, -36 10`,
  ).holed(dot(8, -80, 2), slot(k`-6 10, 8 12, 16 18`, 3))

const EMPEROR = k`28 -92 c, 16 -88 c, 12 -82, 18 -70, 22 -52, 24 -30, 20 -10, 26 0 c, -18 0 c, -30 -1 c,
  -20 -10, -24 -30, -24 -52, -18 -72, -8 -84, -8 -94, 0 -102, 12 -101, 18 -95 c`
const EMPEROR_FRONT = k`4 -74, 11 -68, 15 -52, 16 -30, 11 -12, 0 -10, -6 -22, -5 -44, -2 -62`

export const emperorAndChick = (): Piece[] => [
  EMPEROR.holed(dot(8, -94, 2.2), EMPEROR_FRONT),
  k`28 -34 c, 33 -40, 40 -46, 50 -44, 56 -36, 54 -28, 60 -18, 58 -6, 52 0 c, 32 0 c, 28 -8, 30 -20,
    34 -28 c`.holed(k`35 -33, 38 -40, 46 -40, 48 -34, 44 -28, 38 -28`),
  dot(41, -34.6, 2.4).detail(),
]

export const emperorGeometric = (): Piece =>
  k`34 -92, 18 -86, 22 -66, 34 -46, 38 -22, 30 -26, 26 -8, 34 0, -12 0, -34 2, -24 -12, -28 -34, -22 -62,
    -10 -78, -10 -94, 0 -104, 14 -102`
    .straight()
    .holed(angularEye(8, -94, 3), k`6 -76, 14 -62, 18 -36, 12 -10, 0 -12, -8 -36, -4 -62`)

export const babyPenguin = (): Piece[] =>
  [
    fused(
      half`0 -84, 16 -82, 28 -70, 30 -54, 27 -46, 36 -36, 42 -20, 38 -16, 31 -22, 30 -10, 18 -2, 0 -2`,
      both(k`3 -6 c, 20 -6 c, 25 -1, 22 3, 8 3, 3 0`),
    ).holed(half`0 -66, 8 -73, 18 -70, 21 -58, 16 -48, 22 -36, 22 -20, 14 -10, 0 -9`),
    both(dot(9, -60, 3.6)),
    k`-4.6 -53 c, 4.6 -53 c, 0 -45 c`,
  ].flat()

/** A large head and a long bill: it drops into the water. */
export const kingfisherDiving = (): Piece[] => [
  fused(
    k`84 2 c, 42 9 c, 34 16, 20 17, 4 15, -14 11, -26 8, -50 14 c, -54 0 c, -28 -8, -8 -12, 0 -18 c, 12 -24,
      26 -21, 36 -12, 42 -5 c`,
    k`14 -8 c, 4 -30, -16 -46, -46 -52 c, -42 -42 c, -50 -36 c, -40 -28 c, -44 -20 c, -28 -12, -10 0 c`,
  )
    .holed(dot(30, -5, 3.2), patch(26, 7, 4, 4, 7), slot(k`0 -14, -14 -28, -28 -36`, 3.2))
    .turned(64),
  ripples(-4, 84, 92, 3),
  stroke(4.4, k`16 80, 4 68`),
  stroke(4.4, k`56 80, 68 68`),
]

/** The longest wings of all. */
export const albatross = (): Piece =>
  half`0 -36 c, 4 -30, 7 -22, 12 -18, 34 -24, 58 -21, 90 -4, 94 4, 86 6, 62 -6, 38 -7, 14 -2, 9 8, 11 24 c,
    0 27`.turned(-8)
