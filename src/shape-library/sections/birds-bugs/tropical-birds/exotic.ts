// Birds with bills, crests and trains like no others.
import {
  dot,
  each,
  fused,
  half,
  k,
  limb,
  type Piece,
  slot,
  strip,
  stroke,
  swell,
  taper,
} from '../../../drawing'
import { angular, angularEye } from '../../../kits/animals/angular'
import { leg, openWing } from '../../../kits/birds'

/**
 * A bar along y = 0, from -3.5 to 3.5, shared by the birds that sit at its height. Others draw a
 * bar of their own with different ends, so a new width here does not reach them.
 */
const perch = stroke(7, k`-44 0, 56 0`)
/**
 * Toes laid over the perch: with width 6 around y = -3 they stand out 2.5 above its upper edge.
 * The list is kept unfused so that a bird can shift each foot to suit its body, as the little
 * toucan does by -8 and the bird of paradise by 2.
 */
const feet = [6, 19].map((x) => stroke(6, k`${x - 3} -3, ${x + 5} -3`))

/**
 * Both wings start below the line of the back, the near one at 8 -8 and the far one between 18 -16
 * and 36 -20, so that they overlap the body and fuse without a gap. The first slot parts the bill
 * from the head, the second runs along the bill.
 */
export const toucanFlying = (): Piece =>
  fused(
    k`36 -24, 54 -30, 74 -25, 86 -10, 88 2 c, 74 -3, 54 -2, 37 0 c, 24 10, 4 12, -14 8, -50 14 c, -54 0 c,
      -24 -8, 0 -14, 20 -20`,
    openWing({
      arm: k`8 -8, 0 -34, -16 -58`,
      thick: 14,
      feathers: 7,
      wide: 13,
      first: [24, 180],
      last: [36, 222],
    }),
    k`18 -16 c, 24 -38, 28 -56, 42 -72 c, 50 -56, 46 -34, 36 -20 c`,
  ).holed(dot(28, -12, 3.4), slot(k`42 -22, 44 -13, 43 -5`, 3), slot(k`52 -14, 66 -15, 78 -9`, 3))

/** A horn on top of its bill. */
export const hornbill = (): Piece =>
  fused(
    k`26 -98, 34 -104, 50 -116, 58 -126 c, 62 -112, 52 -98 c, 64 -92, 74 -76, 76 -60 c, 62 -72, 46 -76,
      30 -74 c, 32 -56, 32 -34, 24 -16, 12 -6, 0 -5 c, -10 24, -18 54 c, -34 50 c, -32 10, -28 -16, -20 -44,
      -8 -70, 4 -90, 16 -98`,
    perch,
    feet,
  ).holed(
    dot(19, -84, 3.2),
    slot(k`32 -88, 48 -87, 62 -78`, 3),
    slot(k`4 -60, 10 -42, 4 -22, -8 -12`, 3.2),
    slot(k`-28 30, -17 31.6`, 4),
  )

/**
 * Head, body and train in one outline, used by both peacocks; the geometric one passes it through
 * `angular` first. Eyes, crests, legs and slots are placed by fixed numbers in each bird, so a new
 * outline has to be checked against both.
 */
const TRAIN = k`52 -80 c, 43 -75 c, 38 -66, 38 -54, 40 -42, 30 -30, 14 -24, -4 -24, -24 -18, -60 -8, -96 0,
  -106 -8, -100 -18, -70 -30, -36 -44, -8 -52, 14 -56, 22 -66, 24 -78, 32 -87, 42 -86 c`
/**
 * Each row is x, y and size, and the sizes shrink towards the end of the train. The walking
 * peacock makes ovals of them, 5 by 3.8 for the first, tilted by -20 degrees; the geometric one
 * hands the size to `angularEye`.
 */
const TRAIN_EYES = [
  [-28, -31, 5],
  [-50, -23, 4.6],
  [-71, -16, 4.2],
  [-90, -10, 3.6],
] as const

/**
 * Each crest feather is drawn from the origin to x = 16 and then turned and moved to 34 -84, so
 * its root stays on the head at any angle. The angles lie 28 degrees apart around -92, nearly
 * straight up. Opposite leans of -4 and 4 set the legs in a stride.
 */
export const peacockWalking = (): Piece =>
  fused(
    TRAIN,
    [-120, -92, -64].map((degrees) => limb(k`0 0, 9 0, 16 0`, [3.6, 3.4, 7]).at(34, -84, degrees)),
    leg(22, -28, { lean: -4, toes: 10 }),
    leg(6, -26, { lean: 4, toes: 10 }),
  ).holed(
    dot(36, -79, 2.2),
    TRAIN_EYES.map(([x, y, size]) => dot(x, y, size, 0.76 * size, -20)),
    slot(k`26 -50, 12 -38, -8 -38`, 3),
  )

/**
 * The fused shape is straightened before the holes are cut, so the holes bring angular forms of
 * their own: `angularEye` and `strip` where the walking bird has `dot` and `slot`. The legs begin
 * at y = -30, above the belly, so that they join the body.
 */
export const peacockGeometric = (): Piece =>
  fused(
    angular(TRAIN, 2),
    k`28 -84 c, 20 -104 c, 32 -96 c, 36 -106 c, 42 -95 c, 52 -100 c, 40 -84 c`,
    k`18 -30 c, 24 -30 c, 24 -5 c, 34 -2 c, 34 0 c, 16 0 c`,
    k`0 -30 c, 6 -30 c, 6 -5 c, 14 -2 c, 14 0 c, -4 0 c`,
  )
    .straight()
    .holed(
      angularEye(36, -79, 2.8),
      TRAIN_EYES.map(([x, y, size]) => angularEye(x, y, size)),
      strip(3.2, k`26 -50, 8 -38, -8 -40`),
    )

/** One feather, with its eye. */
export const peacockFeather = (): Piece[] => {
  // Both uses share the centre 0 -100, which makes them concentric: a hole of 12 by 15 and a piece
  // of 8 by 10.6 leave an open ring 4 wide at the sides and 4.4 above and below.
  const eye = (across: number, down: number) => dot(0, -100, across, down)
  // Vane and inner eye stay separate pieces, and the turn at the end takes both by the same angle
  // around the same point. Turned about a different point, the eye would slip out of its ring. The
  // inner hole sits 3 lower than the centre, leaving 8.8 of the eye above it and 2.8 below.
  return [
    fused(
      half`0 -130, 10 -124, 17 -112, 19 -100, 17 -88, 13 -80 c, 22 -66 c, 12 -68 c, 18 -50 c, 9 -56 c,
        12 -38 c, 3 -46 c, 2.6 0 c, 0 2`,
    ).holed(eye(12, 15), slot(k`0 -54, 0 -78`, 3)),
    eye(8, 10.6)
      .holed(dot(0, -97, 4, 4.8))
      .detail(),
  ].map((piece) => piece.turned(22, 0, -64))
}

/** Two streamers longer than the bird. */
export const quetzal = (): Piece =>
  fused(
    k`42 -80 c, 34 -74 c, 36 -60, 36 -42, 28 -22, 16 -10, 4 -6, -4 12 c, -26 12 c, -30 -14, -24 -40, -12 -62,
      0 -80, 8 -94, 22 -99, 34 -92, 38 -85 c`,
    limb(k`-9 4, -12 30, -6 58, 12 84`, [11, 9, 8, 5]),
    limb(k`-19 4, -26 32, -30 62, -48 88`, [11, 9, 8, 5]),
    stroke(7, k`-50 0, 56 0`),
    feet,
  ).holed(dot(23, -81, 3), slot(k`8 -60, 12 -42, 6 -24, -6 -14`, 3.2))

/** It laughs. */
export const kookaburra = (): Piece =>
  fused(
    k`64 -106 c, 34 -86 c, 66 -78 c, 30 -70 c, 32 -52, 32 -32, 24 -16, 12 -6, -2 -5 c, -14 28 c, -30 24 c,
      -28 -4, -24 -28, -16 -50, -10 -64, -12 -82, -2 -97, 14 -101, 30 -98`,
    perch,
    feet,
  ).holed(
    stroke(swell(3, 6, 3, 0.33), k`24 -88, 16 -87, 6 -85, -4 -78`, 'butt'),
    slot(k`4 -56, 10 -40, 4 -22, -10 -12`, 3.2),
  )

/** A spray of plumes. */
export const birdOfParadise = (): Piece =>
  fused(
    k`50 -72 c, 38 -66 c, 38 -54, 34 -36, 24 -20, 10 -10, 0 -8 c, -16 -8, -24 -20, -20 -40, -8 -60, 6 -76,
      20 -84, 34 -82, 40 -76`,
    [
      [-166, 56],
      [-182, 66],
      [-198, 70],
      [-214, 66],
      [-230, 56],
      [-150, 44],
    ].map(([degrees, length]) =>
      limb(k`0 0, ${0.4 * length} 3, ${0.75 * length} 0, ${length} -8`, [12, 10, 7, 4]).at(-6, -32, degrees),
    ),
    stroke(7, k`-30 0, 58 0`),
    feet.map((foot) => foot.at(2, 0)),
  ).holed(dot(27, -71, 2.8), slot(k`16 -64, 20 -54, 33 -52`, 3), slot(k`14 -46, 14 -32, 2 -20`, 3))

/** Its crest opens like a fan. */
export const hoopoe = (): Piece =>
  fused(
    k`32 -72, 38 -64, 34 -56, 32 -44, 26 -28, 12 -20, -6 -20, -22 -24, -64 -18 c, -66 -30 c, -34 -36, -14 -44,
      2 -52, 10 -64, 20 -74`,
    limb(k`30 -65, 50 -62, 70 -50`, [8, 5, 3.4], { tip: 'point' }),
    [-168, -148, -128, -108, -88, -70].map((degrees, i) =>
      k`0 -4 c, 22 -6, ${34 + 2 * (i % 3)} 0, 22 5, 0 4 c`.at(22, -68, degrees),
    ),
    leg(14, -23, { lean: 2 }),
    leg(0, -23, { lean: 2 }),
  ).holed(
    dot(27, -64, 2.4),
    slot(k`10 -48, 14 -30`, 3.2),
    slot(k`0 -42, 3 -26`, 3.2),
    slot(k`-11 -37, -8 -26`, 3.2),
    slot(k`-48 -30, -47 -22`, 3.2),
  )

/** A crown of bristles. */
export const crownedCrane = (): Piece =>
  fused(
    k`58 -114 c, 42 -110 c, 34 -104, 28 -94, 28 -80, 32 -66, 30 -52, 18 -42, 2 -42, -14 -42, -30 -36 c,
      -34 -26 c, -40 -36 c, -48 -26 c, -52 -42, -44 -58, -26 -68, -4 -74, 10 -78, 16 -90, 18 -106, 24 -118,
      34 -122, 43 -118 c`,
    [-70, -90, -110, -130, -150].map((degrees) =>
      stroke(taper(3.4, 3.4), k`0 0, 26 0`).at(27, -114, degrees),
    ),
    leg(12, -46, { lean: 0, toes: 10 }),
    leg(-6, -46, { lean: 0, toes: 10 }),
  ).holed(dot(35, -114, 2.2), slot(k`16 -58, -6 -54, -28 -50`, 3.2))

/** A bill like a sickle. */
export const ibis = (): Piece =>
  fused(
    k`34 -104, 39 -98, 36 -90, 30 -84, 28 -74, 34 -60, 30 -46, 16 -38, -4 -36, -24 -38, -54 -32 c, -52 -44,
      -34 -56, -12 -64, 8 -70, 14 -80, 16 -94, 24 -104`,
    limb(k`32 -98, 50 -94, 62 -80, 66 -62`, [8, 6, 5, 3.6]),
    leg(12, -42, { lean: 0, toes: 10 }),
    leg(-6, -42, { lean: 0, toes: 10 }),
  ).holed(dot(29, -97, 2.2), slot(k`18 -56, -4 -50, -28 -46`, 3.2))

/** It drinks from a flower. */
export const sunbird = (): Piece =>
  fused(
    k`6 -64, 12 -56, 10 -48, 12 -36, 6 -20, -4 -12, -14 -12, -22 -14 c, -40 18 c, -50 14 c, -40 -20, -32 -38,
      -20 -54, -8 -66`,
    limb(k`6 -56, 22 -60, 38 -54`, [6.4, 4.4, 3.6]),
    stroke(6.4, k`-60 2, 0 -1, 40 2, 58 -2`),
    stroke(4.6, k`46 0, 50 -20, 48 -40`),
    each([0, 72, 144, 216, 288], (degrees) =>
      k`0 -3 c, 9 -11, 20 -10, 24 0, 20 10, 9 11, 0 3 c`.at(48, -54, degrees - 90),
    ),
    k`50 -14 c, 58 -28, 72 -30 c, 70 -16, 58 -8, 50 -8 c`,
    [-12, -2].map((x) => stroke(4.4, k`${x - 1} -16, ${x} 0`)),
  ).holed(dot(0, -56, 2.4), slot(k`-12 -42, -8 -30, -19 -20`, 3), dot(48, -54, 5))

/** Its bill is as large as itself, its bib is white. */
export const littleToucan = (): Piece[] => [
  fused(
    k`16 -92 c, 40 -104, 70 -98, 86 -78, 88 -58 c, 70 -64, 46 -58, 24 -58 c, 32 -44, 30 -24, 18 -10, 4 -4, -10 -6 c,
      -20 12, -26 30 c, -44 22 c, -38 0, -36 -28, -26 -54, -26 -74, -16 -88, 0 -94`,
    perch,
    feet.map((foot) => foot.at(-8, 0)),
  ).holed(
    k`-14 -70, -8 -83, 6 -84, 13 -74, 12 -60, 22 -46, 18 -34, 6 -32, -4 -42, -10 -58`,
    slot(k`23 -89, 28 -78, 25 -65`, 3.4),
    slot(k`36 -77, 54 -80, 72 -75`, 3.4),
    slot(k`-16 -38, -10 -24, -22 -10`, 3.4),
  ),
  dot(2, -71, 5.4).detail(),
]

/**
 * The perch is not the shared bar but part of the outline: eight of its points lie at y = -4 or 4,
 * and the tail hangs down between -2 4 and -28 4. To move or thicken the perch, change those eight
 * together. The narrow upright hole, 4 by 12, parts the bill from the head.
 */
export const toucanGeometric = (): Piece =>
  k`22 -104, 46 -108, 66 -100, 78 -76, 60 -84, 26 -80, 30 -52, 22 -18, 8 -4, 58 -4, 58 4, -2 4, -14 34,
    -32 30, -28 4, -44 4, -44 -4, -27 -4, -22 -40, -6 -76, 8 -96`
    .straight()
    .holed(
      angularEye(10, -88, 3.4),
      k`20 -98, 24 -98, 24 -86, 20 -86`,
      strip(3.4, k`0 -68, 10 -46, 4 -20, -14 -10`),
      strip(3, k`36 -95, 58 -94`),
    )
