// The picture that lies under the design, as pixels. There is one at a time, and only while something works with it.
import { mixedDots } from '../../../shared/pictures/mixed-dots'
import { once } from '../../../shared/remembered'
import { colourGradient, edgeStrengths, labPixels, type PixelMap } from './picture-edges'

/** A larger picture is scaled down. */
const MOST_PIXELS = 4_000_000

export interface BackdropPixels {
  readonly width: number
  readonly height: number
  readonly rgba: Uint8ClampedArray
  /** Worked out when they are first asked for. */
  readonly lab: Float32Array
  readonly gradient: PixelMap
  readonly edges: PixelMap
}

/** Null for a picture that can't be read. Works on any thread. */
export async function readBackdrop(source: string): Promise<BackdropPixels | null> {
  let picture: ImageBitmap
  try {
    picture = await createImageBitmap(await (await fetch(source)).blob())
  } catch {
    return null
  }
  const scale = Math.min(1, Math.sqrt(MOST_PIXELS / (picture.width * picture.height)))
  const width = Math.max(1, Math.round(picture.width * scale))
  const height = Math.max(1, Math.round(picture.height * scale))
  const context = new OffscreenCanvas(width, height).getContext('2d', { willReadFrequently: true })
  context?.drawImage(picture, 0, 0, width, height)
  picture.close()
  if (!context) return null
  const { data: pixels } = context.getImageData(0, 0, width, height)
  // Who points at orange means the orange, and not one of the red and yellow dots that mix it.
  return backdropPixels(width, height, mixedDots({ width, height, pixels }) ?? pixels)
}

export function backdropPixels(width: number, height: number, rgba: Uint8ClampedArray): BackdropPixels {
  const lab = once(() => labPixels(rgba))
  const gradient = once(() => colourGradient(lab(), width, height))
  const edges = once(() => edgeStrengths(gradient()))
  return {
    width,
    height,
    rgba,
    get lab() {
      return lab()
    },
    get gradient() {
      return gradient()
    },
    get edges() {
      return edges()
    },
  }
}
