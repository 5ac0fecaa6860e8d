// The line that clicks of a rail or of a block's side describe: straight from click to click, or smooth through the
// curved ones.
import { smoothCurvedOutline } from '../../shared/geometry/curved-outline'
import type { Point } from '../../shared/geometry/point'
import { type Vector, vectorSum } from '../../shared/geometry/vector'

/** A click of a tool that lays straight and curved nodes side by side. */
export interface ToolClick {
  readonly p: Point
  readonly curved: boolean
}

export const clicksMoved = (clicks: readonly ToolClick[], by: Vector): ToolClick[] =>
  clicks.map(({ p, curved }) => ({ p: vectorSum(p, by), curved }))

/** Both ends are corners, and so is every click that is not curved. */
export const isCornerClick = (clicks: readonly ToolClick[], i: number): boolean =>
  i === 0 || i === clicks.length - 1 || !clicks[i].curved

export function clickedPath(clicks: readonly ToolClick[]): Point[] {
  const points = clicks.map(({ p }) => p)
  if (points.length < 3 || !clicks.some(({ curved }) => curved)) return points
  const corners = points.flatMap((_, i) => (isCornerClick(clicks, i) ? [i] : []))
  return smoothCurvedOutline(points, false, corners, true)
}
