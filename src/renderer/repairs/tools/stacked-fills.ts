import type { Shape } from '../../../shared/document/shape'
import { boxesMeet, pointsBox } from '../../../shared/geometry/box'
import { regionArea } from '../../../shared/geometry/regions/region'
import { regionsIntersection, ringRegions } from '../../../shared/geometry/regions/region-operations'
import { sewnHoles, sewnOutline } from '../../../shared/outlines/shape-outline'

/** Two areas lie on each other when they share so much of what both cover. */
const STACKED_SHARE = 0.9

/** How many pairs of areas are the same place sewn twice. */
export function stackedPairs(shapes: readonly Shape[]): number {
  const areas = shapes
    .map((shape) => {
      const regions = ringRegions(sewnOutline(shape), sewnHoles(shape))
      return { regions, box: pointsBox(shape.points), area: sum(regions.map(regionArea)) }
    })
    .filter(({ area }) => area > 0)
    .sort((a, b) => a.area - b.area)
  let pairs = 0
  areas.forEach((one, i) => {
    for (const other of areas.slice(i + 1)) {
      if (one.area < STACKED_SHARE * other.area) break
      if (!boxesMeet(one.box!, other.box!)) continue
      const shared = sum(regionsIntersection(one.regions, other.regions).map(regionArea))
      if (shared >= STACKED_SHARE * (one.area + other.area - shared)) pairs++
    }
  })
  return pairs
}

const sum = (values: readonly number[]) => values.reduce((total, value) => total + value, 0)
