/*
 * Draws pictures with near tones, compresses them into a temporary folder and runs the whole of
 * segmentImage on them. The disc cases go through compressed and ask for one colour per disc
 * besides the page, each close to what was drawn. The other cases mostly draw through coloursOf
 * and ask that the dirt of compression adds no colour, or that a pale one survives. Colours are
 * compared by their distance in Lab, as a JPEG never returns the exact hex.
 */
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import path from 'node:path'
import { createCanvas, type SKRSContext2D } from '@napi-rs/canvas'
import { afterAll, expect, it } from 'vitest'
import { hexToLab, type Lab, labDistance } from '../../../../src/shared/threads/colour'
import { segmentImage } from '../segment-image'

const folder = mkdtempSync(path.join(tmpdir(), 'tones-'))
afterAll(() => rmSync(folder, { recursive: true }))

/**
 * The height of the centre is the same for all discs, 240, so only x and the radius decide what
 * overlaps.
 */
interface Disc {
  readonly colour: string
  readonly x: number
  readonly radius: number
}

/** Discs, each on the one before, compressed as much as pictures from the web are; a quality of 0 is a PNG. */
async function compressed(discs: readonly Disc[], quality: number): Promise<string> {
  const canvas = createCanvas(800, 500)
  const context = canvas.getContext('2d')
  context.fillStyle = '#ffffff'
  context.fillRect(0, 0, 800, 500)
  for (const { colour, x, radius } of discs) {
    context.fillStyle = colour
    context.beginPath()
    // An end angle of 7 is more than a full turn of 6.28, so the circle closes.
    context.arc(x, 240, radius, 0, 7)
    context.fill()
  }
  // The name is made of the colours alone, as bb806e-c68d7b: two cases with the same colours in
  // the same order would share a file, whatever their quality.
  const file = path.join(folder, discs.map(({ colour }) => colour.slice(1)).join('-'))
  writeFileSync(file, quality ? await canvas.encode('jpeg', quality) : await canvas.encode('png'))
  return file
}

// The order of the discs is part of each case, as later ones cover earlier ones. The neck reaches
// from x 274 to 306, but the face drawn after it ends at 280, so about 26 pixels of it show. The
// shade of the sun is a crescent, at most 10 pixels wide on the right and none on the left.
it.each([
  {
    of: 'two hands, one in the shade',
    discs: [
      { colour: '#bb806e', x: 150, radius: 125 },
      { colour: '#c68d7b', x: 270, radius: 105 },
    ],
    quality: 30,
  },
  {
    of: 'a key whose collar lies between two other tones',
    discs: [
      { colour: '#feb131', x: 70, radius: 50 },
      { colour: '#fbc33c', x: 270, radius: 180 },
      { colour: '#fea02e', x: 480, radius: 60 },
    ],
    quality: 60,
  },
  {
    of: 'a pale field in a black frame on white',
    discs: [
      { colour: '#000000', x: 300, radius: 200 },
      { colour: '#f4f4f4', x: 300, radius: 150 },
    ],
    quality: 85,
  },
  {
    of: 'two legs in navy, of which one is only a little less violet',
    discs: [
      { colour: '#1d417b', x: 150, radius: 125 },
      { colour: '#173d6c', x: 320, radius: 120 },
    ],
    quality: 92,
  },
  {
    of: 'a face and the little that is seen of its neck',
    discs: [
      { colour: '#e2b29c', x: 290, radius: 16 },
      { colour: '#eebfad', x: 150, radius: 130 },
    ],
    quality: 85,
  },
  {
    of: 'a sun and the narrow shade along its outline',
    discs: [
      { colour: '#45413c', x: 260, radius: 225 },
      { colour: '#f0d000', x: 260, radius: 200 },
      { colour: '#ffe500', x: 255, radius: 195 },
    ],
    quality: 85,
  },
  {
    of: 'two glasses of wine that stand apart',
    discs: [
      { colour: '#ffdea7', x: 150, radius: 70 },
      { colour: '#ffce7c', x: 450, radius: 65 },
    ],
    quality: 85,
  },
  {
    of: 'the edge of a board, between the tones of a thumb and a brush',
    discs: [
      { colour: '#ee9404', x: 480, radius: 40 },
      { colour: '#f3ad61', x: 640, radius: 40 },
      { colour: '#e19747', x: 200, radius: 150 },
      { colour: '#ffce7c', x: 219, radius: 150 },
    ],
    quality: 85,
  },
  {
    of: 'a label that is nearly as white as the page',
    discs: [
      { colour: '#433b6b', x: 300, radius: 200 },
      { colour: '#f4f4f4', x: 300, radius: 80 },
    ],
    quality: 0,
  },
])('finds the tones of $of', async ({ discs, quality }) => {
  // The longest case has four discs and the page, so a limit of 8 leaves room for a wrong extra
  // colour to show up in the count.
  const { colors } = await segmentImage({ image_path: await compressed(discs, quality), max_colors: 8 })
  // One more than the discs: the white page is a colour too.
  expect(colors).toHaveLength(discs.length + 1)
  for (const { colour } of discs)
    expect(Math.min(...colors.map(({ hex }) => labDistance(hexToLab(hex), hexToLab(colour))))).toBeLessThan(4)
})

/**
 * Gives the colours in Lab of whatever is drawn on a white page of 500 by 500. The file is named
 * by its quality only, so a second drawing of the same quality replaces the first.
 */
async function coloursOf(quality: number, draw: (context: SKRSContext2D) => void): Promise<Lab[]> {
  const canvas = createCanvas(500, 500)
  const context = canvas.getContext('2d')
  context.fillStyle = '#ffffff'
  context.fillRect(0, 0, 500, 500)
  draw(context)
  const file = path.join(folder, `drawn-${quality}`)
  writeFileSync(file, await canvas.encode('jpeg', quality))
  const { colors } = await segmentImage({ image_path: file, max_colors: 8 })
  return colors.map(({ hex }) => hexToLab(hex))
}

const line = (context: SKRSContext2D, colour: string, width: number, from: number, to: number) => {
  context.strokeStyle = colour
  context.lineWidth = width
  context.beginPath()
  context.moveTo(from, 60)
  context.lineTo(to, 440)
  context.stroke()
}

// The rays stand 50 pixels apart at the top and 12 at the bottom, so the page between them narrows
// to thin wedges.
it('finds one white between pink rays, where strong compression has left the page a little pink', async () => {
  const colours = await coloursOf(40, (context) => {
    for (let ray = 0; ray < 9; ray++) line(context, '#fd5a79', 6, 50 + 50 * ray, 200 + 12 * ray)
  })
  // The pink and the white; a page split into white and pale pink would make three.
  expect(colours).toHaveLength(2)
})

it('finds one grey in a leg whose hue compression has kept in two steps', async () => {
  const colours = await coloursOf(30, (context) => line(context, '#818c9b', 50, 320, 130))
  expect(colours).toHaveLength(2)
})

it('finds one grey in bars and dots whose hues strong compression has kept in three steps', async () => {
  const colours = await coloursOf(15, (context) => {
    context.fillStyle = '#a5acaf'
    // Bars grow from 12 to 36 pixels in width and dots from 14 by 14 to 30 by 46. With a step of
    // 50 none touch, so each is an area of its own.
    for (let i = 0; i < 9; i++) {
      context.fillRect(20 + 50 * i, 70, 12 + 3 * i, 130)
      context.fillRect(30 + 50 * i, 300, 14 + 2 * i, 14 + 4 * i)
    }
  })
  expect(colours).toHaveLength(2)
})

it('finds one brown in hair and eyes whose hues compression has kept in two steps', async () => {
  const face = [
    { colour: '#47352d', x: 300, radius: 200 },
    { colour: '#9c623d', x: 300, radius: 150 },
    { colour: '#42312c', x: 240, radius: 21 },
    { colour: '#42312c', x: 360, radius: 21 },
  ]
  const { colors } = await segmentImage({ image_path: await compressed(face, 30), max_colors: 8 })
  // Hair and eyes are drawn in slightly different browns, yet count as one: with the face and the
  // page that makes three.
  expect(colors).toHaveLength(3)
})

it('finds the pale blue of thin poles beside a fold that is as light and grey', async () => {
  const colours = await coloursOf(60, (context) => {
    context.fillStyle = '#f0f0f0'
    context.fillRect(330, 300, 120, 60)
    context.fillStyle = '#e3e3e2'
    context.fillRect(40, 380, 100, 60)
    for (const [from, to] of [
      [150, 300],
      [300, 150],
    ]) {
      // The pole lies on its dark stroke, which leaves 8.5 pixels of outline on either side. The
      // second pair crosses the first and cuts its pole in two.
      line(context, '#45413c', 26, from, to)
      line(context, '#ddedf5', 9, from, to)
    }
  })
  const blue = hexToLab('#ddedf5')
  expect(Math.min(...colours.map((colour) => labDistance(colour, blue)))).toBeLessThan(4)
})
