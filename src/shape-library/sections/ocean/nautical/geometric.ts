// Nautical things of straight edges.
import { both, box, half, k, type Node, ngon, type Piece, pane, spot } from '../../../drawing'

/**
 * Starting at -112.5 degrees puts the next corner at -67.5, so a flat side lies on top, not a
 * corner.
 */
const octagon = (radius: number): Piece => ngon(8, radius, -112.5).straight()

/** A star's point or half of it, with room round it. */
const facet = (corners: readonly Node[], room: number): Piece => pane(corners, room)!

const ORIGIN = { x: 0, y: 0 }

export function compassRose(): Piece[] {
  // Lengths of the eight points, clockwise from north. North gets 50 instead of 60 to make room
  // for the lily above it.
  const reach = [50, 36, 60, 36, 60, 36, 60, 36]
  // The inner corner between point i and the next one. For i = 0 the other side asks for
  // notch(-1), at -112.5 degrees, which is the same place as notch(7).
  const notch = (i: number) => spot(20, -67.5 + 45 * i)
  const points = reach.flatMap((radius, i) => {
    const tip = spot(radius, -90 + 45 * i)
    return [facet([ORIGIN, tip, notch(i)], 1.25), facet([ORIGIN, notch(i - 1), tip], 1.25)]
  })
  const lily =
    half`0 -76, 3.2 -71, 4.8 -65, 4 -59.5, 2.8 -55.5, 6.5 -62, 11.5 -65, 17 -62.5, 19.6 -57, 17.4 -52,
    13.6 -52.6, 14.6 -56.4, 12 -58.6, 9 -56, 6.6 -51.6, 9 -51.6, 9 -48, 4.4 -48, 4.4 -45, 0 -45`.straight()
  // The lily's foot is first brought to the origin, so enlarging it by 1.15 leaves the foot in
  // place and it lands exactly at y -46.
  return [...points, lily.at(0, 45).at(0, -46, 0, 1.15)]
}

export function anchor(): Piece {
  const slope = (Math.atan2(-30, 34) * 180) / Math.PI
  /** Along the arm from its root, with its upper edge at -4. */
  const arm = (along: number, aside: number): Node => k`${along} ${aside}`.at(0, -6, slope).nodes[0]
  /** Where an edge of the arm stands over x. */
  const meets = (x: number, aside: number): Node => {
    const [from, to] = [arm(0, aside), arm(1, aside)]
    // Follows the straight edge through two of its points to the wanted x. The arm is never
    // upright, so the divisor is not 0. For the lower edge at x 0 this gives a y of about -0.67.
    return { x, y: from.y + ((x - from.x) * (to.y - from.y)) / (to.x - from.x) }
  }
  // From the upper edge of the arm over the barb to the tip and back to the lower edge; this order
  // keeps the outline from crossing itself.
  const fluke = [arm(36, -4), arm(36, -11), arm(52, 0), arm(36, 11), arm(36, 4)]
  return half`0 -119.9, 4.6 -119.9, 11 -113.5, 11 -103.4, 4.6 -97, 4.6 -91.5, 33.5 -91.5, 40 -87.75, 33.5 -84, 4.6 -84,
    ${[meets(5.5, -4), ...fluke, meets(0, 4)]}`
    .straight()
    .holed(octagon(5.6).at(0, -108.5))
}

export function wheel(): Piece {
  const step = 45
  /** Near a corner of an octagon, on the edge to its neighbour. */
  const near = (radius: number, corner: number, neighbour: number): Node => {
    const [from, to] = [spot(radius, step * corner), spot(radius, step * neighbour)]
    // A fixed distance of 2.85 along the edge, turned into a share of its length. Being the same
    // at every radius, it keeps the spokes evenly wide, about 5.3, from radius 13 to 32.
    const share = 2.85 / Math.hypot(to.x - from.x, to.y - from.y)
    return { x: from.x + share * (to.x - from.x), y: from.y + share * (to.y - from.y) }
  }
  const handle = k`44 -2.6, 47 -4.6, 53 -4.6, 56 -2.4`
  const spoke = k`${[near(40, 0, -1)]}, ${handle}, 59 0, ${handle.flipped()}, ${[near(40, 0, 1)]}`
  const window = k`${[near(32, 0, 1), near(32, 1, 0), near(13, 1, 0), near(13, 0, 1)]}`.straight()
  const turns = Array.from({ length: 8 }, (_, i) => -90 + step * i)
  // The end of one spoke and the start of the next lie on the same octagon edge, so joining them
  // in order draws the straight rim.
  return k`${turns.flatMap((degrees) => spoke.turned(degrees).nodes)}`.straight().holed(
    turns.map((degrees) => window.turned(degrees)),
    octagon(4.4),
  )
}

export function star(): Piece {
  const points = Array.from({ length: 5 }, (_, i) => [spot(60, -90 + 72 * i), spot(24, -54 + 72 * i)])
  // Each hole is the half of a point between its tip and the following notch. The other half stays
  // solid, which gives the faceted look.
  return k`${points.flat()}`.straight().holed(points.map((point) => facet([ORIGIN, ...point], 2.7)))
}

export const sailboat = (): Piece[] =>
  [
    k`-48 -21, 48 -21, 36 -7, -38 -7`,
    k`-3.5 -110, -3.5 -25, -42 -25`,
    k`3 -96, 38 -25, 3 -25`,
    k`-56 2, -42 -3, -28 2, -14 -3, 0 2, 14 -3, 28 2, 42 -3, 56 2, 56 8, -56 8`,
  ].map((piece) => piece.straight())

export function lighthouse(): Piece[] {
  // A beam is a wedge about the lamp at (0, -94), starting at radius 19 to stay clear of the
  // tower. Angles are for the right side; the caller mirrors them.
  const beam = (from: number, to: number, length: number) =>
    k`${[spot(19, from), spot(length, from), spot(length, to), spot(19, to)]}`.straight().at(0, -94)
  return [
    half`0 -118, 11 -100, 8.2 -100, 8.2 -88, 15 -88, 15 -83.5, 10.4 -83.5, 17 -6, 23 -6, 23 0, 0 0`
      .straight()
      .holed(
        box(-5.4, -97.6, 5.4, -90.6).straight(),
        k`2.2 -79, 4.8 -79, 8 -12, 5.4 -12`.straight(),
        box(-4.6, -21, -0.6, -9).straight(),
      ),
    ...both(beam(-28, -14, 50), beam(-8, 6, 56), beam(12, 26, 50)),
  ]
}

/**
 * Pole and pennant are one outline. The diamond is centred at y -86, midway between the pennant's
 * slanting edges, and leaves only about 2 above and below.
 */
export const burgee = (): Piece =>
  k`-2 0, -2 -108, -4.4 -110.4, -4.4 -114, -2 -116.4, 2 -116.4, 4.4 -114, 4.4 -110.4, 2 -108, 2 -104, 60 -88.6,
    60 -83.4, 2 -68, 2 0`
    .straight()
    .holed(k`22 -96.5, 32.5 -86, 22 -75.5, 11.5 -86`.straight())
