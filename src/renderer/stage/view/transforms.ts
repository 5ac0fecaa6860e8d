// Where the design lies on the screen, as plain arithmetic. Sizes and places on the screen are in pixels from the top left
// of the canvas.
import { type Box, boxCentre, boxHeight, boxWidth } from '../../../shared/geometry/box'
import type { Point } from '../../../shared/geometry/point'
import type { CanvasTransform } from '../../view/canvas-handle'

/** Pixels in a document unit: 1 is shown as 100 %. */
export const MIN_SCALE = 0.05
export const MAX_SCALE = 50
const ZOOM_LEVELS = [0.1, 0.25, 0.5, 0.75, 1, 1.5, 2, 3, 4, 6, 8, 12, 16, 25, 33, 50]
/** A scale this near to a level stands on it. */
const ON_LEVEL = 1e-6

export interface Size {
  readonly width: number
  readonly height: number
}

/** How far something covers each edge of the canvas. */
export interface Insets {
  readonly top: number
  readonly right: number
  readonly bottom: number
  readonly left: number
}

export const NO_INSETS: Insets = { top: 0, right: 0, bottom: 0, left: 0 }

const scaleWithin = (scale: number): number => Math.min(MAX_SCALE, Math.max(MIN_SCALE, scale))

export const documentPoint = ({ scale, x, y }: CanvasTransform, on: Point): Point => ({
  x: (on.x - x) / scale,
  y: (on.y - y) / scale,
})

export const screenPoint = ({ scale, x, y }: CanvasTransform, at: Point): Point => ({
  x: x + at.x * scale,
  y: y + at.y * scale,
})

/** What of the design can be seen. */
export const visibleBox = (view: CanvasTransform, { width, height }: Size): Box => {
  const { x, y } = documentPoint(view, { x: 0, y: 0 })
  return { minX: x, minY: y, maxX: x + width / view.scale, maxY: y + height / view.scale }
}

/** Another scale; what lies at `on` stays there. */
export function zoomedAt(view: CanvasTransform, scale: number, on: Point): CanvasTransform {
  const wanted = scaleWithin(scale)
  const ratio = wanted / view.scale
  return { scale: wanted, x: on.x - (on.x - view.x) * ratio, y: on.y - (on.y - view.y) * ratio }
}

/** The next level of the zoom buttons. */
export function zoomStep(scale: number, direction: 1 | -1): number {
  const from = scaleWithin(scale)
  return direction > 0
    ? (ZOOM_LEVELS.find((level) => level > from + ON_LEVEL) ?? MAX_SCALE)
    : (ZOOM_LEVELS.findLast((level) => level < from - ON_LEVEL) ?? MIN_SCALE)
}

/** The box as large as the canvas takes it, in the middle of what the margins leave. */
export function fittedTo(box: Box, size: Size, margins: Insets): CanvasTransform {
  const width = Math.max(1, size.width - margins.left - margins.right)
  const height = Math.max(1, size.height - margins.top - margins.bottom)
  const scale = scaleWithin(
    Math.min(width / Math.max(1, boxWidth(box)), height / Math.max(1, boxHeight(box))),
  )
  return centredOn(boxCentre(box), scale, {
    x: margins.left + width / 2,
    y: margins.top + height / 2,
  })
}

/** The point of the design lies at `on`. */
export const centredOn = (at: Point, scale: number, on: Point): CanvasTransform => ({
  scale,
  x: on.x - at.x * scale,
  y: on.y - at.y * scale,
})

/**
 * The view for a canvas that became shorter, as when a panel opens below it: a design that was wholly in view stays so.
 * Null when nothing is to be done.
 */
export function keptInView(
  before: Size,
  after: Size,
  view: CanvasTransform,
  design: Box | null,
): CanvasTransform | null {
  if (!design || after.width !== before.width || after.height >= before.height) return null
  const { x: left, y: top } = screenPoint(view, { x: design.minX, y: design.minY })
  const { x: right, y: bottom } = screenPoint(view, { x: design.maxX, y: design.maxY })
  const wasInView = top >= 0 && left >= 0 && right <= before.width && bottom <= before.height
  if (!wasInView || bottom <= after.height) return null

  if (bottom - top <= after.height)
    return { ...view, y: view.y - Math.min(top, before.height - after.height) }
  const ratio = after.height / (bottom - top)
  const middle = (left + right) / 2
  const scale = scaleWithin(view.scale * ratio)
  return { scale, x: middle - (middle - view.x) * ratio, y: -design.minY * scale }
}
