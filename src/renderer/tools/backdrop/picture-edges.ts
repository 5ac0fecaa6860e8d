// How strongly the colours of a picture change at each of its pixels.
import { labF, srgbChannelToLinear } from '../../../shared/threads/colour'

/** Row by row. */
export interface PixelMap {
  readonly width: number
  readonly height: number
  readonly values: Float32Array
}

/** So many colours are remembered while a picture is converted: most of its pixels have one that came up before. */
const KNOWN_COLOURS = 1 << 16

/** The colours as an eye tells them apart: L, a and b in turn. Transparent parts count as white paper. */
export function labPixels(rgba: Uint8ClampedArray): Float32Array {
  const linear = Float64Array.from({ length: 256 }, (_, channel) => srgbChannelToLinear(channel))
  const lab = new Float32Array((rgba.length / 4) * 3)
  /** Where a pixel of a colour was written, and one more: 0 is none. */
  const known = new Int32Array(KNOWN_COLOURS)
  const colours = new Uint32Array(rgba.buffer, rgba.byteOffset, rgba.length / 4)
  for (let pixel = 0, i = 0, o = 0; pixel < colours.length; pixel++, i += 4, o += 3) {
    const slot = Math.imul(colours[pixel], 0x9e3779b1) >>> 16
    const same = known[slot] - 1
    if (same >= 0 && colours[same] === colours[pixel]) {
      lab[o] = lab[same * 3]
      lab[o + 1] = lab[same * 3 + 1]
      lab[o + 2] = lab[same * 3 + 2]
      continue
    }
    known[slot] = pixel + 1
    const alpha = rgba[i + 3] / 255
    const onWhite = (channel: number) =>
      linear[alpha < 1 ? Math.round(channel * alpha + 255 * (1 - alpha)) : channel]
    const r = onWhite(rgba[i])
    const g = onWhite(rgba[i + 1])
    const b = onWhite(rgba[i + 2])
    const fx = labF((0.4124 * r + 0.3576 * g + 0.1805 * b) / 0.95047)
    const fy = labF(0.2126 * r + 0.7152 * g + 0.0722 * b)
    const fz = labF((0.0193 * r + 0.1192 * g + 0.9505 * b) / 1.08883)
    lab[o] = 116 * fy - 16
    lab[o + 1] = 500 * (fx - fy)
    lab[o + 2] = 200 * (fy - fz)
  }
  return lab
}

/** The steepness of the colours at each pixel, smoothed a little against the picture's noise. */
export function colourGradient(lab: Float32Array, width: number, height: number): PixelMap {
  const steep = new Float32Array(width * height)
  for (let y = 0; y < height; y++) {
    const above = Math.max(y - 1, 0) * width
    const row = y * width
    const below = Math.min(y + 1, height - 1) * width
    for (let x = 0; x < width; x++) {
      const left = Math.max(x - 1, 0)
      const right = Math.min(x + 1, width - 1)
      let sum = 0
      for (let channel = 0; channel < 3; channel++) {
        const nw = lab[(above + left) * 3 + channel]
        const ne = lab[(above + right) * 3 + channel]
        const sw = lab[(below + left) * 3 + channel]
        const se = lab[(below + right) * 3 + channel]
        const gx =
          ne + 2 * lab[(row + right) * 3 + channel] + se - nw - 2 * lab[(row + left) * 3 + channel] - sw
        const gy = sw + 2 * lab[(below + x) * 3 + channel] + se - nw - 2 * lab[(above + x) * 3 + channel] - ne
        sum += gx * gx + gy * gy
      }
      steep[row + x] = Math.sqrt(sum)
    }
  }
  return { width, height, values: smoothed(steep, width, height) }
}

/** Each value becomes the mean of its neighbourhood, first along the rows, then across them. */
function smoothed(values: Float32Array, width: number, height: number): Float32Array {
  const level = new Float32Array(values.length)
  for (let i = 0; i < values.length; i++) {
    const x = i % width
    level[i] = (values[x > 0 ? i - 1 : i] + values[i] + values[x < width - 1 ? i + 1 : i]) / 3
  }
  const result = values
  for (let i = 0; i < values.length; i++) {
    const above = i >= width ? i - width : i
    const below = i < width * (height - 1) ? i + width : i
    result[i] = (level[above] + level[i] + level[below]) / 3
  }
  return result
}

/** Nearly the steepest gradient of the picture counts as a full edge, but never one as shallow as this. */
const FULL_EDGE_SHARE = 0.99
const LEAST_FULL_EDGE = 8
const BINS = 4096

/** The strength of the edge at each pixel, 0 to 1. */
export function edgeStrengths({ width, height, values }: PixelMap): PixelMap {
  let steepest = 0
  for (const value of values) if (value > steepest) steepest = value
  const scale = steepest > 0 ? (BINS - 1) / steepest : 0
  const counts = new Uint32Array(BINS)
  for (const value of values) counts[Math.floor(value * scale)]++
  let bin = 0
  for (let seen = counts[0]; seen < FULL_EDGE_SHARE * values.length; ) seen += counts[++bin]
  const full = Math.max(LEAST_FULL_EDGE, scale > 0 ? (bin + 1) / scale : 1)
  return { width, height, values: values.map((value) => Math.min(1, value / full)) }
}
