import { mkdtempSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import path from 'node:path'
import { createCanvas, type SKRSContext2D } from '@napi-rs/canvas'
import { afterAll, expect, it } from 'vitest'
import { assignColorRoles } from '../../../../src/shared/tracing/traced/colour-roles'
import { readPicture } from '../../picture-file'
import { segmentImage } from '../segment-image'
import { withEvenPaper } from './even-paper'

const folder = mkdtempSync(path.join(tmpdir(), 'photographed-'))
afterAll(() => rmSync(folder, { recursive: true }))

const [WIDTH, HEIGHT] = [900, 675]

/** A photo with the grain of a small camera. */
function photo(name: string, draw: (context: SKRSContext2D) => void): string {
  const canvas = createCanvas(WIDTH, HEIGHT)
  const context = canvas.getContext('2d')
  draw(context)
  const picture = context.getImageData(0, 0, WIDTH, HEIGHT)
  let random = 1
  for (let at = 0; at < picture.data.length; at++) {
    random = (random * 1103515245 + 12345) & 0x7fffffff
    if (at % 4 < 3) picture.data[at] += (random >> 16) % 9
  }
  context.putImageData(picture, 0, 0)
  const file = path.join(folder, `${name}.jpg`)
  writeFileSync(file, canvas.toBuffer('image/jpeg', 90))
  return file
}

const light = (context: SKRSContext2D, stops: readonly string[], x: number, y: number, radius: number) => {
  const gradient = context.createRadialGradient(x, y, 0, x, y, radius)
  for (const [i, colour] of stops.entries()) gradient.addColorStop(i / (stops.length - 1), colour)
  context.fillStyle = gradient
  context.fillRect(0, 0, WIDTH, HEIGHT)
}

it.each([
  ['fills the picture', 1],
  ['lies on a table', 0.8],
])('finds the pens of a drawing whose grey paper %s, under a shadow as well', async (name, scale) => {
  const file = photo(name, (context) => {
    context.fillStyle = '#7a5230'
    context.fillRect(0, 0, WIDTH, HEIGHT)
    context.setTransform(scale, scale - 1, 1 - scale, scale, 0, 630 * (1 - scale))
    light(context, ['#cfcdc8', '#a8a6a4'], 0, 0, 1100)
    context.lineWidth = 14
    for (const [i, colour] of ['#d02a20', '#1d4fb0'].entries()) {
      context.strokeStyle = colour
      context.strokeRect(150, 120 + 240 * i, 600, 160)
    }
    light(context, ['#10101899', '#10101890', '#10101800'], 0, HEIGHT, 500)
  })
  const { colors } = await segmentImage({ image_path: file, max_colors: 24 })
  const sewn = assignColorRoles(colors).flatMap(({ hex, role }) => (role === 'ignore' ? [] : hex))
  expect(sewn).toHaveLength(2)
})

it('leaves a photo of a thing before a grey wall as it is', async () => {
  const file = photo('thing', (context) => {
    light(context, ['#cfcdc8', '#a8a6a4'], 0, 0, 1100)
    context.beginPath()
    context.arc(450, 330, 150, 0, 7)
    context.clip()
    light(context, ['#f0f0f0', '#505050'], 400, 260, 260)
  })
  const picture = await readPicture(file, 1e6)
  expect(withEvenPaper(picture)).toBe(picture)
})
