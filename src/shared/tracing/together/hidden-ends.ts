// Fine lines end where others hide them. Sewn whole, each would have to lie beneath, and the thread would be changed once more.
import { pointsBox } from '../../geometry/box'
import { BoxGrid } from '../../geometry/box-grid'
import { polylineLength } from '../../geometry/polyline'
import { ringRegions } from '../../geometry/regions/region-operations'
import { once } from '../../remembered'
import { lineSeen } from '../drawings/flattened'
import type { PlannedObject, PlannedRegion } from '../regions/region-objects'

/** In document units. Of a shorter line nothing might be left, though most of it is seen. */
const SHORT = 40

/** The regions in sewing order, without the stretches of their lines that lie beneath areas of another colour. */
export function hiddenEndsCut(regions: readonly PlannedRegion[]): readonly PlannedRegion[] {
  const laid = regions.flatMap(({ objects }) => objects)
  if (!laid.some(({ sewn }) => sewn.role === 'outline')) return regions
  const boxes = laid.map(({ sewn }) => pointsBox(sewn.outline))
  const covers = BoxGrid.of(boxes.map((box, at) => (laid[at].sewn.role === 'outline' ? null : box)))
  const areas = laid.map(({ sewn }) => once(() => ringRegions(sewn.outline, sewn.holes)))
  const seenOf = (object: PlannedObject, at: number): PlannedObject[] => {
    const box = boxes[at]
    if (object.sewn.role !== 'outline' || !box) return [object]
    const { color, points = [] } = object.entry
    const over = covers.meeting(box).filter((other) => other > at && laid[other].entry.color !== color)
    const line = { role: 'outline' as const, hex: color, points: [...points], open: true as const }
    const seen = lineSeen(
      line,
      over.flatMap((other) => areas[other]()),
    )
    if (seen[0] === line || (!seen.length && polylineLength(points) < SHORT)) return [object]
    return seen.map((stretch) => ({
      entry: { ...object.entry, points: stretch.points },
      sewn: { ...object.sewn, outline: stretch.points },
    }))
  }
  let at = 0
  return regions.map(({ objects, whole }) => ({
    objects: objects.flatMap((object) => seenOf(object, at++)),
    whole,
  }))
}
