// Stitches as a stage shows them: thin lines, thick lines, or thread that could be touched.
//
// <Thread> makes a painter, tells it what is sewn, and has it draw whenever its layer is drawn:
//
//     const painter = createStitchPainter(() => layer.batchDraw())
//     painter.show(sewnObjects(shapes, stitchesOf), 'realistic')
//     <Shape listening={false} sceneFunc={(context) => painter.draw(context._context)} />
//
// The view needs no telling: it is read from the context, whose transform maps document units to pixels.
import type { Point } from '../../../shared/geometry/point'
import { drawPlane, type PicturePlacement, placementOf } from './draw-plane'
import { offerJobs, type PaintingJob, wakeThreads } from './painting-threads'
import type { SewnObject, StitchLook } from './sewn-object'
import { ShownPlanes } from './shown-planes'
import { sceneWithin } from './shown-stitches'
import { type PixelRect, paintTile, type Tile, type TilePlane } from './tiles'
import { WholePicture } from './whole-picture'

export interface StitchPainter {
  /**
   * What is sewn, in sewing order. An object whose record is the same as before has not changed and keeps its picture.
   * The player shows only so many needle points, counted from the first object on.
   */
  show(objects: readonly SewnObject[], look: StitchLook, sewnNeedlePoints?: number): void
  /**
   * Draws what is ready, at once, so that panning and zooming stay smooth. What is not ready is painted in the
   * background, and `onPainted` tells when it pays to draw again. `pixelRatio` is how many pixels of the context make
   * one of the screen. Answers whether everything in view was ready.
   */
  draw(context: CanvasRenderingContext2D, pixelRatio?: number): boolean
  /**
   * For pictures that are taken of the canvas, everything is drawn in full. `paintWhole` has it painted in the background
   * for a context with this transform; `drawWhole` then draws it, and paints what is missing itself.
   */
  paintWhole(context: CanvasRenderingContext2D, pixelRatio?: number): Promise<void>
  drawWhole(context: CanvasRenderingContext2D, pixelRatio?: number): void
  /** Frees the pictures, and the threads that paint them when nobody else needs those. */
  release(): void
}

/** While the zoom changes on and on, it must have been still for so long before anything is painted for it. */
const SETTLE_MS = 40
/** After so long without a change, the next one is most often a single step: it is painted at once. */
const SINGLE_STEP_MS = 300
/**
 * As long as something in view is still to come, the squares of so much time are drawn together: every drawing takes
 * processors from the threads that paint the others.
 */
const TOGETHER_MS = 300
/** A plane that is drawn at less than this share of its size would need too many squares. */
const SMALLEST = 0.25

interface PainterOptions {
  /** All objects are one picture: what comes next takes its place as a whole, and not square by square. */
  readonly isOnePicture?: boolean
}

export function createStitchPainter(
  onPainted: () => void,
  { isOnePicture = false }: PainterOptions = {},
): StitchPainter {
  const planes = new ShownPlanes()
  const whole = new WholePicture()
  let pixelRatio = 1
  let lastZoomed = Number.NEGATIVE_INFINITY
  let settling: ReturnType<typeof setTimeout> | undefined
  let telling: ReturnType<typeof setTimeout> | undefined

  function nextJob(near?: Point): PaintingJob | null {
    const job = whole.nextJob()
    if (job) return job
    for (const { plane, tile, part } of planes.unpainted(near)) {
      const job = jobFor(plane, tile, part)
      if (job) return job
    }
    return null
  }

  /** Null where nothing is sewn. */
  function jobFor(plane: TilePlane, tile: Tile, part: PixelRect): PaintingJob | null {
    const { scale } = plane
    const { width, height } = part
    const viewport = { left: (tile.x + part.x) / scale, top: (tile.y + part.y) / scale, scale, width, height }
    const scene = sceneWithin(planes.stitches, viewport)
    tile.dirty = null
    if (!scene.objects.length) {
      const isCleared = tile.picture !== null
      paintTile(tile, part, null)
      // The last square that was awaited may be an empty one.
      if (plane === planes.coming) {
        planes.takePlace()
        if (plane !== planes.coming) onPainted()
      } else if (isCleared) tellPainted()
      return null
    }
    tile.isPainting = true
    return {
      scene,
      viewport,
      pixelRatio,
      done(picture) {
        tile.isPainting = false
        if (picture) paintTile(tile, part, picture)
        planes.takePlace()
        // What is still to come changes nothing yet.
        if (plane !== planes.coming) tellPainted()
      },
    }
  }

  function tellPainted(): void {
    const plane = planes.wanted()
    if (plane && !planes.isWhole(plane)) telling ??= setTimeout(tell, TOGETHER_MS)
    else tell()
  }

  function tell(): void {
    clearTimeout(telling)
    telling = undefined
    onPainted()
  }

  function prepare(): void {
    clearTimeout(settling)
    if (!planes.wanted()) planes.begin()
    wakeThreads()
  }

  function follow(view: PicturePlacement): void {
    const isZooming = planes.view !== null && view.scale !== planes.view.scale
    const isFirst = !planes.shown
    planes.lookAt(view)
    if (isFirst && isOnePicture) planes.begin()
    const now = performance.now()
    const isSingleStep = now - lastZoomed > SINGLE_STEP_MS
    if (isZooming) lastZoomed = now
    if (isZooming && !planes.wanted()) {
      planes.coming = null
      if (isSingleStep) planes.begin()
      clearTimeout(settling)
      settling = setTimeout(() => {
        prepare()
        // What lies under the stitches gets sharp while the threads paint.
        onPainted()
      }, SETTLE_MS)
    }
    planes.takePlace()
    wakeThreads()
  }

  const takeBackOffer = offerJobs(nextJob)

  return {
    show(objects, look, sewn = Number.POSITIVE_INFINITY) {
      const before = planes.stitches
      planes.show({ objects, look, sewn })
      if (isOnePicture && objects !== before.objects) planes.begin()
      if (look !== before.look) prepare()
      else wakeThreads()
    },

    draw(context, ratio = 1) {
      pixelRatio = ratio
      const view = placementOf(context)
      // A stage has no size before it is measured, and no view that is worth painting for.
      if (!view.width || !view.height) return false
      follow(view)
      const { shown, overview } = planes
      const isTooSmall = shown!.scale * SMALLEST > view.scale
      const plane = isTooSmall ? overview : shown
      if (!plane) return false
      context.save()
      context.resetTransform()
      drawPlane(context, view, { ...view, x: 0, y: 0 }, plane, isTooSmall ? null : overview)
      context.restore()
      return plane === planes.wanted() && planes.isWhole(plane)
    },

    paintWhole: (context, ratio = 1) => whole.paint(planes.stitches, placementOf(context), ratio),

    drawWhole(context, ratio = 1) {
      const view = placementOf(context)
      context.save()
      context.resetTransform()
      whole.draw(context, planes.stitches, view, ratio)
      context.restore()
    },

    release() {
      clearTimeout(settling)
      clearTimeout(telling)
      whole.giveUp()
      takeBackOffer()
      planes.release()
    },
  }
}
