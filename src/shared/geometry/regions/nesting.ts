// Regions put together from loose rings.
import { pointsBox } from '../box'
import { BoxGrid } from '../box-grid'
import type { Point } from '../point'
import { ringContains, ringSignedArea } from '../ring'

/** Rings that enclose less than this, in square document units, are traces of rounding. */
const LEAST_AREA = 1e-3
/** How far inside a hole its parent is looked for, in document units: nearer to its edge than anything within it. */
const INSIDE_EDGE = 1e-4

export type Nested<Ring> = Ring & { holes: Ring[] }

/** Rings that run clockwise on screen bound regions, the others are holes in the smallest region round them. */
export function ringsNested<Ring extends { points: Point[] }>(rings: readonly Ring[]): Nested<Ring>[] {
  const areas = rings.map(({ points }) => ringSignedArea(points))
  const largestFirst = [...areas.keys()]
    .filter((i) => areas[i] > LEAST_AREA)
    .sort((i, j) => areas[j] - areas[i])
  const regions = largestFirst.map((i): Nested<Ring> => ({ ...rings[i], holes: [] }))
  const boxes = BoxGrid.of(regions.map(({ points }) => pointsBox(points)))
  rings.forEach((hole, i) => {
    if (areas[i] > -LEAST_AREA) return
    const place = placeInside(hole.points)
    const around = boxes.meeting({ minX: place.x, minY: place.y, maxX: place.x, maxY: place.y })
    const parent = around.findLast(
      (region) => areas[largestFirst[region]] > -areas[i] && ringContains(regions[region].points, place),
    )
    if (parent !== undefined) regions[parent].holes.push(hole)
  })
  return regions
}

/** A point just inside a hole, beside the middle of its longest edge. */
function placeInside(hole: readonly Point[]): Point {
  let longest = 0
  let place = hole[0]
  hole.forEach((from, i) => {
    const to = hole[(i + 1) % hole.length]
    const length = Math.hypot(to.x - from.x, to.y - from.y)
    if (length <= longest) return
    longest = length
    place = {
      x: (from.x + to.x) / 2 + ((to.y - from.y) / length) * INSIDE_EDGE,
      y: (from.y + to.y) / 2 - ((to.x - from.x) / length) * INSIDE_EDGE,
    }
  })
  return place
}
