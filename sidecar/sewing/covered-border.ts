// A border under objects that are sewn later: where they cover it, a plain run leads on to its next visible stretch.
import { boxExpanded, boxRing, pointsBox } from '../../src/shared/geometry/box'
import { pointMiddle } from '../../src/shared/geometry/point'
import { regionContains } from '../../src/shared/geometry/regions/region'
import { coveredParts, type Occluder } from '../../src/shared/outlines/areas/occlusion'
import { RUNNING_STITCH } from './run-stitches'
import type { SewnBorder } from './sewn-object'

/** Fewer needle points than this stay as they are. */
const SHORT_STRETCH = 4

/** Undefined when nothing of the border is left to see. */
export function borderUncovered(
  { needles, breaks }: SewnBorder,
  occluders: readonly Occluder[],
): SewnBorder | undefined {
  const points = Array.from({ length: needles.length / 2 }, (_, i) => ({
    x: needles[i * 2],
    y: needles[i * 2 + 1],
  }))
  const ground = { points: boxRing(boxExpanded(pointsBox(points)!, 1)), holes: [] }
  const cover = coveredParts([ground], occluders)
  if (cover.length === 0) return { needles, breaks }

  // A needle point is covered when the middles of both its stitches are: the edge of a band may lie on that of the cover.
  const middles = points.slice(1).map((point, i) => {
    const middle = pointMiddle(points[i], point)
    return cover.some((part) => regionContains(part, middle))
  })
  const covered = points.map((_, i) => (middles[i - 1] ?? middles[i]) && (middles[i] ?? middles[i - 1]))
  const kept: number[] = []
  const keptBreaks: number[] = []
  ;[0, ...breaks].forEach((from, run) => {
    const to = breaks[run] ?? points.length
    if (!covered.includes(false) || covered.slice(from, to).every(Boolean)) return
    if (kept.length > 0) keptBreaks.push(kept.length / 2)
    for (let i = from; i < to; ) {
      let end = i
      while (end < to && covered[end] === covered[i]) end++
      const hidden = covered[i] && end - i >= SHORT_STRETCH
      for (let k = i; k < end; k++) {
        const { x, y } = points[k]
        const way = Math.hypot(x - kept[kept.length - 2], y - kept[kept.length - 1])
        // Every other needle point of a band lies on the same side.
        if (!hidden || k === i || k === end - 1 || ((k - i) % 2 === 0 && way >= RUNNING_STITCH))
          kept.push(x, y)
      }
      i = end
    }
  })
  return kept.length > 0 ? { needles: Float64Array.from(kept), breaks: keptBreaks } : undefined
}
