// Peaks, trees and signposts.
import { type Point, pointBetween, pointDistance } from '../../../../shared/geometry/point'
import { behind, blunted, fused, half, k, type Node, type Piece, slot, stroke } from '../../../drawing'

interface Snow {
  /** How far down the slopes it lies. */
  readonly share: number
  /**
   * Points hanging from the lower edge; the edge between them returns to the straight line.
   */
  readonly teeth: number
  /**
   * Rough distance kept between the snow and the slopes, in drawing units.
   */
  readonly inside?: number
  readonly depth?: number
}

/** Snow on a peak, by the foot of its left slope, its top and the foot of its right one. */
export function snowcap(peak: Iterable<Point>, { share, teeth, inside = 3.6, depth = 4 }: Snow): Piece {
  // Order matters: left foot, top, right foot. Three points are needed, and they must not lie on
  // one line, since the area divides below.
  const [left, top, right] = peak
  const centre = { x: (left.x + top.x + right.x) / 3, y: (left.y + top.y + right.y) / 3 }
  const round = pointDistance(left, top) + pointDistance(top, right) + pointDistance(right, left)
  const area = Math.abs((top.x - left.x) * (right.y - left.y) - (right.x - left.x) * (top.y - left.y))
  // Area here is twice the triangle's, so area / round is the radius of its inscribed circle and
  // the fraction is inside over that radius. For the middle peak of peakRange that is 4.6 / 12.9,
  // so each corner moves about 36% towards the centre. A fraction of 1 or more would collapse or
  // flip the triangle.
  const [from, tip, to] = [left, top, right].map((point) =>
    pointBetween(point, centre, (inside * round) / area),
  )
  const [start, end] = [from, to].map((foot) => pointBetween(tip, foot, share))
  // With 3 teeth there are 5 points, at 1/6 to 5/6 of the way. Those with even i sink by depth, as
  // y grows downwards, so the edge starts and ends with a tooth.
  const edge = Array.from({ length: 2 * teeth - 1 }, (_, i) => {
    const { x, y } = pointBetween(start, end, (i + 1) / (2 * teeth))
    return { x, y: i % 2 ? y : y + depth }
  })
  return k`${blunted([tip, start, ...edge, end])}`.cornered()
}

/**
 * The middle point of each snowcap repeats a summit of the outline, so the two must move together.
 */
export const peakRange = (): Piece =>
  k`-64 0 c, -36 -50 c, -22.4 -31.4, 0 -76 c, 24 -36.4, 38 -56 c, 64 0 c`.holed(
    snowcap(k`-21 -30, 0 -76, 22 -40`, { share: 0.62, teeth: 3, inside: 4.6 }),
    snowcap(k`-52 -21, -36 -50, -24 -34`, { share: 0.74, teeth: 2, inside: 4.4, depth: 3.4 }),
    snowcap(k`26 -34, 38 -56, 54 -18`, { share: 0.7, teeth: 2, inside: 4.4, depth: 3.4 }),
  )

/**
 * The pole reaches 6 units into the summit to fuse with it, yet ends at y -64, just above the
 * snow, whose inset tip comes out near -62.9.
 */
export const summitFlag = (): Piece =>
  fused(
    k`-56 0 c, -34 -34 c, -24 -28 c, 2 -70 c, 56 0 c`,
    stroke(3.6, k`2 -64, 2 -104`, 'butt'),
    k`2 -104 c, 30 -95 c, 2 -85 c`,
  ).holed(snowcap(k`-14 -32, 2 -70, 30 -34`, { share: 0.62, teeth: 3 }))

/** A fir of so many tiers on the ground. */
export function fir(high: number, across: number, tiers: number): Piece {
  const trunk = 0.12 * high
  const nodes: Node[] = []
  let from: Point = { x: 0, y: -high }
  // Walks down the right side only; half supplies the left. For fir(104, 30, 4) the first tip is
  // at x 15.15, y -81.12 and the last at x 30, y -12.48, the top of the trunk.
  for (let tier = 1; tier <= tiers; tier++) {
    const tip = {
      x: across * (0.34 + (0.66 * tier) / tiers),
      y: -high + ((high - trunk) * tier) / tiers,
    }
    const middle = pointBetween(from, tip, 0.5)
    // The midpoint is pushed out and up and is no corner, so the slope bulges a little between its
    // sharp ends.
    nodes.push({ x: middle.x + 1.4, y: middle.y - 1.2 }, { ...tip, corner: true })
    // The next tier starts at half the tip's width and 2 lower, which cuts the notch; after the
    // last tier the outline goes to the trunk instead.
    from = tier < tiers ? { x: tip.x / 2, y: tip.y + 2 } : { x: 3.8, y: -trunk }
    nodes.push({ ...from, corner: true })
  }
  return half`0 ${-high} c, ${nodes}, 3.8 0 c, 0 0`
}

export const firForest = (): Piece[] => {
  const sides = [fir(74, 23, 3).at(-39, 0), fir(84, 25, 3).at(39, 0)]
  // The tall tree gives way to both side trees, which stay whole.
  return [...behind(fir(104, 30, 4), sides, { gap: 2.8, opening: 1 }), ...sides]
}

export const signpost = (): Piece => {
  // One board pointing right serves all three; the middle one is mirrored before it is tilted and
  // placed.
  const board = k`-12 -7.6 c, 30 -7.6 c, 39 0 c, 30 7.6 c, -12 7.6 c`
  return fused(
    half`0 -103 c, 5 -98 c, 5 0 c, 0 0`,
    board.at(0, -84, -3),
    board.mirrored().at(0, -64, -4),
    board.at(0, -44, 3),
    half`0 -8, 12 -6.6, 24 0 c, 0 0`,
  ).holed(slot(k`0 -30, 0 -14`))
}
