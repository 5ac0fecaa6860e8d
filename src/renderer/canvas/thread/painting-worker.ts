// A thread that paints stitches beside the window's own.
import type { Frame } from '../../../shared/thread-look/relief'
import { paintStitches } from './paint-stitches'
import type { SewnObject, StitchLook } from './sewn-object'

/** Objects travel once and are known by their numbers from then on. */
export interface PaintingMessage {
  readonly newObjects: ReadonlyMap<number, SewnObject>
  readonly forgotten: readonly number[]
  /**
   * Each number must have come in `newObjects`, with this message or an earlier one, and not have
   * been forgotten since.
   */
  readonly objects: readonly number[]
  readonly look: StitchLook
  readonly lastNeedle: number
  readonly frame: Frame
  readonly pixelRatio: number
}

const known = new Map<number, SewnObject>()

addEventListener('message', ({ data }: MessageEvent<PaintingMessage>) => {
  // Forgetting goes first, so a number that is given up and given anew in one message keeps its
  // new object.
  for (const number of data.forgotten) known.delete(number)
  for (const [number, object] of data.newObjects) known.set(number, object)
  const { look, lastNeedle, frame, pixelRatio } = data
  const objects = data.objects.map((number) => known.get(number)!)
  const canvas = new OffscreenCanvas(frame.width, frame.height)
  paintStitches(canvas.getContext('2d')!, { objects, look, lastNeedle }, frame, pixelRatio)
  const picture = canvas.transferToImageBitmap()
  // Transferring hands the bitmap over without a copy. The reply names no job, so the sender has
  // to know which one it answers.
  postMessage(picture, { transfer: [picture] })
})
