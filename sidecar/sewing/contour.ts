// The contours of a block as lines to sew along: closed, with the object on their right, begun at a wanted place.
import { type Point, pointDistance } from '../../src/shared/geometry/point'
import {
  polylineAt,
  polylineLength,
  polylineNearest,
  polylinePart,
  polylineStations,
} from '../../src/shared/geometry/polyline'
import { ringIsClockwise, ringLength } from '../../src/shared/geometry/ring'
import { edgesAsShapes } from '../../src/shared/outlines/corners/edge-shapes'
import { holesAsShapes, type SewnOutline } from '../../src/shared/outlines/corners/shaped-outline'
import type { SewnRecord } from '../../src/shared/stitches/sewn-record'
import type { Line, LineCorner } from './body'

/** A closed contour; the object lies to the right of a walk along it on screen. */
export interface Contour {
  points: readonly Point[]
  /** In the order of the points. */
  corners: readonly LineCorner[]
  /** Its corner settings have changed it. */
  shaped: boolean
  reducedToMm: number | null
}

/** How a contour runs. */
type Course = Pick<Contour, 'points' | 'corners'>

/** Nearer to a point of the contour than this, a line begins in the point itself. In document units. */
const SAME_PLACE = 0.5

/** The corners that a band has to turn: arcs need no turning, both cuts of a bevel turn by half. */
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

/** The outline of a block, its corners shaped by `outlineOf`. */
export const outerContour = (shape: SewnRecord, outlineOf: (shape: SewnRecord) => SewnOutline): Contour =>
  walked(outlineOf(shape), true)

/** The holes, each shaped as if it were an outline. */
export const holeContours = (shape: SewnRecord, outlineOf: (shape: SewnRecord) => SewnOutline): Contour[] =>
  walkedHoles(holesAsShapes(shape), outlineOf)

const walkedHoles = (holes: readonly SewnRecord[], outlineOf: (shape: SewnRecord) => SewnOutline) =>
  holes.flatMap((hole) => {
    const outline = outlineOf(hole)
    return outline.points.length < 3 ? [] : [walked(outline, false)]
  })

/** What a line along the edges of a block follows: the outline leads round a hole that is open there, and may fall into parts. */
export function edgeContours(
  shape: SewnRecord,
  outlineOf: (shape: SewnRecord) => SewnOutline,
): { outlines: Contour[]; holes: Contour[] } {
  const { outlines, holes } = edgesAsShapes(shape)
  const drawn = outlines.map((outline) => outerContour(outline, outlineOf))
  // What is left between two holes may be a speck.
  const roomy = drawn.filter(hasRoomRound)
  return { outlines: roomy.length > 0 ? roomy : drawn.slice(0, 1), holes: walkedHoles(holes, outlineOf) }
}

/** The thread beside a hole closes it when its edge is shorter than this: a border there would only heap up needle points. */
const SHORTEST_EDGE = 15

export const hasRoomRound = ({ points }: Contour): boolean => ringLength(points) >= SHORTEST_EDGE

function walked(outline: SewnOutline, clockwise: boolean): Contour {
  const { points, reducedToMm } = outline
  const corners = lineCorners(outline)
  const shaped = outline.corners.some(({ first, last }) => first !== last)
  if (ringIsClockwise(points) === clockwise) return { points, corners, shaped, reducedToMm }
  const last = points.length - 1
  return {
    points: [...points].reverse(),
    corners: corners.map((corner) => ({ ...corner, index: last - corner.index })).reverse(),
    shaped,
    reducedToMm,
  }
}

/** The contour as a line that begins where it comes nearest to a point. */
export function lineFrom(
  { points, corners }: Course,
  start: Point,
): Pick<Line, 'points' | 'closed' | 'corners'> {
  const count = points.length
  const place = polylineNearest(points, start, true)!
  const after = (place.index + 1) % count

  // The place is a point of the contour, or a new one between two.
  const atAfter = pointDistance(place.point, points[after]) < SAME_PLACE
  const atBefore = !atAfter && pointDistance(place.point, points[place.index]) < SAME_PLACE
  const added = !atAfter && !atBefore
  const first = atBefore ? place.index : after
  const turned = [...points.slice(first), ...points.slice(0, first)]
  return {
    points: added ? [place.point, ...turned] : turned,
    closed: true,
    corners: corners
      .map((corner) => ({ ...corner, index: ((corner.index - first + count) % count) + (added ? 1 : 0) }))
      .filter(({ index }) => index > 0)
      .sort((a, b) => a.index - b.index),
  }
}

/** A good place for both ends of a closed band to meet: near a point, but `clear` of the corners if there is room. */
export function seamNear({ points, corners }: Contour, near: Point, clear: number): Point {
  const closed = [...points, points[0]]
  const stations = polylineStations(closed)
  const length = stations[points.length]
  const place = polylineNearest(closed, near)!
  if (corners.length === 0) return place.point
  const wanted = stations[place.index] + pointDistance(closed[place.index], place.point)
  const cuts = corners.map(({ index }) => stations[index])
  const before = cuts.findLast((cut) => cut <= wanted) ?? cuts[cuts.length - 1] - length
  const after = cuts.find((cut) => cut > wanted) ?? cuts[0] + length
  const margin = Math.min(clear, (after - before) / 2)
  const moved = Math.min(after - margin, Math.max(before + margin, wanted))
  return polylineAt(closed, (moved + length) % length)
}

/** The shorter way along a contour, from its place nearest to one point to its place nearest to another. */
export function wayAlong(contour: Course, from: Point, to: Point): Point[] {
  const { points } = lineFrom(contour, from)
  const closed = [...points, points[0]]
  const length = polylineLength(closed)
  const place = polylineNearest(closed, to)!
  const end = polylineStations(closed)[place.index] + pointDistance(closed[place.index], place.point)
  return end <= length / 2 ? polylinePart(closed, 0, end) : polylinePart(closed, end, length).reverse()
}
