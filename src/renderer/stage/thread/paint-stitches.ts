// Paints one rectangle of what is sewn, in any of the looks. The painting threads run this, and so does the window
// itself where there are none.
import { boxExpanded, boxesMeet, boxHeight, boxWidth } from '../../../shared/geometry/box'
import { flatPointsBox } from '../../../shared/geometry/flat-points'
import { remembered } from '../../../shared/remembered'
import { type LaidThread, layThread } from '../../../shared/thread-look/laid-thread'
import type { Viewport } from '../../../shared/thread-look/relief'
import { paintThread } from '../../../shared/thread-look/thread-picture'
import { type ThreadRun, threadRuns, underSewnRuns } from '../../../shared/thread-look/thread-run'
import { THREAD_WIDTH_BODY } from '../../../shared/threads/thread-width'
import {
  areWidened,
  layGround,
  layRim,
  layRowLines,
  layThickLines,
  layThinLines,
  layTrueLines,
} from './line-looks'
import type { SewnObject, StitchLook } from './sewn-object'
import { Strokes } from './strokes'

export interface StitchScene {
  readonly objects: readonly SewnObject[]
  readonly look: StitchLook
  /** The last object is sewn up to this needle point. */
  readonly lastNeedle: number
}

/** Most pictures are of one size, and fresh memory costs time: the next picture takes the place of this one. */
let image: ImageData | undefined

function clearImage({ width, height }: Viewport): ImageData {
  if (image?.width === width && image.height === height) image.data.fill(0)
  else image = new ImageData(width, height)
  return image
}

const strokes = new Strokes()
/** How far the widest line reaches beyond its needle points, in document units and in pixels. */
const LINE_REACH = 4
const LINE_REACH_PX = 4
const runBox = remembered(({ needles }: ThreadRun) => flatPointsBox([needles])!)

/** `pixelRatio` is how many pixels of the picture make one of the screen. */
export function stitchImage(scene: StitchScene, viewport: Viewport, pixelRatio: number): ImageData {
  const { objects, look, lastNeedle } = scene
  if (look === 'realistic') return threadImage(scene, viewport)
  const { left, top, scale, width, height } = viewport
  const pixel = pixelRatio / scale
  const part = boxExpanded(
    { minX: left, minY: top, maxX: left + width / scale, maxY: top + height / scale },
    LINE_REACH + LINE_REACH_PX * pixel,
  )
  const layAll = (linesOf: (object: SewnObject) => typeof layThickLines | undefined) =>
    objects.forEach((object, i) => {
      const layLines = linesOf(object)
      if (!layLines) return
      const last = i === objects.length - 1 ? lastNeedle : Number.POSITIVE_INFINITY
      for (const run of runsOf(object)) {
        if (!boxesMeet(runBox(run), part)) continue
        const { needles, first, width } = run
        const sewn = needles.subarray(0, Math.max(0, last - first + 1) * 2)
        layLines(strokes, sewn, width, object.color, pixel)
      }
    })
  strokes.begin(viewport)
  layAll(({ rim }) => rim && layRim(rim))
  // Thick lines hide it themselves.
  if (look !== 'solid') layAll(({ rim }) => rim && layGround(rim))
  layAll(() => (look === 'solid' ? layThickLines : layThinLines))
  // What was sewn last would hide the rows beside it, and designs change their colours with the zoom.
  if (look === 'solid' && (areWidened(pixel) || objects.some(({ isOfPhoto }) => isOfPhoto)))
    layAll(({ isOfPhoto }) => (isOfPhoto ? layRowLines : layTrueLines))
  const picture = clearImage(viewport)
  strokes.develop(picture.data)
  return picture
}

export function threadImage(
  { objects, lastNeedle }: Omit<StitchScene, 'look'>,
  viewport: Viewport,
): ImageData {
  const picture = clearImage(viewport)
  const parts = objects.map((object) => ({ ...object, colour: object.color, thread: laidThread(object) }))
  paintThread(parts, viewport, lastNeedle, picture.data)
  return picture
}

/** What ties the thread leads no further than this, in document units. */
const LONGEST_TIE = 22

function joinRun(needles: Float64Array, first: number): ThreadRun {
  const box = flatPointsBox([needles])!
  const isTie = Math.max(boxWidth(box), boxHeight(box)) < LONGEST_TIE
  return { needles, first, width: THREAD_WIDTH_BODY, foamMm: 0, laid: isTie ? 'tie' : 'line' }
}

const runsOf = remembered(({ stitches: sewn, before = [], after = [], ...look }: SewnObject): ThreadRun[] => {
  const { stitches, borderStitches, borderBreaks = [] } = sewn
  const body = stitches.length / 2
  const own = threadRuns(sewn, look)
  const border = own.findIndex(({ first }) => first >= body)
  const borderFrom = border < 0 ? own.length : border
  // What leads to the border, or on from a cut of it, is sewn before and lies beneath.
  const starts = [0, ...borderBreaks].map((start) => borderStitches.subarray(start * 2, start * 2 + 2))
  const leadsToBorder = (run: Float64Array) => starts.some(([x, y]) => run.at(-2) === x && run.at(-1) === y)
  const last = body + borderStitches.length / 2
  const ties = after.filter((run) => !leadsToBorder(run))
  return [
    ...before.map((needles) => joinRun(needles, -needles.length / 2)),
    // Ties are pulled into the thread that they hold, and are seen only beside it.
    ...ties.map((needles) => joinRun(needles, last)),
    ...own.slice(0, borderFrom),
    ...after.filter(leadsToBorder).map((needles) => joinRun(needles, body)),
    ...own.slice(borderFrom),
  ]
})

const laidThread = remembered(
  (object: SewnObject): LaidThread => layThread([...underSewnRuns(object.stitches), ...runsOf(object)]),
)
