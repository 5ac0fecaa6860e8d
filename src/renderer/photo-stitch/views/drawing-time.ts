// How long it takes until everything in view is drawn.
import { createStore, type StoreApi } from 'zustand/vanilla'

export interface DrawingTime {
  /** Whole milliseconds of the last drawing; null before the first. */
  readonly took: StoreApi<number | null>
  begin(): void
  /** To be called with each drawing that shows everything. */
  end(): void
}

export function drawingTime(): DrawingTime {
  const took = createStore<number | null>(() => null)
  let began: number | null = null
  return {
    took,
    begin() {
      began = performance.now()
    },
    end() {
      if (began !== null) took.setState(Math.round(performance.now() - began), true)
      began = null
    },
  }
}
