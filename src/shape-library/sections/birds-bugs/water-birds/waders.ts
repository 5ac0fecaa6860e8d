// Long legs, long bills.
import { crease, dot, fused, k, limb, type Piece, slot, strip, stroke, taper } from '../../../drawing'
import { angular, angularEye } from '../../../kits/animals/angular'
import { inFlight, leg, patch, RAISED_WING, ripples } from '../../../kits/birds'

/**
 * Shared by the curved and the geometric heron, so an edit here changes both. The outline holds
 * bill, neck and body but no legs: its underside lies between y = -34 and y = -40, and the legs
 * start at y = -40 so that they overlap it and fuse. Both herons also cut their eye at 28, -104,
 * which has to move along if the head does.
 */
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

/**
 * Derives its body from HERON through angular and then straightens it, while the legs are written
 * out as narrow outlines, 6 wide at the top and 5 at y = -20, instead of strokes. Straightening
 * the fused piece once more covers the legs as well. Eye and wing line are cut last, the wing line
 * as a strip with straight segments that follows roughly the course of the curved heron's slot.
 */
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

/** A pale chin strap on a dark head. */
export const gooseFlying = (): Piece[] =>
  inFlight(
    k`90 -25 c, 80 -20, 73 -19, 62 -13, 48 -5, 34 2, 12 9, -12 8, -36 4, -62 4 c, -60 -11 c, -32 -13, 0 -18, 26 -19,
      44 -23,
      60 -31, 71 -34, 81 -31`.holed(dot(77, -28, 2, 1.7), patch(63, -20, 71, -29, 5)),
    RAISED_WING.scaled(0.9, 1.1).at(12, -8, -10),
    RAISED_WING.scaled(0.76, 0.92).at(36, -13, 30),
  )

/**
 * Body first, then the two wings, in the same order as the other birds in flight here. One wing
 * shape is used for both: the first at scale 0.94, turned back by 8 degrees, the second further
 * forward, turned 28 degrees towards the head and reduced to 0.76, which makes it read as the far
 * wing. The crease across the neck runs from y = -23 to y = -8 and parts the head from the body.
 */
export const duckFlying = (): Piece[] =>
  inFlight(
    k`62 -24, 72 -22, 82 -18, 81 -13, 70 -13, 60 -14 c, 50 -6, 38 3, 18 10, -4 9, -26 5, -50 8 c, -52 -7 c, -28 -12,
      2 -17, 26 -19,
      38 -27, 50 -31, 58 -29`.holed(dot(53, -22, 2.4), crease(k`38 -23, 38 -14, 43 -8`, 4)),
    RAISED_WING.at(8, -7, -8, 0.94),
    RAISED_WING.at(30, -12, 28, 0.76),
  )

/** Its neck stretched out, its legs behind it. */
export const storkFlying = (): Piece[] =>
  inFlight(
    fused(
      k`106 -22 c, 106 -18 c, 80 -15, 62 -10, 42 0, 24 8, 4 12, -16 9, -36 5 c, -38 -8 c, -14 -14, 10 -19, 30 -20,
        48 -26, 62 -33,
        74 -32, 83 -26`,
      stroke(5.4, k`-30 0, -50 -1, -72 2`),
    ).holed(dot(72, -25, 2.4)),
    RAISED_WING.scaled(0.84, 1.24).at(8, -11, -18),
    RAISED_WING.scaled(0.74, 1.08).at(32, -13, 28),
  )
