import { channelsToLab } from '../../sidecar/pictures/colours/pixels/colour-distance'
import type { Lab } from '../../src/shared/threads/colour'

/** One object for each colour: pictures have few of them, and many pixels. */
export function coloursOf(data: Uint8ClampedArray): Lab[] {
  const known = new Map<number, Lab>()
  return Array.from({ length: data.length / 4 }, (_, pixel) => {
    const [r, g, b] = data.subarray(pixel * 4, pixel * 4 + 3)
    const value = (r << 16) | (g << 8) | b
    const lab = known.get(value) ?? channelsToLab([r, g, b])
    known.set(value, lab)
    return lab
  })
}

export const hexAt = (pixels: Uint8ClampedArray, pixel: number): string =>
  `#${Buffer.from(pixels.subarray(pixel * 4, pixel * 4 + 3)).toString('hex')}`
