import type { Shape } from '../../../src/shared/document/shape'
import { isRegionShape } from '../../../src/shared/document/shape-types'
import { lineAngleDifference, turnAngle, vectorAngle } from '../../../src/shared/geometry/angle'
import { type Point, pointDistance } from '../../../src/shared/geometry/point'
import { polylineNearest } from '../../../src/shared/geometry/polyline'
import { ringContains } from '../../../src/shared/geometry/ring'
import { segmentCrossing } from '../../../src/shared/geometry/segment'
import { UNITS_PER_MM } from '../../../src/shared/geometry/units'
import { vectorBetween } from '../../../src/shared/geometry/vector'
import { sewnOutline, sewnPath } from '../../../src/shared/outlines/shape-outline'
import type { ChangeOf } from '../../../src/shared/repairs/change'
import { isEditableLine } from '../../../src/shared/sewing/body-kind'
import type { Repair } from '../repair'
import { applied, refused, say, told } from '../say'

const LONGEST_GAP_MM = 2
const TOUCHING_MM = 0.2
/** Something farther to the side is not what the line was going to. */
const ASIDE_DEG = 45

interface Edge {
  readonly shape: Shape
  readonly line: readonly Point[]
  readonly closed: boolean
}

type End = { readonly gap: number; readonly to: Point } | 'touches' | null

/** Lines that stop just short of something are carried to it. */
export const edgeExtender: Repair = ({ targets, shapes }) => {
  const lines = targets.filter((shape) => isEditableLine(shape) && shape.points.length > 1)
  if (!lines.length) return refused(say('selectLineToExtend'))
  const edges = shapes.flatMap((shape): Edge[] => {
    const closed = isRegionShape(shape.type)
    const line = closed ? sewnOutline(shape) : sewnPath(shape)
    return shape.closed && line.length > 1 ? [{ shape, line, closed }] : []
  })
  const gaps: number[] = []
  let touching = 0
  const changes = lines.flatMap((shape): ChangeOf<'geometry'>[] => {
    const { id, points, cornerNodes } = shape
    const path = sewnPath(shape)
    const others = edges.filter((edge) => edge.shape.id !== id)
    const ends = [endOf(path.toReversed(), others), endOf(path, others)]
    touching += ends.filter((end) => end === 'touches').length
    const fresh = [...points]
    for (const [i, end] of ends.entries()) {
      if (!end || end === 'touches') continue
      gaps.push(end.gap / UNITS_PER_MM)
      fresh[i ? fresh.length - 1 : 0] = end.to
    }
    if (fresh.every((point, i) => point === points[i])) return []
    return [{ kind: 'geometry', shapeId: id, points: fresh, ...(cornerNodes && { cornerNodes }) }]
  })
  if (!changes.length) {
    if (touching === lines.length * 2) return refused(say('endsAlreadyTouch'))
    const mm = told(LONGEST_GAP_MM)
    return refused(
      touching ? say('noOtherEndStopsShort', { count: touching, mm }) : say('noEndStopsShort', { mm }),
    )
  }
  const longest = Math.max(...gaps)
  const detail = say('clauses.linesCarried', { count: changes.length })
  return applied(changes, say('closedGaps', { count: gaps.length, mm: told(longest), detail }))
}

/** Where the end of a path would meet something: straight on if it can, else at the nearest place ahead. */
function endOf(path: readonly Point[], edges: readonly Edge[]): End {
  const end = path[path.length - 1]
  const before = path.findLast((point) => pointDistance(point, end) > UNITS_PER_MM / 2)
  if (!before) return null
  const nearest = edges.map(({ line, closed }) => polylineNearest(line, end, closed)!)
  const isInside = edges.some(({ line, closed }) => closed && ringContains(line, end))
  if (isInside || nearest.some(({ distance }) => distance <= TOUCHING_MM * UNITS_PER_MM)) return 'touches'

  const reach = LONGEST_GAP_MM * UNITS_PER_MM
  const share = reach / pointDistance(before, end)
  const ahead = { x: end.x + (end.x - before.x) * share, y: end.y + (end.y - before.y) * share }
  const met = edges
    .flatMap(({ line, closed }) =>
      line.slice(closed ? 0 : 1).map((point, i) => {
        const from = closed ? line[(i + line.length - 1) % line.length] : line[i]
        return segmentCrossing(end, ahead, from, point)?.point
      }),
    )
    .concat(
      nearest.flatMap(({ point, distance }) =>
        distance <= reach && Math.abs(turnAngle(before, end, point)) <= ASIDE_DEG ? point : [],
      ),
    )
    .filter((point) => point !== undefined)
  if (!met.length) return null
  // The way straight on wins over a shorter one to the side.
  const course = vectorAngle(vectorBetween(before, end))
  const cost = (point: Point) =>
    pointDistance(end, point) * (1 + lineAngleDifference(course, vectorAngle(vectorBetween(end, point))) / 45)
  const to = met.reduce((best, point) => (cost(point) < cost(best) ? point : best))
  return { gap: pointDistance(end, to), to }
}
