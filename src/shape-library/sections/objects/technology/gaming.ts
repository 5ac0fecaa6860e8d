// Games and what they are played with.
import { arc, box, dot, fused, half, k, lowPoly, places, slot, spot, stroke, windows } from '../../../drawing'

export const gamepad = () => {
  /** A cross with straight arms about a place. */
  const cross = (x: number, y: number) =>
    k`-3 -10 c, 3 -10 c, 3 -3 c, 10 -3 c, 10 3 c, 3 3 c, 3 10 c, -3 10 c, -3 3 c, -10 3 c, -10 -3 c,
      -3 -3 c`.at(x, y)
  // Only the shell is mirrored. The holes are cut afterwards because they differ: a cross on the
  // left, and on the right four buttons 9.4 from (38, -60). Neighbouring buttons are about 13.3
  // apart between centres, which leaves some 6 between their edges.
  return half`0 -80, 24 -82, 42 -79, 54 -64, 61 -40, 63 -26, 58 -12, 50 -10, 40 -18, 30 -33, 20 -38,
    0 -38`.holed(
    cross(-38, -60),
    [-90, 0, 90, 180].map((degrees) => spot(9.4, degrees, 38, -60)).map(({ x, y }) => dot(x, y, 3.6)),
    box(-12, -63, -4, -58.4, 2.2),
    box(4, -63, 12, -58.4, 2.2),
  )
}

/**
 * The stick ends at y -76, within the ball, which reaches down to -73, and starts inside the
 * collar. These overlaps make it one piece.
 */
export const joystick = () =>
  fused(
    k`-40 -24 c, 40 -24 c, 46 -18, 50 0 c, -50 0 c, -46 -18`,
    box(-14, -30, 14, -22, 3),
    stroke(7, k`0 -26, 8 -76`, 'butt'),
    dot(9, -84, 11),
    box(-38, -32, -20, -22, 3),
  ).holed(slot(k`-40 -12, -30 -6`))

/**
 * The headband ends at x -44 and 44, inside the ear pads, which hide its butt ends. The boom
 * likewise starts in the left pad and ends in the microphone.
 */
export const headset = () =>
  fused(
    stroke(8, arc(44, 180, 360, 12, 0, -58), 'butt'),
    box(-56, -74, -36, -28, 7),
    box(36, -74, 56, -28, 7),
    stroke(4.4, k`-48 -30, -44 -16, -30 -8, -14 -8`, 'butt'),
    box(-16, -13, -2, -3, 4),
  ).holed(slot(k`-49 -64, -43 -38`, 3.6), slot(k`49 -64, 43 -38`, 3.6))

/** The stick and two buttons stand up in the opening over the controls. */
export const arcadeCabinet = () =>
  half`0 -118 c, 34 -118 c, 34 -104 c, 28 -104 c, 28 -56 c, 40 -52 c, 40 -40 c, 28 -40 c, 28 0 c, 0 0 c`.holed(
    windows(box(-23, -72, 23, -54.6, 1.4), [
      stroke(3.4, k`-12 -52, -12 -62`, 'butt'),
      dot(-12, -64.4, 4.2),
      box(3, -60, 10, -50, 2),
      box(14, -60, 21, -50, 2),
    ]),
    box(-22, -100, 22, -78, 3),
    slot(k`-24 -111, 24 -111`, 3.8),
    box(-14, -30, -4, -12, 1.4),
    box(4, -30, 14, -12, 1.4),
  )

/** A twenty-sided die. */
export const d20 = () =>
  lowPoly(
    places`a 0 -112, b 48.5 -84, c 48.5 -28, d 0 0, e -48.5 -28, f -48.5 -84, p 0 -80, q 26 -35, s -26 -35`,
    'a b c d e f',
    'a b p, b q p, b c q, c d q, d s q, d e s, e f s, f p s, f a p, p q s',
  )

/**
 * The steps follow a grid of 16, with one column centred on x 0, hence the 8, 24, 40 and 56. The
 * highlight keeps 3 from each side of its grid cell, x -40 to -24 and y -84 to -68.
 */
export const pixelHeart = () =>
  half`0 -84, 8 -84, 8 -100, 40 -100, 40 -84, 56 -84, 56 -52, 40 -52, 40 -36, 24 -36, 24 -20, 8 -20, 8 -4,
    0 -4`
    .straight()
    .holed(box(-37, -81, -27, -71))
