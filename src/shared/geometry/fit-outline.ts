// Finds the few nodes whose smooth line follows an outline, so that a rebuilt shape can be edited like a drawn one.
import { smoothCurvedOutline } from './curved-outline'
import { type Point, pointBetween, pointDistance } from './point'
import { polylineNearest } from './polyline'
import { ringSimplified } from './polyline-simplified'
import { ringLength } from './ring'
import { ovalOf } from './round-outline'

/** In tenths of a millimetre. The ends of rows lie up to a tenth beside the outline that they were sewn in. */
const NOISE = 1
const TOLERANCE = 1.2
/** Candidates for nodes lie at most this far apart. */
const SPACING = 10
/** Noise is evened out over this length to both sides. */
const SMOOTHING = 7
/** A corner turns by more than this (45°), judged this far to both sides. */
const CORNER_COSINE = Math.SQRT1_2
const CORNER_REACH = 8
const MOST_ROUNDS = 12
/** Of nodes that lie nearer to one another, the smooth line would run far out. */
const APART = 3

export interface FittedOutline {
  points: Point[]
  corners: number[]
}

export function fitOutline(outline: readonly Point[]): FittedOutline {
  const sewn = filledIn(ringSimplified(outline, NOISE))
  const oval = ovalOf(sewn)
  if (oval) return { points: oval, corners: [] }
  const corners = new Set(cornersOf(sewn))
  const ring = smoothed(sewn, corners)
  let nodes = [...corners].sort((a, b) => a - b)
  for (let quarter = 0; nodes.length < 4 && quarter < 4; quarter++) {
    nodes = withNode(nodes, Math.floor((ring.length * quarter) / 4))
  }
  for (let round = 0; round < MOST_ROUNDS; round++) {
    const missed = missedSpans(ring, nodes, corners)
    if (!missed.length) break
    // Halves keep the nodes evenly spaced, and so the line between them smooth.
    for (const { from, to } of missed) {
      const middle = Math.round((from + to) / 2) % ring.length
      const isApart = [from, to].every((end) => pointDistance(ring[middle], ring[end % ring.length]) >= APART)
      if (isApart) nodes = withNode(nodes, middle)
    }
  }
  return {
    points: nodes.map((place) => ring[place]),
    corners: nodes.flatMap((place, node) => (corners.has(place) ? node : [])),
  }
}

const withNode = (nodes: number[], place: number) =>
  nodes.includes(place) ? nodes : [...nodes, place].sort((a, b) => a - b)

/** The ring with points on its long edges. */
function filledIn(ring: readonly Point[]): Point[] {
  return ring.flatMap((point, i) => {
    const next = ring[(i + 1) % ring.length]
    const parts = Math.ceil(pointDistance(point, next) / SPACING) || 1
    return Array.from({ length: parts }, (_, part) => pointBetween(point, next, part / parts))
  })
}

function cornersOf(ring: readonly Point[]): number[] {
  const reach = Math.min(CORNER_REACH, ringLength(ring) / 16)
  const straightness = ring.map((point, i) => {
    const before = walked(ring, i, -1, reach)
    const after = walked(ring, i, 1, reach)
    const [inX, inY] = [point.x - before.x, point.y - before.y]
    const [outX, outY] = [after.x - point.x, after.y - point.y]
    return (inX * outX + inY * outY) / (Math.hypot(inX, inY) * Math.hypot(outX, outY) || 1)
  })
  // Of several places round one corner, the sharpest is the corner.
  const sharpest = (i: number) => {
    for (const way of [-1, 1]) {
      let at = i
      for (let done = 0; done < reach; ) {
        const next = (at + way + ring.length) % ring.length
        done += pointDistance(ring[at], ring[next])
        at = next
        if (at === i) break
        if (straightness[at] < straightness[i] || (straightness[at] === straightness[i] && at < i))
          return false
      }
    }
    return true
  }
  return ring.flatMap((_, i) => (straightness[i] < CORNER_COSINE && sharpest(i) ? i : []))
}

/** The ring with each place between those beside it. Corners stay, and nothing is drawn round them. */
function smoothed(ring: readonly Point[], corners: ReadonlySet<number>): Point[] {
  return ring.map((point, i) => {
    const room = Math.min(SMOOTHING, toCorner(ring, corners, i, -1), toCorner(ring, corners, i, 1))
    if (!room) return point
    const [half, whole] = [room / 2, room].map((length) =>
      ([-1, 1] as const).map((way) => walked(ring, i, way, length)),
    )
    // a parabola through the five of them: a plain mean would draw every bend in
    const mean = (axis: 'x' | 'y') =>
      (17 * point[axis] + 12 * (half[0][axis] + half[1][axis]) - 3 * (whole[0][axis] + whole[1][axis])) / 35
    return { x: mean('x'), y: mean('y') }
  })
}

/** How far the next corner is, as far as that matters for smoothing. */
function toCorner(ring: readonly Point[], corners: ReadonlySet<number>, from: number, way: 1 | -1): number {
  let length = 0
  for (let at = from; length < SMOOTHING && !corners.has(at); ) {
    const next = (at + way + ring.length) % ring.length
    length += pointDistance(ring[at], ring[next])
    at = next
  }
  return length
}

/** The place a length away along the ring. */
function walked(ring: readonly Point[], from: number, way: 1 | -1, length: number): Point {
  let left = length
  for (let at = from, steps = 0; steps < ring.length; steps++) {
    const next = (at + way + ring.length) % ring.length
    const step = pointDistance(ring[at], ring[next])
    if (step >= left) return pointBetween(ring[at], ring[next], left / step)
    left -= step
    at = next
  }
  return ring[from]
}

/** The parts of the ring, from node to node, that the smooth line doesn't follow. */
function missedSpans(ring: readonly Point[], nodes: readonly number[], corners: ReadonlySet<number>) {
  const points = nodes.map((place) => ring[place])
  const cornerNodes = nodes.flatMap((place, node) => (corners.has(place) ? node : []))
  const curve = smoothCurvedOutline(points, true, cornerNodes, true)
  const missed: { from: number; to: number }[] = []
  let start = 0
  for (const [i, from] of nodes.entries()) {
    const to = i + 1 < nodes.length ? nodes[i + 1] : nodes[0] + ring.length
    const target = points[(i + 1) % points.length]
    let end = start + 1
    while (end < curve.length && !(curve[end].x === target.x && curve[end].y === target.y)) end++
    const span = [...curve.slice(start, end), target]
    start = end
    const misses = (at: number) => polylineNearest(span, ring[at % ring.length])!.distance > TOLERANCE
    if (Array.from({ length: to - from - 1 }, (_, step) => from + 1 + step).some(misses))
      missed.push({ from, to })
  }
  return missed
}
