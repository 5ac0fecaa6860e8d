/*
 * A blue glow is drawn on a clear canvas, passed through withSoftGlow and sampled at three points
 * on the diagonal. Alpha tells whether it was put on paper or left clear.
 */
import { createCanvas } from '@napi-rs/canvas'
import { expect, it } from 'vitest'
import type { Picture } from '../../picture-file'
import { withSoftGlow } from './soft-glow'

const SIDE = 300

/** Its levels in the middle, halfway to the edge, and in a corner. */
function levelsOf(hasCore: boolean, isRound = true) {
  const context = createCanvas(SIDE, SIDE).getContext('2d')
  const glow = isRound
    ? context.createRadialGradient(150, 150, 0, 150, 150, 150)
    : context.createLinearGradient(0, SIDE, 0, 0)
  glow.addColorStop(0, '#0000ff')
  glow.addColorStop(1, '#0000ff00')
  context.fillStyle = glow
  context.fillRect(0, 0, SIDE, SIDE)
  context.fillStyle = '#0000ff'
  // The hard edge of this core breaks the soft steps in alpha, so the picture must come back
  // unchanged.
  if (hasCore) context.fillRect(100, 120, 100, 60)
  const raster = { width: SIDE, height: SIDE, pixels: context.getImageData(0, 0, SIDE, SIDE).data }
  const { pixels } = withSoftGlow({ raster } as unknown as Picture).raster
  return [150, 75, 0].map((at) => [...pixels.subarray((at * SIDE + at) * 4, (at * SIDE + at) * 4 + 4)])
}

it('draws a glow alone as pale as on white paper', () => {
  const [middle, between, corner] = levelsOf(false)
  expect(middle[0]).toBeLessThan(10)
  // This point is 106 of 150 pixels out: alpha is about 75, which on white leaves red near 180.
  expect(between[0]).toBeGreaterThan(150)
  expect(between[3]).toBe(255)
  expect(corner[3]).toBe(0)
})

it('leaves the glow round a thing as clear as it is, and what fades on one side only', () => {
  expect(levelsOf(true)[1][3]).toBeLessThan(128)
  // The linear glow is opaque along the bottom, so two corners aren't clear.
  expect(levelsOf(false, false)[1][3]).toBeLessThan(128)
})
