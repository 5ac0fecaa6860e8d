// Outlines as people drew them. What an operation leaves of a curve comes back as a curve through the same nodes.
import { distinctNodes, effectiveCornerNodes } from '../../geometry/curve-corners'
import { type CurveNodes, type CurvePoint, curveNodes } from '../../geometry/curve-nodes'
import { smoothCurvedOutline } from '../../geometry/curved-outline'
import { type Point, pointsAreEqual } from '../../geometry/point'
import type { TracedRing } from '../../geometry/regions/overlay'
import { ringIsClockwise } from '../../geometry/ring'
import type { OutlineRecord } from '../shape-outline'

export interface DrawnLine {
  nodes: readonly Point[]
  cornerNodes: readonly number[]
  /** the line as it is sewn */
  sewn: readonly CurvePoint[]
}

/** The outline of a block and its holes, as they run clockwise on screen. */
export function drawnRings(shape: OutlineRecord): { outline: DrawnLine; holes: DrawnLine[] } {
  const curved = shape.type === 'curvedBlock'
  const explicit = shape.cornersExplicit === true
  const ring = (nodes: readonly Point[], corners: readonly number[] | null | undefined): DrawnLine => {
    const line = drawnLine(nodes, true, curved, corners, explicit)
    const clockwise = ringIsClockwise(line.sewn.map(({ point }) => point))
    return clockwise ? line : { ...line, sewn: line.sewn.toReversed() }
  }
  return {
    outline: ring(shape.points, shape.cornerNodes),
    holes: (shape.holes ?? []).map((hole, i) => ring(hole, explicit ? shape.holeCornerNodes?.[i] : null)),
  }
}

export function drawnLine(
  nodes: readonly Point[],
  closed: boolean,
  curved: boolean,
  corners: readonly number[] | null | undefined,
  explicit: boolean,
): DrawnLine {
  if (!curved || nodes.length < 3) {
    return { nodes, cornerNodes: [...nodes.keys()], sewn: nodes.map((point) => ({ point, kind: 'corner' })) }
  }
  const cornerNodes = effectiveCornerNodes(nodes, closed, corners, explicit)
  const isCorner = new Set(cornerNodes)

  // the curve passes its nodes in their order
  const passed = distinctNodes(nodes, closed)
  let next = 0
  const sewn = smoothCurvedOutline(nodes, closed, corners, explicit).map((point): CurvePoint => {
    const node = passed[next]
    if (node === undefined || !pointsAreEqual(nodes[node], point)) return { point, kind: 'between' }
    next++
    return { point, kind: isCorner.has(node) ? 'corner' : 'node' }
  })
  return { nodes, cornerNodes, sewn }
}

/** A ring of a result drawn anew: with curve nodes where it follows a curve, and with its points otherwise. */
export interface RedrawnRing extends CurveNodes {
  curved: boolean
}

/**
 * Draws the rings of an operation whose edges were those of these lines, in this order. Curves that were cut stay `within`
 * the given distance of what they were.
 */
export function ringRedrawer(
  lines: readonly DrawnLine[],
  within?: number,
): (ring: TracedRing) => RedrawnRing {
  const edges = lines.flatMap((line) =>
    line.sewn.map(({ kind }, i) => ({ line, kind, closes: i === line.sewn.length - 1 })),
  )
  const after = (edge: number) => (edges[edge].closes ? edge + 1 - edges[edge].line.sewn.length : edge + 1)

  return ({ points, sources }) => {
    // a point that leads from an edge to its neighbour is the one that both have in common, untouched
    const passed = points.map((_, i) => {
      const into = sources[(i + sources.length - 1) % sources.length]
      const out = sources[i]
      return after(into) === out ? out : after(out) === into ? into : -1
    })
    const { line } = edges[sources[0]]
    if (
      points.length === line.sewn.length &&
      passed.every((edge) => edge >= 0 && edges[edge].line === line)
    ) {
      const curved = line.cornerNodes.length < line.nodes.length
      return { points: line.nodes.map(({ x, y }) => ({ x, y })), cornerNodes: [...line.cornerNodes], curved }
    }
    const outline = points.map(
      (point, i): CurvePoint => ({ point, kind: passed[i] < 0 ? 'corner' : edges[passed[i]].kind }),
    )
    const curved = outline.some(({ kind }) => kind !== 'corner')
    return {
      ...(curved ? curveNodes(outline, true, within) : { points, cornerNodes: [...points.keys()] }),
      curved,
    }
  }
}
