// Where a drawing lies on the screen, as plain arithmetic. Sizes and places on the screen are in pixels from the top left
// of the stage.
import { type Box, boxCentre, boxHeight, boxWidth } from '../../../shared/geometry/box'
import type { Point } from '../../../shared/geometry/point'
import type { Size } from '../../../shared/geometry/size'

/** A document point lies at `x + point.x * scale` pixels from the left of the stage, and so from its top. */
export interface ViewTransform {
  /** Pixels in a document unit: 1 is shown as 100 %. */
  readonly scale: number
  readonly x: number
  readonly y: number
}

export const isSameView = (a: ViewTransform, b: ViewTransform): boolean =>
  a.scale === b.scale && a.x === b.x && a.y === b.y

export interface ScaleLimits {
  readonly least: number
  readonly most: number
}

/** Of the design canvas. */
export const DESIGN_SCALES: ScaleLimits = { least: 0.05, most: 50 }
const ZOOM_LEVELS = [0.1, 0.25, 0.5, 0.75, 1, 1.5, 2, 3, 4, 6, 8, 12, 16, 25, 33, 50]
/** A scale this near to a level stands on it. */
const ON_LEVEL = 1e-6

/** What is left free, or is covered by something, along each edge of the stage. */
export interface Insets {
  readonly top: number
  readonly right: number
  readonly bottom: number
  readonly left: number
}

export const NO_INSETS: Insets = { top: 0, right: 0, bottom: 0, left: 0 }

const scaleWithin = ({ least, most }: ScaleLimits, scale: number): number =>
  Math.min(most, Math.max(least, scale))

export const documentPoint = ({ scale, x, y }: ViewTransform, on: Point): Point => ({
  x: (on.x - x) / scale,
  y: (on.y - y) / scale,
})

export const screenPoint = ({ scale, x, y }: ViewTransform, at: Point): Point => ({
  x: x + at.x * scale,
  y: y + at.y * scale,
})

/** What of the document can be seen. */
export const visibleBox = (view: ViewTransform, { width, height }: Size): Box => {
  const { x, y } = documentPoint(view, { x: 0, y: 0 })
  return { minX: x, minY: y, maxX: x + width / view.scale, maxY: y + height / view.scale }
}

/** Another scale; what lies at `on` stays there. */
export function zoomedAt(
  view: ViewTransform,
  scale: number,
  on: Point,
  limits = DESIGN_SCALES,
): ViewTransform {
  const wanted = scaleWithin(limits, scale)
  const ratio = wanted / view.scale
  return { scale: wanted, x: on.x - (on.x - view.x) * ratio, y: on.y - (on.y - view.y) * ratio }
}

/** The next level of the zoom buttons. */
export function zoomStep(scale: number, direction: 1 | -1): number {
  const from = scaleWithin(DESIGN_SCALES, scale)
  return direction > 0
    ? (ZOOM_LEVELS.find((level) => level > from + ON_LEVEL) ?? DESIGN_SCALES.most)
    : (ZOOM_LEVELS.findLast((level) => level < from - ON_LEVEL) ?? DESIGN_SCALES.least)
}

/** The box as large as the stage takes it, in the middle of what the margins leave. */
export function fittedTo(box: Box, size: Size, margins: Insets, limits = DESIGN_SCALES): ViewTransform {
  const width = Math.max(1, size.width - margins.left - margins.right)
  const height = Math.max(1, size.height - margins.top - margins.bottom)
  const scale = scaleWithin(
    limits,
    Math.min(width / Math.max(1, boxWidth(box)), height / Math.max(1, boxHeight(box))),
  )
  return centredOn(boxCentre(box), scale, {
    x: margins.left + width / 2,
    y: margins.top + height / 2,
  })
}

/** The point of the document lies at `on`. */
export const centredOn = (at: Point, scale: number, on: Point): ViewTransform => ({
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
  view: ViewTransform,
  design: Box | null,
): ViewTransform | null {
  if (!design || after.width !== before.width || after.height >= before.height) return null
  const { x: left, y: top } = screenPoint(view, { x: design.minX, y: design.minY })
  const { x: right, y: bottom } = screenPoint(view, { x: design.maxX, y: design.maxY })
  const wasInView = top >= 0 && left >= 0 && right <= before.width && bottom <= before.height
  if (!wasInView || bottom <= after.height) return null

  if (bottom - top <= after.height)
    return { ...view, y: view.y - Math.min(top, before.height - after.height) }
  const ratio = after.height / (bottom - top)
  const middle = (left + right) / 2
  const scale = scaleWithin(DESIGN_SCALES, view.scale * ratio)
  return { scale, x: middle - (middle - view.x) * ratio, y: -design.minY * scale }
}
