// Which nodes of an object are shown and can be taken, and how large they are. Edit Nodes works on them; with Select they
// are there beside the objects, so `areEdited` is false. All lengths are pixels of the screen.
import type { Shape } from '../../../shared/document/shape'
import { boxHeight, boxWidth } from '../../../shared/geometry/box'
import { polylineLength } from '../../../shared/geometry/polyline'
import { shapeBox } from '../../stage/objects/boxes'
import { type EdgePlace, edgeAt, nodeAt } from '../../stage/objects/hits'
import type { CanvasPointer } from '../../tool-kit/pointer'
import { singleSelected } from '../../view/shown-objects'

const REACH = 10
const LEAST_REACH = 3
/** Select leaves the nodes of an object that looks smaller than this alone. */
const SMALLEST_OBJECT = 40
/** Nodes that stand closer would bury their object, and the pointer could hardly choose between them. */
const LEAST_APART = 10
/** In document units: in a small picture of a design its nodes are small too. */
const DOT_RADIUS = 5
const LARGEST_DOT = 4.5
const SMALLEST_DOT = 2.5
/** Where nodes are what is worked on, they can be seen and taken at every zoom. */
const EDITED_DOT = 4

/** How far a node stands from the next, on average. */
const nodesApart = ({ points }: Shape, scale: number): number =>
  (polylineLength(points) / points.length) * scale

/** Dense nodes and a machine file's needle points are for Edit Nodes alone. */
export function hasNodes(shape: Shape, scale: number, areEdited: boolean): boolean {
  if (areEdited) return true
  const box = shapeBox(shape)
  if (shape.manualStitches || !box) return false
  const size = Math.max(boxWidth(box), boxHeight(box)) * scale
  return size >= SMALLEST_OBJECT && nodesApart(shape, scale) >= LEAST_APART
}

/** With Select a press beside a dot moves the object, with Edit Nodes it is meant for the node. */
const nodeReach = (scale: number, areEdited: boolean): number =>
  areEdited ? REACH : Math.min(REACH, Math.max(LEAST_REACH, DOT_RADIUS * scale + 1.5))

/** Nodes that lie close together are drawn smaller, so that each can be told from the next. */
export function nodeRadius(shape: Shape, scale: number, areEdited: boolean): number {
  const least = areEdited
    ? Math.max(SMALLEST_DOT, Math.min(EDITED_DOT, nodesApart(shape, scale) / 3))
    : SMALLEST_DOT
  return Math.min(LARGEST_DOT, Math.max(least, DOT_RADIUS * scale))
}

/** The node of the one selected object that the pointer reaches. */
export function nodeUnder({ point, pixel, aim }: CanvasPointer, areEdited: boolean): number | null {
  const shape = singleSelected()
  const scale = 1 / pixel
  if (!shape || !hasNodes(shape, scale, areEdited)) return null
  return nodeAt(shape, point, nodeReach(scale, areEdited) * (areEdited ? aim : pixel))
}

/** The place on its outline that a new node would take. */
export function edgeUnder({ point, aim }: CanvasPointer): EdgePlace | null {
  const shape = singleSelected()
  return shape && edgeAt(shape, point, 1 / aim)
}
