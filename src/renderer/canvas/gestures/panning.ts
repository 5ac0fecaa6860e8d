/*
 * Shifts the view by the pointer's whole way since the press, not by steps between moves.
 */
import type { CanvasPointer, Drag } from '../../tools/drag'
import { getView, setView } from '../../view/canvas-view'

export function panning({ on }: CanvasPointer): Drag {
  const { scale, x, y } = getView()
  return {
    threshold: 0,
    move: (pointer) => setView({ scale, x: x + pointer.on.x - on.x, y: y + pointer.on.y - on.y }),
    end() {},
  }
}
