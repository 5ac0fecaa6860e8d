import { mkdtempSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import path from 'node:path'
import { createCanvas } from '@napi-rs/canvas'
import { afterAll, expect, it } from 'vitest'
import { segmentImage } from '../segment-image'

const folder = mkdtempSync(path.join(tmpdir(), 'gradients-'))
afterAll(() => rmSync(folder, { recursive: true }))

/** The colours that are found in a disc with a gradient that ends at `to`. */
async function coloursOf(stops: readonly string[], to: readonly [x: number, y: number], quality: number) {
  const canvas = createCanvas(600, 600)
  const context = canvas.getContext('2d')
  context.fillStyle = '#ffffff'
  context.fillRect(0, 0, 600, 600)
  const gradient = context.createLinearGradient(60, 60, ...to)
  for (const [i, colour] of stops.entries()) gradient.addColorStop(i / (stops.length - 1), colour)
  context.fillStyle = gradient
  context.arc(300, 300, 240, 0, 2 * Math.PI)
  context.fill()
  const file = path.join(folder, `${stops.join('')}.jpg`)
  writeFileSync(file, await canvas.encode('jpeg', quality))
  const { colors } = await segmentImage({ image_path: file, max_colors: 12 })
  return colors
}

it.each([
  ['of two hues in bands', ['#ffd97d', '#ffa892'], 2],
  ['through many hues in no more than four', ['#46f7af', '#2ab3f8', '#6167fb', '#b549f5'], 4],
  ['from a deep colour to a pale one in three', ['#009ad6', '#e6f6fb'], 3],
  ['of light and shade in one colour', ['#2f6fd0', '#4a86e4'], 1],
])('sews a gradient %s', async (_, stops, bands) => {
  expect(await coloursOf(stops, [540, 540], 85)).toHaveLength(1 + bands)
})
