import { mkdtempSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import path from 'node:path'
import { createCanvas, type SKRSContext2D } from '@napi-rs/canvas'
import { afterAll, expect, it } from 'vitest'
import { segmentImage } from '../segment-image'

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
])('finds the colours of a drawing on a clear ground %s', async (what, side, draw, colours) => {
  const canvas = createCanvas(side, side)
  const context = canvas.getContext('2d')
  context.translate(side / 2, side / 2)
  draw(context)
  const file = path.join(folder, `${what}.png`)
  writeFileSync(file, canvas.toBuffer('image/png'))
  const { colors } = await segmentImage({ image_path: file, max_colors: 8 })
  expect(colors.map(({ hex }) => hex)).toEqual(colours)
})
