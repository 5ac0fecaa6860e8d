import type { CanvasPointer } from './pointer'

/**
 * What the user does between a press and its release. A file for each kind holds what it knows meanwhile; what it shows is
 * drawn by the marks of its tool.
 */
export interface Drag {
  /** The pointer moved, far enough from the press to be a drag. */
  move(pointer: CanvasPointer): void
  /**
   * The button was let go. Off the canvas there is no pointer, and whatever was shown last holds.
   * Nothing has moved when it was no drag: the click that follows is then what the user meant. Without either, the press
   * was called off.
   */
  end(pointer: CanvasPointer | null, isDrag: boolean): void
  /** How far the pointer travels before it drags, in pixels; 3 unless told. */
  readonly threshold?: number
  /** The pointer's shape meanwhile, a closed hand unless told; a drag that aims at a place keeps the one before. */
  readonly cursor?: string | 'kept'
  /** Goes on while the pointer is elsewhere; the others stay where it left the canvas. */
  readonly goesOnOutside?: true
}
