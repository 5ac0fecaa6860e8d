import { mkdtempSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import path from 'node:path'
import { createCanvas } from '@napi-rs/canvas'
import { afterAll, expect, it } from 'vitest'
import { vectorizeRegions } from '../borders/vectorize-regions'
import { segmentImage } from '../colours/segment-image'

const folder = mkdtempSync(path.join(tmpdir(), 'doubled-'))
afterAll(() => rmSync(folder, { recursive: true }))

it('keeps the small eyes of a compressed picture round', async () => {
  const canvas = createCanvas(300, 300)
  const context = canvas.getContext('2d')
  const disc = (colour: string, x: number, radius: number) => {
    context.fillStyle = colour
    context.beginPath()
    context.arc(x, 150.3, radius, 0, 7)
    context.fill()
  }
  context.fillStyle = '#ffffff'
  context.fillRect(0, 0, 300, 300)
  disc('#636363', 150, 110)
  const eyes = [121.4, 176.8]
  for (const x of eyes) disc('#212121', x, 5)
  const file = path.join(folder, 'face.jpg')
  writeFileSync(file, await canvas.encode('jpeg', 30))
  const { colors } = await segmentImage({ image_path: file, max_colors: 8 })
  const { shapes } = await vectorizeRegions({
    image_path: file,
    color_roles: colors.map(({ hex }) => ({ hex, role: hex > '#f' ? 'ignore' : 'fill' })),
    finished_mm: 100,
    node_fit_mm: 0.1,
  })
  const found = shapes.filter(({ points }) => points.every(({ x }) => x > 100 && x < 200))
  expect(found).toHaveLength(2)
  for (const { points } of found) {
    const eye = points[0].x < 150 ? eyes[0] : eyes[1]
    for (const { x, y } of points) expect(Math.abs(Math.hypot(x - eye, y - 150.3) - 5)).toBeLessThan(1)
  }
})
