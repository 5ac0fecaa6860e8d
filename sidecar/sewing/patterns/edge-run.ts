import { polylineNearest } from '../../../src/shared/geometry/polyline'
import type { Body } from '../body'
import { ringPoints } from '../flat-region'
import { innerLines } from '../inner-run'
import { runningPoints } from '../lines/running'
import { HIDDEN_STITCH } from '../run-stitches'

/** A run beneath the ends of rows that meet the edge at any angle: it closes the steps between them. */
export function sewEdgeRun({ region, thread, ground }: Body, inset: number): void {
  for (const line of innerLines(region, inset)) {
    const points = ringPoints(line)
    const start = thread.count > 0 ? polylineNearest(points, thread, true)!.index : 0
    const run = runningPoints([...points.slice(start), ...points.slice(0, start)], true, HIDDEN_STITCH)
    ground.runTo(thread, run[0].x, run[0].y)
    for (const { x, y } of run) thread.to(x, y)
  }
}
