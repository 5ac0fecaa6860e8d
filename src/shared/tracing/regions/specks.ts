import { SHORTEST_STITCH_MM } from '../../document/settings/stitch-lengths'
import { pointDistance } from '../../geometry/point'
import { UNITS_PER_MM } from '../../geometry/units'
import type { PlannedObject, PlannedRegion } from './region-objects'

/** Without the lines round specks: all of such a line lies within a stitch of its beginning, and there is nothing to sew. */
export const withoutSpecks = (regions: readonly PlannedRegion[]): readonly PlannedRegion[] =>
  regions.map((region) =>
    region.objects.some(isSpeck)
      ? { ...region, objects: region.objects.filter((object) => !isSpeck(object)) }
      : region,
  )

function isSpeck({ entry: { type, points = [] } }: PlannedObject): boolean {
  const [first] = points
  return (
    type === 'runningPattern' &&
    pointDistance(points.at(-1)!, first) < 1 &&
    points.every((point) => pointDistance(point, first) < SHORTEST_STITCH_MM * UNITS_PER_MM)
  )
}
