// An object that is drawn node by node: what its next click adds, and the commands that bring it into the design.
import type { Command } from '../../../shared/document/commands'
import type { DrawnNode } from '../../../shared/document/edits/node-edits'
import { isBlockType } from '../../../shared/document/shape-types'
import { smoothCurvedOutline } from '../../../shared/geometry/curved-outline'
import { type Point, pointsAreEqual } from '../../../shared/geometry/point'
import { nextRegionAttributes } from '../../../shared/sewing/next-object'
import { dispatch } from '../../document/edits'
import { fitDrawnSatin, mergeWithNeighbours } from '../../tool-kit/finished-region'
import { type NewObject, newObject } from '../../tool-kit/new-object'
import { nextObject } from '../../tool-kit/next-object'
import type { CanvasClick } from '../../tool-kit/pointer'
import { closesOutline } from '../../tool-kit/repeat-click'
import { getEdgeSnapAids } from '../edge-snap/aids'
import type { EdgeSnapAids } from '../edge-snap/edge-snap-aids'
import { meetAtCorner, pathToNodes } from '../edge-snap/path-to-nodes'

/** What a tool draws node by node. */
export interface OutlineKind {
  readonly type: 'straightBlock' | 'curvedBlock' | 'runningPattern' | 'feedPattern'
  /** Its nodes are smooth. */
  readonly isCurved: boolean
}

/** The edge of a region can follow the edges of a picture under the design. */
export const followsEdges = ({ type }: OutlineKind): boolean => isBlockType(type)

export interface DrawnObject {
  readonly object: NewObject
  /** As the tool in hand draws it on; that may be the straight or the curved one of two twins. */
  readonly kind: OutlineKind
  readonly nodes: readonly DrawnNode[]
  /** How many nodes each click added: along a picture's edge it may be many. */
  readonly clicks: readonly number[]
  /** The outline curves through its nodes, but for those that are corners. */
  readonly isCurved: boolean
  /** The last click was kept off the picture's edges: the outline closes straight. */
  readonly closesStraight: boolean
}

/** Creates the object, with the settings that the user chose for new ones. */
export function objectBegun(kind: OutlineKind, onRefused: () => void): DrawnObject {
  const { type, isCurved } = kind
  const object = newObject()
  const { id, color } = object
  const curve = isCurved && { ...(!isBlockType(type) && { curved: true }), cornersExplicit: true }
  const payload = { id, type, color, ...curve }
  object.create({ type: 'CreateShape', payload }, onRefused)
  if (isBlockType(type)) {
    const { sewAttributes, borderAttributes } = nextRegionAttributes(nextObject.get(), type)
    if (sewAttributes) object.send({ type: 'SetSewAttributes', payload: { shapeId: id, sewAttributes } })
    if (borderAttributes)
      object.send({ type: 'SetBorderAttributes', payload: { shapeId: id, borderAttributes } })
  }
  return { object, kind, nodes: [], clicks: [], isCurved, closesStraight: false }
}

/** An area takes three nodes, a line two. */
const isSewable = ({ type }: OutlineKind, nodes: number): boolean => nodes >= (isBlockType(type) ? 3 : 2)

/** A double click finishes an object that can be sewn by then, and a click on its first node one that has an area. */
export const isFinishedBy = (click: CanvasClick, { kind, nodes }: DrawnObject): boolean =>
  (click.isDouble && isSewable(kind, nodes.length)) || (isBlockType(kind.type) && closesOutline(click, nodes))

/** The edges of a picture that the outline may close along. */
const closingAids = ({ kind, nodes, closesStraight }: DrawnObject): EdgeSnapAids | null =>
  followsEdges(kind) && !closesStraight && nodes.length >= 2 ? getEdgeSnapAids() : null

export const canBeFinished = (drawn: DrawnObject): boolean =>
  isSewable(drawn.kind, drawn.nodes.length) || closingAids(drawn) !== null

/** The object with what a click adds: one node, or all nodes of the way along a picture's edges. */
export function withClick(drawn: DrawnObject, { point, ctrl }: CanvasClick): DrawnObject {
  const { object, kind, nodes, clicks } = drawn
  const aids = followsEdges(kind) ? getEdgeSnapAids() : null
  const to = aids && !ctrl ? aids.snap(point) : point
  const way = aids && !ctrl && nodes.length ? wayAlongEdges(drawn, aids, to) : null
  const added = way ?? [onOutline(drawn, to)]
  const command: Command = way
    ? { type: 'AddPointsToShape', payload: { shapeId: object.id, points: added } }
    : { type: 'AddPointToShape', payload: { shapeId: object.id, ...added[0] } }
  object.send(command)
  return curvedWhenDue({
    ...drawn,
    nodes: [...nodes, ...added],
    clicks: [...clicks, added.length],
    closesStraight: !!aids && ctrl,
  })
}

export function withoutLastClick(drawn: DrawnObject): DrawnObject {
  const { object, nodes, clicks } = drawn
  const left = nodes.length - clicks.at(-1)!
  for (let pointIndex = nodes.length - 1; pointIndex >= left; pointIndex--)
    object.send({ type: 'DeletePoint', payload: { shapeId: object.id, pointIndex } })
  return { ...drawn, nodes: nodes.slice(0, left), clicks: clicks.slice(0, -1), closesStraight: false }
}

/**
 * The object where the design has it: everything may have been moved or scaled since it was begun. The same record while
 * the two agree, or while clicks are on their way.
 */
export function drawnWhereItIs(drawn: DrawnObject, points: readonly Point[]): DrawnObject {
  const { nodes } = drawn
  if (points.length !== nodes.length || nodes.every((node, i) => pointsAreEqual(node, points[i])))
    return drawn
  return { ...drawn, nodes: nodes.map((node, i) => ({ ...node, x: points[i].x, y: points[i].y })) }
}

/** With fewer nodes it was a slip, and leaves no trace in the undo history. */
const LEAST_WORK = 3

/** Takes the object away; undo brings back one that was work. */
export function dropDrawn({ object, nodes }: DrawnObject): void {
  const command: Command = { type: 'DeleteShape', payload: { shapeId: object.id } }
  if (nodes.length < LEAST_WORK) object.send(command)
  else object.step(() => dispatch(command, object.tabId))
}

/** Drawn on with the twin of its tool: what was laid straight stays so. */
export const drawnOnAs = (drawn: DrawnObject, isCurved: boolean): DrawnObject =>
  curvedWhenDue({
    ...drawn,
    kind: {
      type: isBlockType(drawn.kind.type) ? (isCurved ? 'curvedBlock' : 'straightBlock') : drawn.kind.type,
      isCurved,
    },
    nodes: drawn.isCurved ? drawn.nodes : drawn.nodes.map((node) => ({ ...node, corner: true })),
  })

/**
 * Finishes the object: a block closes back to its first node, a line ends where it is. Answers false where nothing could be
 * sewn of it yet, and leaves it as it is.
 */
export function finishDrawn(drawn: DrawnObject): boolean {
  const { object, kind, nodes } = drawn
  const shapeId = object.id
  const aids = closingAids(drawn)
  const outline = aids && drawnLine(drawn)
  const way = outline && aids.pathRound(outline)
  const points = way ? nodesAlong(drawn, way).slice(0, -1) : []
  if (!isSewable(kind, nodes.length + points.length)) return false
  if (points.length) object.send({ type: 'AddPointsToShape', payload: { shapeId, points } })
  object.send({ type: 'CloseShape', payload: { shapeId } })
  if (way && drawn.isCurved && meetAtCorner(way, outline))
    object.send({ type: 'SetNodeCorner', payload: { shapeId, pointIndex: 0, corner: true } })
  if (!isBlockType(kind.type)) return true
  object.step((send) => fitDrawnSatin(object.tabId, object.id, send))
  object.step(() => mergeWithNeighbours(object.tabId, object.id))
  return true
}

/** As it runs through its nodes. */
function drawnLine({ nodes, isCurved }: DrawnObject): readonly Point[] {
  const corners = nodes.flatMap(({ corner }, i) => (corner ? [i] : []))
  return isCurved ? smoothCurvedOutline(nodes, false, corners, true) : nodes
}

const onOutline = ({ isCurved, kind }: DrawnObject, { x, y }: Point): DrawnNode => ({
  x,
  y,
  // On a curve, the straight tool's nodes are its corners.
  ...(isCurved && !kind.isCurved && { corner: true }),
})

/** The nodes that follow the picture's edges from the last node to a place; null where no edges lead there. */
function wayAlongEdges(drawn: DrawnObject, aids: EdgeSnapAids, to: Point): DrawnNode[] | null {
  const path = aids.path(drawn.nodes.at(-1)!, to)
  return path && path.length >= 2 ? nodesAlong(drawn, path) : null
}

/** The nodes of a way that goes on from the last node. */
function nodesAlong(drawn: DrawnObject, way: readonly Point[]): DrawnNode[] {
  const nodes = pathToNodes(way, drawn.kind.isCurved, drawn.nodes.at(-2) ?? null)
  return nodes.map(({ x, y, corner }) => ({ ...(corner && { corner }), ...onOutline(drawn, { x, y }) }))
}

/** A curved tool makes a curve of what a straight one began, once there are two nodes to curve through. */
function curvedWhenDue(drawn: DrawnObject): DrawnObject {
  const { object, kind, nodes } = drawn
  if (drawn.isCurved || !kind.isCurved || nodes.length < 2) return drawn
  const curve = {
    shapeId: object.id,
    cornerNodes: nodes.flatMap(({ corner }, i) => (corner ? [i] : [])),
    cornersExplicit: true,
  }
  const points = nodes.map(({ x, y }) => ({ x, y }))
  object.send(
    isBlockType(kind.type)
      ? { type: 'SetShapeGeometry', payload: { ...curve, type: 'curvedBlock' } }
      : { type: 'ReplaceShapeGeometry', payload: { ...curve, points, curved: true } },
  )
  return { ...drawn, isCurved: true }
}
