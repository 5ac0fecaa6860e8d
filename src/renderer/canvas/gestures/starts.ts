// Begins what a press is meant for.

import { draggingCorner } from '../../tools/corners/dragging-corner'
import type { CanvasPointer, Drag } from '../../tools/drag'
import { draggingNode } from '../../tools/edit-nodes/dragging-node'
import { measuring } from '../../tools/measure/measuring'
import { placing } from '../../tools/place-shape/dragging-out'
import { drawingMarquee } from '../../tools/select/marquee'
import { moving } from '../../tools/select/moving'
import { resizing } from '../../tools/select/resizing'
import { rotating } from '../../tools/select/rotating'
import { sketching } from '../../tools/sketch/drawing-stroke'
import { draggingDirection } from '../../tools/stitch-direction/dragging-direction'
import { singleSelected } from '../../view/shown-objects'
import { panning } from './panning'
import type { GestureKind } from './routing'
import { directedObject, type ThingsUnderPointer } from './under-pointer'

/**
 * The record asks for an entry for every GestureKind, so a new kind doesn't compile until it has
 * its start. The non-null marks below rest on gestureOf: a kind is chosen only after the matching
 * thing was found, so these starts must be called right after it, with the same things under the
 * pointer.
 */
export const GESTURE_STARTS: Readonly<
  Record<GestureKind, (press: CanvasPointer, under: ThingsUnderPointer) => Drag>
> = {
  pan: panning,
  place: placing,
  measure: measuring,
  sketch: sketching,
  marquee: drawingMarquee,
  corner: (_, under) => draggingCorner(under.corners()),
  directionLine: (press, under) => draggingDirection(press, directedObject()!, under.directionEndThere()!),
  rotate: (press, under) => rotating(press, under.selectionBox()!),
  // Both values are remembered from the routing, so the handle that decided is the one dragged.
  resize: (press, under) => resizing(press, under.resizeHandleThere()!, under.selectionBox()!),
  // A node is found only on a single selected object, so both are there.
  node: (_, under) => draggingNode(singleSelected()!, under.node!),
  move: (press, under) => moving(press, under.object!),
}
