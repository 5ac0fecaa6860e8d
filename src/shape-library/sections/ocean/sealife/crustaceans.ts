// Crabs, a lobster and a shrimp.
import { both, disc, fused, half, k, type Node, type Piece, spot, stroke, taper } from '../../../drawing'
import { animalPen } from '../../../kits/pens'
import { smile } from './faces'

/**
 * Builds crabs, a lobster and a shrimp by fusing overlapping parts into one silhouette, then
 * cutting eyes, mouths and joints through the result; the horseshoe crab is a single half outline
 * instead. Paired limbs are given for the right side and doubled by both, except where the sides
 * differ, as with the fiddler crab's claws. One CLAW serves all the clawed animals, and since its
 * wrist is the origin, at puts it straight onto the end of an arm.
 */
const { slot, dot } = animalPen

/** A right claw that points up from its wrist at the origin; its larger finger bends inwards. */
const CLAW = k`-4 2 c, -11 -8, -14 -19, -11 -34 c, -9 -35 c, -5 -28, -1 -20 c, 3 -28, 2 -37, -5 -45 c, -3 -47 c, 8 -43,
  14 -32, 14 -18, 10 -7, 4 2 c`

/**
 * The way runs from the body outwards, as the stroke thins from 6.4 to 4.4; its first place must
 * lie inside the body to fuse with it.
 */
const leg = (way: Iterable<Node>): Piece => stroke(taper(6.4, 4.4), way)

/**
 * The ball sits 1.4 to the right of the given x and height above y; holes for an eye have to
 * repeat that sum.
 */
const eyeStalk = (x: number, y: number, height: number, radius: number): Piece =>
  fused(stroke(4.6, k`${x} ${y}, ${x + 1} ${y - height}`), disc(radius).at(x + 1.4, y - height))

/**
 * The wrist at 55 -60 lies on the arm's end at 54 -60, so claw, arm and shell become one piece.
 */
export const crab = (): Piece =>
  fused(
    half`0 -57, 16 -56, 30 -51, 40 -41 c, 36 -28, 24 -16, 10 -12, 0 -12`,
    both(
      eyeStalk(8, -52, 13, 4),
      stroke(8, k`30 -44, 46 -48, 54 -60`),
      CLAW.at(55, -60, -4),
      leg(k`32 -36, 54 -42, 70 -28`),
      leg(k`30 -30, 50 -28, 63 -10`),
      leg(k`26 -24, 40 -16, 50 3`),
      leg(k`18 -18, 28 -6, 33 10`),
    ),
  ).holed(both(slot(k`6 -47, 10 -37, 7 -26`, 3), slot(k`17 -37, 28 -40`, 3)))

/**
 * Stalks from 12 -48 with a height of 18 put the eyeballs at 13.4 -66, where the eye holes are
 * cut; move them together. The pupils are separate pieces, both shifted 0.8 to the right so that
 * the eyes look the same way.
 */
export const littleCrab = (): Piece[] => [
  fused(
    half`0 -54, 16 -53, 30 -47, 37 -35, 33 -22, 20 -13, 0 -10`,
    both(
      eyeStalk(12, -48, 18, 8),
      stroke(8, k`30 -40, 43 -42, 49 -50`),
      CLAW.at(50, -49, -4, 0.8),
      stroke(taper(6.4, 5), k`30 -30, 44 -30, 54 -22`),
      stroke(taper(6.4, 5), k`28 -22, 40 -18, 47 -7`),
      stroke(taper(6.4, 5), k`20 -16, 29 -8, 33 4`),
    ),
  ).holed(both(dot(13.4, -66, 3.7)), slot(smile(0, -29, 15, 5), 2.9)),
  ...[13.4, -13.4].map((x) => dot(x + 0.8, -65.4, 1.7).detail()),
]

/** One claw is as large as the crab. */
export const fiddlerCrab = (): Piece =>
  fused(
    half`0 -56.5, 18 -56.5, 30 -54 c, 29 -40, 22 -27, 12 -20, 0 -19`,
    both(
      leg(k`24 -40, 41 -38, 52 -22`),
      leg(k`20 -33, 34 -26, 42 -6`),
      leg(k`14 -26, 22 -14, 26 4`),
      eyeStalk(7, -54, 19, 4.2),
    ),
    stroke(10, k`20 -46, 40 -50, 54 -62`),
    CLAW.at(56, -60, -12, 1.55),
    stroke(6, k`-22 -48, -36 -50, -40 -58`),
    CLAW.mirrored().at(-40, -56, 8, 0.62),
  )

/**
 * The slots mark the tail's joints, each 1 above a pair of corners in the outline. They narrow
 * with the tail: the first reaches 7 where the side is at 10.6, the last 4.4 where it is at 8, so
 * the shell stays joined at both sides.
 */
export const lobster = (): Piece =>
  fused(
    half`0 -98 c, 5 -90, 11 -80, 12 -66, 10.6 -54 c, 12 -49, 10 -43 c, 11 -38, 9 -32 c, 10 -27, 8 -21 c, 8.6 -17, 7 -12 c,
      0 -10`,
    k`-5 -14 c, 5 -14 c, 8 0, 6 7, 0 9, -6 7, -8 0`,
    both(
      k`3 -16 c, 14 -14, 24 -6, 25 2, 19 6, 11 2`,
      stroke(6.4, k`8 -80, 22 -84, 30 -98`),
      CLAW.at(31, -96, 4, 1.05),
      stroke(taper(4.6, 4), k`3 -90, 5 -108, 9 -130`),
      leg(k`8 -74, 26 -72, 36 -58`),
      leg(k`8 -67, 24 -60, 32 -44`),
      leg(k`8 -60, 20 -50, 25 -34`),
    ),
  ).holed(
    slot(k`-7 -55, 0 -53, 7 -55`, 3.2),
    slot(k`-6 -44, 0 -42, 6 -44`, 3.2),
    slot(k`-5.4 -33, 0 -31, 5.4 -33`, 3.2),
    slot(k`-4.4 -22, 0 -20, 4.4 -22`, 3.2),
  )

/**
 * The middle line of the curved body: 13 places, 19 degrees apart, on a circle of radius 31 about
 * 0 -50. It starts at the head at -44 degrees, passes over the top and ends at -272, almost
 * straight below the centre.
 */
const SHRIMP_BACK = Array.from({ length: 13 }, (_, i) => spot(31, -44 - 19 * i, 0, -50))

/**
 * The slots between the shell's rings use the same centre as SHRIMP_BACK. They shorten as the body
 * thins, from 24 to 39 at the first to 26.4 to 35 at the last, so that they do not cut through its
 * edges.
 */
export const shrimp = (): Piece =>
  fused(
    stroke(taper(27, 11), SHRIMP_BACK, 'round', 'butt'),
    k`14 -86 c, 28 -86, 47 -83 c, 47 -80 c, 36 -74, 28 -68`,
    k`-4 -24 c, 10 -30, 27 -33 c, 29 -30 c, 25 -22, 32 -14 c, 31 -11 c, 25 -6, 26 3 c, 23 4 c, 8 -2, -4 -14 c`,
    stroke(taper(4.6, 4), k`30 -72, 46 -72, 60 -84, 66 -102`),
    stroke(taper(4.6, 4), k`30 -68, 44 -62, 58 -64, 70 -74`),
    stroke(4.4, k`17 -74, 23 -56, 19 -44`),
    stroke(4.4, k`6 -76, 11 -56, 7 -44`),
    stroke(4.4, k`-7 -76, -1 -58, -5 -47`),
  ).holed(
    dot(25, -76, 2.2),
    [-112, -140, -168, -196, -224].map((degrees, i) =>
      slot([spot(24 + 0.6 * i, degrees, 0, -50), spot(39 - 1 * i, degrees - 4, 0, -50)], 2.5),
    ),
  )

/**
 * The right ridge of the shield; horseshoeCrab doubles it with both.
 */
const RIDGE = k`35 -71, 34 -87, 25 -102`

/** A shield, a toothed plate and a tail like a dagger. */
export const horseshoeCrab = (): Piece =>
  half`0 -123, 18 -120, 33 -111, 42 -96, 44 -78, 42 -60, 36 -45 c, 33 -54, 27 -61 c, 27 -52 c, 32 -49 c, 25 -44 c, 28 -39 c,
    21 -35 c, 23 -30 c, 15 -27 c, 4 -24 c, 2.2 18 c, 0 19`.holed(
    both(slot(RIDGE, 2.9)),
    both(dot(21, -94, 2.8, 1.6, 60)),
  )
