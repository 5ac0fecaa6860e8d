// Octopuses, a squid and a cuttlefish.
import { both, fringe, fused, half, k, limb, type Piece, spot, stroke, taper } from '../../../drawing'
import { wandering } from '../../../kits/limb-ways'
import { animalPen } from '../../../kits/pens'
import { smile } from './faces'

/**
 * Draws the soft-bodied animals, mostly as right halves that half completes with their mirror
 * image. Arms are either limbs set among the nodes of the outline, which then must follow it from
 * the top down to the middle, or, for the swimming octopus, strokes that overlap the body and are
 * fused with it. Curling arms come from wandering, which takes a turn for each step; the others
 * follow fixed ways. Widths may be a taper or a list with one width for each place, as in the
 * squid, where a last width of 10 makes the club.
 */
const { slot, dot } = animalPen

/** An arm that bends at first, then curls. */
const arm = (
  [x, y, heading]: readonly [number, number, number],
  [straight, steps]: readonly [number, number],
  [bend, curl]: readonly [number, number],
): Piece =>
  limb(
    wandering({ x, y }, heading, steps, 5.4, (i) => (i < straight ? bend : curl)),
    taper(8.4, 4.4),
  )

/**
 * The four arms fan out from a heading of -4, nearly sideways, to 80, nearly downwards. In the
 * first, steps 0 to 4 turn by -3 and the rest by -40, which rolls up the end. The single nodes
 * between arms are the notches that keep neighbours apart.
 */
export const octopus = (): Piece =>
  half`0 -122, 14 -120, 26 -111, 30 -97, 26 -83, 19 -72, 18 -66, ${arm([19, -60, -4], [5, 10], [-3, -40])}, 20 -53,
    ${arm([17, -50, 28], [6, 11], [-2, -40])}, 13 -44, ${arm([11, -41, 54], [5, 10], [2, -40])}, 7.6 -36.4,
    ${arm([5.4, -34, 80], [5, 9], [0, -36])}, 0 -31`.holed(both(dot(9.5, -82, 2.8, 2.4)))

/** It shoots upwards, its arms flowing behind. */
export const swimmingOctopus = (): Piece =>
  fused(
    half`0 -124, 18 -121, 31 -109, 34 -92, 28 -76, 20 -66, 22 -54, 16 -44, 0 -42`,
    both(
      stroke(taper(12, 5), k`16 -56, 36 -48, 48 -32, 50 -12, 60 -4, 69 -10, 67 -19`),
      stroke(taper(12, 5), k`13 -50, 26 -34, 31 -14, 34 4, 44 10, 52 3`),
      stroke(taper(12, 5), k`5 -48, 10 -28, 11 -8, 14 12, 24 20, 31 13`),
    ),
  )
    .holed(both(dot(11, -71, 3.8, 4.4)))
    .turned(-32, 0, -60)

/**
 * The pupils are not mirrored: both shift by 1.1 to the right, so the eyes look the same way. With
 * a radius of 2.8 they stay inside the eye holes of 6.2.
 */
export function babyOctopus(): Piece[] {
  // Arms start on a circle of radius 26 about 0 -60, at the given angle. Angles must grow from one
  // arm to the next, here 18, 46 and 74, since the outline runs down the right side towards the
  // middle.
  const short = (
    degrees: number,
    heading: number,
    steps: number,
    [straight, bend, curl]: readonly [number, number, number],
  ) =>
    limb(
      wandering(spot(26, degrees, 0, -60), heading, steps, 4.6, (i) => (i < straight ? bend : curl)),
      taper(8.6, 4.2),
    )
  return [
    half`0 -118, 16 -115.5, 28 -106, 34 -92, 32.5 -77, 27.5 -62.5, ${short(18, 22, 6, [2, 6, -46])},
      ${short(46, 62, 6, [2, 0, -44])}, ${short(74, 92, 5, [3, -4, -36])}, 0 -36`.holed(
      both(dot(12.5, -84, 6.2)),
      slot(smile(0, -67, 12, 4), 2.9),
    ),
    ...[12.5, -12.5].map((x) => dot(x + 1.1, -83, 2.8).detail()),
  ]
}

/** Two fins at the tip, eight short arms, two long ones with clubs. */
export const squid = (): Piece =>
  half`0 -126, 6 -121, 20 -106, 37 -88 c, 35 -86 c, 23 -81, 16 -78 c, 18 -64, 16.4 -48 c, 14 -45 c, 18 -36, 19.6 -26,
    ${limb(k`18 -21, 26 -8, 30 6, 27 18`, taper(6.4, 4.6))}, 14.4 -18, ${limb(k`10.6 -16, 15 2, 16 18, 20 32`, [6, 5, 5, 10])}, 7 -14.4,
    ${limb(k`3.5 -13, 4.6 0, 4.4 13`, [5, 4.8, 4.6])}, 0.4 -10, 0 -10`.holed(both(dot(9.4, -32, 2.6)))

/** A fin like a skirt runs round its body. */
export const cuttlefish = (): Piece[] => [
  k`18 -68, 32 -66, 43 -58, ${limb(k`44 -52, 58 -50, 68 -40`, taper(8, 4.6), { tip: 'point' })},
    ${limb(k`42 -44, 54 -38, 61 -24`, taper(8, 4.6), { tip: 'point' })},
    ${limb(k`36 -37, 45 -28, 48 -12`, taper(8, 4.6), { tip: 'point' })}, 24 -34, 14 -32 c,
    ${fringe(k`14 -32, 0 -23, -20 -19, -42 -23, -60 -34, -68 -48`, 6, 3.4, { style: 'soft' })}, -70 -50 c,
    ${fringe(k`-68 -52, -60 -66, -42 -77, -20 -81, 0 -77, 14 -68`, 6, 3.4, { style: 'soft' })}, 14 -68 c`.holed(
    dot(29, -53, 5.2, 4.8),
    slot(k`6 -35, -8 -29, -26 -27, -44 -32`, 3),
    slot(k`6 -65, -8 -71, -26 -73, -44 -68`, 3),
  ),
  dot(29.4, -53, 1.9).detail(),
]
