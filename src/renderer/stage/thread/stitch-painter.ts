// Stitches as a stage shows them: thin lines, thick lines, or thread that could be touched.
//
// <Thread> makes a painter, tells it what is sewn, and has it draw whenever its layer is drawn:
//
//     const painter = createStitchPainter(() => layer.batchDraw())
//     painter.show(sewnObjects(shapes, stitchesOf), 'realistic')
//     <Shape listening={false} sceneFunc={(context) => painter.draw(context._context)} />
//
// The view needs no telling: it is read from the context, whose transform maps document units to pixels.
import { boxHeight, boxWidth } from '../../../shared/geometry/box'
import type { Point } from '../../../shared/geometry/point'
import { drawPlane, type PicturePlacement, partInView, placementOf } from './draw-plane'
import { offerJobs, type PaintingJob, wakeThreads } from './painting-threads'
import type { SewnObject, StitchLook } from './sewn-object'
import { changedParts, commonMove, type ShownStitches, sceneWithin, threadBox } from './shown-stitches'
import { isFinished, type PixelRect, paintTile, TILE, type Tile, TilePlane } from './tiles'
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
/** A small picture of the whole design fills in where nothing better is ready. */
const OVERVIEW_PX = 1536
/** A plane that is drawn at less than this share of its size would need too many squares. */
const SMALLEST = 0.25
/**
 * How far round the view squares are painted, and how far from it they are given up. On the largest screens all
 * pictures together stay below 256 MB.
 */
const ROUND_PX = TILE
const KEPT_PX = 2 * TILE

interface PainterOptions {
  /** All objects are one picture: what comes next takes its place as a whole, and not square by square. */
  readonly isOnePicture?: boolean
}

export function createStitchPainter(
  onPainted: () => void,
  { isOnePicture = false }: PainterOptions = {},
): StitchPainter {
  let stitches: ShownStitches = { objects: [], look: 'stitch', sewn: Number.POSITIVE_INFINITY }
  let view: PicturePlacement | null = null
  let pixelRatio = 1
  let lastZoomed = Number.NEGATIVE_INFINITY
  /** What the canvas shows, and what takes its place as soon as all of the view is painted. */
  let shown: TilePlane | null = null
  let coming: TilePlane | null = null
  let overview: TilePlane | null = null
  let overviewPart: PixelRect = { x: 0, y: 0, width: 0, height: 0 }
  let settling: ReturnType<typeof setTimeout> | undefined
  let telling: ReturnType<typeof setTimeout> | undefined
  const whole = new WholePicture()

  /** The plane that shows the stitches just as they should look now. */
  const wanted = () =>
    [coming, shown].find((plane) => plane?.scale === view?.scale && plane?.look === stitches.look)

  /** Its squares begin where the stitches in view do, so that few of them are painted for an edge. */
  function planeFor({ scale, x, y }: PicturePlacement): TilePlane {
    const sewn = threadBox(stitches.objects)
    const from = (start: number, least = start / scale) => Math.floor(Math.max(start, least * scale))
    return new TilePlane(scale, stitches.look, { x: from(-x, sewn?.minX), y: from(-y, sewn?.minY) })
  }

  function prepare(): void {
    clearTimeout(settling)
    if (view && !wanted()) coming = planeFor(view)
    wakeThreads()
  }

  function nextJob(near?: Point): PaintingJob | null {
    const job = whole.nextJob()
    // Before the first drawing nobody knows what is in view, which comes before everything else.
    if (job || !view) return job
    const plane = wanted()
    return (
      (plane && jobWithin(plane, partInView(plane, view), near)) ||
      (plane && jobWithin(plane, partInView(plane, view, ROUND_PX))) ||
      (overview && jobWithin(overview, overviewPart))
    )
  }

  function jobWithin(plane: TilePlane, part: PixelRect, near?: Point): PaintingJob | null {
    const { scale } = plane
    for (const tile of plane.within(part, near && { x: near.x * scale, y: near.y * scale })) {
      const job = tile.dirty && !tile.isPainting && jobFor(plane, tile, tile.dirty)
      if (job) return job
    }
    return null
  }

  /** Null where nothing is sewn. */
  function jobFor(plane: TilePlane, tile: Tile, part: PixelRect): PaintingJob | null {
    const { scale } = plane
    const viewport = {
      left: (tile.x + part.x) / scale,
      top: (tile.y + part.y) / scale,
      scale,
      width: part.width,
      height: part.height,
    }
    const scene = sceneWithin(stitches, viewport)
    tile.dirty = null
    if (!scene.objects.length) {
      const isCleared = tile.picture !== null
      paintTile(tile, part, null)
      // The last square that was awaited may be an empty one.
      if (plane === coming) {
        takePlace()
        if (plane !== coming) onPainted()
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
        takePlace()
        // What is still to come changes nothing yet.
        if (plane !== coming) tellPainted()
      },
    }
  }

  const isWhole = (plane: TilePlane, view: PicturePlacement): boolean =>
    plane.within(partInView(plane, view)).every(isFinished)

  function tellPainted(): void {
    const plane = wanted()
    if (view && plane && !isWhole(plane, view)) {
      telling ??= setTimeout(tell, TOGETHER_MS)
    } else tell()
  }

  function tell(): void {
    clearTimeout(telling)
    telling = undefined
    onPainted()
  }

  function takePlace(): void {
    if (!view || !coming || coming !== wanted()) return
    if (!isWhole(coming, view)) return
    shown = coming
    coming = null
  }

  function follow(next: PicturePlacement): void {
    const isZooming = view !== null && next.scale !== view.scale
    view = next
    if (!shown) {
      shown = planeFor(next)
      if (isOnePicture) coming = planeFor(next)
    }
    const now = performance.now()
    const isSingleStep = now - lastZoomed > SINGLE_STEP_MS
    if (isZooming) lastZoomed = now
    if (isZooming && !wanted()) {
      coming = isSingleStep ? planeFor(next) : null
      clearTimeout(settling)
      settling = setTimeout(() => {
        prepare()
        // What lies under the stitches gets sharp while the threads paint.
        onPainted()
      }, SETTLE_MS)
    }
    for (const plane of [shown, coming]) plane?.keepWithin(partInView(plane, next, KEPT_PX))
    takePlace()
    wakeThreads()
  }

  function frameOverview(): void {
    const box = threadBox(stitches.objects)
    if (!box) {
      overview = null
      return
    }
    // Steps of two keep the picture while the design grows.
    const scale = 2 ** Math.floor(Math.log2(OVERVIEW_PX / Math.max(boxWidth(box), boxHeight(box))))
    const { look } = stitches
    if (overview?.scale !== scale || overview.look !== look) overview = new TilePlane(scale, look)
    overviewPart = {
      x: box.minX * scale,
      y: box.minY * scale,
      width: boxWidth(box) * scale,
      height: boxHeight(box) * scale,
    }
  }

  const takeBackOffer = offerJobs(nextJob)

  return {
    show(objects, look, sewn = Number.POSITIVE_INFINITY) {
      const before = stitches
      stitches = { objects, look, sewn }
      // Otherwise the squares that are painted anew would lie among the old ones until all are.
      const way = commonMove(before.objects, objects)
      if (way) for (const plane of [shown, coming, overview]) plane?.move(way)
      for (const part of changedParts(before, stitches)) {
        for (const plane of [shown, coming, overview]) plane?.soil(part)
      }
      if (objects !== before.objects || look !== before.look) frameOverview()
      if (isOnePicture && view && objects !== before.objects) coming = planeFor(view)
      if (look !== before.look) prepare()
      else wakeThreads()
    },

    draw(context, ratio = 1) {
      pixelRatio = ratio
      const next = placementOf(context)
      // A stage has no size before it is measured, and no view that is worth painting for.
      if (!next.width || !next.height) return false
      follow(next)
      const isTooSmall = shown!.scale * SMALLEST > next.scale
      const plane = isTooSmall ? overview : shown
      if (!plane) return false
      context.save()
      context.resetTransform()
      drawPlane(context, next, { ...next, x: 0, y: 0 }, plane, isTooSmall ? null : overview)
      context.restore()
      return plane === wanted() && isWhole(plane, next)
    },

    paintWhole: (context, ratio = 1) => whole.paint(stitches, placementOf(context), ratio),

    drawWhole(context, ratio = 1) {
      const view = placementOf(context)
      context.save()
      context.resetTransform()
      whole.draw(context, stitches, view, ratio)
      context.restore()
    },

    release() {
      clearTimeout(settling)
      clearTimeout(telling)
      whole.giveUp()
      takeBackOffer()
      view = shown = coming = overview = null
    },
  }
}
