// The stitches of a design as the canvas shows them: thin lines, thick lines, or thread that could be touched.
//
// The stage makes one painter, tells it what is sewn, and calls `draw` whenever it draws its stitch layer:
//
//     const painter = createStitchPainter(() => layer.batchDraw())
//     painter.show(sewnObjects(shapes, stitchesOf), 'realistic')
//     <Shape listening={false} sceneFunc={(context) => painter.draw(context._context)} />
//
// The view needs no telling: it is read from the context, whose transform maps document units to pixels.
import type { GeneratedStitches } from '../../../bridge/stitches'
import type { Point } from '../../../shared/geometry/point'
import { threadRuns } from '../../../shared/thread-look/thread-run'
import { drawSolidRun, drawStitchRun } from './line-looks'

export type StitchLook = 'stitch' | 'solid' | 'realistic'

/** What is sewn for one object. */
export interface SewnObject {
  readonly id: string
  readonly color: string
  readonly stitches: Pick<
    GeneratedStitches,
    'stitches' | 'underlayCount' | 'borderStitches' | 'runBreaks' | 'borderBreaks'
  >
  /** How high the foam under the stitches is; none when they lie flat. */
  readonly foamMm?: number
  /** The fabric of an appliqué, under the stitches: its outline and the holes cut out of it. */
  readonly cloth?: { readonly color: string; readonly rings: readonly (readonly Point[])[] }
  /** Travels and ties that lead to the object, and those that lead on. */
  readonly before?: readonly Float64Array[]
  readonly after?: readonly Float64Array[]
}

export interface StitchPainter {
  /**
   * What is sewn, in sewing order. Pictures of what did not change stay: an object is known by its id, its colour and
   * the identity of its `stitches`.
   */
  show(objects: readonly SewnObject[], look: StitchLook): void
  /**
   * Draws what is ready, at once, so that panning and zooming stay smooth. What is not ready is painted in the
   * background, and `onPainted` tells when it pays to draw again.
   */
  draw(context: CanvasRenderingContext2D): void
  /** Draws everything in full, however long that takes: for pictures that are taken of the canvas. */
  drawWhole(context: CanvasRenderingContext2D): void
  /** Frees the pictures and the threads that paint them. */
  release(): void
}

export function createStitchPainter(_onPainted: () => void): StitchPainter {
  let shown: { objects: readonly SewnObject[]; look: StitchLook } = { objects: [], look: 'stitch' }

  function drawWhole(context: CanvasRenderingContext2D) {
    const scale = context.getTransform().a
    context.save()
    for (const { color, stitches } of shown.objects) {
      for (const { needles, width } of threadRuns(stitches)) {
        if (shown.look === 'stitch') drawStitchRun(context, needles, color, scale, 1.1)
        else drawSolidRun(context, needles, color, scale, width)
      }
    }
    context.restore()
  }

  return {
    show(objects, look) {
      shown = { objects, look }
    },
    draw: drawWhole,
    drawWhole,
    release() {},
  }
}
