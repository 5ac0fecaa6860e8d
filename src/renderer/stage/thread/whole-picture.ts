// For pictures that are taken of the canvas, everything in them is painted in full: in the background first, so that the
// window doesn't stand still, and then drawn all at once.
import type { PicturePlacement } from './draw-plane'
import type { stitchImage } from './paint-stitches'
import { type PaintingJob, wakeThreads } from './painting-threads'
import { type ShownStitches, sceneWithin } from './shown-stitches'
import { type Picture, TILE } from './tiles'

interface Square {
  /** Its place in the picture, in pixels. */
  readonly left: number
  readonly top: number
  readonly job: Omit<PaintingJob, 'done'>
}

/** The squares of a picture in which something is sewn. */
function squaresOf(stitches: ShownStitches, view: PicturePlacement, pixelRatio: number): Square[] {
  const { scale, x, y, width, height } = view
  const squares: Square[] = []
  for (let top = 0; top < height; top += TILE) {
    for (let left = 0; left < width; left += TILE) {
      const viewport = { left: (left - x) / scale, top: (top - y) / scale, scale, width: TILE, height: TILE }
      const scene = sceneWithin(stitches, viewport)
      if (scene.objects.length) squares.push({ left, top, job: { scene, viewport, pixelRatio } })
    }
  }
  return squares
}

/** Loaded with the first picture that is taken, since the threads paint nearly everything. */
let paintHere: typeof stitchImage | undefined

export class WholePicture {
  private waiting: PaintingJob[] = []
  private painted = new Map<string, Picture>()
  /** What the squares show. */
  private stitches: ShownStitches | null = null

  /** What is to be painted next. */
  nextJob(): PaintingJob | null {
    return this.waiting.shift() ?? null
  }

  async paint(stitches: ShownStitches, view: PicturePlacement, pixelRatio: number): Promise<void> {
    const painted = new Map<string, Picture>()
    this.painted = painted
    this.stitches = stitches
    const paintSquare = ({ job }: Square) =>
      new Promise<void>((resolve) => {
        const done = (picture: Picture | null) => {
          if (picture) painted.set(keyOf(job), picture)
          resolve()
        }
        this.waiting.push({ ...job, done })
      })
    const squares = squaresOf(stitches, view, pixelRatio).map(paintSquare)
    wakeThreads()
    paintHere ??= (await import('./paint-stitches')).stitchImage
    await Promise.all(squares)
  }

  /** What was not painted before, or has changed since, is painted now. */
  draw(
    context: CanvasRenderingContext2D,
    stitches: ShownStitches,
    view: PicturePlacement,
    pixelRatio: number,
  ): void {
    const own = new OffscreenCanvas(TILE, TILE)
    const ownContext = own.getContext('2d')!
    for (const { left, top, job } of squaresOf(stitches, view, pixelRatio)) {
      let picture = stitches === this.stitches ? this.painted.get(keyOf(job)) : undefined
      if (!picture && paintHere) {
        ownContext.putImageData(paintHere(job.scene, job.viewport, pixelRatio), 0, 0)
        picture = own
      }
      if (picture) context.drawImage(picture, left, top)
    }
    this.painted.clear()
  }

  /** Nobody waits any longer for what is still to be painted. */
  giveUp(): void {
    for (const { done } of this.waiting.splice(0)) done(null)
  }
}

const keyOf = ({ viewport: { left, top, scale }, pixelRatio }: Square['job']) =>
  [left, top, scale, pixelRatio].join(' ')
