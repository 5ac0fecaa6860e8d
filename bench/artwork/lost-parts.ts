// What is drawn in an artwork and can't be seen in its stitches any more.
import type { Canvas } from '@napi-rs/canvas'
import { channelsToLab, colourDistance } from '../../sidecar/pictures/colours/colour-distance'
import type { Lab } from '../../src/shared/threads/colour'

export interface LostPart {
  readonly areaMm2: number
  /** As it was drawn, and as it is sewn. */
  readonly drawn: string
  readonly sewn: string
  /** In pixels of the pictures. */
  readonly x: number
  readonly y: number
}

/** Neighbours in one flat area differ by no more than this. */
const FLAT = 2.5
/** So different colours are two colours to whoever looks. */
const OTHER_COLOUR = 9
const SMALLEST_MM2 = 1

const hexAt = (pixels: Uint8ClampedArray, pixel: number): string =>
  `#${[0, 1, 2].map((at) => pixels[pixel * 4 + at].toString(16).padStart(2, '0')).join('')}`

/** Both pictures show the same place at the same size. */
export function lostParts(drawn: Canvas, sewn: Canvas, pixelsPerMm: number): LostPart[] {
  const { width, height } = drawn
  const [before, after] = [drawn, sewn].map(
    (canvas) => canvas.getContext('2d').getImageData(0, 0, width, height).data,
  )
  const labsOf = (pixels: Uint8ClampedArray): Lab[] =>
    Array.from({ length: width * height }, (_, pixel) =>
      channelsToLab([pixels[pixel * 4], pixels[pixel * 4 + 1], pixels[pixel * 4 + 2]]),
    )
  const labs = labsOf(before)
  const sewnLabs = labsOf(after)
  const isFlat = new Uint8Array(width * height)
  for (let y = 1; y < height - 1; y++) {
    for (let x = 1; x < width - 1; x++) {
      const pixel = y * width + x
      const around = [1, -1, width, -width, width + 1, width - 1, 1 - width, -1 - width]
      if (around.every((step) => colourDistance(labs[pixel], labs[pixel + step]) < FLAT)) isFlat[pixel] = 1
    }
  }
  const lost: LostPart[] = []
  for (let first = 0; first < isFlat.length; first++) {
    if (!isFlat[first]) continue
    const part = [first]
    isFlat[first] = 0
    for (const pixel of part) {
      for (const next of [pixel + 1, pixel - 1, pixel + width, pixel - width]) {
        if (!isFlat[next] || colourDistance(labs[next], labs[first]) > 2 * FLAT) continue
        isFlat[next] = 0
        part.push(next)
      }
    }
    // what is flat has lost a pixel all round
    const areaMm2 = (part.length + 2 * Math.sqrt(Math.PI * part.length)) / pixelsPerMm ** 2
    if (areaMm2 < SMALLEST_MM2) continue
    const wrong = part.filter((pixel) => colourDistance(labs[pixel], sewnLabs[pixel]) > OTHER_COLOUR)
    if (wrong.length * 2 <= part.length) continue
    const middle = wrong[wrong.length >> 1]
    lost.push({
      areaMm2: Math.round(areaMm2 * 10) / 10,
      drawn: hexAt(before, first),
      sewn: hexAt(after, middle),
      x: middle % width,
      y: Math.floor(middle / width),
    })
  }
  return lost.sort((a, b) => b.areaMm2 - a.areaMm2)
}
