// The photo as its owner wants it: levels, brightness, contrast, midtones, saturation and sharpness.
import type { PhotoAdjustments } from '../../../../src/shared/photo-stitch/photo-stitch'
import { linearToSrgb, srgbChannelToLinear } from '../../../../src/shared/threads/colour'
import { blurred } from './blurred'
import type { LightField } from './resampled'

/** The share of pixels at either end that may become plain black or white. */
const LEVELS_CUT = 0.004
/** Of the way to the full range; a foggy photo stays a little foggy. */
const LEVELS_SHARE = 0.5
/** How light the darkest parts of a faded photo are. Where they are lighter still, it was taken in fog, or shows hardly any dark. */
const FADED = [0.18, 0.28]
const FOGGY = [0.36, 0.3]
/** How much lighter the full setting makes a photo: a share of the way from black to white. */
const BRIGHTEST = 0.3
const SHARPEST = 1.6

/** Works on the values that screens are given, which are even to the eye; answers the field in light again. */
export function adjusted(field: LightField, adjust: PhotoAdjustments, blurPixels: number): LightField {
  const { width, height, light } = field
  const count = width * height
  const shown = new Float32Array(light.length)
  const luma = new Float32Array(count)
  for (let i = 0, at = 0; i < count; i++, at += 4) {
    const alpha = light[at + 3]
    if (alpha < 1e-3) continue
    for (let channel = 0; channel < 3; channel++) shown[at + channel] = toScreen(light[at + channel] / alpha)
    luma[i] = lumaOf(shown, at)
  }

  const levelled = adjust.auto_levels ? levels(luma, light) : { low: 0, high: 1, gamma: 1 }
  const { low, high } = levelled
  const contrast = 2 ** (adjust.contrast / 70)
  const gamma = levelled.gamma * 2 ** (-adjust.midtones / 80)
  const saturation = adjust.saturation < 0 ? 1 + adjust.saturation / 100 : 1 + adjust.saturation / 60
  const sharpness = (SHARPEST * adjust.sharpen) / 100
  const radius = Math.max(1, Math.round(blurPixels))
  const soft = sharpness > 0 ? blurred(luma, width, height, radius, radius) : luma

  const result = new Float32Array(light.length)
  for (let i = 0, at = 0; i < count; i++, at += 4) {
    if (light[at + 3] < 1e-3) continue
    const edge = sharpness * (luma[i] - soft[i])
    let value = (luma[i] + edge - low) / (high - low)
    value = Math.max(0, Math.min(1, value)) ** gamma
    value = (value - 0.5) * contrast + 0.5 + (BRIGHTEST * adjust.brightness) / 100
    value = Math.max(0, Math.min(1, value))
    // colours keep their share of the lightness that they now have
    const gain = luma[i] > 0.02 ? Math.min(2, Math.sqrt(value / luma[i])) * saturation : saturation
    for (let channel = 0; channel < 3; channel++) {
      result[at + channel] = toLight(value + (shown[at + channel] - luma[i]) * gain)
    }
    result[at + 3] = light[at + 3]
  }
  return { width, height, light: result }
}

const lumaOf = (shown: Float32Array, at: number) =>
  0.299 * shown[at] + 0.587 * shown[at + 1] + 0.114 * shown[at + 2]

/**
 * Where the darkest and lightest parts of the photo lie. What is faded gets darker blacks, but in the middle it stays as light as it
 * is: pale eyes would turn dark, and people look older.
 */
function levels(luma: Float32Array, light: Float32Array): { low: number; high: number; gamma: number } {
  const counts = new Uint32Array(256)
  let total = 0
  for (let i = 0; i < luma.length; i++) {
    if (light[i * 4 + 3] < 0.5) continue
    counts[Math.round(luma[i] * 255)]++
    total++
  }
  const place = (share: number) => {
    let sum = 0
    for (let value = 0; value < 256; value++) {
      sum += counts[value]
      if (sum > total * share) return value / 255
    }
    return 1
  }
  const [darkest, lightest] = [place(LEVELS_CUT), place(1 - LEVELS_CUT)]
  const low = LEVELS_SHARE * darkest
  const high = 1 - LEVELS_SHARE * (1 - lightest)
  const [faded, clear] = [FADED, FOGGY].map(([none, full]) => (darkest - none) / (full - none))
  const share = Math.max(0, Math.min(1, faded, clear))
  if (share === 0) return { low, high, gamma: 1 }
  const middle = (darkest + lightest) / 2
  const asLight = Math.min(1, Math.log(middle) / Math.log((middle - low) / (high - low)))
  return { low, high, gamma: 1 + share * (asLight - 1) }
}

const STEPS = 4096
const SCREEN = Float32Array.from({ length: STEPS + 1 }, (_, i) => linearToSrgb(i / STEPS))
const LIGHT = Float32Array.from({ length: STEPS + 1 }, (_, i) => srgbChannelToLinear((255 * i) / STEPS))
const looked = (table: Float32Array, value: number) => {
  const place = Math.max(0, Math.min(1, value)) * STEPS
  const at = Math.min(STEPS - 1, Math.floor(place))
  return table[at] + (table[at + 1] - table[at]) * (place - at)
}
const toScreen = (value: number) => looked(SCREEN, value)
const toLight = (value: number) => looked(LIGHT, value)
