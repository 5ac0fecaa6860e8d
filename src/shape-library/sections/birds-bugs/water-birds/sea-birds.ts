// Birds of the coast and the open sea.
import { both, dot, fused, half, k, type Piece, slot, stroke } from '../../../drawing'
import { angularEye } from '../../../kits/animals/angular'
import { openWing, patch } from '../../../kits/birds'

/** A white face, a white front; a fish hangs from its bill. */
export const puffin = (): Piece[] => [
  fused(
    k`22 -93 c, 46 -92, 68 -74 c, 46 -66, 25 -65 c, 36 -52, 38 -32, 30 -14, 18 -6, -4 -6, -18 -12, -38 2 c,
      -43 -6 c, -31 -24, -27 -44, -19 -60, -15 -78, -6 -92, 8 -99, 17 -97`,
    k`0 -30 c, 9 -20, 11 -6, 4 13 c, 14 28 c, 0 23, -14 28 c, -4 13 c, -11 -6, -9 -20`
      .holed(dot(-1, -18, 2.8))
      .at(63, -56, 168),
    both(k`3 -9 c, 16 -10 c, 25 0 c, 1.6 0 c`).map((foot) => foot.at(4, 0)),
  ).holed(
    k`-6 -79, 4 -88, 14 -87, 19 -78, 15 -68, 4 -67, -4 -72`,
    k`8 -57, 22 -56, 31 -42, 30 -24, 20 -12, 6 -13, -2 -26, 0 -44`,
    slot(k`27 -87, 30 -79, 29 -71`, 3),
  ),
  dot(9, -78, 3.4).detail(),
]

export const cutePuffin = (): Piece[] => [
  fused(
    k`24 -94 c, 46 -92, 64 -70 c, 48 -62, 30 -62 c, 38 -46, 38 -24, 26 -10, 6 -6, -14 -8, -26 -18 c, -46 -8 c,
      -50 -18, -42 -40, -28 -56 c, -30 -74, -22 -92, -4 -102, 14 -100`,
    both(k`3 -9 c, 18 -10 c, 27 0 c, 1.6 0 c`).map((foot) => foot.at(6, 0)),
  ).holed(
    k`-14 -74, -8 -88, 6 -93, 18 -86, 22 -74, 16 -63, 2 -59, -10 -64`,
    k`4 -50, 22 -53, 31 -42, 31 -26, 21 -13, 4 -12, -9 -22, -8 -40`,
    slot(k`30 -89, 34 -78, 32 -67`, 3.4),
    slot(k`42 -84, 45 -77, 43 -69`, 3.4),
  ),
  dot(7, -76, 5.4).detail(),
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

/** A large head and a long bill: it drops on a fish. */
export const kingfisherDiving = (): Piece[] => [
  fused(
    k`94 4 c, 56 14 c, 48 25, 32 27, 18 20, 4 21, -16 15, -28 8 c, -46 14 c, -50 -5 c, -28 -8, -14 -16, 4 -18,
      14 -19, 26 -27, 44 -25, 55 -15, 59 -6 c`,
    openWing({
      arm: k`-2 -6, -8 -32, -28 -50`,
      thick: 16,
      feathers: 5,
      wide: 16,
      first: [26, 178],
      last: [34, 196],
    }),
    openWing({
      arm: k`-2 8, -4 30, -18 44`,
      thick: 13,
      feathers: 4,
      wide: 14,
      first: [22, 180],
      last: [30, 168],
    }),
  )
    .holed(dot(43, -9, 4.8), patch(34, 11, 12, 4, 9), slot(k`-5 -18, -11 -34, -22 -44`, 4.4))
    .turned(62),
  stroke(5.6, k`-16 94, -3 91, 10 94, 23 97, 36 94, 49 91, 62 94, 75 97, 88 94`),
  k`-24 0, -12 -9, 4 -8, 16 -2 c, 28 -10 c, 25 0, 28 10 c, 16 2 c, 4 8, -12 9`
    .holed(dot(-13, -1, 2.4))
    .at(36, 113, 0, 1.3),
]

/** The longest wings of all. */
export const albatross = (): Piece =>
  half`0 -36 c, 4 -30, 7 -22, 12 -18, 34 -24, 58 -21, 90 -4, 94 4, 86 6, 62 -6, 38 -7, 14 -2, 9 8, 11 24 c,
    0 27`.turned(-8)
