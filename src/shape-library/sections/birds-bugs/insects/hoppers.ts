// Insects with long legs: hoppers, and those that look like leaves and twigs.
import { arc, both, dot, fused, half, k, limb, type Piece, slot, stroke, taper } from '../../../drawing'
import { legs } from './legs'

/**
 * The hind leg is built apart from `legs` because its thigh tapers from 13 to 4.4; the shin starts
 * one unit from the thigh's end, so they join at the knee. Thigh and body fuse into one dark area,
 * and the last slot draws the line between them: it runs parallel to the thigh's first stretch,
 * about 6.8 from its middle, just outside the half width of 6.5. Move the thigh and this slot must
 * move with it. The feet all end at y = -2, which puts them on common ground with the hind foot.
 */
export const grasshopper = (): Piece =>
  fused(
    k`34 -38, 42 -37, 47.6 -30, 47 -22, 43.5 -15.5 c, 36 -16, 24 -13, 4 -13, -20 -16, -42 -21, -58 -30 c,
      -40 -37, -20 -39, 10 -40 c, 22 -42`,
    stroke(3.4, k`42 -33, 48 -46, 60 -56`),
    limb(k`4 -20, -16 -38, -34 -56`, [13, 9, 4.4]),
    stroke(3.8, k`-33 -56, -44 -26, -52 -2 c, -42 -2`),
    legs(3.8, k`30 -17, 39 -10 c, 40 -2`, k`18 -16, 20 -8 c, 12 -2`),
  ).holed(dot(41.5, -28, 2.8, 3.4), slot(k`26 -37, 24 -20`, 3), slot(k`-4 -18, -19 -31.6`, 3))

/** Off the ground, with a hind leg that still kicks; dashes tell where it came from. */
export const leapingGrasshopper = (): Piece[] => [
  fused(
    k`32 -44, 46 -44, 56 -35, 56 -22, 48 -12 c, 34 -11, 16 -10, -6 -12, -28 -18, -52 -27 c, -54 -34 c,
      -30 -39, 0 -42, 24 -46`,
    stroke(4.6, k`48 -38, 58 -54, 76 -64`),
    limb(k`10 -22, -8 -46, -22 -74`, [18, 14, 6]),
    stroke(4.8, k`-22 -74, -56 -60, -90 -44 c, -98 -52`),
    legs(4.8, k`40 -17, 54 -4 c, 68 -10`, k`22 -15, 32 2 c, 46 0`),
  )
    .holed(dot(47, -29, 3.6, 4.4), slot(k`31 -39, 29 -17`, 3.7), slot(k`11 -24, 0 -40`, 3.7))
    .turned(-24, 0, -30),
  stroke(4.6, k`-46 22, -54 30, -60 39`),
  stroke(4.6, k`-67 52, -71 62, -73 72`),
  stroke(4.6, k`-26 10, -33 13`),
]

/** Plump and dark, with feelers as long as itself. */
export const cricket = (): Piece =>
  fused(
    k`28 -42, 42 -42, 51 -34, 51 -20, 42 -12 c, 26 -9, 0 -8, -24 -10, -42 -16, -48 -26 c, -38 -36, -18 -43,
      6 -44`,
    stroke(3.6, k`44 -36, 58 -52, 60 -70, 48 -84`),
    stroke(3.6, k`40 -38, 40 -62, 26 -78, 4 -82`),
    limb(k`-4 -18, -18 -44, -28 -68`, [16, 12, 5]),
    stroke(4.4, k`-28 -67, -48 -34, -60 -2 c, -48 -2`),
    stroke(3.8, k`-42 -26, -56 -22, -68 -14`),
    legs(4.4, k`36 -13, 48 -8 c, 50 -2`, k`18 -12, 20 -6 c, 10 -2`),
  ).holed(dot(43, -29, 3, 3.8), slot(k`25 -39, 23 -14`, 3.2), slot(k`13 -36, -4 -32`, 3))

/** Its wings are a leaf, veins and all; a knee stands high above them. */
export const katydid = (): Piece =>
  fused(
    k`34 -42, 46 -42, 54 -34, 53 -22, 45 -14 c, 30 -13, 18 -14 c, -4 -8, -28 -14, -52 -34 c, -38 -54, -14 -64,
      8 -58, 26 -45 c`,
    stroke(4.2, k`48 -38, 62 -58, 84 -70`),
    stroke(4.2, k`44 -38, 48 -64, 62 -86`),
    legs(4.6, k`42 -18, 56 -8 c, 60 10`, k`24 -16, 30 -4 c, 22 10`),
    limb(k`6 -46, -12 -68, -34 -92`, [15, 11, 5.4]),
    stroke(4.8, k`-34 -92, -58 -46, -70 8 c, -60 9`),
  ).holed(
    dot(45.6, -30, 3.2, 4),
    slot(k`20 -34, -8 -34, -38 -34`, 3.4),
    slot(k`2 -41, -8 -50`, 3.4),
    slot(k`-14 -41, -24 -48`, 3.4),
    slot(k`4 -27, -6 -18`, 3.4),
    slot(k`-12 -27, -22 -21`, 3.4),
  )

/**
 * Body, feelers and legs are drawn upright for one side and mirrored across x = 0; the turn by 40
 * degrees comes last, since a body already turned would no longer lie on that axis. The outline
 * starts and ends at x = 0 and is at most 3.6 to either side, so 7.2 across for a length of 101.
 * With so little room, the legs begin right on the axis, where each meets its mirrored twin and is
 * sure to join the body. Keep new parts in upright coordinates too: they are turned along with the
 * rest.
 */
export const stickInsect = (): Piece =>
  fused(
    half`0 -39, 3 -37, 3.6 -32, 3.4 -27, 3.6 10, 3.4 40, 2.6 58, 0 62`,
    both(
      stroke(3, k`1.6 -34, 4 -52, 10 -68`),
      legs(3.6, k`0 -24, 22 -30 c, 34 -50`, k`0 -8, 24 -10 c, 34 8`, k`0 8, 20 14 c, 30 36`),
    ),
  ).turned(40)

/** It stands on the water. */
export const waterStrider = (): Piece[] =>
  [
    fused(
      half`0 -32, 5 -30, 6 -24, 7 -14, 6.8 4, 5 20, 0 32`,
      both(
        stroke(3.4, k`3 -28, 7 -40, 14 -46`),
        legs(3.6, k`4 -20, 18 -28 c, 24 -22`, k`4 -8, 36 -30 c, 62 -6.6`, k`4 0, 26 14 c, 43 38.6`),
      ),
    ),
    both(stroke(3, arc(8, -70, 110, 8, 63, -5.6)), stroke(3, arc(8, -40, 140, 8, 43.6, 40))),
  ].flat()

/** It waits with folded forelegs. */
export const mantis = (): Piece =>
  fused(
    k`2 -36 c, -14 -48, -36 -46, -62 -30 c, -48 -24, -24 -22, -4 -26, 8 -32`,
    limb(k`-4 -34, 8 -46, 20 -62, 26 -80`, [12, 8, 7, 7]),
    k`18 -88 c, 27 -93, 40 -90 c, 38 -80, 30 -72 c, 24 -74`,
    stroke(3.2, k`24 -88, 24 -102, 14 -112`),
    stroke(3.2, k`34 -88, 40 -102, 52 -108`),
    limb(k`20 -62, 32 -50, 36 -46`, [6, 6, 6]),
    limb(k`35 -46, 46 -58, 58 -72`, [6, 9, 5]),
    stroke(taper(5, 3.4), k`57 -72, 56 -58, 48 -46`),
    legs(3.8, k`0 -34, 18 -34 c, 24 -2`, k`-8 -32, -12 -16 c, 0 -2`, k`-20 -30, -34 -16 c, -44 -2`),
  ).holed(dot(33, -86, 2.6), slot(k`-6 -38, -26 -37, -46 -31`, 3))
