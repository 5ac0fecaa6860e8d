// Long legs, long bills.
import { both, dot, fused, half, k, limb, type Piece, slot, strip, stroke, taper } from '../../../drawing'
import { angular, angularEye } from '../../../kits/animals/angular'
import { leg, openWing, ripples } from '../../../kits/birds'

const HERON = k`72 -98 c, 40 -96 c, 30 -92, 20 -88, 18 -80, 26 -70, 34 -58, 30 -44, 18 -36, 2 -34, -14 -36,
  -28 -40, -52 -26 c, -48 -42, -36 -56, -16 -64, 4 -68, 10 -72, 4 -82, 6 -98, 18 -108, 2 -118 c, 22 -114,
  34 -110, 44 -104 c`

/** It waits in the shallows. */
export const heron = (): Piece[] => [
  fused(HERON, stroke(4, k`8 -40, 12 -20 c, 8 4`), stroke(4, k`-6 -40, -4 -20 c, -14 4`)).holed(
    dot(28, -104, 2.2),
    slot(k`14 -56, -4 -50, -24 -48, -38 -40`, 3),
  ),
  ripples(-48, 46, 8, 4),
]

export const heronGeometric = (): Piece =>
  fused(
    angular(HERON, 2).straight(),
    k`6 -40 c, 12 -40 c, 14 -20 c, 10 0 c, 18 0 c, 18 4 c, 4 4 c, 9 -20 c`,
    k`-10 -40 c, -4 -40 c, -2 -20 c, -10 0 c, -3 0 c, -3 4 c, -17 4 c, -7 -20 c`,
  )
    .straight()
    .holed(angularEye(28, -104, 2.6), strip(3.2, k`16 -58, -4 -50, -34 -44`))

/** Fine plumes hang over its back. */
export const egret = (): Piece =>
  fused(
    k`72 -111 c, 42 -106 c, 36 -98, 30 -90, 32 -78, 34 -64, 28 -50, 14 -42, -4 -42, -18 -44, -30 -34 c,
      -38 -26 c, -40 -38 c, -52 -26 c, -50 -40 c, -62 -32 c, -50 -54, -28 -66, -6 -70, 12 -72, 18 -80, 18 -96,
      24 -110, 34 -118, 44 -116 c`,
    stroke(taper(4, 3.4), k`28 -114, 14 -114, 4 -104`),
    leg(12, -46, { lean: 0, toes: 10 }),
    leg(-6, -46, { lean: 0, toes: 10 }),
  ).holed(dot(35, -111, 2), slot(k`16 -60, -4 -56, -26 -50`, 3))

/** Its bill turns up. */
export const avocet = (): Piece =>
  fused(
    k`34 -76, 38 -70, 36 -63, 30 -58, 28 -50, 26 -40, 14 -32, -6 -32, -24 -38, -54 -46 c, -40 -54, -16 -56,
      4 -60, 12 -68, 18 -78, 27 -80`,
    limb(k`32 -70, 48 -66, 62 -67, 74 -74`, [6, 4.4, 3.8, 3.4], { tip: 'point' }),
    leg(10, -36, { lean: -2 }),
    leg(-6, -36, { lean: 2 }),
  ).holed(dot(28, -72, 2), slot(k`12 -50, -8 -46, -30 -48`, 3.2))

/** It runs from the wave. */
export const sandpiper = (): Piece[] => [
  fused(
    k`38 -60, 42 -53, 38 -46, 34 -38, 26 -28, 8 -24, -10 -27, -44 -40 c, -30 -46, -10 -50, 8 -56, 20 -64,
      31 -65`,
    limb(k`36 -54, 52 -50, 68 -47`, [6.4, 4.6, 3.6], { tip: 'point' }),
    stroke(4, k`12 -28, 26 -16 c, 32 -2`),
    stroke(4, k`2 -28, -6 -12 c, -24 -10`),
    stroke(3.8, k`26 -1.9, 42 -1.9`),
  ).holed(dot(31, -56, 2.4), slot(k`14 -46, -2 -37, -24 -40`, 3.2)),
  ripples(-40, 44, 8, 4),
]

export const gooseFlying = (): Piece =>
  fused(
    k`86 -24 c, 78 -20, 72 -20 c, 62 -14, 46 -8, 34 0, 12 8, -12 6, -34 2, -60 2 c, -58 -12 c, -30 -14, 0 -18,
      26 -18, 44 -22, 60 -29, 72 -32, 80 -30`,
    openWing({
      arm: k`14 -10, 4 -36, -14 -62`,
      thick: 13,
      feathers: 8,
      wide: 12,
      first: [30, 180],
      last: [42, 216],
    }),
    openWing({
      arm: k`26 -14, 36 -42, 54 -62`,
      thick: 11,
      feathers: 5,
      wide: 11,
      first: [12, 220],
      last: [30, 300],
    }),
  ).holed(dot(66, -24, 3.4, 2.2, -20))

export const duckFlying = (): Piece =>
  fused(
    k`60 -18, 74 -15, 74 -9, 60 -9 c, 50 -4, 38 4, 20 10, -4 8, -26 4, -46 8 c, -50 -6 c, -24 -12, 2 -16,
      26 -18, 40 -24, 52 -25`,
    openWing({
      arm: k`10 -8, 6 -34, -6 -58`,
      thick: 13,
      feathers: 7,
      wide: 12,
      first: [26, 180],
      last: [36, 226],
    }),
    k`22 -12 c, 28 -34, 34 -52, 48 -66 c, 56 -50, 52 -28, 42 -14 c`,
  ).holed(dot(52, -17, 2.4), slot(k`38 -20, 36 -10, 40 -3`, 3))

/** From above, its legs behind it. */
export const storkFlying = (): Piece =>
  fused(
    half`0 -62 c, 2.6 -58, 4 -40, 5 -24, 9 -14, 11 0, 8 14, 10 24, 0 26`,
    both(
      openWing({
        arm: k`6 -10, 26 -20, 52 -22`,
        thick: 12,
        feathers: 7,
        wide: 10,
        first: [22, 90],
        last: [32, 26],
      }),
      stroke(3.6, k`3 20, 3.4 52`),
    ),
  ).turned(75)
