// A distance on the canvas. It stays shown until the next click.
import { createStore } from 'zustand/vanilla'
import type { Point } from '../../../shared/geometry/point'
import { onToolChanged } from '..'
import type { CanvasPointer, Drag } from '../drag'

export interface Measure {
  readonly from: Point
  readonly to: Point
}

export const measure = createStore<{ line: Measure | null }>(() => ({ line: null }))

export const clearMeasure = (): void => measure.setState({ line: null })
onToolChanged(clearMeasure)

export const measuring = ({ point: from }: CanvasPointer): Drag => ({
  move: ({ point: to }) => measure.setState({ line: { from, to } }),
  end(pointer, isDrag) {
    if (!pointer && !isDrag) clearMeasure()
  },
})
