// What the rest of the editor may ask of the design canvas. The canvas provides it while it is mounted.
import type { Box } from '../../shared/geometry/box'
import type { ViewTransform } from '../stage/pan-and-zoom/transforms'

export interface CanvasHandle {
  /** For what is to be done there next. With the mouse it keeps no focus. */
  focus(): void
  /** Shows the whole design area; `capture` for the picture that is taken next. */
  fitToView(options?: { capture?: boolean }): void
  /** Just a part of the document, for a picture of it. */
  fitToPart(part: Box): void
  zoomStep(direction: 1 | -1): void
  zoomToShapes(ids: readonly string[]): void
  /** Moves the view only when the objects are not in it. */
  revealShapes(ids: readonly string[]): void
  /** A PNG of the view as it is, as a data URL. */
  toPngDataUrl(pixelRatio: number): Promise<string | null>
  /** A PNG of a part of the document, so many pixels on its longer side. */
  toPartPngDataUrl(part: Box, longerSide: number): Promise<string | null>
  /** A PNG of the design alone; null while nothing has been drawn. */
  toDesignPngDataUrl(pixelRatio: number): Promise<string | null>
  /** A capture takes the view before it fits the design, and puts it back afterwards. */
  getView(): ViewTransform
  setView(view: ViewTransform): void
}

let canvas: CanvasHandle | null = null

/** Null while there is no canvas on the screen. */
export const getCanvas = (): CanvasHandle | null => canvas

/** After a button that is for the canvas: whoever pressed it with a key goes on there. */
export function leadToCanvas(): void {
  if (canvas && document.activeElement?.matches('button:focus-visible')) canvas.focus()
}

/** Called by the canvas; answers the function that takes the handle back. */
export function provideCanvas(handle: CanvasHandle): () => void {
  canvas = handle
  return () => {
    if (canvas === handle) canvas = null
  }
}
