import type { Point } from '../../shared/geometry/point'
import type { PointerKeys } from '.'

/** Where the pointer is, and the keys that are held with it. */
export interface CanvasPointer extends PointerKeys {
  /** In document units. */
  readonly point: Point
  /** In pixels from the top left of the canvas. */
  readonly on: Point
}

/**
 * What the user does between a press and its release. A file for each kind holds what it knows meanwhile; what it shows is
 * drawn by whoever reads its store.
 */
export interface Drag {
  /** The pointer moved, far enough from the press to be a drag. */
  move(pointer: CanvasPointer): void
  /**
   * The button was let go, or the pointer left the canvas: then without a pointer, and whatever was shown last holds.
   * Nothing has moved when it was no drag: the click that follows is then what the user meant. Without either, the press
   * was called off.
   */
  end(pointer: CanvasPointer | null, isDrag: boolean): void
  /** How far the pointer travels before it drags, in pixels; 3 unless told. */
  readonly threshold?: number
}
