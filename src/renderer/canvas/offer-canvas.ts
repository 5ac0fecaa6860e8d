import type Konva from 'konva'
import { designPicture, viewPicture } from '../stage/view/pictures'
import type { CanvasHandle } from '../view/canvas-handle'
import { fitToView, getView, revealShapes, setView, zoomStepTo, zoomToShapes } from '../view/canvas-view'

/** What the rest of the editor may do with the canvas. */
export const canvasHandle = (stage: Konva.Stage): CanvasHandle => ({
  fitToView,
  zoomStep: zoomStepTo,
  zoomToShapes,
  revealShapes,
  getView,
  setView,
  toPngDataUrl: (pixelRatio) => viewPicture(stage, pixelRatio),
  toDesignPngDataUrl: (pixelRatio) => designPicture(stage, pixelRatio),
})
