// The picture that lies under the design, as pixels. There is one at a time, and only while something works with it.
import { once } from '../../../shared/remembered'
import { colourGradient, edgeStrengths, labPixels, type PixelMap } from './picture-edges'

/** A larger picture is scaled down. */
const MOST_PIXELS = 4_000_000

export interface BackdropPixels {
  /** The picture that they were read from. */
  readonly source: string
  readonly width: number
  readonly height: number
  readonly rgba: Uint8ClampedArray
  /** Worked out when they are first asked for. */
  readonly lab: Float32Array
  readonly gradient: PixelMap
  readonly edges: PixelMap
}

/** Null for a picture that can't be read. */
export async function readBackdrop(source: string): Promise<BackdropPixels | null> {
  const picture = new Image()
  picture.src = source
  try {
    await picture.decode()
  } catch {
    return null
  }
  const { naturalWidth, naturalHeight } = picture
  const scale = Math.min(1, Math.sqrt(MOST_PIXELS / Math.max(1, naturalWidth * naturalHeight)))
  const width = Math.max(1, Math.round(naturalWidth * scale))
  const height = Math.max(1, Math.round(naturalHeight * scale))
  const context = new OffscreenCanvas(width, height).getContext('2d', { willReadFrequently: true })
  if (!context || !naturalWidth || !naturalHeight) return null
  context.drawImage(picture, 0, 0, width, height)
  return backdropPixels(source, width, height, context.getImageData(0, 0, width, height).data)
}

export function backdropPixels(
  source: string,
  width: number,
  height: number,
  rgba: Uint8ClampedArray,
): BackdropPixels {
  const lab = once(() => labPixels(rgba))
  const gradient = once(() => colourGradient(lab(), width, height))
  const edges = once(() => edgeStrengths(gradient()))
  return {
    source,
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
