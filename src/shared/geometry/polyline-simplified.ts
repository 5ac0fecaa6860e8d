import type { Point } from './point'

/** The line with as few of its points as keep it within the tolerance everywhere; both ends stay. */
export function polylineSimplified(points: readonly Point[], tolerance: number): Point[] {
  return polylineSimplifiedNodes(points, tolerance).map((index) => points[index])
}

/** The indices of the points that stay. */
export const polylineSimplifiedNodes = (points: readonly Point[], tolerance: number): number[] =>
  nodesKept(points.length, (from, to, first, last) =>
    farthestOffSegment(points, points[from], points[to], first, last, tolerance),
  )

/** `segmentDistance` of each point, without records in between: outlines are simplified by the thousand. */
function farthestOffSegment(
  points: readonly Point[],
  a: Point,
  b: Point,
  first: number,
  last: number,
  tolerance: number,
): number {
  const dx = b.x - a.x
  const dy = b.y - a.y
  const squared = dx * dx + dy * dy
  let farthest = -1
  let distance = tolerance
  for (let i = first; i <= last; i++) {
    const { x, y } = points[i]
    const share = squared > 0 ? Math.min(1, Math.max(0, ((x - a.x) * dx + (y - a.y) * dy) / squared)) : 0
    const offX = a.x + dx * share - x
    const offY = a.y + dy * share - y
    const off = Math.sqrt(offX * offX + offY * offY)
    if (off > distance) {
      distance = off
      farthest = i
    }
  }
  return farthest
}

/** Longer stretches are parted near their middle: one with thousands of teeth would lose them one by one, for minutes. */
const LONG_STRETCH = 2000

/**
 * As few nodes of a line, or of lines that run beside each other, as keep every other within the tolerance. `offFrom` tells
 * how far node `i` lies off where the line runs straight from one node to another.
 */
export const fewestNodes = (
  count: number,
  tolerance: number,
  offFrom: (from: number, to: number, i: number) => number,
): number[] =>
  nodesKept(count, (from, to, first, last) => {
    let farthest = -1
    let distance = tolerance
    for (let i = first; i <= last; i++) {
      const off = offFrom(from, to, i)
      if (off > distance) {
        distance = off
        farthest = i
      }
    }
    return farthest
  })

/**
 * @param farthestOf the node from `first` to `last` that lies farthest off where the line runs straight from one node to
 *     another; −1 when all are within the tolerance
 */
function nodesKept(
  count: number,
  farthestOf: (from: number, to: number, first: number, last: number) => number,
): number[] {
  if (count < 3) return Array.from({ length: count }, (_, i) => i)
  const kept = new Uint8Array(count)
  kept[0] = 1
  kept[count - 1] = 1

  // keep the farthest point of each stretch and look at both sides of it, as long as it lies too far off
  const open = [0, count - 1]
  while (open.length) {
    const to = open.pop()!
    const from = open.pop()!
    const margin = to - from > LONG_STRETCH ? (to - from) >> 2 : 1
    let farthest = farthestOf(from, to, from + margin, to - margin)
    if (farthest < 0 && margin > 1) farthest = farthestOf(from, to, from + 1, to - 1)
    if (farthest < 0) continue
    kept[farthest] = 1
    open.push(from, farthest, farthest, to)
  }
  const nodes: number[] = []
  for (let i = 0; i < count; i++) if (kept[i]) nodes.push(i)
  return nodes
}

/** The ring with as few of its points as keep it within the tolerance; its two most distant points anchor it. */
export function ringSimplified(ring: readonly Point[], tolerance: number): Point[] {
  if (ring.length < 4) return [...ring]
  const start = farthestFrom(ring, ring[0])
  const turned = [...ring.slice(start), ...ring.slice(0, start)]
  const opposite = farthestFrom(turned, turned[0])
  const there = polylineSimplified(turned.slice(0, opposite + 1), tolerance)
  const back = polylineSimplified([...turned.slice(opposite), turned[0]], tolerance)
  return [...there.slice(0, -1), ...back.slice(0, -1)]
}

function farthestFrom(points: readonly Point[], from: Point): number {
  let farthest = 0
  let distance = 0
  points.forEach(({ x, y }, i) => {
    const off = (x - from.x) ** 2 + (y - from.y) ** 2
    if (off > distance) {
      distance = off
      farthest = i
    }
  })
  return farthest
}
