/*
 * Draws photos of unevenly lit grey paper, saves them as JPEG and checks what becomes of the
 * paper. Some go through segmentImage and assignColorRoles, after which only the pens may be left
 * to sew. The others go to withEvenPaper directly, which must hand back a photo without such paper
 * as it is, and turn real paper white round a dark drawing.
 */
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
  // Reading and writing pixels ignores the transform and blend mode that `draw` may have left set,
  // so the grain covers the whole picture.
  const picture = context.getImageData(0, 0, WIDTH, HEIGHT)
  let random = 1
  for (let at = 0; at < picture.data.length; at++) {
    // The fixed seed gives the same grain on each run: 0 to 8 levels added to red, green and blue,
    // with alpha left alone.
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
  // Stops are spread evenly, three of them at 0, 0.5 and 1. It takes at least two, or the division
  // is by zero.
  for (const [i, colour] of stops.entries()) gradient.addColorStop(i / (stops.length - 1), colour)
  context.fillStyle = gradient
  context.fillRect(0, 0, WIDTH, HEIGHT)
}

interface Sheet {
  readonly pens?: readonly string[]
  readonly place?: readonly [number, number, number, number, number, number]
  readonly lines?: true
}

it.each<[what: string, sheet: Sheet]>([
  ['fills the picture', {}],
  ['lies on a table', { place: [0.8, -0.2, 0.2, 0.8, 0, 126] }],
  ['lies upright on a table', { place: [0.8, 0, 0, 0.8, 60, 90] }],
  ['was drawn on with a pencil', { pens: ['#7c7c80'] }],
  ['is ruled', { lines: true }],
  ['is ruled and lies on a table', { lines: true, place: [0.8, 0, 0, 0.8, 60, 90] }],
])('finds the pens of a drawing whose grey paper %s, under a shadow as well', async (what, sheet) => {
  const { pens = ['#d02a20', '#1d4fb0'], place = [1, 0, 0, 1, 0, 0], lines } = sheet
  const file = photo(what, (context) => {
    context.fillStyle = '#7a5230'
    context.fillRect(0, 0, WIDTH, HEIGHT)
    // From here on all is drawn in the sheet's own coordinates: with 0.8, 60 and 90 it spans 60 to
    // 780 across and 90 to 630 down, and the brown table shows round it.
    context.setTransform(...place)
    light(context, ['#cfcdc8', '#a8a6a4'], 0, 0, 1100)
    // Ink and ruling darken the paper beneath them, so they carry its uneven light.
    context.globalCompositeOperation = 'multiply'
    context.beginPath()
    for (let y = 10; y < 2 * HEIGHT && lines; y += 26) {
      context.moveTo(0, y)
      context.lineTo(WIDTH, y - 70)
    }
    context.strokeStyle = '#bccbdc'
    context.stroke()
    context.lineWidth = 14
    for (const [i, colour] of pens.entries()) {
      context.strokeStyle = colour
      context.strokeRect(150, 120 + 240 * i, 600, 160)
    }
    context.globalCompositeOperation = 'source-over'
    // Laid over the pens too, the shadow is nearly even up to half its radius and gone at 500.
    light(context, ['#10101899', '#10101890', '#10101800'], 0, HEIGHT, 500)
  })
  const { colors } = await segmentImage({ image_path: file, max_colors: 24 })
  const sewn = assignColorRoles(colors).flatMap(({ hex, role }) => (role === 'ignore' ? [] : hex))
  expect(sewn).toHaveLength(pens.length)
})

it.each<[what: string, draw: (context: SKRSContext2D) => void]>([
  ['white and red on a grey cloth', (context) => areas(context, '#c4c4c6', '#f4f4f4')],
  ['a drawn frame', (context) => areas(context, '#1f5f38', '#dcd6c8', 60)],
])('leaves a photo as it is that shows %s', async (what, draw) => {
  const picture = await readPicture(photo(what, draw), 1e6)
  // Identity is what counts: an equal copy would fail.
  expect(withEvenPaper(picture) === picture).toBe(true)
})

it('clears the paper round a drawing that fills most of it and is full of shades', async () => {
  const file = photo('shades', (context) => {
    light(context, ['#cfcdc8', '#a8a6a4'], 0, 0, 1100)
    context.beginPath()
    // Covers about 71% of the picture; the clip keeps the dark shades inside it, so both corners
    // read below are bare paper.
    context.roundRect(70, 50, 760, 575, 90)
    context.clip()
    light(context, ['#84848a', '#404046'], 400, 260, 500)
  })
  const { raster } = withEvenPaper(await readPicture(file, 1e6))
  // Reads red alone, and counts on the picture keeping the width it was drawn with.
  const levelAt = (x: number, y: number) => raster.pixels[(y * WIDTH + x) * 4]
  expect([levelAt(5, 5), levelAt(890, 660)]).toEqual([255, 255])
  expect(levelAt(400, 260)).toBeLessThan(180)
})

function areas(context: SKRSContext2D, ground: string, area: string, left = 500) {
  context.fillStyle = ground
  context.fillRect(0, 0, WIDTH, HEIGHT)
  context.fillStyle = area
  context.fillRect(left, 60, WIDTH - 60 - left, HEIGHT - 120)
  context.fillStyle = '#b01010'
  context.fillRect(150, 200, 200, 200)
}
