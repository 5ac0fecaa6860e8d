// A small star with a dark rim is often drawn as two, one on the other. In thread nothing is left of the lower one but its corners.
import { boxContainsBox, boxDiagonal, boxExpanded, pointsBox } from '../../geometry/box'
import { BoxGrid } from '../../geometry/box-grid'
import { polylineNearest } from '../../geometry/polyline'
import { looksAlike } from '../drawings/fine-detail'
import type { PlannedRegion } from '../regions/region-objects'

// Lengths are document units.
/** Round larger areas a rim is seen. */
const LARGEST = 40
/** The thread of what lies on it reaches over a narrower one. */
const NARROW = 3

/** `regions` are in sewing order. What another one covers but for a narrow rim round it isn't sewn. */
export function withoutBuriedRims(regions: readonly PlannedRegion[]): readonly PlannedRegion[] {
  const areas = regions.map(({ objects }) => {
    const [only] = objects
    if (objects.length !== 1 || only.sewn.role !== 'fill' || only.sewn.holes?.length) return null
    const { outline } = only.sewn
    const box = pointsBox(outline)
    return box && boxDiagonal(box) < LARGEST ? { box, outline, colour: only.entry.color } : null
  })
  const grid = BoxGrid.of(areas.map((area) => area && boxExpanded(area.box, NARROW)))
  const isBuried = (own: number) => {
    const area = areas[own]
    if (!area) return false
    return grid.meeting(area.box).some((upper) => {
      const cover = upper > own ? areas[upper] : null
      if (!cover || !boxContainsBox(area.box, cover.box) || looksAlike(area.colour, cover.colour))
        return false
      return area.outline.every((point) => polylineNearest(cover.outline, point, true)!.distance < NARROW)
    })
  }
  return regions.map((region, i) => (isBuried(i) ? { ...region, objects: [] } : region))
}
