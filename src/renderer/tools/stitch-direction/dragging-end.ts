/*
 * Drags one end of a line with a live preview, then gives its last position to `drop`, which
 * decides what to save.
 */
import type { Point } from '../../../shared/geometry/point'
import { vectorBetween } from '../../../shared/geometry/vector'
import type { Drag } from '../../tool-kit/drag'
import type { CanvasPointer } from '../../tool-kit/pointer'
import { settleEdit, showEdit } from '../../view/live-edit'
import { type LineEnd, withLineEnd } from './line-ends'

export function draggingEnd(
  press: CanvasPointer,
  held: LineEnd,
  drop: (held: LineEnd, at: Point) => void,
): Drag {
  // Taken off each pointer position, so the end keeps its distance from the pointer.
  const grabbed = vectorBetween(held.at, press.point)
  let at = held.at
  return {
    move({ point }) {
      at = { x: point.x - grabbed.x, y: point.y - grabbed.y }
      showEdit({ shapes: new Set([held.shape]), change: () => withLineEnd(held, at) })
    },
    end(_, isDrag) {
      // A press without a drag saves nothing.
      if (!isDrag) return
      drop(held, at)
      settleEdit()
    },
  }
}
