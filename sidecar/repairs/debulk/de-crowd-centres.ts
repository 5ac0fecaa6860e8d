import { columnRails } from '../../../src/shared/document/satin-column'
import type { Shape } from '../../../src/shared/document/shape'
import { isRegionShape } from '../../../src/shared/document/shape-types'
import { angleVector, vectorAngle } from '../../../src/shared/geometry/angle'
import { boxCentre, pointsBox } from '../../../src/shared/geometry/box'
import { pointList } from '../../../src/shared/geometry/flat-points'
import { type Point, pointDistance, pointMiddle } from '../../../src/shared/geometry/point'
import { polylinePart, polylineStations } from '../../../src/shared/geometry/polyline'
import { UNITS_PER_MM } from '../../../src/shared/geometry/units'
import { vectorBetween } from '../../../src/shared/geometry/vector'
import type { RepairChange } from '../../../src/shared/repairs/change'
import { isEditableLine } from '../../../src/shared/sewing/body-kind'
import { THREAD_WIDTH_BODY, THREAD_WIDTH_MM } from '../../../src/shared/threads/thread-width'
import { changedBy } from '../changed-shape'
import type { Repair } from '../repair'
import { applied, refused, say, told } from '../say'
import { sewnOnTrial } from '../sew-trial'

const RING_MM = 0.6
const COUNTED_MM = 0.5
const FEWEST_ENDS = 3
const MOST_RINGS = 6
const ROUND = ['radial', 'spiral', 'concentricCircle']

/** One end of a line or a column. */
interface RayEnd {
  readonly shape: Shape
  readonly isStart: boolean
  readonly at: Point
  /** Where the ray comes from, some way off. */
  readonly from: Point
}

/** Where the ends of many lines meet in one hole, they are drawn back onto rings round it. */
export const deCrowdCenters: Repair = ({ targets, stitchRuns }) => {
  const rays = targets.filter((shape) => isEditableLine(shape) || shape.type === 'satinColumn')
  const within = (points: readonly Point[], centre: Point) =>
    points.filter((point) => pointDistance(point, centre) <= COUNTED_MM * UNITS_PER_MM).length
  if (rays.length < FEWEST_ENDS) {
    const round = targets.find(
      ({ type, sewAttributes }) => isRegionShape(type) && ROUND.includes(sewAttributes.sewType),
    )
    if (!round) return refused(say('noCrowdedCentre'))
    const run = stitchRuns[round.id]
    if (!run) return refused(say('fillStitchesNotMeasured'))
    const count = within(run.body, boxCentre(pointsBox(round.points)!))
    return refused(say('radialFillHasNoEnds', { count, radius: told(COUNTED_MM) }))
  }
  if (!rays.some(({ id }) => stitchRuns[id])) return refused(say('lineStitchesNotMeasured'))
  const ends = rays.flatMap(endsOf)
  const sewnAt = (shape: Shape, centre: Point) => within(stitchRuns[shape.id]?.body ?? [], centre)
  // The ends of wide columns may meet without a needle point of theirs in the middle.
  const centres = crowdedCentres(ends).filter(
    ({ centre, members }) =>
      members.reduce((sum, { shape }) => sum + sewnAt(shape, centre), 0) >= FEWEST_ENDS,
  )
  if (!centres.length) {
    const meet = ends.some(
      (one) => ends.filter((other) => pointDistance(one.at, other.at) < 30).length >= FEWEST_ENDS,
    )
    return refused(meet ? say('endsAlreadySpaced', { mm: told(THREAD_WIDTH_MM) }) : say('noCrowdedCentre'))
  }

  let [moved, before, after, count] = [0, 0, 0, 0]
  const shapes = new Map(rays.map((shape) => [shape.id, shape]))
  const changes = new Map<string, RepairChange>()
  for (const { centre, members } of centres) {
    const radii = staggered(members, centre)
    count += members.length
    members.forEach(({ shape: { id }, isStart, at }, i) => {
      const change = drawnBack(shapes.get(id)!, isStart, centre, radii[i])
      if (!change) return
      shapes.set(id, changedBy(shapes.get(id)!, change))
      changes.set(id, change)
      moved = Math.max(moved, Math.abs(radii[i] - pointDistance(at, centre)) / UNITS_PER_MM)
    })
    for (const { shape } of members) {
      before += sewnAt(shape, centre)
      const sewn = sewnOnTrial(shapes.get(shape.id)!)
      after += sewn ? within(pointList(sewn.body), centre) : 0
    }
  }
  if (!changes.size) return refused(say('endsOnStaggeredRings'))
  return applied(
    [...changes.values()],
    say('openedCentres', {
      count: centres.length,
      ends: count,
      radius: told(COUNTED_MM),
      before,
      after,
      moved: told(moved),
    }),
  )
}

/** The line that a ray is sewn along: a column's runs midway between its rails. */
function courseOf(shape: Shape): readonly Point[] {
  const rails = shape.type === 'satinColumn' ? columnRails(shape) : null
  if (!rails) return shape.points
  const count = Math.min(rails.railA.length, rails.railB.length)
  return rails.railA.slice(0, count).map((point, i) => pointMiddle(point, rails.railB[i]))
}

function endsOf(shape: Shape): RayEnd[] {
  const course = courseOf(shape)
  if (course.length < 2) return []
  return [true, false].map((isStart) => {
    const way = isStart ? course : course.toReversed()
    const from = way.find((point) => pointDistance(point, way[0]) > 20) ?? way[way.length - 1]
    return { shape, isStart, at: way[0], from }
  })
}

function crowdedCentres(ends: readonly RayEnd[]): { centre: Point; members: RayEnd[] }[] {
  const free = new Set(ends)
  return ends.flatMap((end) => {
    if (!free.has(end)) return []
    const members = [...free].filter(({ at }) => pointDistance(at, end.at) < THREAD_WIDTH_BODY)
    if (members.length < FEWEST_ENDS) return []
    for (const member of members) free.delete(member)
    const sum = members.reduce((sum, { at }) => ({ x: sum.x + at.x, y: sum.y + at.y }), { x: 0, y: 0 })
    return [{ centre: { x: sum.x / members.length, y: sum.y / members.length }, members }]
  })
}

/** A ring for each end, in turn round the centre: as few rings as keep all ends a thread apart. */
function staggered(members: readonly RayEnd[], centre: Point): number[] {
  const angles = members.map(({ from }) => vectorAngle(vectorBetween(centre, from)))
  const inTurn = members.map((_, i) => i).sort((a, b) => angles[a] - angles[b])
  let radii: number[] = []
  for (let rings = 1; rings <= MOST_RINGS; rings++) {
    radii = new Array(members.length)
    inTurn.forEach((member, place) => {
      radii[member] = RING_MM * UNITS_PER_MM * (1 + (place % rings))
    })
    const places = radii.map((radius, i) => angleVector(angles[i], radius))
    const isOpen = places.every((a, i) =>
      places.slice(i + 1).every((b) => pointDistance(a, b) >= THREAD_WIDTH_BODY),
    )
    if (isOpen) break
  }
  return radii
}

/** Cuts an end off where it comes within a distance of the centre. */
function drawnBack(shape: Shape, isStart: boolean, centre: Point, radius: number): RepairChange | null {
  const course = courseOf(shape)
  const way = isStart ? course : course.toReversed()
  const out = way.findIndex((point) => pointDistance(point, centre) >= radius)
  if (out <= 0) return null
  const [a, b] = [way[out - 1], way[out]]
  let [low, high] = [0, 1]
  for (let i = 0; i < 20; i++) {
    const share = (low + high) / 2
    const point = { x: a.x + (b.x - a.x) * share, y: a.y + (b.y - a.y) * share }
    if (pointDistance(point, centre) < radius) low = share
    else high = share
  }
  const cut = (line: readonly Point[]): Point[] => {
    const rail = isStart ? line : line.toReversed()
    const stations = polylineStations(rail)
    const from = stations[out - 1] + (stations[out] - stations[out - 1]) * high
    const part = polylinePart(rail, from, stations[stations.length - 1])
    return isStart ? part : part.reverse()
  }
  const rails = shape.type === 'satinColumn' ? columnRails(shape) : null
  if (rails) return { kind: 'rails', shapeId: shape.id, railA: cut(rails.railA), railB: cut(rails.railB) }
  return { kind: 'geometry', shapeId: shape.id, points: cut(shape.points) }
}
