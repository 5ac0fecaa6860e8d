/*
 * Moves outlines that run close to the edge of a fill exactly onto it. Each selected outline is
 * sampled at places along its length, and their distances to every fill's edge decide which fill
 * it belongs to, if any. A closed outline then takes over the fill's own nodes, while an open line
 * is rebuilt from the stretch of edge it runs beside. Distances are in document units throughout,
 * and limits in millimetres are converted where they are compared.
 */
import type { Shape } from '../../../src/shared/document/shape'
import { isBlockType, isRegionShape } from '../../../src/shared/document/shape-types'
import type { CurvePoint } from '../../../src/shared/geometry/curve-nodes'
import { type Point, pointDistance } from '../../../src/shared/geometry/point'
import {
  polylineAt,
  polylineLength,
  polylineNearest,
  polylineResampled,
  polylineStations,
} from '../../../src/shared/geometry/polyline'
import { UNITS_PER_MM } from '../../../src/shared/geometry/units'
import type { ChangeOf } from '../../../src/shared/repairs/change'
import { isEditableLine } from '../../../src/shared/sewing/body-kind'
import type { Repair } from '../repair'
import { applied, refused, say, told } from '../say'
import { isCurved, outlineChange, sewnLine } from '../sewn-line'

/**
 * Also the widest gap between the ends of a line that still counts as closed.
 */
const DRIFT_MM = 2
const ON_EDGE_MM = 0.05
/** An outline that leaves the edge more is none of it. */
const FOLLOWS = 0.8
/** Places along an outline that are looked at, in document units. */
const STEP = 5

const isOutline = (shape: Shape) =>
  isEditableLine(shape) ||
  (isBlockType(shape.type) && !shape.manualStitches && shape.sewAttributes.sewType === 'notSewn')

const isFill = ({ type, closed, sewAttributes }: Shape) =>
  isBlockType(type) && closed && sewAttributes.sewType !== 'notSewn'

const pointsOf = (line: readonly CurvePoint[]): Point[] => line.map(({ point }) => point)

/** Lays an outline that has drifted back along the edge of its fill. */
export const borderSnap: Repair = ({ targets, shapes }) => {
  const outlines = targets.filter((shape) => isOutline(shape) && shape.points.length > 1)
  if (!outlines.length) return refused(say('selectOutlineToSnap'))
  // Selected outlines never serve as the fill, so none can snap to itself or to another that is
  // being moved.
  const ids = new Set(outlines.map(({ id }) => id))
  const fills = shapes.filter((shape) => isFill(shape) && !ids.has(shape.id))
  let farthest = 0
  let isThere = false
  const changes = outlines.flatMap((outline): ChangeOf<'geometry'>[] => {
    const closed = isRegionShape(outline.type)
    const path = pointsOf(sewnLine(outline))
    const ring = closed ? [...path, path[0]] : path
    // Short outlines are still judged by a count of 8: a length of 12 would give only 3, while a
    // length of 200 gives 40.
    const places = polylineResampled(ring, Math.max(8, Math.ceil(polylineLength(ring) / STEP)))
    const edges = fills.map((fill) => {
      const edge = sewnLine(fill)
      // The edge doesn't repeat its first point, so the flag has the closing stretch measured too.
      const off = places.map((place) => polylineNearest(pointsOf(edge), place, true)!.distance)
      const near = off.filter((distance) => distance <= DRIFT_MM * UNITS_PER_MM)
      return {
        fill,
        edge,
        share: near.length / off.length,
        off: Math.max(...near, 0),
        sum: near.reduce((a, b) => a + b, 0) / near.length,
      }
    })
    // Of 40 places, 32 near ones are enough and 31 are not. Among fills that pass, the smallest
    // mean distance wins.
    const [best] = edges.filter(({ share }) => share >= FOLLOWS).sort((a, b) => a.sum - b.sum)
    if (!best) return []
    // Only places within the drift limit count here, so strays farther out don't keep an outline
    // from being taken as in place.
    if (best.off <= ON_EDGE_MM * UNITS_PER_MM) {
      isThere = true
      return []
    }
    farthest = Math.max(farthest, best.off / UNITS_PER_MM)
    return [closed ? sameOutline(outline, best.fill) : alongEdge(outline, path, best.edge)]
  })
  if (!changes.length) {
    return refused(isThere ? say('alreadyOnFillEdge') : say('noFillUnderneath', { mm: told(DRIFT_MM) }))
  }
  return applied(changes, say('snappedOutlines', { count: changes.length, mm: told(farthest) }))
}

/**
 * Type and corner nodes go along with the points, and missing ones are written out as empty or
 * false, so that no corner setting of the old outline stays behind on the new nodes.
 */
const sameOutline = (outline: Shape, fill: Shape): ChangeOf<'geometry'> => ({
  kind: 'geometry',
  shapeId: outline.id,
  points: fill.points,
  type: fill.type as 'straightBlock' | 'curvedBlock',
  cornerNodes: fill.cornerNodes ?? [],
  cornersExplicit: fill.cornersExplicit === true,
})

/** The part of the edge between the ends of a line, on the side that the line runs; all of it for a line that closes. */
function alongEdge(
  outline: Shape,
  path: readonly Point[],
  edge: readonly CurvePoint[],
): ChangeOf<'geometry'> {
  const ring = pointsOf(edge)
  // The first point is repeated so that the closing stretch has a station at both ends; the
  // interpolation below reads the one after the place found.
  const round = [...ring, ring[0]]
  const stations = polylineStations(round)
  const length = stations[stations.length - 1]
  const station = (point: Point) => {
    const place = polylineNearest(ring, point, true)!
    return stations[place.index] + place.share * (stations[place.index + 1] - stations[place.index])
  }
  const steps = polylineResampled(path, 24).map(station)
  // The way along the edge, followed step by step: it tells the direction, and whether the line goes all the way round.
  let walked = 0
  // Each step is taken the short way round, between minus half and plus half the length. On an
  // edge of 100, going from 95 to 5 counts as 10 forward, not 90 back. This holds as long as
  // neighbouring samples lie less than half the edge apart.
  for (let i = 1; i < steps.length; i++) {
    const step = (steps[i] - steps[i - 1] + 1.5 * length) % length
    walked += step - length / 2
  }
  const closes = pointDistance(path[0], path[path.length - 1]) <= DRIFT_MM * UNITS_PER_MM
  // A line that ends near its start but has gone most of the way round, say 97 of 100, is
  // completed to the full turn. One that walked less than half keeps its short stretch.
  if (closes && Math.abs(walked) > length / 2) walked = Math.sign(walked) * length

  const from = steps[0]
  const way = Math.sign(walked)
  // Distance from the start in the direction of travel, from 0 up to the length. Starting at 95 of
  // 100, a node at 5 is 10 ahead going forward and 90 ahead going backward.
  const ahead = (at: number) => ((((at - from) * way) % length) + length) % length
  // Nodes that coincide with either end are dropped, since the ends are added separately and would
  // double them.
  const between = edge
    .map((one, i) => ({ ...one, ahead: ahead(stations[i]) }))
    .filter(({ ahead }) => ahead > 1e-6 && ahead < Math.abs(walked) - 1e-6)
    .sort((a, b) => a.ahead - b.ahead)
  // The place may lie outside the edge's range and is wrapped: 105 of 100 becomes 5, and -5
  // becomes 95. After a full turn both ends fall on the same point.
  const end = (at: number): CurvePoint => ({
    point: polylineAt(round, ((at % length) + length) % length),
    kind: 'corner',
  })
  const line = [end(from), ...between.map(({ point, kind }) => ({ point, kind })), end(from + walked)]
  const isRound = line.some(({ kind }) => kind !== 'corner')
  const change = outlineChange({ ...outline, curved: isRound || undefined }, line)
  // The flag is sent only when it changes, and as an explicit false where a curved outline becomes
  // straight.
  return { ...change, ...(isRound !== isCurved(outline) && { curved: isRound }) }
}
