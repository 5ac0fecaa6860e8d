// Seals and sea lions.
import { both, crease, disc, half, k, limb, ngon, type Piece, taper } from '../../../drawing'
import { angular, angularEye } from '../../../kits/animals/angular'
import { sea } from '../../../kits/animals/swimmers'
import { animalPen } from '../../../kits/pens'

/**
 * Draws seals and sea lions, some from the side and two with a face turned to the viewer. The sea
 * lion's outline and the place of its ball are shared by a curved and a geometric version. The two
 * frontal faces come from one helper, which cuts the features into a given head and lays the nose
 * on top as a piece of its own.
 */
const { slot, dot } = animalPen

/** Fat as a sausage, with both ends in the air. */
export const harbourSeal = (): Piece[] => [
  k`62 -56, 60 -49, 52 -45, 48 -38, 46 -30, ${limb(k`36 -24, 42 -16, 52 -13`, taper(9, 7))}, 22 -13, -4 -12,
    -28 -17, -44 -28, -55 -41, -68 -52, -77 -62 c, -64 -62, -58 -60 c, -58 -68, -53 -78 c, -46 -66, -43 -54,
    -34 -46, -16 -47, 6 -52, 20 -62, 29 -73, 42 -78, 54 -72, 58 -63`.holed(
    dot(47, -63, 3),
    dot(16, -45, 2.6),
    dot(2, -38, 2.6),
    dot(-14, -36, 2.6),
    dot(12, -31, 2.6),
  ),
  k`-52 10 c, -44 -3 c, -30 -7 c, 50 -7 c, 62 3 c, 66 10 c`,
]

/**
 * Holds no eye, since the curved and the geometric version each cut their own at 15 -96. Moving
 * the head means moving both eyes and BALL.
 */
const SEA_LION = k`33 -105, 31 -98, 25 -90, 21 -80, 23 -66, 28 -52, ${limb(
  k`21 -36, 29 -19,
  45 -5`,
  taper(12, 7),
)}, 9 -20, -4 -7, -20 -1, -38 -2, -51 -10, -62 -24, -74 -37 c, -61 -36, -57 -34 c,
  -57 -42, -52 -52 c, -45 -38, -41 -24, -32 -27, -21 -42, -10 -58, -2 -74, 1 -88, 6 -99, 15 -105, 25 -108`
const BALL = { x: 40, y: -124 }

export const seaLion = (): Piece[] => [
  SEA_LION.holed(dot(15, -96, 2.2)),
  disc(14, 40).at(BALL.x, BALL.y).detail(),
]

/**
 * The octagon has the same size, 14, as the round ball. Turned by -67.5, it has corners at equal
 * distances either side of the vertical, so it rests on a flat side and not on a point.
 */
export const geometricSeaLion = (): Piece[] => [
  angular(SEA_LION, 2).holed(angularEye(15, -96, 2.4)),
  ngon(8, 14, -67.5).straight().at(BALL.x, BALL.y),
]

/** A bull who rears up and roars under his swollen trunk. */
export const elephantSeal = (): Piece =>
  k`-84 0 c, -76 -9, -66 -13 c, -80 -22, -82 -34 c, -66 -28, -50 -23, -34 -31, -18 -50, -8 -76, 4 -97, 24 -107, 42 -103,
    56 -97, 70 -91, 78 -79, 75 -65, 65 -59, 56 -63, 53 -72 c, 48 -64, 38 -60, 36 -50, 39 -38, 38 -27,
    ${limb(k`30 -15, 42 -8, 58 -5`, taper(16, 9))}, 14 0 c`.holed(
    dot(28, -90, 3.6),
    dot(67, -70, 3, 3.4),
    crease(k`45 -93, 50 -86, 48 -79`, 4),
  )

/** Spotted, with the jaws of a reptile. */
export const leopardSeal = (): Piece =>
  k`74 -62 c, 68 -59 c, 65 -51 c, 61 -57 c, 57 -49 c, 53 -54 c, 42 -47 c, 52 -43 c, 56 -48 c, 59 -42 c,
    66 -40 c, 62 -33, 50 -29, 42 -22, ${limb(k`30 -14, 38 -4, 52 2`, taper(11, 6))}, 12 -3, -16 -1, -42 -3,
    -58 -6, -80 0 c, -75 -11, -70 -14 c, -78 -20, -84 -30 c, -66 -27, -52 -22, -34 -30, -10 -38, 12 -46,
    28 -60, 42 -71, 56 -73, 68 -70`.holed(
    dot(50, -64, 2.4),
    dot(32, -48, 3),
    dot(27, -33, 3),
    dot(10, -36, 3),
    dot(8, -19, 3),
    dot(-8, -27, 3),
    dot(-24, -18, 3),
  )

/** A seal's face from the front: a light muzzle with a dark nose, and whiskers. */
function faced(head: Piece, x: number, y: number, size: number): Piece[] {
  // Drawn around the origin and then scaled and moved by the caller's values. In peeking, with
  // size 1.2 at 0 -40, the eyes at 13 -14 land at 15.6 -56.8.
  const face = [
    half`0 -4, 8 -6, 16 0, 16 8, 8 13, 0 10`,
    ...both(dot(13, -14, 3.4, 4.2), slot(k`20 2, 30 -1`, 2.8), slot(k`20 8, 29 9`, 2.8)),
  ]
  const nose = half`0 -2.4, 5 -2.4, 5.4 0.6, 2 3.6, 1.5 6.6, 0 7`
  // The nose lies inside the muzzle, which is a hole, so it has to be a separate piece to show. It
  // takes the same placement as the face; otherwise the two would drift apart.
  return [head.holed(face.map((piece) => piece.at(x, y, 0, size))), nose.at(x, y, 0, size).detail()]
}

/**
 * The inner pair of the sea's numbers, -50 and 50, lies just outside the lower corners of the body
 * at 46 on either side.
 */
export const peeking = (): Piece[] => [
  ...faced(half`0 -82, 18 -79, 33 -68, 40 -52, 42 -36, 42 -22, 46 -6 c, 0 -6 c`, 0, -40, 1.2),
  sea([-74, -50, 50, 74], -2.5, 6),
]

/** It lies on its belly and looks at us. */
export const pup = (): Piece[] =>
  faced(
    k`28 -76, 46 -73, 59 -61, 63 -45, 58 -30, 48 -20, ${limb(k`40 -14, 48 -5, 60 -2`, taper(13, 9))}, 22 0, -10 1, -34 -2,
      -50 -8, -66 -6, -78 0 c, -75 -10, -70 -15 c, -78 -22, -81 -32 c, -66 -28, -52 -22, -36 -30, -20 -36, -7 -38,
      -6 -52, 2 -66, 13 -74`,
    28,
    -44,
    1,
  )
