// Regions put together from loose rings.
import { pointsBox } from '../box'
import { BoxGrid } from '../box-grid'
import type { Point } from '../point'
import { ringContains, ringSignedArea } from '../ring'
import { ringInnerPoint } from '../ring-inner-point'

/** Rings that enclose less than this, in square document units, are traces of rounding. */
const LEAST_AREA = 1e-3

export type Nested<Ring> = Ring & { holes: Ring[] }

/**
 * Rings that run clockwise on screen bound regions, the others are holes in the smallest region round them. Whatever
 * lies inside a hole is smaller than the hole.
 */
export function ringsNested<Ring extends { points: Point[] }>(rings: readonly Ring[]): Nested<Ring>[] {
  const areas = rings.map(({ points }) => ringSignedArea(points))
  const largestFirst = [...areas.keys()]
    .filter((i) => areas[i] > LEAST_AREA)
    .sort((i, j) => areas[j] - areas[i])
  const regions = largestFirst.map((i): Nested<Ring> => ({ ...rings[i], holes: [] }))
  if (!areas.some((area) => area <= -LEAST_AREA)) return regions
  const boxes = BoxGrid.of(regions.map(({ points }) => pointsBox(points)))
  rings.forEach((hole, i) => {
    if (areas[i] > -LEAST_AREA) return
    const place = ringInnerPoint(hole.points)
    const around = boxes.meeting({ minX: place.x, minY: place.y, maxX: place.x, maxY: place.y })
    const parent = around.findLast(
      (region) => areas[largestFirst[region]] > -areas[i] && ringContains(regions[region].points, place),
    )
    if (parent !== undefined) regions[parent].holes.push(hole)
  })
  return regions
}
