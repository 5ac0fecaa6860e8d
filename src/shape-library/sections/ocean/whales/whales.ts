/*
 * Draws whales, chiefly from the side and facing right, as closed outlines with flippers and
 * flukes spliced in as nodes. Eyes, mouths and patches are cut out as holes, while spray, spouts
 * and the sea are separate pieces beside the body. Some outlines are used twice: the narwhal's for
 * a curved and a geometric version, the right whale's for mother and calf. The order of steps
 * matters there, as widths given before scaling shrink with the shape and those given after do
 * not.
 */
import { both, fused, half, k, knobbyFlipper, limb, type Piece, taper } from '../../../drawing'
import { angular, angularEye } from '../../../kits/animals/angular'
import { drop, flukes, sea } from '../../../kits/animals/swimmers'
import { animalPen } from '../../../kits/pens'

const { slot, dot } = animalPen

/** Its flippers are a third of its length, with knobs. */
export const humpback = (): Piece =>
  k`60 -33, 52 -25, 40 -19, 28 -16, ${knobbyFlipper(k`20 -17, 11 -8, 0 2, -14 11`, taper(10, 4.6))}, -8 -15,
    -26 -20.6, -40 -27, ${flukes(-52, -36, 208)}, -40 -35, -28 -39.4, -20 -42.4, -15 -48.4, -10 -47.6, -4 -46,
    12 -48.4, 30 -48.4, 44 -45, 54 -38.6 c`.holed(
    dot(26, -34, 1.6),
    slot(k`50 -34.6, 38 -32, 28 -25.4`, 2.6),
    slot(k`44 -25.6, 32 -22, 22 -22`, 2.4),
  )

/** It rises out of the sea and falls on its back, its throat in folds. */
export const breaching = (): Piece[] => [
  fused(
    k`-34 -5 c, -34 -30, -26 -60, -10 -88, 10 -108, 30 -118, 46 -118, 52 -108, 48 -88, 40 -64, 34 -36, 33 -5 c`,
    k`-24 -56 c, ${knobbyFlipper(k`-20 -46, -42 -56, -58 -74, -66 -94`, taper(19, 7), 3, 2.6)}, -28 -34 c`,
    k`34 -54 c, ${knobbyFlipper(k`30 -44, 50 -44, 64 -36, 74 -22`, taper(17, 7), 3, 2.6)}, 30 -32 c`,
  ).holed(
    dot(4, -82, 2.8),
    slot(k`44 -107, 26 -98, 12 -80`, 3.4),
    slot(k`38 -86, 24 -66, 14 -40, 12 -14`, 3.4),
    slot(k`34 -64, 26 -42, 24 -14`, 3.4),
  ),
  sea([-74, -40, 40, 74], 0, 7),
  drop(-54, -26, -24, 1.5),
  drop(56, -16, 24, 1.5),
]

/**
 * The patches are cut before the turn, so their coordinates belong to the level whale and they
 * tilt along with it.
 */
export const orca = (): Piece =>
  k`58 -34, 54 -26, 43 -20, 30 -15, ${limb(k`20 -18, 12 -5, 2 5`, taper(14, 9))}, -10 -14, -28 -21, -42 -29,
    ${flukes(-54, -36, 202, 1.1)}, -42 -37, -28 -45, -10 -51 c, -11 -66, -18 -84 c, -2 -76, 9 -64, 14 -53 c,
    30 -53, 46 -48, 55 -41`
    .holed(
      k`24 -42, 30 -46, 38 -44, 42 -39, 34 -37.4`,
      k`48 -29 c, 38 -27.6, 26 -27 c, 30 -20.6, 40 -23.4`,
      k`-32 -32 c, -20 -33, -4 -28 c, -12 -21.6, -24 -25`,
    )
    .turned(-27, 0, -35)

/** Its head is a box, its jaw slim. */
export const spermWhale = (): Piece =>
  k`60 -44, 59 -32, 55 -27 c, 48 -26.6 c, 45 -21.6, 30 -18, 16 -16.4, ${limb(
    k`8 -19, 2 -10,
    -5 -4`,
    taper(6.5, 4),
  )}, -14 -18, -30 -23, -42 -29, ${flukes(-53, -36, 205)}, -42 -36.6, -32 -41, -23 -44,
    -16 -49, -8 -48.4, 6 -53, 26 -55.6, 46 -56, 56 -53`.holed(
    dot(12, -33, 1.5),
    slot(
      k`43 -26, 30 -25,
      18 -27`,
      2.4,
    ),
  )

export function blueWhale(): Piece[] {
  // The foot of the plume is at the origin, so each copy leans and grows from its blowhole end.
  // The middle one is 1.15 times as tall and upright; the two at 23 and 37 lean 30 degrees away
  // from it on either side.
  const plume = half`0 -26, 2.6 -24.6, 4 -19.5, 3 -12, 1.8 -5, 1.3 0 c, 0 0`
  return [
    k`62 -33, 55 -26, 41 -20, 24 -17, ${limb(k`16 -19, 7 -11, -4 -6`, taper(6, 3.4), { tip: 'point' })},
      -8 -17, -26 -21, -44 -27, ${flukes(-56, -33, 200, 0.8)}, -46 -33.4, -37 -36.4 c, -38 -42 c, -30 -38.6,
      -14 -41, 8 -43.4, 30 -43.6, 48 -40.6, 58 -37`.holed(dot(36, -30, 1.5)),
    plume.at(30, -48, 0, 1.15),
    plume.at(23, -46.5, -30, 0.95),
    plume.at(37, -46.5, 30, 0.95),
    drop(5, -60, -50, 0.8),
    drop(55, -60, 50, 0.8),
  ]
}

/** Its forehead is a melon; it smiles. */
export const beluga = (): Piece =>
  k`57 -34, 53 -27.6, 43 -22, 30 -16.4, ${limb(k`20 -19, 13 -8, 4 -1`, taper(9, 6))}, -4 -12.6, -20 -15.4,
    -36 -22.4, -46 -29, ${flukes(-55, -37, 212)}, -45 -37, -32 -43, -12 -49, 8 -50, 24 -47, 32 -49.6, 42 -53,
    51 -49.4, 54 -42, 52.6 -38.4 c`.holed(dot(37, -38, 1.6), slot(k`52 -32.6, 45 -30, 39 -32.6`, 2.4))

/**
 * The tusk comes first in the path, between the forehead at the end and the jaw that follows. The
 * eye is left to the callers, because the geometric version needs an angular one.
 */
const narwhalOutline = (): Piece =>
  k`${limb(k`35 -36, 49 -39.4, 64 -43`, taper(4.4, 3), { tip: 'point' })}, 34 -28, 26 -21, 15 -16.6,
    ${limb(k`6 -19, 0 -9, -7 -2`, taper(7, 5))}, -14 -14, -28 -18, -42 -25, ${flukes(-54, -33, 207)}, -44 -33,
    -32 -40, -14 -46, 6 -49.4, 21 -49, 31 -45`

export const narwhal = (): Piece => narwhalOutline().holed(dot(25, -35, 1.5))

/** Right whales: the lower lip rises over a narrow, arched jaw. */
export function motherAndCalf(): Piece[] {
  const outline = k`58 -35 c, 58 -25, 50 -16, 36 -11.6, 24 -11, ${limb(k`14 -15, 7 -4, -2 3`, taper(10, 8))},
    -12 -12.6, -26 -17, -40 -25, ${flukes(-53, -34, 208)}, -41 -35, -28 -42.6, -8 -48.6, 14 -51, 32 -51.6,
    46 -49, 54 -43`
  const mouth = k`53 -39, 44 -42, 34 -37.6, 27 -27`
  // The calf is the mother at 0.48 of her size, moved up and to the right; her snout at x = 58
  // becomes about 43.8.
  const calf = (piece: Piece) => piece.at(16, -56, 0, 0.48)
  const eye = dot(20, -28, 1.6)
  return [
    outline.holed(eye, slot(mouth, 2.4)),
    calf(outline).holed(calf(dot(20, -28, 1.3 / 0.48)), slot(calf(mouth), 2.2)),
  ]
}

/**
 * Only half of the tail is written, from the notch between the flukes to the waterline. The
 * mirrored drops arrive as a list inside the list, which is why the result is flattened.
 */
export const divingFlukes = (): Piece[] =>
  [
    half`0 -72 c, 7 -84, 20 -92, 38 -99, 56 -101, 74 -92 c, 76 -87 c, 58 -84, 42 -76, 28 -64, 15 -50, 9 -38, 10 -24, 15 -7.4 c, 0 -7.4 c`,
    sea([-66, -22, 22, 66], -3, 7),
    both(drop(31, -20, 20, 1.6)),
  ].flat()

/**
 * The pupil is a smaller piece set slightly right of and below the middle of the eye hole, so a
 * light ring remains around it. The three drops fan out evenly about x = 20.
 */
export const babyWhale = (): Piece[] => [
  k`46 -30, 43 -15, 31 -4.6, 14 -1, ${limb(k`6 -5, 0 4, -8 9`, taper(8, 6.4))}, -16 -4, -31 -10, -43 -21,
    -48 -34, ${flukes(-44, -45, 274)}, -39.6 -36, -33 -29.6, -22 -32, -8 -44, 6 -52, 20 -54.6, 36 -47.6`.holed(
    dot(28, -31, 4.4),
    slot(k`40 -20, 33 -15, 25 -16.4`, 2.8),
  ),
  dot(29.2, -30.5, 2).detail(),
  drop(8, -65, -28),
  drop(20, -69, 0),
  drop(32, -65, 28),
]

/** It leaps, its flukes below it. */
export const geometricOrca = (): Piece =>
  k`80 -4, 76 6, 56 9, 36 5, 16 32, 4 32, 12 0, -14 -8, -34 -8, -50 6, -40 30, -46 34, -63 12, -90 0, -88 -7, -61 -3,
    -44 -28, -18 -44, -20 -74, -13 -76, 12 -47, 42 -42, 66 -26`
    .straight()
    .holed(
      k`38 -28, 54 -27, 62 -18, 46 -17`,
      k`71 -1, 56 3, 30 -1, 46 -8`,
      k`4 -14, -14 -16, -37 -16, -22 -27`,
    )

/**
 * The outline is made angular first and the eye cut afterwards, so the eye keeps the shape that
 * angularEye gives it.
 */
export const geometricNarwhal = (): Piece => angular(narwhalOutline(), 2).holed(angularEye(24, -35, 2.2))
