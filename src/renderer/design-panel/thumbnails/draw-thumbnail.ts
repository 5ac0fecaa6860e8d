// The small picture of a row: its objects at their place in the design, over a faint drawing of the others.
import type { OverlapSettings } from '../../../shared/document/settings/overlap-settings'
import { isBorderObject, type Shape } from '../../../shared/document/shape'
import { coveringShapes } from '../../../shared/overlap/covering'
import { remembered } from '../../../shared/remembered'
import { rimColour } from '../../../shared/thread-look/rim'
import { bodyPath } from '../../stage/objects/body-paths'
import { isClosedRegion } from '../../stage/objects/outline'
import type { Base } from '../../theme/themes'
import { type ShownSquare, shapesIn, squareOf, wholeSquare } from './shown-square'

/** Pixels of the interface. */
const THUMBNAIL_SIZE = 36

/** As many strokes would fill the picture. */
const STROKES_ACROSS = 90
const GHOST = { color: '#8a8aa0', opacity: 0.45 }
/** What thumbnails lie on, near enough to tell which threads vanish there. */
const GROUND = { light: '#ffffff', dark: '#17181b' }
/** Pixels of the interface by which the rim of such a thread is wider than its line. */
const RIM_PX = 1.5
/** What later objects cover can still be made out: here it can be picked. */
const COVERED_OPACITY = 0.3

type Canvas = HTMLCanvasElement
type Pen = CanvasRenderingContext2D

interface Design {
  readonly shapes: readonly Shape[]
  readonly overlap: OverlapSettings
  readonly base: Base
}

export function drawThumbnail(
  canvas: Canvas,
  drawn: readonly Shape[],
  { shapes, overlap, base }: Design,
): void {
  const size = pixels()
  const pen = cleared(canvas, size)
  const whole = wholeSquare(shapes)
  if (!whole) return
  const square = squareOf(drawn, whole)
  if (square === whole) pen.drawImage(wholeGhost(shapes, whole, size), 0, 0)
  else drawGhost(pen, shapesIn(shapes, square), square, size)

  const places = placesOf(shapes)
  for (const shape of drawn) {
    const covers = isBorderObject(shape) ? [] : coveringShapes(shapes, places.get(shape)!, overlap)
    const open = covers.length ? uncovered(shape, covers, square, size, base) : null
    place(pen, square, size)
    pen.globalAlpha = open ? COVERED_OPACITY : 1
    drawObject(pen, shape, square, base)
    if (!open) continue
    pen.resetTransform()
    pen.globalAlpha = 1
    pen.drawImage(open, 0, 0)
  }
}

const pixels = () => Math.round(THUMBNAIL_SIZE * Math.max(1, window.devicePixelRatio) * uiZoom())

/** A larger interface has more pixels to its own. */
const uiZoom = () => document.documentElement.currentCSSZoom ?? 1

function cleared(canvas: Canvas, size: number): Pen {
  const pen = canvas.getContext('2d')!
  if (canvas.width === size && canvas.height === size) pen.reset()
  else canvas.width = canvas.height = size
  return pen
}

function place(pen: Pen, { left, top, side }: ShownSquare, size: number): void {
  const scale = size / side
  pen.setTransform(scale, 0, 0, scale, -left * scale, -top * scale)
  pen.lineJoin = 'round'
  pen.lineCap = 'round'
}

function drawObject(pen: Pen, shape: Shape, { side }: ShownSquare, base: Base): void {
  const path = bodyPath(shape)
  const isOutline = isBorderObject(shape)
  const lineWidth = (side / STROKES_ACROSS) * (isOutline ? 3.2 : 1.6)
  const rim = rimColour([shape.color], GROUND[base])
  if (rim) {
    pen.strokeStyle = rim
    pen.lineWidth = lineWidth + (side / THUMBNAIL_SIZE) * RIM_PX
    pen.stroke(path)
  }
  pen.strokeStyle = shape.color
  pen.fillStyle = shape.color
  pen.lineWidth = lineWidth
  if (isClosedRegion(shape) && !isOutline) pen.fill(path, 'evenodd')
  pen.stroke(path)
}

const placesOf = remembered(
  (shapes: readonly Shape[]) => new Map(shapes.map((shape, place) => [shape, place] as const)),
)

let scratch: Canvas | undefined

/** The object with everything cut away that later ones cover. */
function uncovered(
  shape: Shape,
  covers: readonly Shape[],
  square: ShownSquare,
  size: number,
  base: Base,
): Canvas {
  scratch ??= document.createElement('canvas')
  const pen = cleared(scratch, size)
  place(pen, square, size)
  drawObject(pen, shape, square, base)
  pen.globalCompositeOperation = 'destination-out'
  for (const cover of covers) pen.fill(bodyPath(cover), 'evenodd')
  return scratch
}

function drawGhost(pen: Pen, shapes: readonly Shape[], square: ShownSquare, size: number): void {
  place(pen, square, size)
  pen.strokeStyle = GHOST.color
  pen.globalAlpha = GHOST.opacity
  pen.lineWidth = square.side / STROKES_ACROSS
  for (const shape of shapes) if (isClosedRegion(shape)) pen.stroke(bodyPath(shape))
}

const ghosts = new WeakMap<readonly Shape[], Canvas>()

/** One picture of the whole design for all rows. */
function wholeGhost(shapes: readonly Shape[], square: ShownSquare, size: number): Canvas {
  const known = ghosts.get(shapes)
  if (known?.width === size) return known
  const ghost = document.createElement('canvas')
  // The browser may lose it, and gives it back empty, maybe only after the rows were drawn anew.
  ghost.addEventListener('contextlost', () => ghosts.delete(shapes))
  drawGhost(cleared(ghost, size), shapes, square, size)
  ghosts.set(shapes, ghost)
  return ghost
}
