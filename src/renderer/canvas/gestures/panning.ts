import { getView, setView } from '../../stage/view/view'
import type { CanvasPointer, Gesture } from '../../tools/drag'

export function panning({ on }: CanvasPointer): Gesture {
  const { scale, x, y } = getView()
  return {
    threshold: 0,
    move: (pointer) => setView({ scale, x: x + pointer.on.x - on.x, y: y + pointer.on.y - on.y }),
    end() {},
  }
}
