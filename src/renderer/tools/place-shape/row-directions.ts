// In which direction straight rows make the cleanest edges.
import { degrees, lineAngleDifference } from '../../../shared/geometry/angle'
import { boxIsUpright, pointsBox } from '../../../shared/geometry/box'
import { convexHull, smallestRectangle } from '../../../shared/geometry/hull'
import { type Point, pointDistance } from '../../../shared/geometry/point'
import { ringArea } from '../../../shared/geometry/ring'

/** What is alike on both sides stays so where rows lie level or upright. */
export const DIRECTIONS = [0, 90, 45, 135, 30, 150, 60, 120, 15, 165, 75, 105]
/** An area that fills so much of its hull has no bend. */
const LEAST_SOLID = 0.95
/** The longer side of its rectangle is longer by so much, and of a compact one no longer. */
const LEAST_LONGER = 1.15
const MOST_COMPACT = 1.7
/** Rows that meet an edge at an angle between these end in steps, and beyond that are uneven up to another. */
const ALONG_DEG = 1
const STEPPED_DEG = 20
const ACROSS_DEG = 75
const UNEVEN = 0.2
/** Other rows have to leave so much less of the edges in steps. */
const CLEANER = 0.1

/**
 * Across the longer side of a compact area without bends, like a box: rows that turn would fan out from one of its
 * edges. Null where no side is longer, undefined for all other areas.
 */
export function straightSatinDirection(outline: readonly Point[]): number | null | undefined {
  const hull = convexHull(outline)
  const rectangle = smallestRectangle(hull)
  if (!rectangle || ringArea(outline) < LEAST_SOLID * ringArea(hull)) return undefined
  const { longSide, shortSide, angle } = rectangle
  if (longSide > MOST_COMPACT * shortSide) return undefined
  return longSide < LEAST_LONGER * shortSide ? null : Math.round(angle + 90) % 180
}

/**
 * Where rows lead along an edge at a slant it ends in steps: the first direction that others are hardly better than. Null is the
 * usual one, undefined where none is possible.
 * @param rings the outline and the holes
 * @param isCovered whether a border hides the edge of one of them
 */
export function cleanDirection(
  rings: readonly (readonly Point[])[],
  isCovered: (ring: number) => boolean,
  isPossible: (direction: number | null) => boolean,
): number | null | undefined {
  const box = pointsBox(rings[0])
  const rectangle = smallestRectangle(convexHull(rings[0]))
  const own = rectangle ? [rectangle.angle, rectangle.angle + 90].map((angle) => Math.round(angle) % 180) : []
  let least = Infinity
  let cleanest: number | null | undefined
  for (const direction of [null, ...DIRECTIONS, ...own]) {
    if (least <= CLEANER) break
    const stepped = steppedShare(rings, isCovered, direction ?? (box && boxIsUpright(box) ? 90 : 0))
    if (stepped >= least - CLEANER || !isPossible(direction)) continue
    least = stepped
    cleanest = direction
  }
  return cleanest
}

/** How much of the edges lies at such a slant to the rows. What is neither along them nor across is a little uneven, too. */
function steppedShare(
  rings: readonly (readonly Point[])[],
  isCovered: (ring: number) => boolean,
  direction: number,
): number {
  let whole = 0
  let stepped = 0
  rings.forEach((ring, place) => {
    const isBare = !isCovered(place)
    ring.forEach((a, i) => {
      const b = ring[(i + 1) % ring.length]
      const length = pointDistance(a, b)
      const slant = lineAngleDifference(degrees(Math.atan2(b.y - a.y, b.x - a.x)), direction)
      whole += length
      if (!isBare) return
      if (slant > ALONG_DEG && slant < STEPPED_DEG) stepped += length
      else if (slant >= STEPPED_DEG && slant < ACROSS_DEG) stepped += UNEVEN * length
    })
  })
  return stepped / whole
}
