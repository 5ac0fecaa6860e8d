// Sea turtles: from above, from the side, and one that has just hatched.
import { both, half, k, limb, type Piece, taper } from '../../../drawing'
import { animalPen } from '../../../kits/pens'

const { slot, dot } = animalPen

const plate = (x: number, y: number, across: number, down: number): Piece =>
  k`${-across} 0, ${-across / 2} ${-down}, ${across / 2} ${-down}, ${across} 0, ${across / 2} ${down}, ${-across / 2} ${down}`
    .straight()
    .at(x, y)

export const seaTurtle = (): Piece =>
  half`0 -122, 7 -120, 11 -112, 9 -102, 8 -94, 14 -90, ${limb(k`23 -82, 42 -90, 60 -82, 72 -60`, taper(15, 6), { tip: 'point' })},
    33 -64, 34 -50, 28 -33, ${limb(k`21 -27, 32 -16, 38 0`, taper(11, 6))}, 11 -15, 4 -11, 0 -5`.holed(
    both(dot(5.2, -111, 1.7)),
    plate(0, -79, 9, 7.4),
    plate(0, -58, 9, 7.4),
    plate(0, -37, 9, 7.4),
    both(plate(18, -68.5, 7.6, 7.4), plate(18, -47.5, 7.6, 7.4)),
  )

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

const breaker = (x: number, y: number, scale: number): Piece =>
  k`40 0 c, 0 0 c, 5 -5, 7 -11, 5 -17, 0 -20, -4 -18.6, -7.5 -14.5 c, -9.6 -20, -7 -26, 0 -29, 9 -29, 18 -24, 25 -16,
    31 -9, 40 -3 c`.at(x, y, 0, scale)

/** It crawls towards the breakers. */
export const hatchling = (): Piece[] => [
  k`0 -87, 7 -85, 11 -77, 9 -68, 9 -63, ${limb(k`14 -57, 27 -63, 38 -70, 44 -80`, taper(9.6, 5), { tip: 'point' })}, 22 -47,
    23 -35, 17 -21, ${limb(k`13 -18, 23 -11, 33 -11`, taper(7.6, 5))}, 6 -11, 0 -5, -6 -11,
    ${limb(k`-13 -18, -20 -8, -22 2`, taper(7.6, 5))}, -17 -21, -23 -35, -22 -47,
    ${limb(k`-14 -57, -30 -58, -42 -50, -49 -36`, taper(9.6, 5), { tip: 'point' })}, -9 -63, -9 -68, -11 -77, -7 -85`
    .holed(both(dot(4.6, -76, 2.2)), plate(0, -56.5, 7, 5.6), plate(0, -41, 8, 5.6), plate(0, -25.5, 7, 5.6))
    .turned(90, 0, -45),
  breaker(55, -54, 0.95),
  breaker(50, -6, 1.05),
]
