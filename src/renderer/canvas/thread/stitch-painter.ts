// The stitches of a design as the canvas shows them: thin lines, thick lines, or thread that could be touched.
//
// The stage makes one painter, tells it what is sewn, and calls `draw` whenever it draws its stitch layer:
//
//     const painter = createStitchPainter(() => layer.batchDraw())
//     painter.show(sewnObjects(shapes, stitchesOf), 'realistic')
//     <Shape listening={false} sceneFunc={(context) => painter.draw(context._context)} />
//
// The view needs no telling: it is read from the context, whose transform maps document units to pixels.
import { boxUnion } from '../../../shared/geometry/box'
import { drawPlane, partInView, type View, viewOf } from './draw-plane'
import { paintStitches } from './paint-stitches'
import { offerJobs, type PaintingJob, wakeThreads } from './painting-threads'
import type { SewnObject, StitchLook } from './sewn-object'
import { changedParts, objectBox, type ShownStitches, sceneWithin } from './shown-stitches'
import { isFinished, paintTile, type Rect, TILE, type Tile, TilePlane } from './tiles'

export interface StitchPainter {
  /**
   * What is sewn, in sewing order. An object whose record is the same as before has not changed and keeps its picture.
   * The player shows only so many needle points, counted from the first object on.
   */
  show(objects: readonly SewnObject[], look: StitchLook, sewnNeedlePoints?: number): void
  /**
   * Draws what is ready, at once, so that panning and zooming stay smooth. What is not ready is painted in the
   * background, and `onPainted` tells when it pays to draw again. `pixelRatio` is how many pixels of the context make
   * one of the screen.
   */
  draw(context: CanvasRenderingContext2D, pixelRatio?: number): void
  /** Draws everything in full, however long that takes: for pictures that are taken of the canvas. */
  drawWhole(context: CanvasRenderingContext2D, pixelRatio?: number): void
  /** Frees the pictures, and the threads that paint them when nobody else needs those. */
  release(): void
}

/** The zoom must have been still for so long before anything is painted for it. */
const SETTLE_MS = 90
/** A small picture of the whole design fills in where nothing better is ready. */
const OVERVIEW_PX = 1536
/** A plane that is drawn at less than this share of its size would need too many squares. */
const SMALLEST = 0.25
/** How far round the view squares are painted ahead, and how far from it they are given up. */
const AHEAD_PX = TILE / 2
const KEPT_PX = 2 * TILE

export function createStitchPainter(onPainted: () => void): StitchPainter {
  let stitches: ShownStitches = { objects: [], look: 'stitch', sewn: Number.POSITIVE_INFINITY }
  let view: View | null = null
  let pixelRatio = 1
  /** What the canvas shows, and what takes its place as soon as all of the view is painted. */
  let shown: TilePlane | null = null
  let coming: TilePlane | null = null
  let overview: TilePlane | null = null
  let overviewPart: Rect = { x: 0, y: 0, width: 0, height: 0 }
  let settling: ReturnType<typeof setTimeout> | undefined

  function nextJob(): PaintingJob | null {
    if (!view) return null
    const sharp = coming ?? (shown?.scale === view.scale ? shown : null)
    return (
      (sharp && jobWithin(sharp, partInView(sharp, view))) ||
      (sharp && jobWithin(sharp, partInView(sharp, view, AHEAD_PX))) ||
      (overview && jobWithin(overview, overviewPart))
    )
  }

  function jobWithin(plane: TilePlane, part: Rect): PaintingJob | null {
    for (const tile of plane.within(part)) {
      const job = tile.dirty && !tile.isPainting && jobFor(plane.scale, tile, tile.dirty)
      if (job) return job
    }
    return null
  }

  /** Null where nothing is sewn. */
  function jobFor(scale: number, tile: Tile, part: Rect): PaintingJob | null {
    const { width, height } = part
    const left = (tile.x + part.x) / scale
    const top = (tile.y + part.y) / scale
    const box = { minX: left, minY: top, maxX: left + width / scale, maxY: top + height / scale }
    const scene = sceneWithin(stitches, box)
    tile.dirty = null
    if (!scene.objects.length) {
      paintTile(tile, part, null)
      return null
    }
    tile.isPainting = true
    return {
      scene,
      frame: { left, top, scale, width, height },
      pixelRatio,
      done(picture) {
        tile.isPainting = false
        if (picture) paintTile(tile, part, picture)
        takePlace()
        onPainted()
      },
    }
  }

  function takePlace(): void {
    if (!view || !coming?.within(partInView(coming, view)).every(isFinished)) return
    shown = coming
    coming = null
  }

  function follow(next: View): void {
    const isZoomed = next.scale !== (coming ?? shown)?.scale
    const hasMoved = next.scale !== view?.scale
    view = next
    if (!shown) shown = new TilePlane(next.scale)
    else if (isZoomed && hasMoved) {
      coming = null
      clearTimeout(settling)
      settling = setTimeout(() => {
        if (view && view.scale !== shown?.scale) coming = new TilePlane(view.scale)
        wakeThreads()
      }, SETTLE_MS)
    }
    for (const plane of [shown, coming]) plane?.keepWithin(partInView(plane, next, KEPT_PX))
    wakeThreads()
  }

  function frameOverview(): void {
    const box = boxUnion(stitches.objects.map(objectBox))
    if (!box) {
      overview = null
      return
    }
    // Steps of two keep the picture while the design grows.
    const side = Math.max(box.maxX - box.minX, box.maxY - box.minY)
    const scale = 2 ** Math.floor(Math.log2(OVERVIEW_PX / side))
    if (overview?.scale !== scale) overview = new TilePlane(scale)
    overviewPart = {
      x: box.minX * scale,
      y: box.minY * scale,
      width: (box.maxX - box.minX) * scale,
      height: (box.maxY - box.minY) * scale,
    }
  }

  const takeBackOffer = offerJobs(nextJob)

  return {
    show(objects, look, sewn = Number.POSITIVE_INFINITY) {
      const before = stitches
      stitches = { objects, look, sewn }
      if (look !== before.look) {
        overview = null
        coming = view && new TilePlane(view.scale)
      } else {
        const parts = changedParts(before, stitches)
        for (const plane of [shown, coming, overview]) for (const part of parts) plane?.soil(part)
      }
      if (objects !== before.objects || look !== before.look) frameOverview()
      wakeThreads()
    },

    draw(context, ratio = 1) {
      pixelRatio = ratio
      follow(viewOf(context))
      const { width, height } = view!
      const isTooLarge = shown!.scale * SMALLEST > view!.scale
      const plane = isTooLarge ? overview : shown
      if (!plane) return
      context.save()
      context.resetTransform()
      drawPlane(context, view!, { x: 0, y: 0, width, height }, plane, isTooLarge ? null : overview)
      context.restore()
    },

    drawWhole(context, ratio = 1) {
      const { scale, x, y, width, height } = viewOf(context)
      const square = new OffscreenCanvas(TILE, TILE)
      const squareContext = square.getContext('2d')!
      context.save()
      context.resetTransform()
      for (let top = 0; top < height; top += TILE) {
        for (let left = 0; left < width; left += TILE) {
          const frame = { left: (left - x) / scale, top: (top - y) / scale, scale, width: TILE, height: TILE }
          const side = TILE / scale
          const box = {
            minX: frame.left,
            minY: frame.top,
            maxX: frame.left + side,
            maxY: frame.top + side,
          }
          squareContext.clearRect(0, 0, TILE, TILE)
          paintStitches(squareContext, sceneWithin(stitches, box), frame, ratio)
          context.drawImage(square, left, top)
        }
      }
      context.restore()
    },

    release() {
      clearTimeout(settling)
      takeBackOffer()
      view = shown = coming = overview = null
    },
  }
}
