// The birds that everybody knows.
import {
  both,
  crease,
  dot,
  each,
  fused,
  half,
  k,
  type Piece,
  slot,
  spot,
  stroke,
  taper,
} from '../../../drawing'
import { leg, onTwig, openWing, SPREAD_WING } from '../../../kits/birds'

/** A V cut into plumage or bark. */
export const notch = (way: Piece): Piece => slot(way, 2.8)

/** With a sprig of olive. */
export const dove = (): Piece =>
  fused(
    k`62 -26 c, 54 -23, 46 -12, 32 0, 12 6, -8 4, -24 0, -42 10, -66 12 c, -62 2 c, -72 -4 c, -60 -10,
      -36 -16, -10 -26, 16 -32, 34 -38, 46 -44, 56 -38, 57 -31 c`,
    openWing({
      arm: k`20 -26, 14 -48, -2 -74`,
      thick: 12,
      feathers: 7,
      wide: 13,
      first: [34, 172],
      last: [38, 226],
    }),
    k`24 -28 c, 30 -46, 34 -68, 44 -88 c, 56 -76, 58 -52, 48 -36 c`,
    stroke(3.4, k`58 -27, 68 -20, 76 -8`),
    [
      [68, -22, -40],
      [72, -14, 30],
      [67, -20, 120],
    ].map(([x, y, degrees]) => k`0 0 c, 6 -5, 14 0, 6 5`.at(x, y, degrees)),
  ).holed(dot(48, -34, 2.4))

/** The emblem: wings and talons spread. */
export const eagle = (): Piece =>
  fused(
    both(SPREAD_WING.at(2, -22, 32), [
      stroke(8, k`9 -8, 24 8`),
      stroke(5, k`24 8, 24 22`),
      stroke(5, k`24 8, 35 18`),
      stroke(5, k`24 8, 38 6`),
    ]),
    half`0 -46, 13 -40, 17 -22, 13 -2, 9 10, 24 36, 14 42, 0 44`,
    k`-12 -38 c, -14 -56, -9 -70, 4 -77, 16 -74, 28 -72, 36 -64, 35 -53 c, 29 -57 c, 20 -58 c, 14 -50, 12 -38 c`,
  ).holed(dot(9, -65, 2.8, 2.2), both(crease(k`32 -28, 50 -32, 68 -38`, 4.6)))

/**
 * The eyes are rings: a hole of radius 7 at (10, -65) with a pupil of radius 3 on the same centre
 * leaves a gap of 4 all round. The pupils are separate pieces, added after the cutting, since
 * anything fused in beforehand would be cut away with the hole. Marks on the middle line stand
 * outside both(), which is for pairs. The mirrored pupils come as an array, so flat() is needed to
 * set them beside the body in one plain list.
 */
export const owl = (): Piece[] =>
  [
    fused(
      half`0 -80, 10 -81, 22 -92 c, 25 -76, 26 -62, 29 -46, 28 -24, 18 -4, 0 0`,
      stroke(taper(8, 6), k`-54 5, -10 3.6, 20 3.4, 54 0`),
      both(stroke(5, k`7 1, 14 1`)),
    ).holed(
      both(dot(10, -65, 7), slot(k`20 -46, 22 -26, 14 -10`, 3)),
      k`0 -58 c, 3.4 -54, 0 -47 c, -3.4 -54`,
      notch(k`-4 -38, 0 -34.6, 4 -38`),
      notch(k`-10 -29, -6.6 -25.6, -3 -29`),
      notch(k`3 -29, 6.6 -25.6, 10 -29`),
      notch(k`-4 -20, 0 -16.6, 4 -20`),
    ),
    both(dot(10, -65, 3)).map((pupil) => pupil.detail()),
  ].flat()

/**
 * The white front is one large hole, drawn as a half from (0, -80) to (0, -6). Eyes and bill lie
 * within it, so they are returned as pieces of their own; fused into the body before the cut, they
 * would vanish. The feet start at y -4, a little above the body's lowest point at y 0, and so
 * overlap it.
 */
export const penguin = (): Piece[] =>
  [
    fused(
      half`0 -96, 12 -94, 20 -84, 21 -70, 26 -58, 38 -42, 44 -24, 41 -20, 32 -30, 32 -14, 24 -2, 0 0`,
      both(k`3 -4 c, 24 -4 c, 27 2, 22 5, 6 5, 2 2`),
    ).holed(half`0 -80, 7 -87, 14 -82, 15 -74, 11 -66, 18 -54, 24 -36, 22 -16, 12 -7, 0 -6`),
    both(dot(7, -77, 2.8)),
    k`-4.4 -71 c, 4.4 -71 c, 0 -62 c`,
  ].flat()

/** From above: long wings, a forked tail. */
export const swallow = (): Piece =>
  half`0 -46 c, 6 -38, 9 -28, 10 -20, 28 -30, 50 -28, 76 -6 c, 52 -10, 30 -4, 12 4, 10 14, 14 30, 22 54 c,
    8 38, 0 24 c`

/**
 * Only the right side is written, from (0, -26) out to the wing tip at (86, 4) and back to (0,
 * 32); mirrored, the span is 172. The first points are the front edge, those after the tip the
 * rear one. At x 44 they are at y -30 and -12, so the wing is 18 deep there. Keep the two edges
 * from crossing.
 */
export const seagull = (): Piece =>
  half`0 -26 c, 5 -20, 8 -12, 24 -26, 44 -30, 64 -20, 86 4 c, 62 -8, 44 -12, 28 -6, 12 6, 9 16, 14 28 c, 0 32`

/**
 * The twig is told x 6 and 16 and y -14. Near those x values the belly's edge is at about y -9 to
 * -11, so that height falls inside the body. If the belly is raised, the -14 has to rise with it.
 */
export const perched = (): Piece =>
  fused(
    k`45 -61 c, 37 -58 c, 37 -48, 36 -36, 30 -22, 16 -11, 0 -9, -12 -14, -22 -20 c, -56 -12 c, -58 -21 c,
      -24 -36, -14 -48, 0 -62, 10 -73, 22 -77, 32 -74, 38 -66 c`,
    onTwig([6, 16], -14),
  ).holed(dot(28, -64.5, 2.4), slot(k`14 -52, 6 -34, -10 -27, -26 -26`, 3))

/**
 * The near wing is built from an arm and six feathers, the far one is a plain closed outline. Both
 * are rooted inside the body: the arm starts at (22, -8), where the back is near y -14, and the
 * far wing's base points are at y -10 and -12. Raising those roots above the back would part the
 * wings from the bird.
 */
export const flying = (): Piece =>
  fused(
    k`62 -2 c, 54 2 c, 48 10, 34 16, 14 16, -8 12, -24 8, -62 18 c, -56 8 c, -64 0 c, -24 -6, 0 -10, 24 -14,
      38 -16, 50 -13, 56 -6 c`,
    openWing({
      arm: k`22 -8, 14 -30, -6 -52`,
      thick: 10,
      feathers: 6,
      wide: 12,
      first: [28, 178],
      last: [34, 220],
    }),
    k`24 -10 c, 26 -30, 30 -50, 42 -68 c, 54 -56, 56 -30, 46 -12 c`,
  ).holed(dot(44, -5, 2.4))

/** On its perch, with a long tail. */
export const parrot = (): Piece[] => [
  fused(
    k`38 -82, 40 -72, 36 -62 c, 32 -68, 28 -69 c, 32 -56, 30 -38, 20 -18, 6 -8, 0 -6, -8 18, -16 44, -26 58 c,
      -32 52, -28 28, -26 4, -28 -22, -22 -50, -8 -76, 6 -92, 22 -96, 34 -90`,
    stroke(7, k`-48 0, 50 0`),
    [8, 19].map((x) => stroke(5, k`${x - 3} -4, ${x + 4} -3`)),
    stroke(4, k`10 -14, 10 0`),
  ).holed(k`16 -82, 24 -86, 31 -80, 29 -73, 20 -73`, slot(k`4 -62, 10 -44, 4 -24, -8 -12, -16 -6`, 3.2)),
  dot(24, -79.6, 2.6).detail(),
]

/** A bill as large as its body. */
export const toucan = (): Piece =>
  fused(
    k`28 -92, 44 -97, 62 -94, 74 -84, 78 -70, 74 -62 c, 66 -68, 48 -70, 30 -68 c, 32 -52, 30 -34, 20 -18,
      4 -8, -8 -8 c, -14 10, -22 32 c, -34 28 c, -30 4, -28 -20, -20 -46, -8 -70, 6 -88, 18 -93`,
    stroke(7, k`-50 1, 54 0`),
    [6, 18].flatMap((x) => [stroke(4, k`${x - 2} -14, ${x} 0`), stroke(5, k`${x - 3} -3.4, ${x + 5} -3.4`)]),
  ).holed(
    dot(18, -80, 3),
    slot(k`26 -88, 27 -79, 25 -72`, 3),
    slot(k`34 -81, 50 -83, 66 -77`, 3),
    slot(k`6 -66, 10 -54, 20 -48, 27 -50`, 3),
    slot(k`-2 -50, 4 -34, -4 -18, -16 -8`, 3),
  )

/** It hovers; its bill is a needle. */
export const hummingbird = (): Piece =>
  fused(
    k`42 -52, 40 -44, 34 -34, 28 -20, 16 -6, 2 4, -12 12, -30 34 c, -36 24 c, -44 22 c, -26 4, -14 -14,
      -2 -32, 10 -48, 20 -60, 32 -62, 40 -58`,
    stroke(taper(5, 3.2), k`36 -54, 56 -56, 80 -60`),
    openWing({
      arm: k`8 -34, -4 -54, -12 -78`,
      thick: 9,
      feathers: 6,
      wide: 11,
      first: [26, 186],
      last: [28, 246],
    }),
    k`16 -46 c, 14 -64, 18 -80, 30 -92 c, 36 -80, 34 -66, 28 -56 c`,
  ).holed(dot(33, -53, 2.4), slot(k`34 -42, 22 -40, 14 -30`, 2.8))

/**
 * A single outline makes the whole bird, in this order: bill, front of the neck, breast, belly,
 * the three tail points, back, rear of the neck and crown. The neck is therefore the space between
 * two distant stretches of the path: near y -47 its front is at x 20 and its rear at x 2, about 18
 * apart. A change to one side alone alters its thickness.
 */
export const swan = (): Piece =>
  fused(
    k`44 -74 c, 36 -70, 30 -71 c, 26 -66, 20 -56, 20 -46, 30 -36, 42 -28, 48 -16, 40 -4, 20 0, -20 0, -42 -6,
      -56 -18, -72 -38 c, -58 -36, -62 -50 c, -46 -44, -46 -56 c, -26 -52, -8 -44, 4 -34 c, 2 -48, 4 -62,
      10 -76, 20 -86, 30 -85, 36 -78 c`,
  ).holed(dot(25, -78, 2.4), slot(k`14 -24, -8 -18, -30 -24, -46 -32`, 3.2))

/** It shows its fan. */
export const peacock = (): Piece =>
  fused(
    half`0 -76, 6 -74, 9 -68, 6 -60, 7 -50, 14 -40, 18 -26, 14 -12, 6 -4, 0 -3`,
    both(fanned(), [stroke(4, k`6 -8, 7 4`), stroke(4, k`1.6 5, 13 5`)]),
    dot(0, -30, 26),
  ).holed(
    slot(
      k`-21 -21, -22 -27, -18.4 -41, -11 -51, -9.6 -60, -12.6 -69, -8.6 -77, 0 -79.6, 8.6 -77, 12.6 -69,
        9.6 -60, 11 -51, 18.4 -41, 22 -27, 21 -21`,
      3.4,
    ),
    both(dot(4.2, -69, 1.9)),
    k`-2.8 -64.6 c, 2.8 -64.6 c, 0 -58 c`,
    each(
      [
        [52, 56],
        [52, 84],
        [52, -56],
        [52, -84],
        [70, 14],
        [70, 42],
        [70, 70],
        [70, -14],
        [70, -42],
        [70, -70],
      ],
      ([radius, turn]) =>
        dot(0, 0, 3.6, 4.8, turn).at(spot(radius, turn - 90).x, spot(radius, turn - 90).y - 22),
    ),
  )

/** The right half of the fan: feathers with round ends. */
const fanned = (): Piece =>
  fused(
    [0, 14, 28, 42, 56, 70, 84].map((turn) =>
      k`-4 0 c, -10 -64, -9 -78, 0 -84, 9 -78, 10 -64, 4 0 c`.at(0, -22, turn),
    ),
  )

/**
 * One leg comes from the helper; the other is bent at (2, -26) and drawn by hand. Its foot lies at
 * y -1.9, half of the stroke's width of 3.8, so the sole rests on y 0. A change of that width
 * calls for a new foot height. Both legs start at y -46 or -48, above the belly's edge, to overlap
 * the body.
 */
export const crane = (): Piece =>
  fused(
    k`60 -112 c, 38 -110 c, 32 -104, 26 -94, 26 -80, 30 -68, 30 -56, 22 -46, 4 -42, -14 -44, -30 -42,
      -50 -24 c, -52 -36, -46 -52, -30 -66, -10 -74, 8 -78, 14 -90, 18 -108, 26 -120, 35 -122, 40 -116 c`,
    leg(10, -48, { lean: -2, toes: 11 }),
    [stroke(3.8, k`-2 -46, 2 -26 c, -10 -2`), stroke(3.8, k`-17 -1.9, 0 -1.9`)],
  ).holed(dot(32, -115, 2), slot(k`16 -62, -6 -58, -28 -52, -40 -40`, 3.2))

/** A pouch under its long bill. */
export const pelican = (): Piece =>
  fused(
    k`70 -60 c, 60 -50, 46 -44, 32 -46, 22 -56, 16 -68 c, 10 -60, 12 -48, 22 -38, 26 -26, 18 -12, 0 -8,
      -22 -10, -40 -16, -62 -14 c, -60 -26, -44 -38, -24 -46, -8 -48, -6 -60, -4 -76, 4 -90, 16 -93, 25 -86,
      28 -78 c`,
    leg(-2, -12, { toes: 11, wide: 4.4 }),
    leg(-18, -12, { toes: 11, wide: 4.4 }),
  ).holed(dot(16, -83, 2.4), slot(k`28 -70, 44 -63, 58 -59`, 3), slot(k`8 -32, -10 -24, -32 -24`, 3.2))

/**
 * The same feather as plume, turned by 24 degrees, so a change there alters both. plume is a const
 * defined further down: that works because it is looked up only when feather is called, but
 * calling feather while this module is still loading would throw.
 */
export const feather = (): Piece => plume().at(0, 0, 24)

/** Upright, split once on each side. */
export const plume = (): Piece =>
  fused(
    k`0 -66 c, 12 -54, 19 -34, 19 -14 c, 10 -10 c, 18 -4 c, 17 14, 10 30, 2 38 c, -8 34, -16 20, -18 4 c,
      -10 0 c, -19 -8 c, -20 -28, -14 -50`,
    stroke(taper(4.4, 3.4), k`0 30, 1 48, 4 64`),
  ).holed(slot(k`0 30, -0.6 0, 0 -44`, 3))
