import type { CubicCurve } from './cubic-curve'
import { distinctNodes, nodeCornerFlags } from './curve-corners'
import { type Point, pointDistance } from './point'
import { type Vector, vectorBetween, vectorLength, vectorScaled, vectorSum } from './vector'

/** The longest step along a curved segment, in the units of the points. */
const CURVE_MAX_CHORD = 6
/** The most steps that a segment is divided into. */
const CURVE_MAX_SUBDIV = 12

/**
 * The smooth line through the nodes of a curved outline: it bends through smooth nodes, turns sharply at corners
 * and runs straight from corner to corner. A closed answer does not repeat its first point.
 */
export function smoothCurvedOutline(
  points: readonly Point[],
  closed: boolean,
  cornerNodes?: readonly number[] | null,
  explicit = false,
): Point[] {
  const kept = distinctNodes(points, closed)
  const nodes = kept.map((index) => points[index])
  const count = nodes.length
  if (count < 3) return nodes.map(({ x, y }) => ({ x, y }))

  const corner = nodeCornerFlags(points, kept, closed, cornerNodes, explicit)
  const result: Point[] = []
  for (let i = 0; i < (closed ? count : count - 1); i++) addCurveSegment(result, nodes, corner, i)
  if (!closed) result.push({ x: nodes[count - 1].x, y: nodes[count - 1].y })
  return result
}

/**
 * Adds the curve from a node up to the next one, which is left to the next segment. `given` sets the number of its steps,
 * for lines that run side by side.
 */
export function addCurveSegment(
  line: Point[],
  nodes: readonly Point[],
  corner: readonly boolean[],
  i: number,
  given?: number,
): void {
  const count = nodes.length
  const j = (i + 1) % count
  const from = nodes[i]
  const to = nodes[j]
  if (!given && corner[i] && corner[j]) {
    line.push({ x: from.x, y: from.y })
    return
  }
  const { leaving, arriving } = segmentTangents(nodes, corner, i)
  const steps = given ?? curveSteps(pointDistance(from, to))
  for (let k = 0; k < steps; k++) line.push(hermitePoint(from, leaving, to, arriving, k / steps))
}

/** Places in a row, as numbers. */
export interface CurvePlaces {
  readonly xs: Float64Array
  readonly ys: Float64Array
}

/**
 * The same places and the next node, written down for those who ask millions of times. A corner needs no node before or after it:
 * there is null.
 */
export function layCurveSegment(
  { xs, ys }: CurvePlaces,
  steps: number,
  before: Point | null,
  from: Point,
  to: Point,
  after: Point | null,
): void {
  const chordX = to.x - from.x
  const chordY = to.y - from.y
  const length = Math.sqrt(chordX * chordX + chordY * chordY)
  const leavingBy = before ? tangentShare(before, to, length) : 1
  const leavingX = before ? (to.x - before.x) * leavingBy : chordX
  const leavingY = before ? (to.y - before.y) * leavingBy : chordY
  const arrivingBy = after ? tangentShare(from, after, length) : 1
  const arrivingX = after ? (after.x - from.x) * arrivingBy : chordX
  const arrivingY = after ? (after.y - from.y) * arrivingBy : chordY
  for (let k = 0; k < steps; k++) {
    const t = k / steps
    const t2 = t * t
    const t3 = t2 * t
    const h00 = 2 * t3 - 3 * t2 + 1
    const h10 = t3 - 2 * t2 + t
    const h01 = -2 * t3 + 3 * t2
    const h11 = t3 - t2
    xs[k] = h00 * from.x + h10 * leavingX + h01 * to.x + h11 * arrivingX
    ys[k] = h00 * from.y + h10 * leavingY + h01 * to.y + h11 * arrivingY
  }
  xs[steps] = to.x
  ys[steps] = to.y
}

/** The directions in which the curve leaves a node and arrives at the next one. */
function segmentTangents(nodes: readonly Point[], corner: readonly boolean[], i: number) {
  const count = nodes.length
  const j = (i + 1) % count
  const chord = vectorBetween(nodes[i], nodes[j])
  const length = vectorLength(chord)
  return {
    leaving: corner[i] ? chord : tangentHeld(nodes[(i + count - 1) % count], nodes[j], length),
    arriving: corner[j] ? chord : tangentHeld(nodes[i], nodes[(j + 1) % count], length),
  }
}

/** The smooth line of a closed outline as curves, one from each node to the next. */
export function curvedRingCubics(
  points: readonly Point[],
  cornerNodes?: readonly number[] | null,
  explicit = false,
): CubicCurve[] {
  const kept = distinctNodes(points, true)
  const nodes = kept.map((index) => points[index])
  if (nodes.length < 3) return []
  const corner = nodeCornerFlags(points, kept, true, cornerNodes, explicit)
  return nodes.map((start, i) => {
    const end = nodes[(i + 1) % nodes.length]
    const { leaving, arriving } = segmentTangents(nodes, corner, i)
    return {
      start,
      control1: vectorSum(start, vectorScaled(leaving, 1 / 3)),
      control2: vectorSum(end, vectorScaled(arriving, -1 / 3)),
      end,
    }
  })
}

/** Into how many steps a curved segment of this length is divided. */
export const curveSteps = (length: number): number =>
  Math.min(CURVE_MAX_SUBDIV, Math.max(2, Math.ceil(length / CURVE_MAX_CHORD)))

/** Half the way from the node before to the node after, never longer than the segment: close nodes make no loop. */
const tangentHeld = (before: Point, after: Point, longest: number): Vector =>
  vectorScaled(vectorBetween(before, after), tangentShare(before, after, longest))

function tangentShare(before: Point, after: Point, longest: number): number {
  const length = pointDistance(before, after) / 2
  return (length > longest && length >= 1e-9 ? longest / length : 1) / 2
}

/** The cubic curve that leaves `from` along one tangent and arrives at `to` along the other. */
function hermitePoint(from: Point, leaving: Vector, to: Point, arriving: Vector, t: number): Point {
  const t2 = t * t
  const t3 = t2 * t
  const h00 = 2 * t3 - 3 * t2 + 1
  const h10 = t3 - 2 * t2 + t
  const h01 = -2 * t3 + 3 * t2
  const h11 = t3 - t2
  return {
    x: h00 * from.x + h10 * leaving.x + h01 * to.x + h11 * arriving.x,
    y: h00 * from.y + h10 * leaving.y + h01 * to.y + h11 * arriving.y,
  }
}
