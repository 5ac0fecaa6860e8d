// Needles and pins, and what holds them.
import { behind, both, dot, fused, half, k, type Piece, slot, stroke } from '../../../drawing'

/** A needle that lies to the right; its point is the origin. */
export const needle = (length: number, width: number): Piece => {
  // The sign of across picks the edge: a negative value gives the upper one, a positive value the
  // lower. The last two nodes keep fixed distances from the head, whatever the length.
  const side = (across: number) =>
    k`${0.45 * length} ${0.36 * across}, ${0.8 * length} ${0.46 * across}, ${length - 2} ${0.5 * across},
      ${length + 1.2} ${0.3 * across}`
  // The outline goes out along the upper edge, round the head and back along the lower one, which
  // is why the second side is reversed. For length 100 and width 10 the upper edge passes (45,
  // -3.6) and (98, -5), the end is at 101.8, and the eye runs from 84 to 93. The eye is measured
  // from the head, so a needle must be well over 16 long.
  return k`0 -0.8 c, ${0.12 * length} ${-0.22 * width}, ${side(-width)}, ${length + 1.8} 0,
    ${[...side(width)].reverse()}, ${0.12 * length} ${0.22 * width}, 0 0.8 c`.holed(
    stroke(2.6, k`${length - 16} 0, ${length - 7} 0`),
  )
}

/**
 * The needle's point lands on (-46, 14), and the turn of -50 brings its head to about (19, -64).
 * The thread starts at (18, -60), within the needle's width, so the two fuse.
 */
export const threadedNeedle = (): Piece =>
  fused(
    needle(100, 10).at(-46, 14, -50),
    stroke(
      2.8,
      k`18 -60, 26 -66, 34 -64, 36 -54, 28 -44, 18 -40, 10 -28, 12 -14, 22 -9, 32 -16, 40 -28, 50 -32,
        56 -26`,
      'butt',
      'round',
    ),
    k`53 -27 c, 58.6 -30.6, 61.6 -25.6, 57.6 -21.2`,
  )

/**
 * The first pair of coordinates is the end in the cushion; the second carries the head.
 */
const pin = (x0: number, y0: number, x1: number, y1: number): Piece =>
  fused(stroke(2.8, k`${x0} ${y0}, ${x1} ${y1}`, 'butt'), dot(x1, y1, 4.4))

export const tomatoCushion = (): Piece[] => {
  const tomato = half`0 -70, 10 -73, 24 -71.4, 38 -63, 46 -50, 46 -32, 38 -16, 22 -6, 0 -3.6`.holed(
    both(slot(k`-18 -57, -30 -49, -35 -34, -30 -18`)),
    slot(k`1 -53, 3.4 -36, 1 -18`),
  )
  const calyx = half`0 -84 c, 2.6 -77, 5 -75.4, 15.2 -77 c, 9.6 -70.6, 8.4 -68.4, 12.6 -62 c, 6 -64.6,
    3.4 -64.8, 0 -58 c`
  const pins = [
    pin(-36, -56, -48, -78),
    pin(-20, -62, -24, -90),
    pin(24, -62, 30, -90),
    pin(38, -52, 54, -72),
  ]
  // The tomato is cut by calyx and pins, which are then listed themselves. The pins start inside
  // the tomato's outline, so they seem to stick in it.
  return [...behind(tomato, [calyx, ...pins]), calyx, ...pins]
}

/** A safety pin from its coil to the right. */
const safetyPin = (isOpen: boolean): Piece =>
  fused(
    dot(0, 0, 7).holed(dot(0, 0, 3.8)),
    stroke(2.8, k`2 -5, 58 -5`, 'butt'),
    isOpen ? stroke(2.8, k`2 5, 30 14.4, 58 23.6`, 'butt', 'point') : stroke(2.8, k`2 5, 58 5`, 'butt'),
    k`54 -8 c, 66 -8, 71.6 -4.2, 72.4 0, 71.6 4.2, 66 8, 54 8 c`,
  )

/**
 * Both pins get the same turn and stand 40 apart in height. The closed prong ends at x 58 under
 * the cap, which starts at 54, while the open one swings down to y 23.6 and ends free.
 */
export const safetyPins = (): Piece[] => [
  safetyPin(false).at(-40, -70, -18),
  safetyPin(true).at(-34, -30, -18),
]

/** The long prong pricks the stitch, the short one with its ball slides under the seam. */
export const seamRipper = (): Piece =>
  fused(
    k`-2 -5 c, 20 -5.4, 38 -5.4, 46 -4 c, 46 4 c, 38 5.4, 20 5.4, -2 5 c, -5.4 3, -6 0, -5.4 -3`.holed(
      stroke(2.6, k`8 0, 34 0`),
    ),
    stroke(4, k`45 0, 56 0`, 'butt'),
    k`54 -2 c, 60 -4.6, 67 -8.4, 79 -9.4, 95 -8 c, 82 -5.4, 72 -3, 69 1, 71.6 4.6, 80 5.6 c, 80 9 c, 68 8.6,
      60 5, 54 2 c`,
    dot(82, 7.4, 4.2),
  ).turned(-36)

/**
 * The three lines are not drawn; their nodes only place the dimples, two, three and four from top
 * to bottom, nine in total.
 */
export const thimble = (): Piece =>
  half`0 -74, 9 -73, 16.4 -68.6, 19.6 -60, 21.8 -38, 24 -15 c, 27.4 -13 c, 27.4 -2 c, 14 0.4, 0 1`.holed(
    [k`-6 -64, 6 -64`, k`-11.6 -52, 0 -51, 11.6 -52`, k`-15 -38.6, -5 -37, 5 -37, 15 -38.6`].flatMap((line) =>
      line.nodes.map(({ x, y }) => dot(x, y, 2.6)),
    ),
    slot(k`-20 -22.6, -10 -20.8, 0 -20.2, 10 -20.8, 20 -22.6`),
  )
