import type Konva from 'konva'
import { shapesBox } from '../stage/objects/boxes'
import { boxPicture, viewPicture } from '../stage/view/pictures'
import { provideCanvas } from '../view/canvas-handle'
import { canvasView, fitToView, revealShapes, zoomToShapes } from '../view/canvas-view'
import { shownObjects } from '../view/shown-objects'

/** Lets the rest of the editor use the canvas, until the function that this answers is called. */
export const offerCanvas = (stage: Konva.Stage): (() => void) =>
  provideCanvas({
    fitToView,
    zoomStep: (direction) => canvasView.zoomStep(direction),
    zoomToShapes,
    revealShapes,
    getView: () => canvasView.transform,
    setView: (transform) => canvasView.set(transform),
    toPngDataUrl: (pixelRatio) => viewPicture(stage, pixelRatio),
    toDesignPngDataUrl(pixelRatio) {
      const box = shapesBox(shownObjects())
      return box ? boxPicture(stage, box, pixelRatio) : viewPicture(stage, pixelRatio)
    },
  })
