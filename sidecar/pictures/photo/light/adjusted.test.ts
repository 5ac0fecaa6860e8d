/*
 * Sends one row of opaque greys through `adjusted` with nothing but automatic levels at work, and
 * reads them back as screen values.
 */
import { expect, it } from 'vitest'
import { linearToSrgb, srgbChannelToLinear } from '../../../../src/shared/threads/colour'
import { adjusted } from './adjusted'

const UNTOUCHED = { auto_levels: true, brightness: 0, contrast: 0, midtones: 0, saturation: 0, sharpen: 0 }

/** What greys of a photo, as screens show them, become. */
function levelled(...greys: number[]): number[] {
  const light = Float32Array.from(
    greys.flatMap((grey) => [...Array(3).fill(srgbChannelToLinear(255 * grey)), 1]),
  )
  const photo = adjusted({ width: greys.length, height: 1, light }, UNTOUCHED, 1)
  return greys.map((_, i) => linearToSrgb(photo.light[i * 4]))
}

it('gives a faded photo darker blacks, and leaves its middle as light as it is', () => {
  // Black becomes about 0.22. With the low end at 0.14 the middle would sink to 0.58, but a gamma
  // near 0.83 lifts it back.
  const [black, middle, white] = levelled(0.28, 0.64, 1)
  expect(black).toBeLessThan(0.24)
  expect(middle).toBeCloseTo(0.64, 2)
  expect(white).toBeCloseTo(1, 2)
})

it('leaves a white and a black photo as they are', () => {
  // One grey is both darkest and lightest, yet the range stays half wide: 0.5 to 1 here.
  expect(levelled(1, 1)[0]).toBeCloseTo(1, 2)
  expect(levelled(0, 0)[0]).toBeCloseTo(0, 2)
})
