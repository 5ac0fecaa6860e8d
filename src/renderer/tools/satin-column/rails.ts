import { railRunsBack } from '../../../shared/document/satin-column'
import { addCurveSegment, curveSteps } from '../../../shared/geometry/curved-outline'
import { type Point, pointDistance } from '../../../shared/geometry/point'
import { clickedPath, isCornerClick, type ToolClick } from '../../tool-kit/clicked-path'

interface Rails {
  railA: Point[]
  railB: Point[]
}

/**
 * The two rails of a column as they are sewn, both running the same way. Rails of as many clicks are laid in step, so
 * that point i of one faces point i of the other; rails of unequal clicks are smoothed each by itself.
 */
export function satinRails(a: readonly ToolClick[], b: readonly ToolClick[]): Rails {
  const isCurved = [...a, ...b].some(({ curved }) => curved)
  const places = (rail: readonly ToolClick[]) => rail.map(({ p }) => p)
  const facing = railRunsBack(places(a), places(b)) ? b.toReversed() : b
  if (!isCurved || a.length !== b.length) return { railA: clickedPath(a), railB: clickedPath(facing) }

  const steps = a.slice(1).map((_, i) => {
    const isCorner = (clicks: readonly ToolClick[]) =>
      isCornerClick(clicks, i) && isCornerClick(clicks, i + 1)
    if (isCorner(a) && isCorner(facing)) return 1
    return Math.max(...[a, facing].map((rail) => curveSteps(pointDistance(rail[i].p, rail[i + 1].p))))
  })
  return { railA: railInSteps(a, steps), railB: railInSteps(facing, steps) }
}

function railInSteps(clicks: readonly ToolClick[], steps: readonly number[]): Point[] {
  const nodes = clicks.map(({ p }) => p)
  const corners = clicks.map((_, i) => isCornerClick(clicks, i))
  const rail: Point[] = []
  steps.forEach((count, i) => {
    addCurveSegment(rail, nodes, corners, i, count)
  })
  return [...rail, nodes.at(-1)!]
}
