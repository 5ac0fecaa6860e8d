// Sea turtles: from above, from the side, and one that has just hatched.
import { both, half, k, limb, type Piece, stroke, taper } from '../../../drawing'
import { animalPen } from '../../../kits/pens'

const { slot, dot } = animalPen

/**
 * A hexagon around its own origin, moved into place last. Across and down are half sizes: 9 and
 * 7.4 give a plate 18 wide and 14.8 high, with flat edges 9 long at top and bottom.
 */
const plate = (x: number, y: number, across: number, down: number): Piece =>
  k`${-across} 0, ${-across / 2} ${-down}, ${across / 2} ${-down}, ${across} 0, ${across / 2} ${down}, ${-across / 2} ${down}`
    .straight()
    .at(x, y)

/**
 * The middle plates lie on the axis and stay outside both, which would only lay a second copy on
 * each. They stand 21 apart, and the side plates sit at the heights halfway between them.
 */
export const seaTurtle = (): Piece =>
  half`0 -122, 7 -120, 11 -112, 9 -102, 8 -94, 14 -90, ${limb(k`23 -82, 42 -90, 60 -82, 72 -60`, taper(15, 6), { tip: 'point' })},
    33 -64, 34 -50, 28 -33, ${limb(k`21 -27, 32 -16, 38 0`, taper(11, 6))}, 11 -15, 4 -11, 0 -5`.holed(
    both(dot(5.2, -111, 1.7)),
    plate(0, -79, 9, 7.4),
    plate(0, -58, 9, 7.4),
    plate(0, -37, 9, 7.4),
    both(plate(18, -68.5, 7.6, 7.4), plate(18, -47.5, 7.6, 7.4)),
  )

/**
 * Seen from the side, so nothing is mirrored and each plate is placed by hand. From the head the
 * outline runs back along the underside, and the three flippers must be listed in the order it
 * meets them: x 38, 21, then -28.
 */
export const swimmingTurtle = (): Piece =>
  k`40 -73, 50 -79, 61 -76, 67 -67, 64 -59, 52 -55, 44 -53,
    ${limb(k`38 -50, 50 -40, 62 -32, 68 -18`, taper(9, 4.4), { tip: 'point' })}, 30 -43,
    ${limb(k`21 -44, 20 -27, 11 -10, -4 2, -20 8`, taper(14, 5), { tip: 'point' })}, 4 -37, -14 -37,
    ${limb(k`-28 -40, -44 -30, -60 -28`, taper(10, 5), { tip: 'point' })}, -40 -48, -49 -52 c, -38 -67, -20 -82, 4 -89,
    26 -84, 39 -72 c`.holed(
    dot(56, -68, 1.8),
    slot(k`31 -62, 12 -55, -12 -52, -36 -53`, 3),
    plate(19, -71, 8, 6),
    plate(-1, -70, 8.4, 7),
    plate(-21, -65, 7.4, 5.6),
  )

/**
 * The pupil is a separate piece within the eye's hole. It lies about 1.4 off the centre with a
 * radius of 1.8, so roughly 0.8 of the hole's radius of 4 stays open at the narrowest side.
 */
export const babyTurtle = (): Piece[] => [
  k`29 -54 c, 32 -70, 44 -79, 58 -77, 68 -66, 69 -52, 60 -40, 46 -36, 34 -34,
    ${limb(k`24 -30, 27 -18, 22 -6, 10 3`, taper(12, 6.4))}, 6 -24, -16 -24, ${limb(k`-28 -27, -40 -17, -50 -10`, taper(10, 6))},
    -40 -34, -51 -38 c, -45 -58, -28 -75, -6 -80, 14 -73`.holed(
    dot(54, -60, 4),
    slot(k`24 -42, 6 -37, -16 -36, -38 -40`, 3),
    plate(11, -57, 7, 7),
    plate(-8, -59, 8, 9),
    plate(-27, -53, 7, 6.4),
  ),
  dot(55.3, -59.5, 1.8).detail(),
]

/** It leaves its track in the sand on its way to the sea. */
export const hatchling = (): Piece[] => [
  k`0 -92, 9 -89, 13 -79, 11 -68, 10 -63, ${limb(k`14 -55, 28 -62, 42 -72, 50 -84`, taper(13, 6), { tip: 'point' })}, 25 -46,
    26 -33, 19 -19, ${limb(k`14 -16, 24 -8, 34 -6`, taper(9, 6))}, 6 -9, 0 -3, -6 -9,
    ${limb(k`-14 -16, -23 -5, -26 6`, taper(9, 6))}, -19 -19, -26 -33, -25 -46,
    ${limb(k`-14 -55, -31 -57, -44 -48, -52 -33`, taper(13, 6), { tip: 'point' })}, -10 -63, -11 -68, -13 -79, -9 -89`
    .holed(both(dot(5.4, -79, 2.6)), plate(0, -57, 9, 6.4), plate(0, -39.5, 10, 6.4), plate(0, -22, 9, 6.4))
    .turned(90, 0, -45),
  ...[-54, -68, -82].flatMap((x, i) =>
    [-66, -24].map((y) => stroke(5, k`${x} ${y + (i % 2) * 4}, ${x - 6} ${y + (i % 2) * 4 + 5}`)),
  ),
  ...[64, 80].map((x) =>
    stroke(6.4, k`${x} -96, ${x + 6} -80, ${x} -63, ${x + 6} -45, ${x} -27, ${x + 6} -10, ${x} 6`),
  ),
]
