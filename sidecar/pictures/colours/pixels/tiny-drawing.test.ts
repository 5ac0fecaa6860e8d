/*
 * A small icon is drawn, saved as a PNG in a temporary folder and run through segmentImage, from
 * file to colour list. The colours must be exactly the four that were painted.
 */
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import path from 'node:path'
import { createCanvas } from '@napi-rs/canvas'
import { afterAll, expect, it } from 'vitest'
import { segmentImage } from '../segment-image'

const SIDE = 24
const folder = mkdtempSync(path.join(tmpdir(), 'tiny-drawing-'))
afterAll(() => rmSync(folder, { recursive: true }))

it('finds what was drawn in a tiny icon, and no colour of its soft edges', async () => {
  const context = createCanvas(SIDE, SIDE).getContext('2d')
  context.fillStyle = '#ffffff'
  context.fillRect(0, 0, SIDE, SIDE)
  const disc = (hex: string, x: number, y: number, radius: number) => {
    context.fillStyle = hex
    context.beginPath()
    context.arc(x, y, radius, 0, 2 * Math.PI)
    context.fill()
  }
  // Centres and radii off the pixel grid give every disc blended edge pixels.
  disc('#f8312f', 11.7, 14.2, 8.6)
  disc('#00d26a', 15.3, 4.2, 2.1)
  disc('#321b41', 10.4, 14.6, 1.9)
  const file = path.join(folder, 'icon.png')
  writeFileSync(file, context.canvas.toBuffer('image/png'))

  // Twelve colours leave room for eight more than were drawn, so a blend taken for a colour could
  // show up.
  const { colors } = await segmentImage({ image_path: file, max_colors: 12 })

  // As a percentage of the icon: radius 2.1 covers 13.9 of 576 pixels, or 2.4.
  const share = (radius: number) => (100 * Math.PI * radius ** 2) / SIDE ** 2
  const found = Object.fromEntries(colors.map(({ hex, percentage }) => [hex, percentage]))
  expect(Object.keys(found).sort()).toEqual(['#00d26a', '#321b41', '#f8312f', '#ffffff'])
  expect(Math.abs(found['#00d26a'] - share(2.1))).toBeLessThan(1)
  expect(Math.abs(found['#321b41'] - share(1.9))).toBeLessThan(1)
})
