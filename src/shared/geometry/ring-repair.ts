import { BoxGrid } from './box-grid'
import { type Point, pointIsFinite, pointsAreEqual } from './point'
import { segmentCrossing } from './segment'

/** The ring without points that are nowhere, repeats and a closing point; empty when fewer than 3 remain. */
export function ringCleaned(ring: readonly Point[]): Point[] {
  const kept: Point[] = []
  for (const point of ring) {
    if (!pointIsFinite(point)) continue
    if (kept.length === 0 || !pointsAreEqual(kept[kept.length - 1], point)) kept.push(point)
  }
  while (kept.length > 1 && pointsAreEqual(kept[0], kept[kept.length - 1])) kept.pop()
  return kept.length < 3 ? [] : kept
}

/** Whether two edges of the ring that are not neighbours cross or touch. */
export function ringCrossesItself(ring: readonly Point[]): boolean {
  const count = ring.length
  const bounds = new Float64Array(count * 4)
  for (let i = 0; i < count; i++) {
    const a = ring[i]
    const b = ring[(i + 1) % count]
    bounds[i * 4] = Math.min(a.x, b.x)
    bounds[i * 4 + 1] = Math.min(a.y, b.y)
    bounds[i * 4 + 2] = Math.max(a.x, b.x)
    bounds[i * 4 + 3] = Math.max(a.y, b.y)
  }
  const edges = new BoxGrid(bounds)
  let crossed = false
  for (let i = 0; i < count && !crossed; i++) {
    const at = i * 4
    edges.eachMeeting(bounds[at], bounds[at + 1], bounds[at + 2], bounds[at + 3], (j) => {
      const apart = (j - i + count) % count
      if (crossed || j <= i || apart === 1 || apart === count - 1) return
      crossed = segmentCrossing(ring[i], ring[(i + 1) % count], ring[j], ring[(j + 1) % count]) !== null
    })
  }
  return crossed
}
