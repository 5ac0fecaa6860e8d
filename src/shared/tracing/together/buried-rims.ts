// A small star with a dark rim is often drawn as two, one on the other. In thread nothing is left of the lower one but its corners.
import { boxDiagonal, boxExpanded, pointsBox } from '../../geometry/box'
import { BoxGrid } from '../../geometry/box-grid'
import { polylineNearest } from '../../geometry/polyline'
import type { PlannedRegion } from '../regions/region-objects'

// Lengths are document units.
/** Round larger areas a rim is seen. */
const LARGEST = 40
/** The thread of what lies on it reaches over a narrower one. */
const NARROW = 3

/** `regions` are in sewing order. What another one covers but for a narrow rim isn't sewn. */
export function withoutBuriedRims(regions: readonly PlannedRegion[]): readonly PlannedRegion[] {
  const areas = regions.map(({ objects }) => {
    const [{ sewn } = { sewn: null }] = objects
    const isPlain = objects.length === 1 && sewn?.role === 'fill' && !sewn.holes?.length
    const box = isPlain ? pointsBox(sewn.outline) : null
    return box && boxDiagonal(box) < LARGEST ? { box, outline: sewn!.outline } : null
  })
  const grid = BoxGrid.of(areas.map((area) => area && boxExpanded(area.box, NARROW)))
  const isBuried = (own: number) => {
    const area = areas[own]
    if (!area) return false
    return grid.meeting(area.box).some((upper) => {
      const cover = upper > own && areas[upper]?.outline
      const isNear = (point: (typeof area.outline)[number]) =>
        cover && polylineNearest(cover, point, true)!.distance < NARROW
      return cover && area.outline.every(isNear)
    })
  }
  return regions.map((region, i) => (isBuried(i) ? { ...region, objects: [] } : region))
}
