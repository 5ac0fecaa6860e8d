// Seals and sea lions.
import { disc, half, k, limb, ngon, type Piece, taper } from '../../../drawing'
import { angular, angularEye } from '../../../kits/animals/angular'
import { sea } from '../../../kits/animals/swimmers'
import { animalPen } from '../../../kits/pens'

const { slot, dot } = animalPen

/** Fat as a sausage, with both ends in the air. */
export const harbourSeal = (): Piece[] => [
  k`62 -56, 60 -49, 52 -45, 48 -38, 46 -30, ${limb(k`36 -24, 42 -16, 52 -13`, taper(9, 7))}, 22 -13, -4 -12,
    -28 -17, -44 -28, -55 -41, -68 -52, -77 -62 c, -64 -62, -58 -60 c, -58 -68, -53 -78 c, -46 -66, -43 -54,
    -34 -46, -16 -47, 6 -52, 20 -62, 29 -73, 42 -78, 54 -72, 58 -63`.holed(
    dot(47, -63, 3),
    dot(16, -45, 2.6),
    dot(2, -38, 2.6),
    dot(-14, -36, 2.6),
    dot(12, -31, 2.6),
  ),
  k`-52 10 c, -44 -3 c, -30 -7 c, 50 -7 c, 62 3 c, 66 10 c`,
]

const SEA_LION = k`33 -105, 31 -98, 25 -90, 21 -80, 23 -66, 28 -52, ${limb(
  k`21 -36, 29 -19,
  45 -5`,
  taper(12, 7),
)}, 9 -20, -4 -7, -20 -1, -38 -2, -51 -10, -62 -24, -74 -37 c, -61 -36, -57 -34 c,
  -57 -42, -52 -52 c, -45 -38, -41 -24, -32 -27, -21 -42, -10 -58, -2 -74, 1 -88, 6 -99, 15 -105, 25 -108`
const BALL = { x: 40, y: -124 }

export const seaLion = (): Piece[] => [
  SEA_LION.holed(dot(15, -96, 2.2)),
  disc(14, 40).at(BALL.x, BALL.y).detail(),
]

export const geometricSeaLion = (): Piece[] => [
  angular(SEA_LION, 2).holed(angularEye(15, -96, 2.4)),
  ngon(8, 14, -67.5).straight().at(BALL.x, BALL.y),
]

/** A bull who rears up, his swollen trunk over the open mouth. */
export const elephantSeal = (): Piece =>
  k`34 -90, 46 -92, 57 -85, 64 -72, 64 -58, 57 -50, 49 -54, 46 -63, 38 -67, 28 -64 c, 36 -58, 42 -48 c,
    35 -43, 33 -36, 36 -25, ${limb(k`28 -16, 38 -6, 52 -4`, taper(11, 7))}, 16 0 c, -30 0, -54 -2, -68 -5,
    -84 -8 c, -76 -15, -82 -27 c, -66 -22, -48 -27, -28 -38, -12 -54, -1 -72, 8 -85, 20 -91`.holed(
    dot(28, -78, 2.6),
    slot(k`45 -85, 49 -79, 49 -72`, 2.8),
  )

/** Spotted, with the jaws of a reptile. */
export const leopardSeal = (): Piece =>
  k`74 -62 c, 68 -59 c, 65 -51 c, 61 -57 c, 57 -49 c, 53 -54 c, 42 -47 c, 52 -43 c, 56 -48 c, 59 -42 c,
    66 -40 c, 62 -33, 50 -29, 42 -22, ${limb(k`30 -14, 38 -4, 52 2`, taper(11, 6))}, 12 -3, -16 -1, -42 -3,
    -58 -6, -80 0 c, -75 -11, -70 -14 c, -78 -20, -84 -30 c, -66 -27, -52 -22, -34 -30, -10 -38, 12 -46,
    28 -60, 42 -71, 56 -73, 68 -70`.holed(
    dot(50, -64, 2.4),
    dot(32, -48, 3),
    dot(27, -33, 3),
    dot(10, -36, 3),
    dot(8, -19, 3),
    dot(-8, -27, 3),
    dot(-24, -18, 3),
  )

/** A seal's face from the front: large eyes close to the nose, and whiskers. */
function faced(head: Piece, x: number, y: number, size: number): Piece[] {
  const eye = dot(11.5, -9, 5)
  const whiskers = [slot(k`12 3.6, 21 1.6`, 2.4), slot(k`11 9, 20 10.4`, 2.4)]
  const nose = half`0 -3 c, 4 -3, 5.4 -0.4, 2.4 3, 0 4`
  const right = [eye, ...whiskers]
  const pupil = dot(11, -8.6, 2.5)
  return [
    head.holed(
      [nose, ...right, ...right.map((piece) => piece.mirrored())].map((piece) => piece.at(x, y, 0, size)),
    ),
    ...[pupil, pupil.mirrored()].map((piece) => piece.at(x, y, 0, size).detail()),
  ]
}

export const peeking = (): Piece[] => [
  ...faced(half`0 -72, 14 -70, 27 -61, 35 -47, 38 -32, 36 -20, 39 -6 c, 0 -6 c`, 0, -34, 1.3),
  sea([-70, -43.5, 43.5, 70], -2.5, 6),
]

/** It lies on its belly and looks at us. */
export const pup = (): Piece[] =>
  faced(
    k`28 -70, 42 -66, 52 -56 c, 60 -52, 60 -43 c, 55 -45 c, 54 -34, 47 -24, 40 -18, ${limb(
      k`36 -12, 44 -4,
      56 -1`,
      taper(12, 8),
    )}, 22 0, -10 1, -34 -2, -50 -8, -66 -6, -78 0 c, -75 -10, -70 -15 c, -78 -22,
      -81 -32 c, -66 -28, -52 -22, -34 -30, -16 -38, 1 -43 c, -4 -43 c, -4 -52, 4 -56 c, 14 -66`,
    28,
    -41,
    1,
  )
