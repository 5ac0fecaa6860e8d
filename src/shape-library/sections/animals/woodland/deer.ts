// Deer and moose. They face right and stand on the line y = 0.
import { both, crease, dot, fused, half, k, limb, type Piece, placed, slot } from '../../../drawing'
import { STAG_ANTLER } from '../../../kits/animals/antlers'
import { DEER, deerForelegs, deerHindLegs } from '../../../kits/animals/deer'

/**
 * One outline is spliced from parts in drawing order: head, chest, forelegs, belly, hind legs,
 * rump, back and nape. Each part has to continue in that direction, or the outline would cross
 * itself. `slice(1)` drops the forelegs' first node, so the chest point 33 -48 leads straight into
 * the second; the hind legs go in whole. The tail is a separate limb whose root at -38 -58 lies
 * inside the rump, so that it fuses. The eye is cut last at 49 -96, one unit right of the head's
 * anchor at 48 -96, and must move with it.
 */
export const doe = (): Piece =>
  fused(
    k`${DEER.at(48, -96)}, 40 -74, 36 -60, 33 -48, ${deerForelegs(27, 12, { tall: 1.06 }).nodes.slice(1)},
      4 -39, -8 -40, ${deerHindLegs(-20, -34, { tall: 1 })}, -42 -48, -42 -58, -34 -66, -18 -68, 0 -67,
      14 -70, 26 -80, 34 -94`,
    limb(k`-38 -58, -46 -56, -49 -48`, [6, 7, 5]),
  ).holed(dot(49, -96, 2.4))

/**
 * Built like the doe, with broader legs, a lower head and a throat broken by corners. Head, eye
 * and antler are placed separately and must move together: from the head's anchor at 50 -90 the
 * eye is 1 to the right, and the antler is 6 to the left and 7 up, at 44 -97. The leaping stag
 * keeps the same offsets, from 56 -118 to 50 -125. The roaring stag repeats these leg settings,
 * the belly points and the tail, so a change of build here has to be repeated there for the two to
 * match.
 */
export const stag = (): Piece =>
  fused(
    k`${DEER.at(50, -90)}, 44 -70 c, 40 -60 c, 37 -62, 36 -50,
      ${deerForelegs(28, 12, { wide: 1.2 }).nodes.slice(1)}, 4 -37, -8 -39,
      ${deerHindLegs(-21, -36, { wide: 1.15 })}, -44 -48, -44 -60, -35 -68, -18 -69, 2 -67, 16 -70, 26 -78,
      34 -90`,
    limb(k`-40 -60, -48 -57, -50 -50`, [6, 6.6, 5]),
    STAG_ANTLER.at(44, -97),
  ).holed(dot(51, -90, 2.5))

/** Its neck is stretched, its antlers lie on its back. */
export const roaring = (): Piece =>
  fused(
    k`74 -98 c, 76 -92, 72 -90 c, 58 -86 c, 68 -80 c, 66 -75, 56 -74, 48 -76, 42 -66 c, 43 -58 c, 38 -60,
      36 -48, ${deerForelegs(28, 12, { wide: 1.2 }).nodes.slice(1)}, 4 -37, -8 -39,
      ${deerHindLegs(-21, -36, {
        wide: 1.15,
      })}, -44 -48, -44 -60, -35 -68, -18 -69, 2 -68, 14 -72, 24 -80, 36 -90 c, 28 -88, 20 -90 c, 26 -98,
      40 -98 c, 50 -100, 62 -100`,
    limb(k`-40 -60, -48 -57, -50 -50`, [6, 6.6, 5]),
    STAG_ANTLER.at(40, -94, -46, 0.96),
  ).holed(dot(52, -92, 2.4))

/** From the side. */
export const stagHead = (): Piece =>
  fused(
    k`-40 0 c, -32 -18, -22 -36, -10 -48, -6 -54 c, -22 -58, -36 -70 c, -20 -78, 0 -74, 8 -66 c, 20 -62,
      34 -52, 50 -42, 58 -36 c, 60 -28, 54 -22, 42 -21, 30 -22, 20 -18 c, 20 -6 c, 12 -12 c, 8 2 c, 0 -4 c,
      -6 6 c`,
    STAG_ANTLER.at(6, -62, 0, 1.16),
  ).holed(
    dot(18, -50, 3.2, 2.6, 25),
    dot(52, -31, 2.4, 1.9, 20),
    slot(k`50 -26, 40 -28, 32 -32`, 3.1),
    slot(k`-8 -66, -22 -69`, 3),
  )

/** On long legs, with spots on its back. */
export const fawn = (): Piece =>
  fused(
    k`20 -66, 20 -72 c, 10 -78, 0 -88 c, 12 -94, 24 -89, 29 -82 c, 38 -84, 46 -78, 50 -70, 58 -64 c, 59 -57,
      52 -54, 42 -55, 34 -54, 29 -48, 27 -40,
      ${deerForelegs(18, 4, {
        wide: 1.2,
        tall: 0.94,
      }).nodes.slice(1)}, -2 -35, -8 -36, ${deerHindLegs(-18, -32, { wide: 1.2, tall: 0.9 })}, -39 -46,
      -36 -56, -26 -61, -10 -61, 4 -60, 14 -60`,
    limb(k`-34 -54, -43 -55, -45 -48`, [6, 7, 5]),
  ).holed(
    dot(37, -70, 3.4),
    k`9 -84 c, 15 -88, 21 -84 c, 17 -80`,
    placed(dot(0, 0, 3, 2.6), k`-27 -52, -16 -54, -5 -53, 6 -52, -22 -43, -11 -45, 0 -44`),
  )

/** Its forelegs folded, its hind legs still on their way. */
export const leaping = (): Piece =>
  fused(
    k`${DEER.at(56, -118)}, 48 -98, 46 -82, 42 -70, 30 -60, 10 -54, -12 -50, -32 -40, -46 -44, -50 -56,
      -42 -66, -22 -72, 2 -78, 18 -84, 30 -98, 42 -116`,
    limb(k`36 -72, 54 -66, 64 -72, 58 -60, 48 -54`, [16, 8.4, 6.4, 6, 6]),
    limb(k`28 -66, 44 -52, 56 -54, 48 -42, 38 -38`, [16, 8.4, 6.4, 6, 6]),
    limb(k`-38 -54, -56 -40, -70 -40, -92 -20`, [24, 12, 7, 6]),
    limb(k`-32 -50, -46 -30, -60 -26, -78 -6`, [24, 12, 7, 6]),
    limb(k`-44 -60, -56 -68, -58 -80`, [7, 10, 7]),
    STAG_ANTLER.at(50, -125, -14, 1.08),
  ).holed(dot(57, -118, 2.7))

/** Wide ears, a slender face and a pale muzzle. */
export const doeHead = (): Piece[] => [
  half`0 -34, 12 -36, 17 -30 c, 26 -46, 46 -60, 64 -60 c, 62 -42, 46 -24, 25 -16 c, 24 -2, 17 14, 15 30, 12 42, 0 46`.holed(
    both(dot(15, -8, 3.8, 4.6, 14), crease(k`27 -29, 39 -42, 52 -51`, 7)),
    half`0 20, 7 20, 11 27, 9 38, 0 41`,
  ),
  half`0 23, 6.4 23, 6 29, 1.8 32, 1.8 37, 0 37`,
]

/** The palm of a moose's antler, its root at the origin. */
const palm = k`-3 2, -9 -8, -22 -14, -38 -20, -48 -32 c, -40 -31, -36 -32 c, -40 -42, -40 -52 c, -32 -44,
  -28 -41 c, -27 -52, -22 -60 c, -17 -50, -14 -44 c, -9 -54, -2 -58 c, -1 -46, -2 -38 c, 6 -44, 15 -45 c,
  11 -34, 7 -26 c, 16 -26, 26 -32 c, 24 -16, 12 -10, 4 -7, 4 2`

/** A hanging nose, a bell under its throat and antlers like shovels. */
export const moose = (): Piece =>
  fused(
    k`50 -94, 60 -86, 68 -74, 75 -60, 74 -50, 66 -48, 58 -54, 50 -62, 47 -58 c, 46 -42 c, 40 -46, 38 -58,
      36 -50, ${deerForelegs(28, 12, { wide: 1.35, tall: 1.12 }).nodes.slice(1)}, 2 -42, -8 -43,
      ${deerHindLegs(-20, -36, {
        wide: 1.3,
        tall: 1.04,
      })}, -45 -52, -45 -62, -38 -70, -20 -74, 0 -82, 14 -90, 26 -88, 36 -90 c, 26 -92, 20 -98 c, 30 -102,
      42 -98`,
    limb(k`-42 -62, -49 -58`, 6),
    palm.at(44, -94),
  ).holed(dot(55, -81, 2.6), dot(69, -57, 2.4, 1.9, 40))

/** From the front: antlers like shovels, a long face that ends in a heavy nose, and a beard. */
export const mooseHead = (): Piece =>
  fused(
    half`0 -40, 12 -40, 17 -34 c, 27 -40, 42 -38 c, 38 -26, 22 -22 c, 18 -4, 24 12, 26 26, 20 38, 9 41, 5 54, 0 62`,
    both(
      k`8 -36 c, 14 -48, 28 -54, 32 -62, 30 -84 c, 42 -72 c, 46 -94 c, 56 -76 c, 66 -92 c, 71 -72 c, 86 -80 c, 84 -58, 70 -46, 48 -44, 30 -44, 16 -32 c`,
    ),
  ).holed(both(dot(11, -20, 3.2, 3.8), dot(10.4, 25, 3, 4.4, 24)))
