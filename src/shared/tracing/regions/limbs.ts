// An area with arms or rays all round, as a sun or a palm, has no direction in which its rows are long enough. Its arms are sewn
// apart, each in a direction of its own.
import { ringSimplified } from '../../geometry/polyline-simplified'
import { regionsGrown } from '../../geometry/regions/offset'
import { type Region, regionArea, regionRings } from '../../geometry/regions/region'
import { regionsDifference, regionsIntersection, ringRegions } from '../../geometry/regions/region-operations'
import type { PlannedObject } from './region-objects'
import { hasNoRows } from './suggested-sewing'

// Lengths are document units.
/** What is broader is the body. The first width is taken at which all parts have long rows or hold a satin. */
const BODY_WIDTHS = [40, 55, 30, 75, 100]
/** Smaller ones stay with the body: they are its corners. In square document units. */
const SMALLEST_LIMB = 150
/** A limb reaches so far over the body that no cloth shows between them. */
const OVERLAP = 4
const NODES_WITHIN = 0.3

/** The limbs, then the body, which hides the ways between them; null for an area that is sewn better as one. */
export function limbsApart(whole: PlannedObject): PlannedObject[] | null {
  const { outline, holes = [] } = whole.sewn
  if (!hasNoRows(outline, holes)) return null
  const own = ringRegions(outline, holes)
  for (const width of BODY_WIDTHS) {
    const broad = regionsGrown(regionsGrown(own, -width / 2), width / 2)
    const limbs = regionsDifference(own, broad).filter((region) => regionArea(region) >= SMALLEST_LIMB)
    if (!limbs.length) continue
    const bodies = regionsDifference(own, limbs).filter((region) => regionArea(region) >= SMALLEST_LIMB)
    // It may reach the tip of another one, too, which is sewn with that.
    const reaching = limbs
      .flatMap((limb) => regionsIntersection(regionsGrown([limb], OVERLAP), own))
      .filter((region) => regionArea(region) >= SMALLEST_LIMB)
    const parts = [...reaching, ...bodies].map((region) => partOf(whole, region))
    if (parts.length > 1 && !parts.some(({ sewn }) => hasNoRows(sewn.outline, sewn.holes))) return parts
  }
  return null
}

/** What is left of an area, or a piece of it, as an object of its own. */
export function partOf(
  { entry: { color }, sewn: { sewType } }: PlannedObject,
  region: Region,
): PlannedObject {
  // No design takes a hole that is hardly more than a line.
  const [points, ...holes] = regionRings(region)
    .map((ring) => ringSimplified(ring, NODES_WITHIN))
    .filter(({ length }) => length > 2)
  return {
    entry: { type: 'straightBlock', color, points, holes, closed: true },
    sewn: { role: 'fill', outline: points, holes, sewType },
  }
}
