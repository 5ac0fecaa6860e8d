import { createCanvas } from '@napi-rs/canvas'
import { expect, it } from 'vitest'
import type { Picture } from '../../picture-file'
import { withoutDrawnChecks } from './drawn-checks'

/** A red ring round a white disc on squares of two colours. */
function badge(colours: readonly [string, string], side: number, radii = [90, 60]): Picture {
  const [width, height] = [330, 250]
  const context = createCanvas(width, height).getContext('2d')
  for (let y = 0; y < height; y += side) {
    for (let x = 0; x < width; x += side) {
      context.fillStyle = colours[(x / side + y / side) % 2]
      context.fillRect(x, y, side, side)
    }
  }
  for (const [i, radius] of radii.entries()) {
    context.fillStyle = ['#d02030', '#ffffff'][i]
    context.beginPath()
    context.arc(165, 125, radius, 0, 2 * Math.PI)
    context.fill()
  }
  const pixels = new Uint8ClampedArray(context.getImageData(0, 0, width, height).data)
  const raster = { width, height, pixels }
  const view = { left: 0, top: 0, width, height }
  return { key: '', width, height, view, raster, isJpeg: false, compression: null }
}

it('clears the grey squares that stand for a clear ground, and keeps the white that was drawn on them', () => {
  const { width, pixels } = withoutDrawnChecks(badge(['#ffffff', '#cccccc'], 8)).raster
  const alphas = [3, 12, 70, 90, 165, 240, 262, 327].map((x) => pixels[(125 * width + x) * 4 + 3])
  expect(alphas).toEqual([0, 0, 0, 255, 255, 255, 0, 0])
  expect(pixels.filter((level, at) => at % 4 === 3 && level === 255).length).toBeCloseTo(
    Math.PI * 90 ** 2,
    -3,
  )
})

it.each([
  ['squares that are black', badge(['#ffffff', '#000000'], 8)],
  ['squares with nothing on them', badge(['#f0f0f0', '#b0b0b0'], 8, [])],
])('keeps %s', (_, drawn) => {
  expect(withoutDrawnChecks(drawn) === drawn).toBe(true)
})
