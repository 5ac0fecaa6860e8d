// The object that is being drawn node by node: its nodes, and the line to where the next one would be.
import type { Shape } from '../../../shared/document/shape'
import { smoothCurvedOutline } from '../../../shared/geometry/curved-outline'
import { type Point, pointsAreEqual } from '../../../shared/geometry/point'
import { getTool } from '../../tools'
import { getEdgeSnapAids } from '../../tools/edge-snap/aids'
import type { CanvasPointer } from '../gestures/gesture'
import type { Pen } from '../pen/Pen'
import type { DraftOf, DraftScene } from './draft-scene'

const FREE = '#94a3b8'
const SNAPPED = '#facc15'

/** Where the next click puts its node, and the way there along the edges of the picture below. */
function snapped({ point, ctrl }: CanvasPointer, from: Point | undefined) {
  const tool = getTool()
  const aids = tool === 'straightBlock' || tool === 'curvedBlock' ? getEdgeSnapAids() : null
  if (!aids) return { at: point, path: null, mark: null }
  if (ctrl) return { at: point, path: null, mark: FREE }
  const at = aids.snap(point)
  return { at, path: from ? aids.path(from, at) : null, mark: SNAPPED }
}

/** The end of the curve that the next node would make, from the last node but one. */
function curveTo(shape: Shape, nodes: readonly Point[], at: Point): readonly Point[] {
  const curve = smoothCurvedOutline([...nodes, at], false, shape.cornerNodes, shape.cornersExplicit)
  const from = nodes[nodes.length - 2]
  return curve.slice(curve.findIndex((point) => pointsAreEqual(point, from)))
}

export function paintOutline(
  pen: Pen,
  { shapeId, nodes }: DraftOf<'outline'>,
  { pointer, shapes, accent }: DraftScene,
): void {
  const shape = shapes.find(({ id }) => id === shapeId)
  const colour = shape?.color ?? accent
  const last = nodes.at(-1)
  if (pointer && last) {
    const { at, path, mark } = snapped(pointer, last)
    const isCurved = shape && (shape.type === 'curvedBlock' || shape.curved) && nodes.length >= 2
    if (path && path.length >= 2) pen.line(path, { stroke: colour, width: 2, opacity: 0.9 })
    else
      pen.line(isCurved ? curveTo(shape, nodes, at) : [last, at], {
        stroke: colour,
        width: 1.5,
        dash: [6, 4],
        opacity: 0.7,
      })
    if (mark) pen.dot(at, 4, { stroke: mark, width: 1.5 })
  }
  for (const node of nodes) pen.dot(node, 4, { fill: colour, stroke: 'rgba(255,255,255,0.7)' })
}
