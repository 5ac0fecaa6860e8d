/*
 * Pans by setting the view to where it was at the press plus the pointer's whole travel, at the
 * same scale.
 */
import type { Drag } from '../../tool-kit/drag'
import type { CanvasPointer } from '../../tool-kit/pointer'
import { canvasView } from '../../view/canvas-view'

export function panning({ on }: CanvasPointer): Drag {
  const { scale, x, y } = canvasView.transform
  return {
    threshold: 0,
    move: (pointer) => canvasView.set({ scale, x: x + pointer.on.x - on.x, y: y + pointer.on.y - on.y }),
    end() {},
  }
}
