import { mkdtempSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import path from 'node:path'
import { createCanvas } from '@napi-rs/canvas'
import { afterAll, expect, it } from 'vitest'
import { traceFields } from '../../../../src/shared/tracing/traced/trace-fields'
import { vectorizeRegions } from '../../borders/vectorize-regions'
import { segmentImage } from '../segment-image'

const folder = mkdtempSync(path.join(tmpdir(), 'pixel-art-'))
afterAll(() => rmSync(folder, { recursive: true }))

const COLOURS: Record<string, string> = { o: '#e0a060', x: '#303030', r: '#d02020' }

it('keeps every pixel of pixel art', async () => {
  const rows = [
    '..oooooo',
    '.ooooooo',
    'ooxoooxo',
    'oooooooo',
    'oooooooo',
    'oorrrroo',
    '.ooooooo',
    '..oooooo',
  ]
  const context = createCanvas(8, 8).getContext('2d')
  rows.forEach((row, y) => {
    for (const [x, pixel] of [...row].entries()) {
      if (!COLOURS[pixel]) continue
      context.fillStyle = COLOURS[pixel]
      context.fillRect(x, y, 1, 1)
    }
  })
  const file = path.join(folder, 'face.png')
  writeFileSync(file, context.canvas.toBuffer('image/png'))

  const { colors } = await segmentImage({ image_path: file, max_colors: 8 })
  const color_roles = colors.map(({ hex }) => ({ hex, role: 'fill' as const }))
  const fields = traceFields({ finishedMm: 80 })
  const { shapes } = await vectorizeRegions({ image_path: file, color_roles, ...fields })

  const corners = shapes.map(({ hex, points }) => `${hex} ${points.length}`)
  expect(corners.sort()).toEqual(['#303030 4', '#303030 4', '#d02020 4', '#e0a060 12'])
})
