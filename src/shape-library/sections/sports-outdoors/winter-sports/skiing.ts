// What skiers and climbers use.
import { dot, fused, k, layered, type Piece, slot, stroke, taper } from '../../../drawing'

/**
 * The three buckle strokes run past the front of the boot, so they still show as bumps once all is
 * fused into one silhouette. The slots are cut last, through the fused shape.
 */
export const skiBoot = (): Piece =>
  fused(
    stroke(5, k`-62 -3, 30 -3, 48 -4.6, 62 -13`, 'butt', 'round'),
    k`28 -4 c, 42 -4 c, 40 -12 c, 34 -17 c, 26 -17 c`,
    k`-44 -4 c, -22 -4 c, -22 -18 c, -32 -18 c`,
    stroke(4, k`-34 -12, -47 -23`, 'butt', 'round'),
    k`-26 -4 c, 30 -4 c, 31 -16, 27 -24, 17 -29, 13 -35, 20 -59 c, 8 -62, -12 -66 c, -16 -52, -20 -36,
      -25 -22`,
    stroke(4, k`6 -31, 21 -37`),
    stroke(4, k`6 -43, 22 -47`),
    stroke(4, k`10 -54, 26 -56`),
  ).holed(slot(k`-17.6 -23, -6 -26, 3 -24, 12 -17`, 2.8), slot(k`-13 -47, 1 -43`, 2.8))

/**
 * The marks are drawn about the origin and turned before they are moved to x. They reach 8.4 to
 * either side, and less than 10 when turned by 12 degrees, so they stay within the board's
 * narrowest half-width of 11.6.
 */
const binding = (x: number, degrees: number): Piece[] =>
  [
    stroke(3.4, k`-6 -8.4, -6 8.4`, 'butt'),
    stroke(3.4, k`1.4 -8.4, 1.4 8.4`, 'butt'),
    stroke(3.2, k`6.6 -8, 9.4 0, 6.6 8`, 'butt'),
  ].map((piece) => piece.at(x, 0, degrees))

/**
 * The bindings are cut before the board is turned, so they tilt with it and can be placed along a
 * level board. They stand at -30 and 24, a little nearer to one end, and are angled away from each
 * other.
 */
export const snowboard = (): Piece =>
  k`-66 0, -61 -12, -48 -16.4, -24 -13, 0 -11.6, 24 -13, 48 -16.4, 61 -12, 66 0, 61 12, 48 16.4, 24 13,
    0 11.6, -24 13, -48 16.4, -61 12`
    .holed(binding(-30, 12), binding(24, -12))
    .turned(-32)

/**
 * Each part ends inside the next, from the clamp on the cable through the hanger to the back, seat
 * and safety bar, so the whole fuses into one piece. At x 1 the cable is at about y -100, within
 * the clamp, and the hanger starts from there at -94.
 */
export const chairlift = (): Piece =>
  fused(
    stroke(3.6, k`-62 -92, 62 -108`, 'butt'),
    k`-8 -104.6 c, 10 -107 c, 9 -92 c, -6 -90 c`,
    stroke(4.8, k`1 -94, 1 -84, -6 -76, -22 -72, -33 -66, -36 -56`, 'butt'),
    stroke(8, k`-36 -60, -28 -26`),
    stroke(8, k`-28 -25, 20 -25`),
    stroke(4, k`-32 -46, 22 -46 c, 31 -6`, 'butt', 'round'),
    stroke(5, k`20 -5, 44 -5`),
  )

/** A cloth between two poles, and a racer who has just passed it. */
export const slalomGate = (): Piece[] => [
  fused(
    stroke(6, k`-58 24, -58 -70`),
    stroke(6, k`-26 34, -26 -70`),
    k`-58 -66 c, -42 -63, -26 -66 c, -26 -38 c, -42 -35, -58 -38 c`,
  ),
  fused(
    stroke(6.4, k`-14 26, 24 40, 60 52, 70 48`),
    stroke(taper(13, 8), k`2 -2, 26 8`),
    stroke(8, k`26 8, 18 36`),
    stroke(taper(13, 12), k`2 -2, 12 -16, 26 -24`),
    stroke(7, k`26 -24, 36 -8, 50 -4`),
  ),
  dot(42, -36, 9),
]

/**
 * The shaft ends at y -95, just below the hole in the head, which reaches from -100.4 to -95.6.
 * Lengthening the shaft would not fill the hole, since it is cut after fusing.
 */
export const iceAxe = (): Piece =>
  fused(
    stroke(taper(6.8, 6), k`0 -95, 0 -60, -1 -30, -1 -4`, 'butt'),
    k`-4 -10 c, 2 -10 c, -1 8 c`,
    k`-36 -92 c, -20 -101, -6 -104, 8 -104, 28 -98, 44 -84, 55 -64 c, 38 -78, 22 -88, 8 -92, -8 -91,
      -20 -88.6, -31 -80 c`,
  ).holed(dot(0, -98, 2.4), slot(k`-27 -91, -14 -96`))

export const skiHelmet = (): Piece[] => {
  const goggles = k`6 -43 c, 24 -45, 42 -44, 47 -38, 48 -26, 44 -15, 34 -12, 27 -17, 20 -12, 8 -12 c, 4 -20,
    3 -34`
  const shell = k`-42 -34, -38 -58, -18 -76, 8 -79, 30 -70, 41 -52, 43 -38 c, 8 -38 c, 2 -14, -4 0 c, -22 4,
    -34 -4, -40 -18`
  // It starts beneath the goggles, at x 8, and runs on past the back of the shell, so no loose end
  // shows at the front and a stub shows behind.
  const strap = stroke(9, k`8 -28, -14 -31, -46 -38`, 'butt')
  // The order runs from front to back: the goggles cover the end of the strap, and the strap
  // crosses the shell. With the shell first, most of the strap would be hidden.
  return layered(
    [
      goggles.holed(slot(k`14 -34, 26 -36, 38 -34`, 3.2)),
      strap,
      shell.holed(slot(k`-20 -52, -12 -62`, 3.2), slot(k`-6 -54, 3 -65`, 3.2), slot(k`9 -55, 18 -65`, 3.2)),
    ],
    { gap: 3 },
  )
}
