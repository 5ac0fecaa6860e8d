// Of areas that were cut out to lie side by side, any may have been drawn first. In thread the broad one comes first: its rows would
// eat into what was sewn in its holes before.
import { pointsBox } from '../../geometry/box'
import { BoxGrid } from '../../geometry/box-grid'
import type { Point } from '../../geometry/point'
import { regionsDifference, ringRegions } from '../../geometry/regions/region-operations'
import { ringArea, ringContains } from '../../geometry/ring'
import { ringInnerPoint } from '../../geometry/ring-inner-point'
import { areaOf } from '../../overlap/thread-areas'
import type { TracedRegion } from '../traced/traced-picture'

/** So much of what fills a hole may lie beneath its edge. */
const BENEATH = 0.1

/** The shapes, the lowest first, with what fills a hole after the area round it. An outline surrounds more than it covers, and stays on top. */
export function holesFilledLast(shapes: readonly TracedRegion[]): readonly TracedRegion[] {
  const grid = BoxGrid.of(shapes.map(({ points }) => pointsBox(points)))
  const filling = (hole: readonly Point[]): TracedRegion[] => {
    const near = grid.meeting(pointsBox(hole)!).map((at) => shapes[at])
    // A line may go on beyond the hole, and belongs on what it was drawn on.
    const hasLine = near.some(
      ({ role, points }) => role === 'outline' && points.some((point) => ringContains(hole, point)),
    )
    return hasLine ? [] : near.filter((shape) => fills(shape, hole))
  }
  return shapes.reduce((order, area) => {
    const { points, holes = [] } = area
    const surrounded = holes.reduce((sum, hole) => sum + ringArea(hole), 0)
    if (!surrounded || 2 * surrounded > ringArea(points)) return order
    const within = new Set(holes.flatMap(filling))
    const turn = order.indexOf(area)
    const before = order.slice(0, turn)
    return [
      ...before.filter((shape) => !within.has(shape)),
      area,
      ...before.filter((shape) => within.has(shape)),
      ...order.slice(turn + 1),
    ]
  }, shapes)
}

function fills({ role, points, holes }: TracedRegion, hole: readonly Point[]): boolean {
  if (role !== 'fill' || !ringContains(hole, ringInnerPoint(points, holes))) return false
  const shape = ringRegions(points, holes)
  return areaOf(regionsDifference(shape, ringRegions(hole))) < BENEATH * areaOf(shape)
}
