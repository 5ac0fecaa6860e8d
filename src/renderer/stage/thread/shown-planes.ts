// The pictures behind a canvas of stitches, as far as they are painted: which of them shows now, which is to take its place,
// and which squares are still to come.
import { boxHeight, boxWidth } from '../../../shared/geometry/box'
import type { Point } from '../../../shared/geometry/point'
import { type PicturePlacement, partInView } from './draw-plane'
import { changedParts, commonMove, type ShownStitches, threadBox } from './shown-stitches'
import { isFinished, type PixelRect, TILE, type Tile, TilePlane } from './tiles'

/** A small picture of the whole design fills in where nothing better is ready. */
const OVERVIEW_PX = 1536
/**
 * How far round the view squares are painted, and how far from it they are given up. On the largest screens all
 * pictures together stay below 256 MB.
 */
const ROUND_PX = TILE
const KEPT_PX = 2 * TILE

export class ShownPlanes {
  stitches: ShownStitches = { objects: [], look: 'stitch', sewn: Number.POSITIVE_INFINITY }
  /** Null before the first drawing. */
  view: PicturePlacement | null = null
  /** What the canvas shows, and what takes its place as soon as all of the view is painted. */
  shown: TilePlane | null = null
  coming: TilePlane | null = null
  overview: TilePlane | null = null
  private overviewPart: PixelRect = { x: 0, y: 0, width: 0, height: 0 }

  /** The plane that shows the stitches just as they should look now. */
  wanted(): TilePlane | undefined {
    const { view, stitches } = this
    const planes = [this.coming, this.shown].filter((plane) => plane !== null)
    return planes.find(({ scale, look }) => scale === view?.scale && look === stitches.look)
  }

  /** Follows the view. What was painted shows on, at whatever size, until something better is ready. */
  lookAt(view: PicturePlacement): void {
    this.view = view
    this.shown ??= this.planeFor(view)
    for (const plane of [this.shown, this.coming]) plane?.keepWithin(partInView(plane, view, KEPT_PX))
  }

  /** Has everything in view painted anew, to take the place of what is shown as a whole. */
  begin(): void {
    if (this.view) this.coming = this.planeFor(this.view)
  }

  /** Its squares begin where the stitches in view do, so that few of them are painted for an edge. */
  private planeFor({ scale, x, y }: PicturePlacement): TilePlane {
    const sewn = threadBox(this.stitches.objects)
    const from = (start: number, least = start / scale) => Math.floor(Math.max(start, least * scale))
    return new TilePlane(scale, this.stitches.look, { x: from(-x, sewn?.minX), y: from(-y, sewn?.minY) })
  }

  /** Whether all of it that is in view is painted. */
  isWhole(plane: TilePlane): boolean {
    return this.view !== null && plane.within(partInView(plane, this.view)).every(isFinished)
  }

  takePlace(): void {
    if (!this.coming || this.coming !== this.wanted() || !this.isWhole(this.coming)) return
    this.shown = this.coming
    this.coming = null
  }

  /** Has what is different now painted again. */
  show(stitches: ShownStitches): void {
    const before = this.stitches
    this.stitches = stitches
    const planes = [this.shown, this.coming, this.overview]
    // Otherwise the squares that are painted anew would lie among the old ones until all are.
    const way = commonMove(before.objects, stitches.objects)
    if (way) for (const plane of planes) plane?.move(way)
    for (const part of changedParts(before, stitches)) for (const plane of planes) plane?.soil(part)
    if (stitches.objects !== before.objects || stitches.look !== before.look) this.frameOverview()
  }

  private frameOverview(): void {
    const { objects, look } = this.stitches
    const box = threadBox(objects)
    if (!box) {
      this.overview = null
      return
    }
    const [width, height] = [boxWidth(box), boxHeight(box)]
    // Steps of two keep the picture while the design grows.
    const scale = 2 ** Math.floor(Math.log2(OVERVIEW_PX / Math.max(width, height)))
    if (this.overview?.scale !== scale || this.overview.look !== look)
      this.overview = new TilePlane(scale, look)
    this.overviewPart = {
      x: box.minX * scale,
      y: box.minY * scale,
      width: width * scale,
      height: height * scale,
    }
  }

  /** What is still to be painted: first what is in view, best near a place of the document, then what lies round it. */
  *unpainted(near?: Point): Generator<{ plane: TilePlane; tile: Tile; part: PixelRect }> {
    const plane = this.wanted()
    // Before the first drawing nobody knows what is in view, which comes before everything else.
    if (!this.view) return
    if (plane) {
      const { scale } = plane
      const inView = partInView(plane, this.view)
      yield* unpaintedWithin(plane, inView, near && { x: near.x * scale, y: near.y * scale })
      yield* unpaintedWithin(plane, partInView(plane, this.view, ROUND_PX))
    }
    if (this.overview) yield* unpaintedWithin(this.overview, this.overviewPart)
  }

  release(): void {
    this.view = this.shown = this.coming = this.overview = null
  }
}

function* unpaintedWithin(plane: TilePlane, part: PixelRect, near?: Point) {
  for (const tile of plane.within(part, near))
    if (tile.dirty && !tile.isPainting) yield { plane, tile, part: tile.dirty }
}
