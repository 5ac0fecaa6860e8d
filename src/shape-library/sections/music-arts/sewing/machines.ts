// Sewing, embroidery and overlock machines, and the iron.
import { box, dot, fused, heart, k, type Piece, slot, stroke } from '../../../drawing'
import { smallCone } from './cones'

/**
 * Parts touch by overlapping: the arm reaches y -14 while the bed's top is at -15, and the cone's
 * foot at -71.4 sits on a spool pin that runs up to -72. The needle's round tip ends at -17.5,
 * which leaves 2.5 of air above the bed.
 */
export const sewingMachine = (): Piece =>
  fused(
    k`-56 -15 c, 56 -15 c, 58 -12, 58 -2, 56 0 c, -56 0 c, -58 -2, -58 -12`,
    k`28 -14, 52 -14, 52 -62, 48 -68, -46 -68, -52 -64, -52 -36, -34 -36, -34 -50, 28 -50`.cornered(),
    dot(54, -46, 13),
    stroke(3.4, k`-43 -37, -43 -27`, 'butt'),
    box(-49, -28, -37, -23.4),
    stroke(3, k`-43 -24, -43 -19`, 'butt', 'round'),
    stroke(2.6, k`18 -67, 18 -72`, 'butt'),
    smallCone(18, -71.4, 0.3),
  ).holed(dot(40, -38, 4.4), dot(54, -46, 3.4))

/** Each needle has its cone; the hoop hangs under them. */
export const embroideryMachine = (): Piece[] => {
  // One list places needles, cones and thread slots, so they stay in line. There is no room for
  // another at x 12: its slot, 3.4 wide, would reach 13.7, right beside the window that starts at
  // 14.
  const needles = [-36, -24, -12, 0]
  // The hoop is a piece of its own, with 3 units free on both sides: needles end at -42, the hoop
  // spans -39 to -12, and the base starts at -9.
  return [
    fused(
      k`-46 -84 c, 48 -84 c, 54 -78 c, 54 0 c, 34 0 c, 30 -50 c, -46 -50 c, -50 -54 c, -50 -80 c`,
      box(-60, -9, 60, 0, 2),
      needles.map((x) => stroke(4, k`${x} -52, ${x} -42`, 'butt')),
      needles.map((x) => k`${x - 2} -108 c, ${x + 2} -108 c, ${x + 4.8} -83 c, ${x - 4.8} -83 c`),
    ).holed(
      needles.map((x) => slot(k`${x} -76, ${x} -60`, 3.4)),
      box(14, -77, 42, -59, 2),
    ),
    box(-56, -39, 24, -12, 12).holed(box(-50, -33, 18, -18, 7)),
    heart().at(-16, -25.5, 0, 5.6),
  ]
}

export const overlocker = (): Piece => {
  // Cones and the threads above them share these positions. The cones stand at y -39, just inside
  // the body's top at -40, and the threads run up to -95.6, into the bar at -96, so everything
  // fuses into one piece.
  const cones = [-14, 6, 26, 46]
  return fused(
    k`-46 0 c, 50 0 c, 50 -36 c, 46 -40 c, -36 -40 c, -46 -34 c, -46 -22 c, -26 -22 c, -26 -7 c, -46 -7 c`,
    dot(50, -20, 11),
    stroke(3.4, k`-36 -23, -36 -12`, 'butt'),
    box(-42, -13.8, -30, -10.2),
    cones.map((x) => smallCone(x, -39, 0.25)),
    cones.map((x) => stroke(3, k`${x} -64, ${x} -95.6`, 'butt')),
    stroke(3.6, k`-30 -34, -30 -98`, 'butt'),
    stroke(4, k`-34 -96, 52 -96`),
  ).holed(
    [-14, 0, 14, 28].map((x) => dot(x, -28, 3.4)),
    dot(50, -20, 3.8),
  )
}

/**
 * The long slot at y -9 stops short of both ends, from x -36 to 30, so the sole plate reads as
 * separate yet stays attached to the body.
 */
export const steamIron = (): Piece =>
  fused(
    k`-44 0 c, 50 0 c, 44 -10, 34 -20, 20 -28, 13 -33, 11 -44, 6 -54, -6 -60, -22 -61, -36 -58, -44 -48,
      -46 -30`,
    stroke(3.4, k`-43 -42, -52 -42, -56 -34, -52 -26, -56 -18, -63 -16`, 'butt', 'round'),
  ).holed(
    k`-34 -46, -30 -51, -20 -52.4, -8 -51.4, 0 -46, 2.4 -36 c, -14 -35, -34 -34 c`,
    dot(-16, -22, 4.4),
    slot(k`-36 -9, 30 -9`),
  )
