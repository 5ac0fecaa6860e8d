// Where a sewn outline has corners.
import { turnAngle } from '../angle'
import { BoxGrid } from '../box-grid'
import { CURVE_CORNER_DEG, SAME_TURN_DEG } from '../curve-corners'
import { type Point, pointDistance } from '../point'

const LEAST_TURN_DEG = CURVE_CORNER_DEG - SAME_TURN_DEG
/** Outlines that turn back on themselves by more than this have no corner to shape there. */
const SHARPEST_TURN_DEG = 179
/** A vertex belongs to the node that lies this near, in document units. */
const NODE_WITHIN = 0.1

export interface OutlineCorner {
  /** the vertex of the outline */
  index: number
  /** the node of the shape that lies there */
  node: number
  /** by how many degrees the outline turns; the interior angle is 180 less this */
  turn: number
}

/** The corners of a sewn outline that was laid through these nodes. The ends of an open line have none. */
export function outlineCorners(
  outline: readonly Point[],
  nodes: readonly Point[],
  closed: boolean,
): OutlineCorner[] {
  const corners: OutlineCorner[] = []
  let nodeNear: ((vertex: Point) => number) | null = null
  const count = outline.length
  for (let index = closed ? 0 : 1; index < (closed ? count : count - 1); index++) {
    const vertex = outline[index]
    const turn = Math.abs(
      turnAngle(outline[(index + count - 1) % count], vertex, outline[(index + 1) % count]),
    )
    if (turn < LEAST_TURN_DEG || turn > SHARPEST_TURN_DEG) continue
    nodeNear ??= nearestOf(nodes)
    const node = nodeNear(vertex)
    if (node >= 0) corners.push({ index, node, turn })
  }
  return corners
}

function nearestOf(nodes: readonly Point[]): (vertex: Point) => number {
  const grid = BoxGrid.of(nodes.map(({ x, y }) => ({ minX: x, minY: y, maxX: x, maxY: y })))
  return ({ x, y }) => {
    let nearest = -1
    let distance = NODE_WITHIN
    grid.eachMeeting(x - NODE_WITHIN, y - NODE_WITHIN, x + NODE_WITHIN, y + NODE_WITHIN, (node) => {
      const off = pointDistance(nodes[node], { x, y })
      if (off > distance || (off === distance && nearest >= 0 && node > nearest)) return
      distance = off
      nearest = node
    })
    return nearest
  }
}
