// What part of the design the canvas shows. Every open design keeps its own view; until the user works on a design, its
// hoop is fitted into the canvas, whatever size that takes.
import { useStore } from 'zustand'
import { createStore } from 'zustand/vanilla'
import { type Box, boxCentre, boxContainsBox, boxUnion } from '../../shared/geometry/box'
import type { Point } from '../../shared/geometry/point'
import { getDesign, openDesigns } from '../document/open-designs'
import { perDesign } from '../document/per-design'
import { hoopBox, shapesBox } from '../stage/objects/boxes'
import {
  centredOn,
  fittedTo,
  type Insets,
  keptInView,
  NO_INSETS,
  type Size,
  visibleBox,
  zoomedAt,
  zoomStep,
} from '../stage/view/transforms'
import type { CanvasTransform } from './canvas-handle'

const FIT_VIEW_PADDING = 60
/** What stays free beside a toolbar that covers an edge. */
const FIT_BELOW_TOOLBAR_GAP = 16
const CAPTURE_PADDING = 20

interface View {
  readonly transform: CanvasTransform
  readonly size: Size
  /** How far toolbars cover the edges of the canvas. */
  readonly insets: Insets
}

/** Null for a design that shows its hoop as it was opened. */
const kept = perDesign<CanvasTransform | null>(null)

export const view = createStore<View>(() => ({
  transform: { scale: 1, x: 0, y: 0 },
  size: { width: 0, height: 0 },
  insets: NO_INSETS,
}))

export const getView = (): CanvasTransform => view.getState().transform
export const getCanvasSize = (): Size => view.getState().size
export const useView = (): CanvasTransform => useStore(view, ({ transform }) => transform)
export const useScale = (): number => useStore(view, ({ transform }) => transform.scale)
export const useCanvasSize = (): Size => useStore(view, ({ size }) => size)

export const setView = (transform: CanvasTransform): void => kept.set(transform)
/** From now on the view is the user's: it stays when the canvas or the hoop changes. */
export const holdView = (): void => setView(getView())

function fitted(box: Box, padding: number, { size, insets }: View): CanvasTransform {
  const margin = (inset: number) => Math.max(padding, inset && inset + FIT_BELOW_TOOLBAR_GAP)
  const { top, right, bottom, left } = insets
  const margins = { top: margin(top), right: margin(right), bottom: margin(bottom), left: margin(left) }
  return fittedTo(box, size, margins)
}

function follow(): void {
  const state = view.getState()
  const transform = kept.get() ?? fitted(hoopBox(getDesign()), FIT_VIEW_PADDING, state)
  const { scale, x, y } = state.transform
  if (transform.scale !== scale || transform.x !== x || transform.y !== y) view.setState({ transform })
}

kept.subscribe(follow)
openDesigns.subscribe(({ design }, before) => {
  if (design.hoopSize !== before.design.hoopSize || design.multiHoop !== before.design.multiHoop) follow()
})

export function setCanvasSize(size: Size): void {
  const before = getCanvasSize()
  if (size.width === before.width && size.height === before.height) return
  view.setState({ size })
  const held = kept.get()
  const corrected = held && keptInView(before, size, held, shapesBox(getDesign().shapes))
  if (corrected) setView(corrected)
  else follow()
}

/** Called by what lies over the edges of the canvas. */
export function setCanvasInsets(insets: Insets): void {
  view.setState({ insets })
  follow()
}

export function panBy(dx: number, dy: number): void {
  const { scale, x, y } = getView()
  setView({ scale, x: x + dx, y: y + dy })
}

export const zoomBy = (factor: number, on: Point): void =>
  setView(zoomedAt(getView(), getView().scale * factor, on))

const middle = (): Point => {
  const { width, height } = getCanvasSize()
  return { x: width / 2, y: height / 2 }
}

export const zoomTo = (scale: number): void => setView(zoomedAt(getView(), scale, middle()))
export const zoomStepTo = (direction: 1 | -1): void => zoomTo(zoomStep(getView().scale, direction))

/** The middle of the hoop comes to the middle of the canvas; the zoom stays. */
export const centreOnHoop = (): void =>
  setView(centredOn(boxCentre(hoopBox(getDesign())), getView().scale, middle()))

/** Shows the hoop and whatever lies outside it. A picture that is taken next has no toolbars over it. */
export function fitToView({ capture = false } = {}): void {
  const design = getDesign()
  const box = boxUnion([hoopBox(design), shapesBox(design.shapes)])!
  const state = view.getState()
  setView(
    capture
      ? fitted(box, CAPTURE_PADDING, { ...state, insets: NO_INSETS })
      : fitted(box, FIT_VIEW_PADDING, state),
  )
}

const boxOf = (ids: readonly string[]) => shapesBox(getDesign().shapes.filter(({ id }) => ids.includes(id)))

export function zoomToShapes(ids: readonly string[]): void {
  const box = boxOf(ids)
  if (box) setView(fitted(box, FIT_VIEW_PADDING, view.getState()))
}

/** Brings objects into view that aren't: without another zoom where they fit as it is. */
export function revealShapes(ids: readonly string[]): void {
  const box = boxOf(ids)
  const seen = visibleBox(getView(), getCanvasSize())
  if (!box || boxContainsBox(seen, box)) return
  const near = fitted(box, FIT_VIEW_PADDING, view.getState())
  const scale = Math.min(getView().scale, near.scale)
  setView(zoomedAt(near, scale, middle()))
}
