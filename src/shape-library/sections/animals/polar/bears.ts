// Polar bears. They face right and stand on the line y = 0.
import { both, crease, dot, fused, half, k, layered, limb, type Piece, slot, stroke } from '../../../drawing'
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

/** It swims towards us: its head and its shoulders are above the waves. */
export const swimming = (): Piece[] => {
  // Points 13 apart alternate between 4 below and 4 above y, so count gives the number of crests.
  // Starting at x = -13 * count centres the wave: -91 with 7 crests ends at 91, and -52 with 4
  // ends at 52.
  const wave = (x: number, y: number, count: number) =>
    stroke(
      6,
      k`${Array.from({ length: 2 * count + 1 }, (_, i) => ({ x: x + 13 * i, y: y + (i % 2 ? -4 : 4) }))}`,
    )
  const head =
    half`0 -88, 11 -87, 18 -83 c, 20 -91, 29 -94, 34 -87, 32 -78, 27 -74 c, 35 -62, 37 -46, 30 -32, 16 -23,
      0 -22`.holed(both(dot(13, -62, 3.4, 3.8)), half`0 -56, 8 -55, 16 -46, 17 -36, 9 -29, 0 -28`)
  // This fills part of the muzzle hole cut in the head; at most 9 wide on each side against the
  // hole's 17, it keeps a clear rim.
  const nose = half`0 -52, 8 -51, 7 -45, 2.4 -42, 2.4 -39, 9 -36, 8 -32.6, 0 -34`
  return [
    ...layered([head, half`0 -50, 40 -48, 60 -34, 70 -16, 72 -6 c, 0 -6`], { gap: 4 }),
    nose,
    wave(-91, 8, 7),
    wave(-52, 24, 4),
  ]
}

/**
 * Head, forelegs and hind legs are spliced into one outline. slice(1) drops the first node of each
 * leg run, so the path goes to its second node straight from the point before.
 */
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

/** It sits on a floe and looks at us. */
export const cub = (): Piece[] => {
  // Drawn round the origin and moved up by 72 at the end, which keeps the face easy to mirror.
  const head =
    half`0 -30, 12 -29, 19 -26 c, 21 -36, 31 -39, 38 -31, 35 -20, 30 -16 c, 37 -4, 37 11, 28 22, 12 28, 0 28`.holed(
      both(dot(13.4, -5, 3.6, 4)),
      half`0 -2, 9 -1, 20 8, 19 16, 9 21.6, 0 21.6`,
    )
  const nose = half`0 4, 7.4 5, 6 10, 2.4 11.6, 2.4 13.4, 7.4 14.6, 7 18, 0 17.4`
  const body = half`0 -54, 18 -51, 29 -36, 33 -18, 30 -8, 38 -6, 42 -1, 38 0 c, 0 0`.holed(
    both(crease(k`12 -7, 13 -18, 8 -30`, 5.4)),
  )
  // The nose needs the same shift as the head, or it leaves the muzzle hole. The floe's top lies
  // at y 6, so a strip of 6 separates it from the body, which ends at 0.
  return [
    ...layered([head.at(0, -72), body], { gap: 4 }),
    nose.at(0, -72),
    k`-64 6 c, 64 6 c, 54 18 c, 36 17 c, 24 28 c, -10 22 c, -30 30 c, -50 18 c`.straight(),
  ]
}

/** From the side. */
export const head = (): Piece =>
  k`-44 0 c, -42 -30, -32 -56, -18 -72, -8 -80 c, -14 -90, -9 -99, 1 -99, 8 -94, 8 -85 c, 16 -86, 21 -86 c,
    21 -95, 28 -99, 35 -95, 37 -87, 33 -80 c, 42 -75, 52 -69, 66 -67 c, 71 -62, 71 -55, 67 -50 c, 66 -40,
    58 -35, 46 -35, 36 -31, 30 -20, 31 0 c`.holed(
    dot(36, -66, 3.2),
    dot(63.6, -61, 3.2, 2.4, -15),
    slot(k`62 -49, 53 -47, 45 -50`, 3),
  )
