import type { Point } from './point'
import { segmentDistance } from './segment'

/** The line with as few of its points as keep it within the tolerance everywhere; both ends stay. */
export function polylineSimplified(points: readonly Point[], tolerance: number): Point[] {
  return polylineSimplifiedNodes(points, tolerance).map((index) => points[index])
}

/** The indices of the points that stay. */
export const polylineSimplifiedNodes = (points: readonly Point[], tolerance: number): number[] =>
  fewestNodes(points.length, tolerance, (from, to, i) => segmentDistance(points[from], points[to], points[i]))

/** Longer stretches are parted near their middle: one with thousands of teeth would lose them one by one, for minutes. */
const LONG_STRETCH = 2000

/**
 * As few nodes of a line, or of lines that run beside each other, as keep every other within the tolerance. `offFrom` tells
 * how far node `i` lies off where the line runs straight from one node to another.
 */
export function fewestNodes(
  count: number,
  tolerance: number,
  offFrom: (from: number, to: number, i: number) => number,
): number[] {
  if (count < 3) return Array.from({ length: count }, (_, i) => i)
  const kept = new Uint8Array(count)
  kept[0] = 1
  kept[count - 1] = 1

  // keep the farthest point of each stretch and look at both sides of it, as long as it lies too far off
  const open: [number, number][] = [[0, count - 1]]
  for (let stretch = open.pop(); stretch; stretch = open.pop()) {
    const [from, to] = stretch
    const farthestOf = (first: number, last: number) => {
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
    }
    const margin = to - from > LONG_STRETCH ? (to - from) >> 2 : 1
    let farthest = farthestOf(from + margin, to - margin)
    if (farthest < 0 && margin > 1) farthest = farthestOf(from + 1, to - 1)
    if (farthest < 0) continue
    kept[farthest] = 1
    open.push([from, farthest], [farthest, to])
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
