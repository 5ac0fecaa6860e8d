// Fish of reefs and aquariums. All of them look to the right.
import { k, limb, type Piece, stroke, swell, taper } from '../../../drawing'
import { angular, angularEye } from '../../../kits/animals/angular'
import { fishPen } from '../../../kits/pens'

/**
 * slot uses the pen's own width unless a second number is given, as for the gill of the parrotfish
 * with 3.2.
 */
const { slot, dot } = fishPen

/**
 * From the mouth the line follows the belly, the thin trailing fin and the lower fin to the tail,
 * then returns along the top. Lower and upper fin mirror each other only near their tips and
 * roots, such as -30 66 and -30 -66, so an edit to one side does not carry over to the other. The
 * holes are left to the two designs that share the outline.
 */
const ANGELFISH = k`38 -1, 35 4, 27 12, 19 17.6 c, ${limb(k`16 18, 13 34, 4 56`, taper(5.4, 4))}, 8 22 c,
  -2 32, -12 48, -26 68 c, -30 66 c, -27 46, -22 28, -19 12 c, -27 9, -36 13, -46 17 c, -43 6, -43 -6,
  -46 -17 c, -36 -13, -27 -9, -19 -12 c, -22 -28, -27 -46, -30 -66 c, -26 -68 c, -14 -50, -2 -34, 10 -23,
  20 -16, 29 -10`

/**
 * The bands are strokes used as holes, and they lengthen toward the tail with the body: 27, 47 and
 * 64 from top to bottom. Their ends must stop short of the outline; a band that reached both edges
 * would cut the fish into separate parts.
 */
export const angelfish = (): Piece =>
  ANGELFISH.holed(
    dot(24, -4.5, 2.6),
    stroke(3.8, k`13 -14, 12 0, 13 13`),
    stroke(4, k`0 -24, -2 0, 0 23`),
    stroke(4, k`-13 -32, -14 0, -13 32`),
  )

/**
 * The bands are four-cornered shapes here, so that their ends and sides stay straight. Both pairs
 * of long sides run parallel: the first is 4.2 wide at top and bottom (2.5 to -1.7, and 0.7 to
 * -3.5) and leans 1.8 toward the tail.
 */
export const geometricAngelfish = (): Piece =>
  angular(ANGELFISH, 2).holed(
    angularEye(22, -4.5, 2.8),
    k`2.5 -20, -1.7 -20, -3.5 19, 0.7 19`.straight(),
    k`-11.5 -13, -15.5 -13, -16.5 12, -12.5 12`.straight(),
  )

/** Plump, and all its fins are round. */
export const clownfish = (): Piece =>
  k`50 1, 47 8, 39 15, 29 20 c, 28 31, 20 37, 12 32, 11 23 c, 0 23, -6 22 c, -8 32, -19 36, -28 28, -26 14 c,
    -33 9 c, -42 17, -54 18, -62 10, -64 0, -62 -10, -54 -18, -42 -17, -33 -9 c, -26 -14 c, -30 -28, -20 -37,
    -8 -33, -4 -25 c, 1 -35, 14 -39, 25 -32, 31 -20 c, 41 -14, 48 -6`.holed(
    dot(38, -4, 2.6),
    stroke(swell(4.4, 6.4, 4.4), k`25 -17, 22 0, 25 15`),
    stroke(swell(4.4, 6.4, 4.4), k`-2 -19, 0 0, -2 17`),
    stroke(4.4, k`-27 -7, -26 0, -27 7`),
  )

/** An oval between two long fins, a small mouth, a sickle for a tail. */
export const tang = (): Piece =>
  k`53 5 c, 48 9 c, 40 17, 28 25, 16 29 c, 4 36, -14 37, -32 32 c, -33 20, -38 9, -44 7 c, -52 14, -66 28 c,
    -64 14, -59 0, -64 -14, -66 -28 c, -52 -14, -44 -7 c, -38 -9, -33 -20, -32 -32 c, -14 -40, 6 -39, 20 -32,
    34 -22, 44 -10, 53 0 c`.holed(
    dot(36, -6, 2.6),
    stroke(swell(3, 6.5, 3), k`24 -17, 6 -21, -14 -17, -25 -5, -20 7, -6 13, 10 11`),
  )

/** A disc with the snout of tweezers. */
export const butterflyfish = (): Piece[] => [
  k`62 5 c, 62 9 c, 50 11, 41 15, 32 25, 18 35, 0 40, -18 38, -28 31 c, -27 18, -31 7 c, -40 10, -50 13 c,
    -48 0, -50 -13 c, -40 -10, -31 -7 c, -27 -18, -28 -31 c, -20 -41, -2 -44, 16 -39, 30 -27, 40 -9,
    50 1`.holed(stroke(swell(4.2, 8.4, 4.2), k`23 -26, 30 -4, 26 20`), slot(k`-17 -28, -13 0, -17 26`)),
  dot(28.6, -5, 2.1).detail(),
]

/** The fin on its back ends in a streamer longer than the fish. */
export const moorishIdol = (): Piece =>
  k`58 5 c, 57 9 c, 46 11, 37 17, 26 28 c, 12 40, -8 54 c, -12 53 c, -13 38, -19 22, -25 7 c, -34 10,
    -44 14 c, -41 0, -44 -14 c, -34 -10, -25 -7 c, -20 -16, -16 -26, -18 -40, -30 -54, -50 -62, -74 -62 c,
    -74 -66 c, -48 -70, -24 -66, -4 -54, 12 -40, 26 -26, 36 -10, 47 1`.holed(
    dot(34, -1, 2.4),
    stroke(swell(5, 9, 5), k`17 -24, 21 0, 15 25`),
    stroke(swell(7, 13, 7), k`-6 -38, -4 0, -5 36`),
  )

/**
 * The result is spliced into the outline of the lionfish, so the path must start at the body and
 * end at the tip. The spines also have to follow the direction of the outline, those below from
 * head to tail and those above from tail to head. The first one, for example, is rooted at 30 20,
 * between the belly points 34 19 and 23 22.
 */
const spine = (way: Piece) => limb(way, taper(5.6, 4))

/** Long single spines on its back, a fan of them below. */
export const lionfish = (): Piece =>
  k`56 4 c, 53 10, 44 16, 34 19 c, ${spine(k`30 20, 30 36, 24 52`)}, 23 22 c, ${spine(k`18 22, 12 40, 2 56`)},
    11 23 c, ${spine(k`6 22, -5 38, -20 50`)}, -1 21 c, ${spine(k`-6 19, -18 30, -36 36`)}, -12 16 c,
    -30 10 c, -40 16, -52 19, -62 14, -65 0, -62 -14, -52 -19, -40 -15, -30 -9 c, ${spine(k`-20 -13, -32 -26,
    -42 -40`)}, -14 -16 c, ${spine(k`-8 -17, -17 -36, -25 -54`)}, -2 -19 c, ${spine(k`4 -19, -1 -40,
    -6 -60`)}, 10 -20 c, ${spine(k`16 -19, 15 -40, 13 -60`)}, 22 -18 c, ${spine(k`27 -17, 31 -34, 32 -50`)},
    33 -14 c, 44 -10, 53 -4`.holed(
    dot(40, -3, 2.4),
    slot(k`28 -10, 26 2, 28 12`),
    slot(k`15 -12, 13 2, 15 15`),
    slot(k`2 -12, 0 2, 2 14`),
    slot(k`-11 -10, -13 0, -11 10`),
    slot(k`-44 -9, -54 -10`),
    slot(k`-44 0, -57 0`),
    slot(k`-44 9, -54 10`),
  )

/**
 * A shallow bow, 12 high and 6 deep, open toward the head: scale(9, -12) runs through 12 -18, 6
 * -12 and 12 -6. The parrotfish sets its columns 12 apart and shifts every second one down by
 * about half a step, so the bows interlock like real scales.
 */
const scale = (x: number, y: number) => slot(k`${x + 3} ${y - 6}, ${x - 3} ${y}, ${x + 3} ${y + 6}`)

/** A steep round forehead above a beak. */
export const parrotfish = (): Piece =>
  k`55 -8 c, 66 -6, 73 3, 72 8 c, 61 8 c, 69 12, 65 20, 55 21 c, 42 25, 28 28, 14 29 c, 0 34, -22 31, -32 24 c, -32 15, -40 12 c,
    -50 17, -66 24 c, -62 10, -62 -10, -66 -24 c, -50 -17, -40 -12 c, -32 -15, -34 -26 c, -16 -34, 4 -37,
    24 -33, 40 -26, 52 -13`.holed(
    dot(41, -9, 2.4),
    slot(k`50 -4, 47 6, 49 16`, 3.2),
    slot(k`27 -16, 22 0, 27 15`),
    scale(9, -12),
    scale(9, 8),
    scale(-3, -2),
    scale(-3, 17),
    scale(-15, -12),
    scale(-15, 8),
    scale(-27, -2),
  )

/** An oval with a long face; one strong spine stands up before the sweeping fins. */
export const triggerfish = (): Piece =>
  k`63 2, 62 9, 50 17, 34 27, 18 34, 0 37 c, -10 48, -24 54, -36 52, -37 38, -37 22, -44 9 c, -52 14, -62 24,
    -76 30 c, -69 14, -67 0, -69 -14, -76 -30 c, -62 -24, -52 -14, -44 -9 c, -37 -22, -37 -38, -36 -52,
    -24 -54, -10 -48, 0 -37 c, 8 -37 c, 4 -46, -2 -56 c, 4 -60 c, 16 -50, 24 -34 c, 40 -24, 54 -8`.holed(
    dot(27, -16, 3.6),
    stroke(4, k`51 4, 37 7, 24 16`),
    stroke(4, k`12 -24, 5 -6, 8 12`),
    stroke(4, k`-4 26, -11 12, -14 -4`),
    stroke(4, k`-17 31, -24 16, -27 0`),
  )

/**
 * There is no round discus to derive it from, so the points are chosen for straight edges from the
 * start and angular is not needed. Each band keeps its width from top to bottom and leans 2 toward
 * the tail: the first is 4.4 wide, from 20 to 15.6 above and from 18 to 13.6 below.
 */
export const geometricDiscus = (): Piece =>
  k`42 2, 38 12, 29 24, 16 34, 0 39, -16 36, -27 27, -32 14, -34 8, -50 16, -47 0, -50 -16, -34 -8, -32 -14,
    -27 -27, -16 -36, 0 -39, 16 -34, 29 -24, 38 -10, 41 -4`
    .straight()
    .holed(
      angularEye(31, -5, 2.6),
      k`20 -23, 15.6 -25, 13.6 24, 18 22`.straight(),
      k`4 -30, -0.6 -30, -2.6 30, 2 30`.straight(),
      k`-12 -27, -16.6 -25, -18.6 23, -14 26`.straight(),
    )
