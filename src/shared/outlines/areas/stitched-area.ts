import type { Immutable } from '../../document/immutable'
import type { Shape } from '../../document/shape'
import { smoothCurvedOutline } from '../../geometry/curved-outline'
import { fitOutline } from '../../geometry/fit-outline'
import type { Point } from '../../geometry/point'
import { lineStroked, regionsGrown } from '../../geometry/regions/offset'
import type { Region } from '../../geometry/regions/region'
import { ringRegions } from '../../geometry/regions/region-operations'
import { THREAD_WIDTH_BODY } from '../../threads/thread-width'

/** Between two rows lies no more bare cloth, to either side, in document units. */
const BESIDE_ROW = 5

/**
 * The area that stitches from a machine file cover, without its holes. Its edge is as smooth as the one that they were sewn in: the
 * ends of the rows are teeth, between which a border would run to and fro. Where the needle only moves, nothing lies.
 */
export function stitchedArea({
  points,
  stitchBreaks = [],
}: Immutable<Pick<Shape, 'points' | 'stitchBreaks'>>): Region[] {
  const starts = [0, ...stitchBreaks.map(({ index }) => index)]
  const runs = starts.map((from, i) => points.slice(from, starts[i + 1]))
  const thread = runs.flatMap((run) => lineStroked(run, THREAD_WIDTH_BODY))
  const closed = regionsGrown(regionsGrown(thread, BESIDE_ROW), -BESIDE_ROW)
  return closed.flatMap(({ points: edge }) => ringRegions(smoothEdge(edge)))
}

function smoothEdge(edge: readonly Point[]): readonly Point[] {
  const { points, corners } = fitOutline(edge)
  return points.length >= 3 ? smoothCurvedOutline(points, true, corners, true) : edge
}
