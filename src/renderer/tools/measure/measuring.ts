// A distance on the canvas. It stays shown until the next click.
import { createStore } from 'zustand/vanilla'
import type { Point } from '../../../shared/geometry/point'
import type { Drag } from '../../tool-kit/drag'
import type { CanvasPointer } from '../../tool-kit/pointer'
import type { ToolState } from '../../tool-kit/tool-state'

interface Measure {
  readonly from: Point
  readonly to: Point
}

export const measure = createStore<{ line: Measure | null }>(() => ({ line: null }))

const clearMeasure = (): void => measure.setState({ line: null })

export const measuring: ToolState = {
  press: drawingMeasure,
  click: clearMeasure,
  cancel: () => 'select',
  putAway: clearMeasure,
}

function drawingMeasure({ point: from }: CanvasPointer): Drag {
  return {
    cursor: 'kept',
    goesOnOutside: true,
    move: ({ point: to }) => measure.setState({ line: { from, to } }),
    end(pointer, isDrag) {
      if (!pointer && !isDrag) clearMeasure()
    },
  }
}
