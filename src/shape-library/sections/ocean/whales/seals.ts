// Seals and sea lions.
import { disc, k, limb, ngon, type Piece, taper } from '../../../drawing'
import { angular, angularEye } from '../../../kits/animals/angular'
import { sea } from '../../../kits/animals/swimmers'
import { animalPen } from '../../../kits/pens'

const { slot, dot } = animalPen

export const harbourSeal = (): Piece[] => [
  k`49 -51, 46 -45.4, 39 -42, 34 -36, ${limb(k`27 -30, 36 -25.4, 47 -24.4`, taper(6.4, 5))}, 16 -21.6, -6 -21.5, -26 -24,
    -40 -32, -50 -41, -62 -50 c, -52 -50 c, -50 -62 c, -41 -50, -34 -41, -18 -44, 4 -47, 18 -51, 27 -60, 36 -64,
    44.6 -61, 48.6 -55`.holed(dot(38.6, -55, 1.8)),
  k`-46 0 c, -40 -10 c, -28 -18 c, 40 -18 c, 50 -8 c, 54 0 c`,
  k`59 0 c, 62 -8 c, 70 -9 c, 75 0 c`,
]

const SEA_LION = k`34 -99, 32 -94, 25 -89, 20 -81, 19 -69, 21 -56, ${limb(k`15 -42, 23 -25, 31 -11, 43 -4`, taper(9, 6))},
  7 -22, 4 -10, 0 -1 c, -30 -1 c, -46 -1, -60 0 c, -56 -8, -44 -11, -35 -17, -28 -32, -18 -50, -7 -66, 0 -80, 2 -89,
  -2 -93 c, 5 -95, 11 -99.6, 20 -102, 30 -102.4`
const BALL = { x: 41, y: -112 }

export const seaLion = (): Piece[] => [
  SEA_LION.holed(dot(17, -94.6, 1.6)),
  disc(9, 40).at(BALL.x, BALL.y).detail(),
]

export const geometricSeaLion = (): Piece[] => [
  angular(SEA_LION, 2).holed(angularEye(16, -94, 2.1)),
  ngon(8, 9, -67.5).straight().at(BALL.x, BALL.y),
]

/** A bull with his trunk over the open mouth. */
export const elephantSeal = (): Piece =>
  k`47 -69, 55 -62, 57 -52, 52 -45.4, 47 -49, 43 -54, 36 -54 c, 43 -46, 44 -39 c, 37 -36, 33 -28, 33 -18,
    ${limb(k`27 -12, 36 -5, 47 -3`, taper(7, 5.4))}, 18 0 c, -36 0 c, -52 -2, -70 -8 c, -61 -12, -66 -21 c, -50 -17, -34 -24,
    -14 -38, 0 -54, 11 -67, 24 -74.6, 37 -74`.holed(
    dot(32, -64, 1.9),
    slot(k`10 -50, 19 -44`, 2.4),
    slot(k`8 -41, 18 -35`, 2.4),
    slot(k`7 -32, 17 -26`, 2.4),
  )

/** Long and slim, with a large flat head. */
export const leopardSeal = (): Piece =>
  k`62 -36, 57 -29, 44 -26.6, 30 -23, ${limb(k`20 -24, 11 -14, 0 -7, -13 -3`, taper(8, 4.8), { tip: 'point' })}, -4 -18.6,
    -22 -20, -40 -26, -54 -27, -69 -22 c, -66 -30, -60 -34 c, -67 -39, -71 -47 c, -55 -42, -40 -37, -20 -42, 4 -45,
    24 -43.4, 34 -42, 46 -45, 57 -42`.holed(
    dot(44, -39.6, 1.7),
    slot(k`57 -35.6, 48 -33, 39 -34`, 2.4),
    dot(14, -34, 2.4, 1.9, -15),
    dot(-4, -36, 2.3, 1.8, 20),
    dot(-20, -32, 2.3, 1.8, -10),
  )

export const peeking = (): Piece[] => [
  k`-22 -6 c, -21 -26, -14 -45, 0 -56, 14 -56.6, 24 -49.6, 34 -44, 38.6 -37, 34 -30.6, 23 -27.6, 17.6 -18, 19 -6 c`.holed(
    dot(14, -43, 2.2),
    dot(33, -38.6, 1.4),
  ),
  sea([-50, -26, 22.5, 50], -2.5, 3.6),
]

export const pup = (): Piece[] => [
  k`41 -67, 37 -58.6, 26 -52, 19 -43, 20 -34, ${limb(k`14 -24, 22 -10, 36 -4.6`, taper(9, 7))}, 5 -10, 2 0 c, -28 0 c, -42 0,
    -56 -3 c, -48 -11, -36 -12, -27 -22, -19 -36, -11 -47, -11.6 -55 c, -19 -54 c, -12.6 -64 c, -9 -77, 2 -85.6, 15 -87.6,
    27 -82, 34 -73`.holed(dot(17, -67, 4.4)),
  dot(18.3, -66.5, 2).detail(),
]
