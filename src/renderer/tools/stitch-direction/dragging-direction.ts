// An end of one of the lines that the stitches of an object run along.

import type { Shape } from '../../../shared/document/shape'
import { vectorBetween } from '../../../shared/geometry/vector'
import { settleEdit, showEdit } from '../../view/live-edit'
import { canvasInput } from '..'
import type { CanvasPointer, Drag } from '../drag'
import { type DirectionEnd, withLineEnd } from './direction-ends'

/**
 * Moves only show a preview built from the original shape; the new position is handed on once,
 * when the drag ends.
 */
export function draggingDirection(press: CanvasPointer, shape: Shape, held: DirectionEnd): Drag {
  const { line, end } = held
  // Keeps the end from jumping to the pointer: an end at (10, 10) held at (12, 11) and pulled to
  // (20, 20) lands on (18, 19).
  const grabbed = vectorBetween(held.at, press.point)
  let at = held.at
  return {
    move({ point }) {
      at = { x: point.x - grabbed.x, y: point.y - grabbed.y }
      showEdit({ shapes: new Set([shape]), change: () => withLineEnd(shape, line, end, at) })
    },
    end(_, isDrag) {
      if (!isDrag) return
      canvasInput.moveDirectionLine(line, end, at)
      settleEdit()
    },
  }
}
