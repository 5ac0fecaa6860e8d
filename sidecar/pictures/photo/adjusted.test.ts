import { expect, it } from 'vitest'
import { linearToSrgb, srgbChannelToLinear } from '../../../src/shared/threads/colour'
import { adjusted } from './adjusted'

const TONES = [0.2, 0.45, 0.7]
const light = Float32Array.from({ length: 30 * 4 }, (_, i) =>
  i % 4 === 3 ? 1 : srgbChannelToLinear(255 * TONES[Math.floor(i / 40)]),
)
const levels = { auto_levels: true, brightness: 0, contrast: 0, midtones: 0, saturation: 0, sharpen: 0 }

it.each([
  ['a dim photo is brightened', null, [0.13, 0.47, 0.8]],
  ['a dim portrait keeps its skin and gets deeper shades', 0.45, [0.13, 0.45, 0.7]],
])('%s', (_, skin, tones) => {
  const result = adjusted({ width: 30, height: 1, light }, levels, 1, skin)
  const shown = [0, 10, 20].map((pixel) => linearToSrgb(result.light[pixel * 4]))
  shown.forEach((tone, i) => {
    expect(tone).toBeCloseTo(tones[i], 2)
  })
})
