import { addCurveSegment } from './curved-outline'
import { type Point, pointDistance } from './point'
import { segmentDistance } from './segment'

/** How far the curve through the chosen nodes may run beside the line, in document units. */
const CURVE_WITHIN = 0.3
/** Smooth nodes this near to a corner would only dent the curve there, in document units. */
const CORNER_REACH = 0.5

/** A point of a line that follows a curve. */
export interface CurvePoint {
  point: Point
  /** corners stay corners and nodes stay where they are; the curve only passes the points between them */
  kind: 'corner' | 'node' | 'between'
}

export interface CurveNodes {
  points: Point[]
  /** the indices of the corners; every other node is smooth */
  cornerNodes: number[]
}

/** The nodes through which a smooth curve follows a line: the given ones, and more where a cut has changed the curve. */
export function curveNodes(line: readonly CurvePoint[], closed: boolean, within = CURVE_WITHIN): CurveNodes {
  const last = line.length - 1
  const isCorner = (i: number) => line[i].kind === 'corner' || (!closed && (i === 0 || i === last))
  const given = line.map(({ kind }, i) => isCorner(i) || (kind === 'node' && !crowdsCorner(line, i, closed)))
  let places = trueIndices(given)
  while (places.length < 3) {
    const next = farthestPoint(line, places, closed)
    if (next < 0) break
    places = [...places, next].sort((a, b) => a - b)
  }

  // A node in the middle of each segment that leaves the line, until none does. As the curve at a node depends on how
  // far its neighbours are, the nodes next to a cut bring others with them.
  const leaves = (nodes: readonly number[], k: number) =>
    curveLeavesLine(line, nodes, k, isCorner, closed, within)
  for (;;) {
    const middles = places.flatMap((from, k) => {
      const steps = (places[(k + 1) % places.length] - from + line.length) % line.length
      return leaves(places, k) ? [(from + (steps >> 1)) % line.length] : []
    })
    if (middles.length === 0) break
    places = [...places, ...middles].sort((a, b) => a - b)
  }

  // an added node is needless when without it the three segments round it still follow the line
  for (let k = places.length - 1; k >= 0 && places.length > 3; k--) {
    if (given[places[k]]) continue
    const fewer = places.toSpliced(k, 1)
    if (![-2, -1, 0].some((step) => leaves(fewer, (k + step + fewer.length) % fewer.length))) places = fewer
  }
  return {
    points: places.map((i) => ({ x: line[i].point.x, y: line[i].point.y })),
    cornerNodes: trueIndices(places.map(isCorner)),
  }
}

const trueIndices = (flags: readonly boolean[]): number[] => flags.flatMap((flag, i) => (flag ? [i] : []))

/** Whether the curve from a chosen place to the next runs beside the line. */
function curveLeavesLine(
  line: readonly CurvePoint[],
  places: readonly number[],
  k: number,
  isCorner: (i: number) => boolean,
  closed: boolean,
  within: number,
): boolean {
  const count = places.length
  const next = (k + 1) % count
  const from = places[k]
  const steps = (places[next] - from + line.length) % line.length
  if (steps < 2 || (next === 0 && !closed)) return false

  // the segment's curve depends on its ends and on the nodes beside them
  const around = [k + count - 1, k, k + 1, k + 2].map((i) => places[i % count])
  const curve: Point[] = []
  addCurveSegment(
    curve,
    around.map((i) => line[i].point),
    around.map(isCorner),
    1,
  )
  curve.push(line[places[next]].point)
  for (let step = 1; step < steps; step++) {
    const { point } = line[(from + step) % line.length]
    if (!curve.some((end, i) => i > 0 && segmentDistance(curve[i - 1], end, point) <= within)) return true
  }
  return false
}

/** Two nodes make no curve: the point that lies farthest from both, −1 for a line that hardly bends. */
function farthestPoint(line: readonly CurvePoint[], places: readonly number[], closed: boolean): number {
  const a = line[places[0] ?? 0].point
  const b = line[places[places.length - 1] ?? 0].point
  let distance = closed ? 0 : CURVE_WITHIN
  let farthest = -1
  line.forEach(({ point }, i) => {
    const off = segmentDistance(a, b, point)
    if (off <= distance) return
    distance = off
    farthest = i
  })
  return farthest
}

function crowdsCorner(line: readonly CurvePoint[], at: number, closed: boolean): boolean {
  return [1, -1].some((direction) => {
    for (let step = 1; step < line.length; step++) {
      const i = at + direction * step
      if (!closed && (i < 0 || i >= line.length)) return false
      const other = line[(i + line.length) % line.length]
      if (pointDistance(other.point, line[at].point) > CORNER_REACH) return false
      if (other.kind === 'corner') return true
    }
    return false
  })
}
