// Begins what a press is meant for.
import { draggingCorner } from '../drafts/dragging-corner'
import { draggingDirection } from '../drafts/dragging-direction'
import { measuring } from '../drafts/measuring'
import { placing } from '../drafts/placing'
import { sketching } from '../drafts/sketching'
import { draggingNode } from '../nodes/dragging-node'
import { singleSelected } from '../objects/shown-objects'
import { drawingMarquee } from '../selection/marquee'
import { moving } from '../transform/moving'
import { resizing } from '../transform/resizing'
import { rotating } from '../transform/rotating'
import type { CanvasPointer, Gesture } from './gesture'
import { panning } from './panning'
import type { GestureKind } from './routing'
import { directedObject, type ThingsUnderPointer } from './under-pointer'

export const GESTURE_STARTS: Readonly<
  Record<GestureKind, (press: CanvasPointer, under: ThingsUnderPointer) => Gesture>
> = {
  pan: panning,
  place: placing,
  measure: measuring,
  sketch: sketching,
  marquee: drawingMarquee,
  corner: (_, under) => draggingCorner(under.corners()),
  directionLine: (press, under) => draggingDirection(press, directedObject()!, under.directionEndThere()!),
  rotate: (press, under) => rotating(press, under.selectionBox()!),
  resize: (press, under) => resizing(press, under.resizeHandleThere()!, under.selectionBox()!),
  node: (_, under) => draggingNode(singleSelected()!, under.node!),
  move: (press, under) => moving(press, under.object!),
}
