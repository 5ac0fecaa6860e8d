// Where two outlines cross, a cut leaves hairs, nodes next to each other, and corners where hardly anything turns.
import { turnAngle } from '../../../src/shared/geometry/angle'
import type { CurveNodes } from '../../../src/shared/geometry/curve-nodes'
import { smoothCurvedOutline } from '../../../src/shared/geometry/curved-outline'
import { type Point, pointDistance, pointsAreEqual } from '../../../src/shared/geometry/point'
import { polylineAt, polylineLength } from '../../../src/shared/geometry/polyline'

/** In document units, less than a thread: nodes nearer to each other say nothing that is seen. */
const NEAREST = 3
/** In degrees. At the tip of a hair the outline turns back. */
const HAIR_TURN = 172
/** A corner turns by so many degrees, looked at from so far before and behind, in document units: on a curve of 7 mm it turns less. */
const LEAST_TURN = 25
const REACH = 6

/** The ring without them. Nodes of the sewn rings `before` stay, with their corners unless the cut has smoothed them. */
export function plainNodes(
  { points, cornerNodes }: CurveNodes,
  before: readonly (readonly Point[])[],
): CurveNodes {
  const given = new Set(before.flat().map(placeOf))
  const isGiven = (point: Point) => given.has(placeOf(point))
  const corners = new Set(cornerNodes.map((node) => points[node]))
  const nodes = [...points]
  for (let i = 0; i < nodes.length && nodes.length > 3; i++) {
    const next = (i + 1) % nodes.length
    const isHair = Math.abs(turnAngle(nodes.at(i - 1)!, nodes[i], nodes[next])) > HAIR_TURN
    if (!isHair && pointDistance(nodes[i], nodes[next]) >= NEAREST) continue
    const pair = (isHair ? [i] : [i, next]).filter((node) => !isGiven(nodes[node]))
    if (pair.length === 0) continue
    const [least] = pair.sort((a, b) => weight(nodes, corners, a) - weight(nodes, corners, b))
    nodes.splice(least, 1)
    i = Math.max(-1, i - 3)
  }

  const cornersLeft = () => nodes.flatMap((node, i) => (corners.has(node) ? [i] : []))
  const sewn = smoothCurvedOutline(nodes, true, cornersLeft(), true)
  for (const node of nodes) {
    if (!corners.has(node) || turnAt(sewn, node) >= LEAST_TURN) continue
    const own = isGiven(node) && before.find((ring) => ring.some((point) => pointsAreEqual(point, node)))
    if (!own || turnAt(own, node) >= LEAST_TURN) corners.delete(node)
  }
  return { points: nodes, cornerNodes: cornersLeft() }
}

const placeOf = ({ x, y }: Point): string => `${x} ${y}`

/** How much of the outline goes with a node. A smooth one goes before a corner. */
function weight(nodes: readonly Point[], corners: ReadonlySet<Point>, i: number): number {
  const [a, b, c] = [nodes.at(i - 1)!, nodes[i], nodes[(i + 1) % nodes.length]]
  const area = Math.abs((b.x - a.x) * (c.y - a.y) - (c.x - a.x) * (b.y - a.y))
  return corners.has(b) ? area : area - 1e6
}

function turnAt(ring: readonly Point[], node: Point): number {
  const at = ring.findIndex((point) => pointsAreEqual(point, node))
  const round = [...ring.slice(at), ...ring.slice(0, at), node]
  const reach = Math.min(REACH, polylineLength(round) / 4)
  return Math.abs(turnAngle(polylineAt(round.toReversed(), reach), node, polylineAt(round, reach)))
}
