// The sewn photo as it looks from arm's length: light of neighbouring threads runs together.
import { type Canvas, createCanvas } from '@napi-rs/canvas'
import type { PhotoStitchResult } from '../../src/shared/photo-stitch/photo-stitch'
import { blur } from '../../src/shared/thread-look/blur'
import { linearToSrgb, srgbChannelToLinear } from '../../src/shared/threads/colour'
import { THREAD_COVER } from '../../src/shared/threads/thread-width'

/** Rows of 0.4 mm begin and end with a pixel: half pixels would let the cloth shine through between them. */
const PIXELS_PER_MM = 10
/** The eye needs fewer of them. */
const SHRINK = 2
/** So far it runs. */
const BLEND_MM = 0.15

/** Every stitch as a plain line in its thread's colour. */
function threadCanvas(sewn: PhotoStitchResult, fabric: string): Canvas {
  const canvas = createCanvas(
    Math.round(sewn.width_mm * PIXELS_PER_MM),
    Math.round(sewn.height_mm * PIXELS_PER_MM),
  )
  const context = canvas.getContext('2d')
  context.fillStyle = fabric
  context.fillRect(0, 0, canvas.width, canvas.height)
  context.scale(PIXELS_PER_MM / 10, PIXELS_PER_MM / 10)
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

export function armsLengthView(sewn: PhotoStitchResult, fabric: string): Canvas {
  const thread = threadCanvas(sewn, fabric)
  const { data } = thread.getContext('2d').getImageData(0, 0, thread.width, thread.height)
  const [width, height] = [Math.floor(thread.width / SHRINK), Math.floor(thread.height / SHRINK)]
  const canvas = createCanvas(width, height)
  const context = canvas.getContext('2d')
  const image = context.createImageData(width, height)
  image.data.fill(255)
  for (let channel = 0; channel < 3; channel++) {
    const light = new Float32Array(width * height)
    for (let y = 0; y < height * SHRINK; y++) {
      for (let x = 0; x < width * SHRINK; x++) {
        const place = Math.floor(y / SHRINK) * width + Math.floor(x / SHRINK)
        light[place] += LINEAR[data[(y * thread.width + x) * 4 + channel]] / SHRINK ** 2
      }
    }
    blur(light, width, height, (BLEND_MM * PIXELS_PER_MM) / SHRINK)
    light.forEach((share, place) => {
      image.data[place * 4 + channel] = 255 * linearToSrgb(share)
    })
  }
  context.putImageData(image, 0, 0)
  return canvas
}
