// A thread that paints stitches beside the window's own.
import type { Viewport } from '../../../shared/thread-look/relief'
import { paintStitches, type StitchScene, threadImage } from './paint-stitches'
import { practise } from './practice'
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
const endPractice = practise()

/** The window knows the pictures by their order. */
let last = Promise.resolve()

addEventListener('message', ({ data }: MessageEvent<PaintingMessage>) => {
  endPractice()
  // The window hears of errors, but not of promises that fail.
  last = last.then(() => answer(data)).catch(reportError)
})

async function answer(data: PaintingMessage): Promise<void> {
  for (const number of data.forgotten) known.delete(number)
  for (const [number, object] of data.newObjects) known.set(number, object)
  const { look, lastNeedle, viewport, pixelRatio } = data
  const scene = { objects: data.objects.map((number) => known.get(number)!), look, lastNeedle }
  const picture = await paint(scene, viewport, pixelRatio)
  postMessage(picture, { transfer: [picture] })
}

async function paint(scene: StitchScene, viewport: Viewport, pixelRatio: number): Promise<ImageBitmap> {
  // The way over a canvas takes several times as long.
  if (scene.look === 'realistic') return createImageBitmap(threadImage(scene, viewport))
  const canvas = new OffscreenCanvas(viewport.width, viewport.height)
  paintStitches(canvas.getContext('2d')!, scene, viewport, pixelRatio)
  return canvas.transferToImageBitmap()
}
