import { createStore } from 'zustand/vanilla'
import { type Point, pointDistance } from '../../../shared/geometry/point'
import type { Drag } from '../../tool-kit/drag'
import type { CanvasPointer } from '../../tool-kit/pointer'

const STEP_PX = 2
const NO_POINTS: readonly Point[] = []

/** The stroke that is being drawn. */
export const sketch = createStore<{ stroke: readonly Point[] }>(() => ({ stroke: NO_POINTS }))

export function drawingStroke({ point }: CanvasPointer, drawn: (stroke: readonly Point[]) => void): Drag {
  const stroke = [point]
  return {
    threshold: STEP_PX,
    cursor: 'kept',
    goesOnOutside: true,
    move(pointer) {
      if (pointDistance(stroke.at(-1)!, pointer.point) < STEP_PX * pointer.pixel) return
      stroke.push(pointer.point)
      sketch.setState({ stroke: [...stroke] })
    },
    end(_, isDrag) {
      sketch.setState({ stroke: NO_POINTS })
      if (isDrag) drawn(stroke)
    },
  }
}
