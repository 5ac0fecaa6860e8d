/*
 * Hands the rest of the editor a set of functions bound to one Konva stage. Panning and zooming go
 * through the shared canvas view, while pictures are taken from the stage itself, as the view
 * shows it, by a part, or by the box round the design.
 */
import type Konva from 'konva'
import { besidePlayer } from '../player/shown-sequence'
import { boxPicture, partPicture, viewPicture } from '../stage/pan-and-zoom/pictures'
import { NO_INSETS } from '../stage/pan-and-zoom/transforms'
import { sewnBox } from '../stitches/sewn-box'
import { provideCanvas } from '../view/canvas-handle'
import { canvasView, fitToView, revealShapes, zoomToShapes } from '../view/canvas-view'
import { shownObjects } from '../view/shown-objects'
import { besideFile } from '../view/viewed-file'

/** Lets the rest of the editor use the canvas, until the function that this answers is called. */
export const offerCanvas = (stage: Konva.Stage): (() => void) =>
  provideCanvas({
    focus: () => stage.container().closest<HTMLElement>('[tabindex]')?.focus(),
    fitToView,
    fitToPart: (part) => canvasView.fit(part, NO_INSETS),
    zoomStep: (direction) => canvasView.zoomStep(direction),
    zoomToShapes,
    revealShapes,
    getView: () => canvasView.transform,
    setView: (transform) => canvasView.set(transform),
    toPngDataUrl: (pixelRatio) => viewPicture(stage, pixelRatio),
    toPartPngDataUrl: (part, longerSide) => partPicture(stage, part, longerSide),
    toDesignPngDataUrl: (pixelRatio) =>
      besidePlayer(() => {
        const box = sewnBox(shownObjects())
        // The box is worked out anew for each picture, from the objects shown at that moment.
        // Without one there is nothing to frame, and the current view is taken.
        return box ? besideFile(() => boxPicture(stage, box, pixelRatio)) : viewPicture(stage, pixelRatio)
      }),
  })
