// What a tool is told of the pointer.
import type { Point } from '../../shared/geometry/point'

export interface PointerKeys {
  readonly shift: boolean
  readonly alt: boolean
  /** Ctrl, or Cmd. */
  readonly ctrl: boolean
}

/** Where the pointer is, and the keys that are held with it. */
export interface CanvasPointer extends PointerKeys {
  /** In document units. */
  readonly point: Point
  /** In pixels from the top left of the canvas. */
  readonly on: Point
  /** Document units in a pixel, as large as those of the interface. */
  readonly pixel: number
  /** The same for what is aimed at: a finger covers more than a mouse points at. */
  readonly aim: number
}

/** A press and release of the primary button at one place. */
export interface CanvasClick extends CanvasPointer {
  /** The second press of a double click. */
  readonly isDouble: boolean
  /** The object under the pointer. */
  readonly shapeId: string | null
}
