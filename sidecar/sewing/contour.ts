// The contours of an object as lines to sew along: closed, with the object on their right, begun at a wanted place.
import type { SewnOutline } from '../../src/shared/geometry/corners/shaped-outline'
import { type Point, pointDistance } from '../../src/shared/geometry/point'
import { polylineNearest } from '../../src/shared/geometry/polyline'
import { ringIsClockwise } from '../../src/shared/geometry/ring'
import type { Line, LineCorner } from './body'

export type Contour = Pick<Line, 'points' | 'closed' | 'corners'>

/** Nearer to a point of the contour than this, a line begins in the point itself. In document units. */
const SAME_PLACE = 0.5

/** The corners of an outline that a band has to turn: arcs need none, both cuts of a bevel turn by half. */
export function lineCorners({ corners }: SewnOutline): LineCorner[] {
  return corners.flatMap(({ first, last, turn, settings }) => {
    if (first === last) return [{ index: first, turn, settings }]
    if (settings.shape === 'round') return []
    return [
      { index: first, turn: turn / 2, settings },
      { index: last, turn: turn / 2, settings },
    ]
  })
}

/**
 * @param hole a hole is walked the other way round, so that the object is on the right there too
 * @param start where the line begins: at the nearest place of the contour. Absent is the middle of its longest side
 */
export function contourFrom(
  ring: readonly Point[],
  corners: readonly LineCorner[],
  hole: boolean,
  start?: Point,
): Contour {
  const backwards = ringIsClockwise(ring) === hole
  const points = backwards ? [...ring].reverse() : ring
  const count = points.length
  const place = polylineNearest(points, start ?? longestSideMiddle(points), true)!
  const after = (place.index + 1) % count

  // The place is a point of the ring, or a new one between two.
  let first = place.index
  let added = false
  if (pointDistance(place.point, points[after]) < SAME_PLACE) first = after
  else if (pointDistance(place.point, points[place.index]) >= SAME_PLACE) {
    first = after
    added = true
  }
  const turned = [...points.slice(first), ...points.slice(0, first)]
  return {
    points: added ? [place.point, ...turned] : turned,
    closed: true,
    corners: corners
      .map((corner) => {
        const index = ((backwards ? count - 1 - corner.index : corner.index) - first + count) % count
        return { ...corner, index: added ? index + 1 : index }
      })
      .filter(({ index }) => index > 0)
      .sort((a, b) => a.index - b.index),
  }
}

function longestSideMiddle(points: readonly Point[]): Point {
  let longest = -1
  let middle = points[0]
  points.forEach((point, i) => {
    const next = points[(i + 1) % points.length]
    const length = pointDistance(point, next)
    if (length <= longest + 1e-6) return
    longest = length
    middle = { x: (point.x + next.x) / 2, y: (point.y + next.y) / 2 }
  })
  return middle
}
