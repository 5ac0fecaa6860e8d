// A thread that paints stitches beside the window's own.
import type { Frame } from '../../../shared/thread-look/relief'
import { paintStitches, type StitchScene } from './paint-stitches'
import type { SewnObject, StitchLook } from './sewn-object'

/** Objects travel once and are known by their numbers from then on. */
export interface PaintingMessage {
  readonly newObjects: ReadonlyMap<number, SewnObject>
  readonly forgotten: readonly number[]
  readonly objects: readonly number[]
  readonly look: StitchLook
  readonly lastNeedle: number
  readonly frame: Frame
  readonly pixelRatio: number
}

/**
 * A program that has hardly run is several times slower, and thread close to is painted by other parts of it than thread
 * from afar. So that the first zoom is sharp soon, those are run a few times while nobody waits for a picture.
 */
const PRACTICE_SCALES = [2, 0.5, 4, 2, 0.5, 4]
const PRACTICE_PX = 200
const IDLE_MS = 250
let practised = 0
let practice: ReturnType<typeof setTimeout> | undefined

const known = new Map<number, SewnObject>()

addEventListener('message', ({ data }: MessageEvent<PaintingMessage>) => {
  clearTimeout(practice)
  for (const number of data.forgotten) known.delete(number)
  for (const [number, object] of data.newObjects) known.set(number, object)
  const { look, lastNeedle, frame, pixelRatio } = data
  const scene = { objects: data.objects.map((number) => known.get(number)!), look, lastNeedle }
  const picture = paint(scene, frame, pixelRatio)
  postMessage(picture, { transfer: [picture] })
  if (look === 'realistic') practice = setTimeout(practise, IDLE_MS, scene, frame)
})

function paint(scene: StitchScene, frame: Frame, pixelRatio: number): ImageBitmap {
  const canvas = new OffscreenCanvas(frame.width, frame.height)
  paintStitches(canvas.getContext('2d')!, scene, frame, pixelRatio)
  return canvas.transferToImageBitmap()
}

/** Paints a little from the middle of a picture, and soon a little more. */
function practise(scene: StitchScene, frame: Frame): void {
  if (practised === PRACTICE_SCALES.length) return
  const part = {
    left: frame.left + frame.width / frame.scale / 2,
    top: frame.top + frame.height / frame.scale / 2,
    scale: PRACTICE_SCALES[practised++],
    width: PRACTICE_PX,
    height: PRACTICE_PX,
  }
  paint(scene, part, 1).close()
  practice = setTimeout(practise, 0, scene, frame)
}
