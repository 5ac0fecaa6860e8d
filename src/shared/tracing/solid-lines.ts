// One run of thread looks dashed where it lies on another colour. The outlines of a drawing are sewn three times over, as a pen
// would draw them.
import { boxExpanded, boxHeight, boxWidth, pointsBox } from '../geometry/box'
import { BoxGrid } from '../geometry/box-grid'
import { polylineLength } from '../geometry/polyline'
import type { PlannedObject, PlannedRegion } from './region-objects'

// Lengths are document units.
/** Shorter lines are parts of letters, which would run together, and the needle would cut the cloth where they meet. */
const SHORTEST = 80
/** With more parts on a square centimetre round it, as in a small crest, there is thread enough. */
const MOST_PARTS = 4
const AROUND = 50
const SQUARE_CM = 100 ** 2

export function linesSolid(regions: readonly PlannedRegion[]): readonly PlannedRegion[] {
  const isLong = ({ sewn: { role, outline } }: PlannedObject) =>
    role === 'outline' && polylineLength(outline) >= SHORTEST
  const parts = regions.flatMap(({ objects }) => objects)
  if (!parts.some(isLong)) return regions
  const grid = BoxGrid.of(parts.map(({ sewn }) => pointsBox(sewn.outline)))
  const solid = (part: PlannedObject): PlannedObject => {
    const box = isLong(part) && pointsBox(part.sewn.outline)
    if (!box) return part
    const around = boxExpanded(box, AROUND)
    const most = (MOST_PARTS * boxWidth(around) * boxHeight(around)) / SQUARE_CM
    return grid.meeting(around).length <= most ? { ...part, sewn: { ...part.sewn, isSolid: true } } : part
  }
  return regions.map(({ objects, whole }) => ({ objects: objects.map(solid), whole }))
}
