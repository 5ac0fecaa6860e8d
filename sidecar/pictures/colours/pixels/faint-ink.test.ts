import { mkdtempSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import path from 'node:path'
import { createCanvas, type SKRSContext2D } from '@napi-rs/canvas'
import { afterAll, expect, it } from 'vitest'
import type { Picture } from '../../picture-file'
import { segmentImage } from '../segment-image'
import { withFullLines } from './faint-ink'

const folder = mkdtempSync(path.join(tmpdir(), 'clear-'))
afterAll(() => rmSync(folder, { recursive: true }))

const disc = (context: SKRSContext2D, colour: string, radius: number) => {
  context.fillStyle = colour
  context.beginPath()
  context.arc(0, 0, radius, 0, 7)
  context.fill()
}

it.each<[what: string, side: number, draw: (context: SKRSContext2D) => void, colours: string[]]>([
  ['at low opacity', 300, (context) => disc(context, '#00000040', 80), ['#000000']],
  [
    'in a tint of its full colour',
    300,
    (context) => {
      disc(context, '#cc0000', 80)
      context.translate(100, 100)
      disc(context, '#cc000066', 40)
    },
    ['#cc0000', '#eb9999'],
  ],
  [
    'in a tint as pale as a cheek, without the shadow beneath it',
    300,
    (context) => {
      disc(context, '#cc0000', 80)
      context.translate(100, 100)
      disc(context, '#cc000020', 20)
      context.translate(-200, 0)
      disc(context, '#00104030', 40)
    },
    ['#cc0000', '#f9dfdf'],
  ],
  [
    'in lines finer than a pixel',
    300,
    (context) => {
      context.lineWidth = 0.6
      context.arc(0, 0, 80, 0, 7)
      context.stroke()
    },
    ['#000000'],
  ],
  [
    'in white on a large page',
    2000,
    (context) => {
      disc(context, '#ffffff', 600)
      disc(context, '#cc0000', 100)
    },
    ['#ffffff', '#cc0000'],
  ],
])('finds the colours of a drawing on a clear ground %s', async (what, side, draw, colours) => {
  const canvas = createCanvas(side, side)
  const context = canvas.getContext('2d')
  context.translate(side / 2, side / 2)
  draw(context)
  const file = path.join(folder, `${what}.png`)
  writeFileSync(file, canvas.toBuffer('image/png'))
  const { colors } = await segmentImage({ image_path: file, max_colors: 8 })
  expect(colors.map(({ hex }) => hex)).toEqual(colours)
  // all of it, not only where a line fills its pixels
  expect(colors[0].percentage).toBeGreaterThan(0.5)
})

it('leaves single hairs on a photo that was cut out as they are', () => {
  const canvas = createCanvas(300, 300)
  const context = canvas.getContext('2d')
  for (let at = 0; at < 200 * 200; at++) {
    context.fillStyle = `hsl(20 40% ${50 + ((at * at) % 3)}%)`
    context.fillRect(50 + (at % 200), 90 + Math.floor(at / 200), 1, 1)
  }
  context.fillStyle = '#40281860'
  context.fillRect(150, 20, 1, 70)
  const raster = { width: 300, height: 300, pixels: context.getImageData(0, 0, 300, 300).data }
  const picture = { raster } as unknown as Picture
  expect(withFullLines(picture) === picture).toBe(true)
})
