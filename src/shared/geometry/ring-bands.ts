import type { Point } from './point'
import { segmentDistance } from './segment'

/** About so many edges lie in a band. */
const EDGES = 4

/** Answers for very many places where they lie to a ring: it looks only at the edges at their height. */
export class RingBands {
  private readonly top: number
  private readonly height: number
  private readonly bands: (readonly [Point, Point])[][]

  /** @param reach the farthest from the ring that is ever asked for */
  constructor(
    ring: readonly Point[],
    private readonly reach: number,
  ) {
    const heights = ring.map(({ y }) => y)
    this.top = heights.reduce((a, b) => Math.min(a, b), Infinity) - reach
    const all = heights.reduce((a, b) => Math.max(a, b), -Infinity) + reach - this.top
    const count = Math.max(1, Math.min(Math.ceil(ring.length / EDGES), Math.floor(all / (2 * reach || 1))))
    this.height = all / count || 1
    this.bands = Array.from({ length: count + 1 }, () => [])
    let from = ring[ring.length - 1]
    for (const to of ring) {
      const last = this.bandAt(Math.max(from.y, to.y) + reach)
      for (let band = this.bandAt(Math.min(from.y, to.y) - reach); band <= last; band++)
        this.bands[band].push([from, to])
      from = to
    }
  }

  private readonly bandAt = (y: number): number => Math.floor((y - this.top) / this.height)

  /** As `ringContains` answers it. */
  contains({ x, y }: Point): boolean {
    let winding = 0
    for (const [a, b] of this.bands[this.bandAt(y)] ?? []) {
      if (a.y <= y === b.y <= y) continue
      const side = (b.x - a.x) * (y - a.y) - (x - a.x) * (b.y - a.y)
      if (a.y <= y) {
        if (side > 0) winding++
      } else if (side < 0) winding--
    }
    return winding !== 0
  }

  /** Whether the ring lies within reach of the place. */
  isNear(point: Point): boolean {
    const { reach } = this
    const { x, y } = point
    for (const [a, b] of this.bands[this.bandAt(y)] ?? []) {
      if ((a.x > x + reach && b.x > x + reach) || (a.x < x - reach && b.x < x - reach)) continue
      if (segmentDistance(a, b, point) <= reach) return true
    }
    return false
  }
}
