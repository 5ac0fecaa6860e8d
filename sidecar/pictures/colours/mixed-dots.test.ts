/*
 * Draws two dithered halves with a black bar across them, then runs the PNG through segmentImage
 * and hands the colours found to vectorizeRegions, so that colours and outlines are checked on the
 * same picture.
 */
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import path from 'node:path'
import { createCanvas } from '@napi-rs/canvas'
import { afterAll, expect, it } from 'vitest'
import { traceFields } from '../../../src/shared/tracing/traced/trace-fields'
import { vectorizeRegions } from '../borders/vectorize-regions'
import { segmentImage } from './segment-image'

const folder = mkdtempSync(path.join(tmpdir(), 'dots-'))
afterAll(() => rmSync(folder, { recursive: true }))

it('takes the dots of old clip art for the colour that they mix, and keeps the lines across them', async () => {
  const context = createCanvas(160, 120).getContext('2d')
  const box = (colour: string, x: number, y: number, width: number, height: number) => {
    context.fillStyle = colour
    context.fillRect(x, y, width, height)
  }
  box('#ffffff', 0, 0, 160, 120)
  box('#ffff00', 20, 20, 60, 80)
  box('#0000ff', 80, 20, 60, 80)
  for (let y = 20; y < 100; y++) {
    // Every second pixel is replaced: at (20, 20) the sum is even and yellow stays, while (21, 20)
    // turns red. Equal parts of 255, 255, 0 and 255, 0, 0 mix to #ff8000.
    for (let x = 20; x < 140; x++) if ((x + y) % 2) box(x < 80 ? '#ff0000' : '#ffffff', x, y, 1, 1)
  }
  box('#000000', 20, 58, 120, 4)
  const file = path.join(folder, 'box.png')
  writeFileSync(file, context.canvas.toBuffer('image/png'))

  const { colors } = await segmentImage({ image_path: file, max_colors: 24 })
  expect(colors.map(({ hex }) => hex)).toEqual(['#ffffff', '#ff8000', '#8080ff', '#000000'])
  // The page has to be first in the list, since only index 0 is ignored.
  const color_roles = colors.map(({ hex }, i) => ({ hex, role: i ? ('fill' as const) : ('ignore' as const) }))
  const { shapes } = await vectorizeRegions({
    image_path: file,
    color_roles,
    ...traceFields({ finishedMm: 90 }),
  })
  expect(shapes).toHaveLength(3)
  // Outlines that followed single dots would need far more points.
  expect(shapes.flatMap(({ points }) => points).length).toBeLessThan(40)
})
