import { flatPoints } from '../../../src/shared/geometry/flat-points'
import type { Point } from '../../../src/shared/geometry/point'
import { polylineNearest } from '../../../src/shared/geometry/polyline'
import type { Body } from '../body'
import { wayAlong } from '../contour'
import { type FlatRegion, type FlatRing, ringPoints } from '../flat-region'
import { innerLines } from '../inner-run'
import { runningPoints } from '../lines/running'
import { HIDDEN_STITCH } from '../run-stitches'
import { lessRough } from './less-rough'

/** Of a rough edge, teeth up to this depth are left out, in document units. */
const LEAST_SMOOTH = 4

/** The run needn't follow each tooth of a rough edge: it would fold over itself. */
function smoothRegion({ outlines, holes }: FlatRegion, inset: number): FlatRegion {
  const smooth = (ring: FlatRing) => {
    const points = ringPoints(ring)
    const smoothed = lessRough(points, Math.max(LEAST_SMOOTH, inset))
    return smoothed === points ? ring : flatPoints(smoothed)
  }
  return { outlines: outlines.map(smooth), holes: holes.map(smooth) }
}

/** An edge of nothing but thin spikes has no line within it. */
const edgeLines = ({ region }: Body, inset: number): Point[][] =>
  innerLines(smoothRegion(region, inset), inset)
    .map(ringPoints)
    .filter((line) => line.length > 2)

/** A run beneath the ends of rows that meet the edge at any angle: it closes the steps between them. */
export function sewEdgeRun(body: Body, inset: number): void {
  const { thread, ground } = body
  for (const points of edgeLines(body, inset)) {
    const start = thread.count > 0 ? polylineNearest(points, thread, true)!.index : 0
    const run = runningPoints([...points.slice(start), ...points.slice(0, start)], true, HIDDEN_STITCH)
    ground.runTo(thread, run[0].x, run[0].y)
    for (const { x, y } of run) thread.to(x, y)
  }
}

/** Where the rows are too far apart to hide a way, it leads along that run from one place at the edge to another. */
export function edgeGround(body: Body, inset: number): Pick<Body['ground'], 'runTo'> {
  const lines = edgeLines(body, inset)
  const isNear = (line: readonly Point[], place: Point) =>
    polylineNearest(line, place, true)!.distance < 2 * inset
  return {
    runTo(thread, x, y) {
      const to = { x, y }
      const line = lines.find((points) => isNear(points, thread) && isNear(points, to))
      if (line) {
        const way = wayAlong({ points: line, corners: [] }, thread, to)
        for (const place of runningPoints(way, false, HIDDEN_STITCH)) thread.to(place.x, place.y)
        thread.to(x, y)
      } else body.ground.runTo(thread, x, y)
    },
  }
}
