// The ways in which a pen follows the nodes of a piece.
import { splineRing } from './lines/spline'
import { type Cap, strokeRing, type Width, widthAt } from './lines/stroke'
import { corner, type Node } from './node'

export interface Trace {
  /** The outline that the nodes stand for; `size` tells by how much they were enlarged since they were drawn. */
  readonly ring: (nodes: readonly Node[], size: number) => readonly Node[]
  readonly curved: boolean
  /** The nodes are a way with two ends. */
  readonly open?: true
  /** The corners are found from the turns of the finished outline. */
  readonly findsCorners?: true
}

/** Straight from node to node. */
export const POLYGON: Trace = { ring: (nodes) => nodes.map(corner), curved: false }

/** A smooth curve through the nodes as they are, sharp where it turns much. */
export const CURVE: Trace = { ring: (nodes) => nodes, curved: true, findsCorners: true }

/** A smooth curve through few nodes, sharp at those that are marked as corners. */
export const SPLINE: Trace = { ring: (nodes) => splineRing(nodes), curved: true }

const SOFT_SIZE = 60
const resized = (nodes: readonly Node[], scale: number): Node[] =>
  nodes.map((node) => ({ ...node, x: node.x * scale, y: node.y * scale }))

/** The same for drawings in the frame from -1 to 1. */
export const SOFT: Trace = {
  ring: (nodes) => resized(splineRing(resized(nodes, SOFT_SIZE)), 1 / SOFT_SIZE),
  curved: true,
}

/** An outline that was finished before: what an operation on other pieces has left. */
export const FINISHED: Trace = { ring: (nodes) => nodes, curved: true }

export const strokeTrace = (width: Width, start: Cap, end: Cap, narrowest = 0): Trace => ({
  ring: (nodes, size) => {
    const drawn = (share: number) => Math.max(narrowest, size * widthAt(width, share))
    return strokeRing(nodes, typeof width === 'number' ? drawn(0) : drawn, start, end)
  },
  curved: true,
  open: true,
})
