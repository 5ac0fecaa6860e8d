// A thread that paints stitches beside the window's own.
import type { Viewport } from '../../../shared/thread-look/relief'
import { stitchImage } from './paint-stitches'
import type { SewnObject, StitchLook } from './sewn-object'

/** Objects travel once and are known by their numbers from then on. */
export interface PaintingMessage {
  readonly newObjects: readonly (readonly [number: number, object: SewnObject])[]
  readonly forgotten: readonly number[]
  readonly objects: readonly number[]
  readonly look: StitchLook
  readonly lastNeedle: number
  readonly viewport: Viewport
  readonly pixelRatio: number
}

const known = new Map<number, SewnObject>()

/** The window knows the pictures by their order. */
let last = Promise.resolve()

addEventListener('message', ({ data }: MessageEvent<PaintingMessage>) => {
  // The window hears of errors, but not of promises that fail.
  last = last.then(() => answer(data)).catch(reportError)
})

async function answer(data: PaintingMessage): Promise<void> {
  for (const number of data.forgotten) known.delete(number)
  for (const [number, object] of data.newObjects) known.set(number, object)
  const { look, lastNeedle, viewport, pixelRatio } = data
  const scene = { objects: data.objects.map((number) => known.get(number)!), look, lastNeedle }
  // The way over a canvas would take several times as long.
  const picture = await createImageBitmap(stitchImage(scene, viewport, pixelRatio))
  postMessage(picture, { transfer: [picture] })
}
