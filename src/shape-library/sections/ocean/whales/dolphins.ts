// Dolphins, one outline in several leaps, and sea cows.
import { k, limb, type Piece, taper } from '../../../drawing'
import { angular, angularEye } from '../../../kits/animals/angular'
import { arched, drop, flukes } from '../../../kits/animals/swimmers'
import { animalPen } from '../../../kits/pens'

const { slot, dot } = animalPen

const DOLPHIN = k`61 -33.6, 54 -30, 45 -27.4, 34 -21.6, ${limb(k`24 -23, 16 -13, 8 -6`, taper(8, 4.4), { tip: 'point' })},
  8 -18.4, -12 -20, -30 -26, -42 -31.6, ${flukes(-52, -37, 204, 0.85)}, -42 -37.6, -26 -42.6, -10 -47 c, -11 -55,
  -17 -63 c, -4 -60, 7 -50.6 c, 20 -50.6, 34 -47.6, 42 -42, 45.6 -37.4 c, 54 -37, 60 -36.4`
const dolphin = (): Piece => DOLPHIN.holed(dot(36, -36, 1.5))

export const leaping = (): Piece[] => [
  dolphin().turned(-38, 0, -35),
  drop(-44, 16, 10, 0.85),
  drop(-32, 22, -5, 0.85),
  drop(-22, 12, 25, 0.85),
]

export function pair(): Piece[] {
  const left = arched(dolphin(), 76).turned(-46, 0, 43).at(-2.8, 0)
  return [left, left.mirrored()]
}

export const overWave = (): Piece[] => [
  arched(dolphin(), 110).at(6, -46),
  k`-64 0 c, -52 -10, -36 -22, -18 -33, 0 -40, 18 -41.6, 33 -36, 41 -25, 40 -13 c, 34 -21, 25 -25, 18 -20, 18 -11, 27 -7, 42 -6, 60 0 c`,
]

export const little = (): Piece[] =>
  [
    k`51 -31, 46 -25, 38 -19, 27 -13, ${limb(k`16 -14, 8 -4, 0 2`, taper(9, 7))}, -6 -11.6, -20 -16, -32 -23.6,
      ${flukes(-42, -32, 212, 0.85)}, -31 -34, -20 -41, -9 -46.6 c, -14 -57, -4 -57.4, 5 -51.6 c, 17 -57, 30 -56, 40 -48.6,
      43.6 -39.4 c, 49 -37`.holed(dot(28, -38, 4.2), slot(k`44 -30.6, 37 -26, 30 -27`, 2.4)),
    dot(29.2, -37.5, 1.9).detail(),
  ].map((piece) => arched(piece, 95))

/** Its tail is a paddle. */
export const manatee = (): Piece =>
  k`58 -30, 58 -21, 52 -17, 42 -17.6, 32 -13, ${limb(k`24 -14, 20 -4, 12 2`, taper(8, 6.4))}, 0 -8.5, -16 -11, -32 -18,
    -44 -24, -56 -21, -68 -22, -74.5 -30, -68 -38.4, -56 -39, -44 -36, -28 -43, -8 -49, 14 -48.6, 30 -43, 42 -39.6,
    53 -37`.holed(dot(44, -30.6, 1.8))

/** Its snout is bent down to the seagrass. */
export const dugong = (): Piece =>
  k`62 -21 c, 50 -8 c, 44 -14.6, 34 -14.6, ${limb(k`24 -17, 17 -7, 9 -1`, taper(7.4, 5.4))}, -4 -12.6, -18 -15.6, -32 -21, -44 -28, ${flukes(-55, -34, 200, 0.8)}, -44 -35.4, -30 -42, -8 -48, 14 -49, 32 -46, 47 -41, 58 -32`.holed(
    dot(42, -30, 1.8),
  )

export const geometricDolphin = (): Piece =>
  angular(DOLPHIN, 2)
    .holed(angularEye(36, -36, 2.2).straight())
    .turned(-38, 0, -35)
