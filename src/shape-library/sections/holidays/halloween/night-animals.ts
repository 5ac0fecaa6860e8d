// Animals of the night, in curves. They face right and stand on the line y = 0.
import {
  both,
  crescent,
  dot,
  fringe,
  fused,
  half,
  k,
  limb,
  type Piece,
  slot,
  stacked,
  stroke,
  taper,
} from '../../../drawing'
import { catHead } from '../../../kits/animals/cat-heads'
import { leg } from '../../../kits/birds'

/** A heavy bill and a shaggy throat. */
const raven = (): Piece =>
  fused(
    k`54 -56 c, 44 -54, 32 -52 c, ${fringe(k`31 -51, 29 -42, 30 -32`, 3, 3.4, { lean: 0.3 })}, 30 -32 c,
      26 -20, 14 -12, -2 -12, -16 -17, -50 -6 c, -53 -15 c, -28 -36, -12 -48, 2 -60, 10 -70, 22 -75, 32 -71,
      36 -66 c, 46 -65`,
    leg(16, -16, { lean: 3, toes: 9, wide: 4.4 }),
    leg(0, -14, { lean: 3, toes: 9, wide: 4.4 }),
  ).holed(dot(24, -63, 2.7))

/**
 * The raven is lowered by 4 less than its own ground line, so its feet sink into the branch and
 * the whole becomes one silhouette. The twigs begin on the branch for the same reason. The wing
 * line is cut after the fuse, in the coordinates of the finished picture, so moving the raven
 * means moving that slot by the same amount.
 */
export const ravenOnBranch = (): Piece =>
  fused(
    raven().at(-2, -4),
    stroke(taper(10, 6), k`-64 4, -26 -2, 10 0, 42 -5, 64 -16`),
    stroke(taper(6, 4.6), k`28 -2, 42 -16, 48 -32`),
    stroke(taper(6, 4.6), k`-32 0, -42 12, -46 24`),
  ).holed(slot(k`8 -48, 2 -34, -14 -28, -32 -26`, 3.2))

/** Its tail curls over. */
export const catProwling = (): Piece => {
  // The head supplies two runs of outline, `under` and `top`, and an eye, already placed for this
  // position, tilt and scale.
  const head = catHead(56, -50, { scale: 1.1, degrees: 4 })
  // The body path starts with the head's lower run and ends with its upper one, so head and body
  // close into a single curve. Each limb has one width per point, as in 18, 10, 7, 7 from shoulder
  // to foot. The paws are strokes 6.8 thick centred on y -3.4, which puts their soles on 0, and
  // their x values repeat the ends of the legs: move a leg's end and its paw must follow. The eye
  // is cut last, so no fused part can cover it.
  return fused(
    k`${head.under}, 36 -32, 24 -25, 4 -23, -14 -24, -30 -24, -40 -32, -36 -44, -22 -46, -6 -42, 12 -44,
      20 -50, ${head.top}`,
    limb(k`28 -38, 36 -22, 41 -12, 41 -3`, [18, 10, 7, 7]),
    limb(k`20 -36, 14 -22, 18 -12, 12 -3`, [18, 10, 7, 7]),
    limb(k`-26 -36, -12 -22, -18 -12, -12 -3`, [20, 11, 7.4, 7]),
    limb(k`-32 -36, -32 -20, -42 -12, -40 -3`, [20, 11, 7.4, 7]),
    [41, 12, -12, -40].map((x) => stroke(6.8, k`${x} -3.4, ${x + 6} -3.4`)),
    limb(k`-27 -34, -45 -48, -52 -68, -46 -84, -34 -88, -28 -80`, [8, 7.4, 7, 6.4, 6, 5.6]),
  ).holed(head.eye)
}

/**
 * The mound's top is at y -14 and the wolf's feet are at -17, which already leaves the gap of 3
 * that the stacking asks for. The tail is fused to the body before the eye and the haunch line are
 * cut. The moon is added outside the stack, since it stands clear of the wolf at the upper left
 * and needs no trimming.
 */
export const wolfHowling = (): Piece[] => [
  ...stacked(
    [
      k`-52 0 c, -46 -9, -30 -14, 0 -14, 34 -14, 48 -9, 54 0 c`,
      fused(
        k`47 -131 c, 51 -125 c, 40 -109 c, 49 -115 c, 47 -107, 40 -97, 33 -87, 31 -78, 37 -68 c, 33 -54,
          34 -38, 34 -22, 40 -17 c, 26 -17 c, 24 -30, 20 -40, 16 -28, 20 -17 c, -14 -17 c, -24 -24, -24 -40,
          -14 -54, -4 -66, 3 -78, 8 -88 c, -4 -102 c, 10 -105, 19 -101 c, 26 -109, 33 -118, 41 -128`,
        limb(k`-14 -22, -30 -20, -46 -24, -56 -34`, [9, 14, 14, 7], { tip: 'point' }),
      ).holed(dot(25, -97, 2.6, 2.2, -50), slot(k`2 -22, -8 -26, -9 -38`, 3)),
    ],
    { gap: 3 },
  ),
  crescent().at(-40, -88, -24, 24),
]

/** Rolled into its wings. */
export const batAsleep = (): Piece[] =>
  stacked(
    [
      fused(
        stroke(taper(9, 6), k`-54 -98, -14 -100.5, 20 -100, 54 -104`),
        stroke(5, k`30 -101, 40 -112, 44 -122`),
      ),
      half`0 -84 c, 5.6 -88 c, 5.4 -104, 8 -109, 13 -107, 14.4 -100 c, 12 -98, 12 -90, 17 -80, 23 -64, 26 -46,
        25 -34, 27 -24 c, 21 -27, 17 -22 c, 14 -25, 12 -22 c, 14 -14, 13 -6, 15 12 c, 8 8, 4.6 2 c, 0 3`.holed(
        both(slot(k`17 -34, 15 -52, 10 -70`, 3), dot(5, -12, 2.4)),
        slot(k`0 -30, 0 -72`, 3),
      ),
    ],
    { gap: 2.8 },
  )

/**
 * A stroke that narrows from `width` at the start of the path to `end` at its finish, so paths
 * must be written from the thick end outwards. It serves for roots, boughs and twigs alike.
 */
const trunk = (width: number, end: number, way: Piece) => stroke(taper(width, end), way)

/**
 * Everything fuses into one piece, so each part starts on or inside another: the left twig begins
 * at (-18, -62), a point of the left bough, and the bird at 0.62 scale stands at (34, -55), its
 * feet sunk into the right bough, which passes (34, -58). The stem's lower end is cut flat at y 2.
 * The knot hole comes last, after the trunk is whole.
 */
export const treeWithCrow = (): Piece =>
  fused(
    stroke(taper(15, 9), k`0 2, 2 -24, -2 -50`, 'butt', 'round'),
    trunk(8, 5, k`-2 -2, -14 -3, -28 2`),
    trunk(8, 5, k`3 -2, 15 -3, 30 2`),
    trunk(8, 4.4, k`-1 -44, -18 -62, -30 -66, -46 -82`),
    trunk(8, 4.4, k`0 -46, 16 -56, 34 -58, 54 -72`),
    trunk(8, 4.4, k`-2 -48, 4 -72, -4 -92, 0 -112`),
    trunk(5, 4.2, k`-18 -62, -21 -80, -15 -94`),
    trunk(5, 4.2, k`-36 -71, -50 -68, -58 -74`),
    trunk(5, 4.2, k`2 -78, 12 -90, 12 -102`),
    raven().at(34, -55, 0, 0.62),
  ).holed(dot(1.6, -24, 2.8, 4.6))

/**
 * The moth is drawn upright about the origin, where mirroring works, has its wing marks cut there,
 * and is then turned by -28 and moved, so the marks travel with it. The flame's foot lands on y
 * -68, 4 above the candle's top at -64, and its x of 27 is the middle of a candle running from 20
 * to 34.
 */
export const mothAndCandle = (): Piece[] => [
  fused(
    half`0 -15, 2 -14, 3 -11 c, 12 -16, 22 -17, 31 -13 c, 30 -6, 25 1, 16 5 c, 19 9, 19 14, 15 17, 9 17, 5 15 c, 4 20, 0 25.5`,
    both(stroke(3, k`1.4 -13.5, 5 -20, 9 -25`)),
  )
    .holed(both(slot(k`8 -7, 18 -3`, 2.4)))
    .at(-22, -62, -28, 1.05),
  k`20 -64 c, 34 -64 c, 34 -40 c, 36 -34, 34 -26 c, 34 -8 c, 40 -7, 48 -3, 46 0 c, 8 0 c, 9 -4, 14 -7, 20 -8 c`.holed(
    slot(k`24 -48, 30 -40`, 2.4),
  ),
  k`0 -15 c, 3.8 -7, 3.4 -3, 0 0, -3.4 -3, -3.8 -7`.at(27, -68, 0, 1.3),
]
