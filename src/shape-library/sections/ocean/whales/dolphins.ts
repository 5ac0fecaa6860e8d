// Dolphins, one outline in several leaps, and sea cows.
import { k, limb, type Piece, taper } from '../../../drawing'
import { angularEye } from '../../../kits/animals/angular'
import { arched, drop, flukes } from '../../../kits/animals/swimmers'
import { animalPen } from '../../../kits/pens'

/**
 * Draws dolphins and sea cows from side-on outlines that face right. The realistic leaps start
 * from one shared dolphin, which is bent by arched, then turned or moved; the eye is cut before
 * that, so it travels with the body. Water, spray and seagrass are separate pieces, added after
 * the animal is posed so that they keep their own place.
 */
const { slot, dot } = animalPen

/**
 * The path starts at the snout, runs back along the belly to the flukes and returns over the fin.
 * The flipper and the flukes are spliced in as nodes, so they must stay at their place in this
 * order.
 */
const DOLPHIN = k`61 -33.6, 54 -30, 45 -27.4, 34 -21.6, ${limb(
  k`24 -23, 16 -13,
  8 -6`,
  taper(8, 4.4),
  { tip: 'point' },
)}, 8 -18.4, -12 -20, -30 -26, -42 -31.6,
  ${flukes(-52, -37, 204, 0.85)}, -42 -37.6, -26 -42.6, -10 -47 c, -11 -55, -17 -63 c, -4 -60, 7 -50.6 c,
  20 -50.6, 34 -47.6, 42 -42, 45.6 -37.4 c, 54 -37, 60 -36.4`
const dolphin = (): Piece => DOLPHIN.holed(dot(36, -36, 1.5))

/**
 * Only the dolphin is turned; the drops are placed in final coordinates and must be moved by hand
 * if the angle changes.
 */
export const leaping = (): Piece[] => [
  dolphin().turned(-38, 0, -35),
  drop(-44, 16, 10, 0.85),
  drop(-32, 22, -5, 0.85),
  drop(-22, 12, 25, 0.85),
]

export function pair(): Piece[] {
  // The second dolphin is made from the finished first one, so a change to the bend, angle or
  // shift shows in both.
  const left = arched(dolphin(), 76).turned(-46, 0, 43).at(-2.8, 0)
  return [left, left.mirrored()]
}

export const overWave = (): Piece[] => [
  arched(dolphin(), 110).at(6, -46),
  k`-64 0 c, -52 -10, -36 -22, -18 -33, 0 -40, 18 -41.6, 33 -36, 41 -25, 40 -13 c, 34 -21, 25 -25, 18 -20,
    18 -11, 27 -7, 42 -6, 60 0 c`,
]

/** A round head with a short beak, on half a body. */
export const little = (): Piece[] =>
  [
    k`61 -36, 56 -30, 46 -24, 37 -15, 26 -10.4, ${limb(k`16 -13, 10 -4, 0 3`, taper(11, 6))}, -6 -13, -20 -18,
      -34 -27, ${flukes(-44, -33, 204, 1.05)}, -34 -36, -20 -44, -8 -50 c, -10 -60, -18 -69 c, -4 -68, 6 -62,
      12 -55.4 c, 24 -57, 36 -53, 42 -47, 46 -40 c, 54 -42, 60 -41`.holed(
      dot(28, -38, 4.6),
      slot(
        k`50 -34,
        43 -27, 34 -24, 28 -26.4`,
        2.6,
      ),
    ),
    dot(29.2, -37.5, 2).detail(),
  ].map((piece) => arched(piece, 95))

/** Its tail is a paddle. */
export const manatee = (): Piece =>
  k`58 -30, 58 -21, 52 -17, 42 -17.6, 32 -13, ${limb(k`24 -14, 20 -4, 12 2`, taper(8, 6.4))}, 0 -8.5, -16 -11,
    -32 -18, -44 -24, -56 -21, -68 -22, -74.5 -30, -68 -38.4, -56 -39, -44 -36, -28 -43, -8 -49, 14 -48.6,
    30 -43, 42 -39.6, 53 -37`.holed(dot(44, -30.6, 1.8))

/** It grazes: the snout, a broad disc, hangs down to the seagrass. */
export function dugong(): Piece[] {
  // A blade 6 wide at its foot on y = 22. For 36, 22, -7 the tip is at 29 0, and the nodes halfway
  // up take a smaller part of the lean, which curves the blade.
  const grass = (x: number, height: number, lean: number) =>
    k`${x - 3} 22 c, ${x - 2.4 + 0.2 * lean} ${22 - 0.5 * height}, ${x + lean} ${22 - height} c,
      ${x + 3 + 0.4 * lean} ${22 - 0.5 * height}, ${x + 3} 22 c`
  return [
    k`64 -22, 68 -10, 68 2 c, 58 6, 48 2 c, 47 -8, 42 -13, 32 -14, ${limb(
      k`22 -15, 17 -3,
      7 6`,
      taper(12, 9),
    )}, -6 -13, -22 -20, -38 -32, ${flukes(-50, -44, 212, 1.1)}, -38 -42, -24 -50, -4 -56,
      18 -56, 38 -50, 54 -38`.holed(dot(48, -28, 2.6), slot(k`52 -5, 58 -7, 63 -6`, 2.6)),
    grass(36, 22, -7),
    grass(47, 14, 4),
    grass(58, 12, -3),
    grass(69, 15, 5),
    grass(80, 26, 8),
  ]
}

export const geometricDolphin = (): Piece =>
  arched(
    k`72 -36, 68 -30, 48 -25, 30 -16, 12 8, 5 4, 12 -17, -14 -18, -44 -30, -54 -10, -62 -34, -76 -54, -46 -39, -14 -51,
      -16 -80, -8 -80, 14 -56, 32 -56, 46 -50, 51 -39`
      .straight()
      .holed(angularEye(35, -39, 3).straight()),
    130,
  ).turned(-24, 0, -35)
