import { mkdtempSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import path from 'node:path'
import { createCanvas } from '@napi-rs/canvas'
import { afterAll, expect, it } from 'vitest'
import { colourAreas } from '../colour-areas'
import { segmentImage } from '../segment-image'

const folder = mkdtempSync(path.join(tmpdir(), 'gradients-'))
afterAll(() => rmSync(folder, { recursive: true }))

/** A disc with a gradient from corner to corner. */
async function disc(stops: readonly string[], side: number, quality: number): Promise<string> {
  const canvas = createCanvas(side, side)
  const context = canvas.getContext('2d')
  context.scale(side / 600, side / 600)
  context.fillStyle = '#ffffff'
  context.fillRect(0, 0, 600, 600)
  const gradient = context.createLinearGradient(60, 60, 540, 540)
  for (const [i, colour] of stops.entries()) gradient.addColorStop(i / (stops.length - 1), colour)
  context.fillStyle = gradient
  context.arc(300, 300, 240, 0, 2 * Math.PI)
  context.fill()
  const file = path.join(folder, `${stops.join('')}-${side}.jpg`)
  writeFileSync(file, await canvas.encode('jpeg', quality))
  return file
}

it.each([
  ['of two hues in bands', ['#ffd97d', '#ffa892'], 2],
  ['through many hues in no more than four', ['#46f7af', '#2ab3f8', '#6167fb', '#b549f5'], 4],
  ['from a deep colour to a pale one in three', ['#009ad6', '#e6f6fb'], 3],
  ['of light and shade in one colour', ['#2f6fd0', '#4a86e4'], 1],
])('sews a gradient %s', async (_, stops, bands) => {
  const { colors } = await segmentImage({ image_path: await disc(stops, 600, 85), max_colors: 12 })
  expect(colors).toHaveLength(1 + bands)
})

it('cuts a soft gradient in a small picture once, and leaves no stripes along the cut', async () => {
  const { labels, raster } = await colourAreas(await disc(['#ffd97d', '#ffa892'], 420, 70))
  const { width } = raster
  const cuts = Array.from({ length: 40 }, (_, row) => {
    const across = Array.from(
      { length: width / 2 },
      (_, i) => labels[(i + width / 4 + row) * width + i + width / 4],
    )
    return across.filter((label, i) => i > 0 && label !== across[i - 1]).length
  })
  expect(Math.max(...cuts)).toBe(1)
})
