import { mkdtempSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import path from 'node:path'
import { createCanvas } from '@napi-rs/canvas'
import { afterAll, expect, it } from 'vitest'
import { hexToLab, labDistance } from '../../../src/shared/threads/colour'
import { colourAreas } from './colour-areas'

const folder = mkdtempSync(path.join(tmpdir(), 'redrawn-'))
afterAll(() => rmSync(folder, { recursive: true }))

it('keeps the eyes of a strongly compressed face whole and alike, and its mouth red', async () => {
  const canvas = createCanvas(300, 300)
  const context = canvas.getContext('2d')
  const draw = (colour: string, x: number, y: number, width: number, height = width) => {
    context.fillStyle = colour
    context.beginPath()
    context.ellipse(x, y, width, height, 0, 0, 7)
    context.fill()
  }
  context.fillStyle = '#ffffff'
  context.fillRect(0, 0, 300, 300)
  draw('#7d4533', 150, 290, 90)
  draw('#f3a11c', 150, 110, 75)
  draw('#ffc83d', 150, 120, 55)
  const eyes = [130, 171]
  for (const x of eyes) {
    draw('#ffffff', x, 108, 11, 8)
    draw('#7d4533', x, 109, 6)
    draw('#000000', x, 109, 3.5)
  }
  draw('#990838', 150, 142, 12, 3.5)
  const file = path.join(folder, 'face.jpg')
  writeFileSync(file, await canvas.encode('jpeg', 30))

  const { raster, labels, colours } = await colourAreas(file)
  const scale = raster.width / 300
  const isLike = (x: number, y: number, hex: string) => {
    const label = labels[Math.round(y * scale) * raster.width + Math.round(x * scale)]
    return labDistance(hexToLab(colours[label].hex), hexToLab(hex)) < 25
  }
  for (const x of eyes) {
    const seen = [-8, -5, 0, 5, 8].map((off) =>
      ['#ffffff', '#7d4533', '#000000'].find((hex) => isLike(x + off, 109, hex)),
    )
    expect(seen).toEqual(['#ffffff', '#7d4533', '#000000', '#7d4533', '#ffffff'])
  }
  for (const x of [142, 150, 158]) expect(isLike(x, 142, '#990838')).toBe(true)
})
