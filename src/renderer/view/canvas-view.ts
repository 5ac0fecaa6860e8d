// What part of the design the canvas shows. Every open design keeps its own view; until the user works on a design, its
// hoop is fitted into the canvas, whatever size that takes.
import { createStore } from 'zustand/vanilla'
import type { DesignDocument } from '../../shared/document/design-document'
import { shapesNamed } from '../../shared/document/named-shapes'
import { boxCentre, boxContainsBox, boxesMeet, boxUnion } from '../../shared/geometry/box'
import { flatPointsBox } from '../../shared/geometry/flat-points'
import { hoopBox } from '../../shared/multi-hoop/design-frame'
import { getDesign, openDesigns } from '../document/open-designs'
import { perDesign } from '../document/per-design'
import { shapesBox } from '../stage/objects/boxes'
import {
  DESIGN_SCALES,
  type Insets,
  keptInView,
  NO_INSETS,
  type ViewTransform,
} from '../stage/pan-and-zoom/transforms'
import { View } from '../stage/pan-and-zoom/view'
import { onUiZoom } from '../theme/ui-zoom'
import { designMove } from './design-move'
import { viewed } from './viewed-file'

/** What stays free round the hoop, and which part of a low canvas is enough. */
const FIT_VIEW_PADDING = 60
const FIT_VIEW_PART = 1 / 18
/** What stays free beside a toolbar that covers an edge. */
const FIT_BELOW_TOOLBAR_GAP = 16
const CAPTURE_PADDING = 20

/** How far toolbars cover the edges of the canvas. */
export const canvasInsets = createStore<Insets>(() => NO_INSETS)

function margins(): Insets {
  const padding = Math.min(FIT_VIEW_PADDING, canvasView.size.height * FIT_VIEW_PART)
  const beside = (inset: number) => Math.max(padding, inset && inset + FIT_BELOW_TOOLBAR_GAP)
  const { top, right, bottom, left } = canvasInsets.getState()
  return { top: beside(top), right: beside(right), bottom: beside(bottom), left: beside(left) }
}

/** A picture that is taken has no toolbars over it. */
const CAPTURE_MARGINS: Insets = {
  top: CAPTURE_PADDING,
  right: CAPTURE_PADDING,
  bottom: CAPTURE_PADDING,
  left: CAPTURE_PADDING,
}

/** Null for a design that shows its hoop as it was opened. */
const held = perDesign<ViewTransform | null>(null)

export const canvasView = new View({
  content: () => hoopBox(getDesign()),
  margins,
  limits: DESIGN_SCALES,
  held,
})

/** Keeps the design in view when its hoop or the canvas changes its size. */
export function followCanvasView(): () => void {
  const stops = [
    openDesigns.subscribe(({ design, tabId }, before) => {
      const { hoopSize, multiHoop } = before.design
      if (design.hoopSize === hoopSize && design.multiHoop === multiHoop) return
      if (held.get() && tabId === before.tabId) followHoop(before.design, design)
      canvasView.follow()
    }),
    canvasView.state.subscribe(({ size }, { size: before }) => {
      const transform = held.get()
      if (size === before || !transform) return
      const corrected = keptInView(before, size, transform, shapesBox(getDesign().shapes))
      if (corrected) canvasView.set(corrected)
    }),
  ]
  return () => {
    for (const stop of stops) stop()
  }
}

/**
 * Who sees the whole hoop sees it in a window or an interface of another size, too; a panel that opens beside it doesn't
 * move it.
 */
export function followWindowSize(): () => void {
  // The canvas learns its new size after this.
  const resized = () => {
    if (canvasView.isFittedTo(hoopBox(getDesign()))) canvasView.letGo()
  }
  window.addEventListener('resize', resized)
  const stop = onUiZoom(resized)
  return () => {
    window.removeEventListener('resize', resized)
    stop()
  }
}

/**
 * The design gets another hoop, or has its old one back: what the user looked at stays where it is on the screen. Who saw
 * the whole hoop sees the whole of the new one.
 */
function followHoop(before: DesignDocument, after: DesignDocument): void {
  const [from, to] = [before, after].map(hoopBox)
  const wasWhole = boxContainsBox(canvasView.visible, from)
  const wasFitted = canvasView.isFittedTo(from)
  const move = designMove(before, after)
  const { scale } = canvasView.transform
  if (move) canvasView.panBy(-move.x * scale, -move.y * scale)
  if (wasFitted || (wasWhole && !boxContainsBox(canvasView.visible, to))) canvasView.letGo()
}

/** Called by what lies over the edges of the canvas. */
export function setCanvasInsets(insets: Insets): void {
  canvasInsets.setState(insets, true)
  canvasView.follow()
}

/** The middle of the hoop comes to the middle of the canvas; the zoom stays. */
export const centreOnHoop = (): void => canvasView.centreOn(boxCentre(hoopBox(getDesign())))

/** Shows the hoop and whatever lies outside it; `capture` for the picture that is taken next. */
export function fitToView({ capture = false } = {}): void {
  const design = getDesign()
  const file = viewed.get()?.view
  const box = boxUnion([
    hoopBox(design),
    shapesBox(design.shapes),
    file ? flatPointsBox([file.stitches]) : null,
  ])!
  canvasView.fit(box, capture ? CAPTURE_MARGINS : undefined)
}

const boxOf = (ids: readonly string[]) => shapesBox(shapesNamed(getDesign().shapes, ids))

export function zoomToShapes(ids: readonly string[]): void {
  const box = boxOf(ids)
  if (box) canvasView.fit(box)
}

/**
 * Objects that a panel over the right of the canvas would hide come to stand beside it. Answers what brings the view back once the
 * panel is gone, unless the user has moved it.
 */
export function showBeside(covered: number, ids: readonly string[]): () => void {
  const box = boxOf(ids)
  const { visible, transform } = canvasView
  const free = { ...visible, maxX: visible.maxX - covered / transform.scale }
  if (!box || boxContainsBox(free, box)) return () => {}
  const before = held.get()
  canvasView.fit(box, { ...margins(), right: covered + FIT_BELOW_TOOLBAR_GAP })
  const beside = held.get()
  return () => {
    if (held.get() === beside) held.set(before)
  }
}

/** Follows objects that were moved out of sight. */
export function followShapes(ids: readonly string[]): void {
  const box = boxOf(ids)
  if (box && !boxesMeet(box, canvasView.visible)) canvasView.reveal(box)
}

export function revealShapes(ids: readonly string[]): void {
  const box = boxOf(ids)
  if (box) canvasView.reveal(box)
}
