// What the eye sees of a sewn photo from one and a half metres, and how near that is to the photo.
import { type Canvas, createCanvas } from '@napi-rs/canvas'
import { labOfLight } from '../../sidecar/pictures/photo/light/lab-of-light'
import type { PhotoStitchResult } from '../../src/shared/photo-stitch/photo-stitch'
import { linearToSrgb, srgbChannelToLinear } from '../../src/shared/threads/colour'
import { THREAD_COVER } from '../../src/shared/threads/thread-width'
import type { PhotoPart } from './photos'

/** Rows of 0.4 mm begin and end with a pixel: half pixels would let the cloth shine through between them. */
const PIXELS_PER_MM = 10
/** The eye needs fewer of them. */
const SHRINK = 2
/** One minute of arc from half a metre: single rows are almost seen. */
export const NEAR_MM = 0.15
/** And from one and a half metres. */
const EYE_MM = 0.45

export interface Likeness {
  /** Structural similarity of lightness: 1 is the same picture. */
  readonly similarity: number
  /** Mean distance in Lab. */
  readonly colour: number
}

const WHOLE: PhotoPart = { x: 0, y: 0, width: 1, height: 1 }

export function likeness(
  photo: Canvas,
  sewn: PhotoStitchResult,
  fabric: string,
  part = WHOLE,
  blendMm = EYE_MM,
): Likeness {
  const [one, other] = bothCanvases(photo, sewn, fabric, part)
  return compared(seen(one, blendMm), seen(other, blendMm), Math.floor(one.width / SHRINK))
}

/** From arm's length. */
const ARM_MM = 0.19
/** Of a face's width: as large as an eye with its brow. */
const FEATURE_SHARE = 0.16
/** Less light and dark than this is noise. */
const LEAST_CONTRAST = 2

/**
 * How far eyes, nose and mouth are where they belong: the correlation of light and dark within parts of a face that are as large
 * as a feature, 1 at best. Parts count by their contrast in the photo; thread may show it stronger or fainter.
 */
export function featureLikeness(
  photo: Canvas,
  sewn: PhotoStitchResult,
  fabric: string,
  face: PhotoPart,
): number {
  const canvases = bothCanvases(photo, sewn, fabric, face)
  const width = Math.floor(canvases[0].width / SHRINK)
  const side = Math.round(FEATURE_SHARE * width)
  const [wanted, thread] = canvases.map((canvas) => seen(canvas, ARM_MM))
  let [alike, all] = [0, 0]
  for (let y = 0; (y + side) * width * 3 <= wanted.length; y += Math.ceil(side / 4)) {
    for (let x = 0; x + side <= width; x += Math.ceil(side / 4)) {
      const { varianceA, varianceB, covariance } = moments(
        wanted,
        thread,
        (y * width + x) * 3,
        width * 3,
        side,
      )
      const contrast = Math.sqrt(varianceA)
      alike += covariance / Math.max(LEAST_CONTRAST, Math.sqrt(varianceB))
      all += contrast
    }
  }
  return alike / all
}

/** A part of the photo and of its thread, in the same size. */
function bothCanvases(photo: Canvas, sewn: PhotoStitchResult, fabric: string, part: PhotoPart): Canvas[] {
  const width = Math.round(sewn.width_mm * PIXELS_PER_MM)
  const height = Math.round(sewn.height_mm * PIXELS_PER_MM)
  const wanted = createCanvas(width, height)
  const context = wanted.getContext('2d')
  context.imageSmoothingQuality = 'high'
  context.drawImage(photo, 0, 0, width, height)
  return [cropped(wanted, part), cropped(threadCanvas(sewn, fabric, PIXELS_PER_MM), part)]
}

function cropped(canvas: Canvas, { x, y, width, height }: PhotoPart): Canvas {
  const result = createCanvas(Math.round(width * canvas.width), Math.round(height * canvas.height))
  result.getContext('2d').drawImage(canvas, -Math.round(x * canvas.width), -Math.round(y * canvas.height))
  return result
}

/** Every stitch as a plain line in its thread's colour. */
function threadCanvas(sewn: PhotoStitchResult, fabric: string, pixelsPerMm: number): Canvas {
  const canvas = createCanvas(
    Math.round(sewn.width_mm * pixelsPerMm),
    Math.round(sewn.height_mm * pixelsPerMm),
  )
  const context = canvas.getContext('2d')
  context.fillStyle = fabric
  context.fillRect(0, 0, canvas.width, canvas.height)
  context.scale(pixelsPerMm / 10, pixelsPerMm / 10)
  context.lineWidth = THREAD_COVER
  context.lineJoin = 'round'
  context.lineCap = 'round'
  for (const { points, breaks, color } of sewn.blocks) {
    const cuts = new Set(breaks.map(({ index }) => index))
    context.strokeStyle = color
    context.beginPath()
    for (let i = 0; i < points.length / 2; i++) {
      if (i === 0 || cuts.has(i)) context.moveTo(points[2 * i], points[2 * i + 1])
      else context.lineTo(points[2 * i], points[2 * i + 1])
    }
    context.stroke()
  }
  return canvas
}

const LINEAR = Float32Array.from({ length: 256 }, (_, value) => srgbChannelToLinear(value))

/** The sewn photo as it looks from arm's length. */
export function armsLengthView(sewn: PhotoStitchResult, fabric: string): Canvas {
  const thread = threadCanvas(sewn, fabric, PIXELS_PER_MM)
  const light = seenLight(thread, ARM_MM)
  const width = Math.floor(thread.width / SHRINK)
  const canvas = createCanvas(width, light.length / 3 / width)
  const context = canvas.getContext('2d')
  const image = context.createImageData(canvas.width, canvas.height)
  for (let i = 0; i < image.data.length; i++) {
    image.data[i] = i % 4 === 3 ? 255 : 255 * linearToSrgb(light[Math.floor(i / 4) * 3 + (i % 4)])
  }
  context.putImageData(image, 0, 0)
  return canvas
}

/** L, a and b of each pixel, after the light of its surroundings has run together. */
function seen(canvas: Canvas, blendMm: number): Float32Array {
  const result = seenLight(canvas, blendMm)
  for (let i = 0; i < result.length; i += 3) {
    const { L, a, b } = labOfLight(result[i], result[i + 1], result[i + 2])
    result.set([L, a, b], i)
  }
  return result
}

/** Red, green and blue of each pixel as shares of full light. */
function seenLight(canvas: Canvas, blendMm: number): Float32Array {
  const width = Math.floor(canvas.width / SHRINK)
  const height = Math.floor(canvas.height / SHRINK)
  const { data } = canvas.getContext('2d').getImageData(0, 0, canvas.width, canvas.height)
  const light = new Float32Array(width * height * 3)
  for (let y = 0; y < height * SHRINK; y++) {
    for (let x = 0; x < width * SHRINK; x++) {
      const from = (y * canvas.width + x) * 4
      const to = (Math.floor(y / SHRINK) * width + Math.floor(x / SHRINK)) * 3
      for (let channel = 0; channel < 3; channel++) {
        light[to + channel] += LINEAR[data[from + channel]] / SHRINK ** 2
      }
    }
  }
  return blurred(light, width, (blendMm * PIXELS_PER_MM) / SHRINK)
}

function blurred(values: Float32Array, width: number, sigma: number): Float32Array {
  const height = values.length / 3 / width
  const along = spread(values, width, height, 3, width * 3, sigma)
  return spread(along, height, width, width * 3, 3, sigma)
}

function spread(
  values: Float32Array,
  length: number,
  lines: number,
  step: number,
  lineStep: number,
  sigma: number,
): Float32Array {
  const reach = Math.ceil(3 * sigma)
  const weights = Array.from({ length: 2 * reach + 1 }, (_, i) =>
    Math.exp(-((i - reach) ** 2) / (2 * sigma ** 2)),
  )
  const result = new Float32Array(values.length)
  for (let line = 0; line < lines; line++) {
    for (let i = 0; i < length; i++) {
      const to = line * lineStep + i * step
      let total = 0
      for (let k = Math.max(-reach, -i); k <= reach && i + k < length; k++) {
        const weight = weights[k + reach]
        total += weight
        for (let channel = 0; channel < 3; channel++) {
          result[to + channel] += weight * values[to + k * step + channel]
        }
      }
      for (let channel = 0; channel < 3; channel++) result[to + channel] /= total
    }
  }
  return result
}

const WINDOW = 10

function compared(photo: Float32Array, sewn: Float32Array, width: number): Likeness {
  let colour = 0
  for (let i = 0; i < photo.length; i += 3) {
    colour += Math.hypot(photo[i] - sewn[i], photo[i + 1] - sewn[i + 1], photo[i + 2] - sewn[i + 2])
  }
  const height = photo.length / 3 / width
  let similarity = 0
  let windows = 0
  for (let y = 0; y + WINDOW <= height; y += WINDOW / 2) {
    for (let x = 0; x + WINDOW <= width; x += WINDOW / 2) {
      similarity += windowSimilarity(photo, sewn, (y * width + x) * 3, width * 3)
      windows++
    }
  }
  return { similarity: similarity / windows, colour: colour / (photo.length / 3) }
}

function moments(a: Float32Array, b: Float32Array, start: number, line: number, side: number) {
  let [sumA, sumB, squaresA, squaresB, products] = [0, 0, 0, 0, 0]
  const count = side * side
  for (let y = 0; y < side; y++) {
    for (let x = 0; x < side; x++) {
      const at = start + y * line + x * 3
      sumA += a[at]
      sumB += b[at]
      squaresA += a[at] * a[at]
      squaresB += b[at] * b[at]
      products += a[at] * b[at]
    }
  }
  const meanA = sumA / count
  const meanB = sumB / count
  return {
    meanA,
    meanB,
    varianceA: Math.max(0, squaresA / count - meanA * meanA),
    varianceB: Math.max(0, squaresB / count - meanB * meanB),
    covariance: products / count - meanA * meanB,
  }
}

function windowSimilarity(a: Float32Array, b: Float32Array, start: number, line: number): number {
  const { meanA, meanB, varianceA, varianceB, covariance } = moments(a, b, start, line, WINDOW)
  // Lightness goes from 0 to 100; a hundredth and three hundredths of that keep flat windows from dividing by nothing.
  return (
    ((2 * meanA * meanB + 1) * (2 * covariance + 9)) /
    ((meanA * meanA + meanB * meanB + 1) * (varianceA + varianceB + 9))
  )
}
