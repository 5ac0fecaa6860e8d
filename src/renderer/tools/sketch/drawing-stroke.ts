import { createStore } from 'zustand/vanilla'
import { type Point, pointDistance } from '../../../shared/geometry/point'
import { canvasView } from '../../view/canvas-view'
import { canvasInput } from '..'
import type { CanvasPointer, Drag } from '../drag'

const STEP_PX = 2
const NO_POINTS: readonly Point[] = []

/** The stroke that is being drawn. */
export const sketch = createStore<{ stroke: readonly Point[] }>(() => ({ stroke: NO_POINTS }))

export function sketching({ point }: CanvasPointer): Drag {
  const stroke = [point]
  return {
    threshold: STEP_PX,
    move(pointer) {
      if (pointDistance(stroke.at(-1)!, pointer.point) < STEP_PX / canvasView.transform.scale) return
      stroke.push(pointer.point)
      sketch.setState({ stroke: [...stroke] })
    },
    end(_, isDrag) {
      sketch.setState({ stroke: NO_POINTS })
      if (isDrag) canvasInput.stroke(stroke)
    },
  }
}
