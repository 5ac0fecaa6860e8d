// Smooth lines through the nodes of a drawing. They pass every node, and only bend sharply at corners.
import { type Point, pointDistance } from '../../../shared/geometry/point'
import { polylineLength, polylineResampled } from '../../../shared/geometry/polyline'
import { distinctRing, distinctWay, type Node } from '../node'

/** How far the nodes of a finished curve are apart, in units of the drawing. */
export const PITCH = 2.5
/** The steps in which a curve is followed between two nodes before it is divided evenly. */
const STEPS = 24

/** The ring through its nodes, divided evenly between its corners. It starts at its first corner. */
export function splineRing(nodes: readonly Node[], pitch = PITCH): Node[] {
  const ring = distinctRing(nodes)
  const count = ring.length
  if (count < 3) throw new Error(`A ring needs at least 3 nodes, this one has ${count}`)
  const first = ring.findIndex((node) => node.corner)
  if (first < 0) {
    const around = (i: number) => ring[(i + count) % count]
    const line = ring.flatMap((_, i) => curve(around(i - 1), around(i), around(i + 1), around(i + 2)))
    line.push(ring[0])
    return divided(line, Math.max(8, Math.round(polylineLength(line) / pitch)))
  }
  const turned: Node[] = [...ring.slice(first), ...ring.slice(0, first + 1)]
  const result: Node[] = []
  for (let from = 0; from < count; ) {
    let to = from + 1
    while (!turned[to].corner) to++
    const { x, y } = turned[from]
    result.push({ x, y, corner: true })
    if (to > from + 1) {
      const line = curveThrough(turned.slice(from, to + 1))
      result.push(...divided(line, Math.max(2, Math.round(polylineLength(line) / pitch))).slice(1))
    }
    from = to
  }
  return result
}

/** The smooth way from the first node to the last, divided evenly; corners count for nothing. */
export function splineWay(nodes: Iterable<Node>, pitch = PITCH): Point[] {
  const way = distinctWay(nodes)
  if (way.length < 2) throw new Error('A line needs at least 2 nodes')
  const line = curveThrough(way)
  const steps = Math.max(2, Math.round(polylineLength(line) / pitch))
  return [...divided(line, steps), way[way.length - 1]].map(({ x, y }) => ({ x, y }))
}

const divided = (line: readonly Point[], steps: number): Point[] =>
  polylineResampled(line, steps + 1).slice(0, steps)

function curveThrough(nodes: readonly Point[]): Point[] {
  if (nodes.length === 2) return [...nodes]
  const beyond = (end: Point, next: Point) => ({ x: 2 * end.x - next.x, y: 2 * end.y - next.y })
  const last = nodes.length - 1
  const line = [beyond(nodes[0], nodes[1]), ...nodes, beyond(nodes[last], nodes[last - 1])]
  return [
    ...nodes.slice(1).flatMap((_, i) => curve(line[i], line[i + 1], line[i + 2], line[i + 3])),
    nodes[last],
  ]
}

const between = (from: number, to: number, share: number): number => from + (to - from) * share

/**
 * The way from b to c without its end, as it comes from a and goes on to d: a centripetal Catmull-Rom curve, which makes
 * no loops however uneven the distances are.
 */
function curve(a: Point, b: Point, c: Point, d: Point): Point[] {
  const span = (from: Point, to: Point) => Math.max(1e-9, Math.sqrt(pointDistance(from, to)))
  const atB = span(a, b)
  const atC = atB + span(b, c)
  const atD = atC + span(c, d)
  // Drawings are made of many thousands of these points: only the last ones become records.
  return Array.from({ length: STEPS }, (_, step) => {
    const at = atB + ((atC - atB) * step) / STEPS
    const [onAB, onBC, onCD] = [at / atB, (at - atB) / (atC - atB), (at - atC) / (atD - atC)]
    const [onABC, onBCD] = [at / atC, (at - atB) / (atD - atB)]
    const along = (a: number, b: number, c: number, d: number) => {
      const bc = between(b, c, onBC)
      const abc = between(between(a, b, onAB), bc, onABC)
      return between(abc, between(bc, between(c, d, onCD), onBCD), onBC)
    }
    return { x: along(a.x, b.x, c.x, d.x), y: along(a.y, b.y, c.y, d.y) }
  })
}
