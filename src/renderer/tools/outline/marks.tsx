// The object that is being drawn node by node: its nodes, and the line to where the next one would be.
import type { Shape } from '../../../shared/document/shape'
import { smoothCurvedOutline } from '../../../shared/geometry/curved-outline'
import { type Point, pointsAreEqual } from '../../../shared/geometry/point'
import { Painted } from '../../stage/pen/Painted'
import type { Pen } from '../../stage/pen/pen'
import { useCanvasTheme } from '../../stage/theme'
import { useDraft } from '../../tool-kit/current-state'
import { useHover } from '../../tool-kit/hover'
import { DraftMarks, type DraftScene } from '../../tool-kit/marks/DraftMarks'
import type { CanvasPointer } from '../../tool-kit/pointer'
import { getEdgeSnapAids } from '../edge-snap/aids'
import type { OutlineDraft } from './drawing'

const FREE = '#94a3b8'
const SNAPPED = '#facc15'

interface Next {
  /** Where the next click puts its node. */
  readonly at: Point
  /** The way there along the edges of the picture below. */
  readonly path: readonly Point[] | null
  readonly mark: string | null
}

function nextNode({ point, ctrl }: CanvasPointer, from: Point | null, followsEdges: boolean): Next {
  const aids = followsEdges ? getEdgeSnapAids() : null
  if (!aids) return { at: point, path: null, mark: null }
  if (ctrl) return { at: point, path: null, mark: FREE }
  const at = aids.snap(point)
  return { at, path: from && aids.path(from, at), mark: SNAPPED }
}

const paintNext = (pen: Pen, { at, mark }: Next) => {
  if (mark) pen.dot(at, 4, { stroke: mark, width: 1.5 })
}

/** The way along the edges takes long to find: it is looked for once for each place of the pointer. */
let last: { readonly pointer: CanvasPointer; readonly from: Point; readonly next: Next } | null = null

function nextNodeOnce(pointer: CanvasPointer, from: Point, followsEdges: boolean): Next {
  if (last?.pointer !== pointer || last.from !== from)
    last = { pointer, from, next: nextNode(pointer, from, followsEdges) }
  return last.next
}

/** The line through the nodes; for a curved object, one curve that the next node takes part in. */
function drawnLine(shape: Shape | undefined, nodes: readonly Point[]): readonly Point[] {
  const isCurved = shape && (shape.type === 'curvedBlock' || shape.curved)
  return isCurved ? smoothCurvedOutline(nodes, false, shape.cornerNodes, shape.cornersExplicit) : nodes
}

function paintOutline(
  pen: Pen,
  { shapeId, nodes, followsEdges }: OutlineDraft,
  { pointer, shapes, accent }: DraftScene,
): void {
  const shape = shapes.find(({ id }) => id === shapeId)
  const stroke = shape?.color ?? accent
  const lastNode = nodes.at(-1)
  const next = pointer && lastNode && nextNodeOnce(pointer, lastNode, followsEdges)
  const isTraced = !!next?.path && next.path.length >= 2
  const line = drawnLine(shape, next && !isTraced ? [...nodes, next.at] : nodes)
  const placed =
    next && !isTraced ? line.findLastIndex((point) => pointsAreEqual(point, lastNode)) : line.length - 1

  pen.line(line.slice(0, placed + 1), { stroke, width: 2 })
  pen.line(line.slice(placed), { stroke, width: 1.5, dash: [6, 4], opacity: 0.7 })
  if (isTraced) pen.line(next!.path!, { stroke, width: 2, opacity: 0.9 })
  if (next) paintNext(pen, next)
  pen.dots(nodes, 4, { fill: stroke, stroke: 'rgba(255,255,255,0.7)' })
}

/** Where the picture's edges would take the first node of an object. */
function FirstNode() {
  const isBegun = useDraft() !== null
  const pointer = useHover()
  const { halo } = useCanvasTheme()
  if (isBegun || !pointer) return null
  const next = nextNode(pointer, null, true)
  return next.mark && <Painted name="draft" halo={halo} paint={(pen) => paintNext(pen, next)} />
}

export const OutlineMarks = () => <DraftMarks<OutlineDraft> kind="outline" paint={paintOutline} />

/** For outlines that can follow the edges of the picture below. */
export const RegionMarks = () => (
  <>
    <FirstNode />
    <OutlineMarks />
  </>
)
