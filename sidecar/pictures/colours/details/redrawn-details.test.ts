/*
 * Draws simple shapes, compresses them as JPEG into a temporary folder, and checks which colours
 * the areas come out in. The first two tests go the whole way through colourAreas, while the last
 * one hands redrawDetails its raster and labels directly. The folder is shared, and removed once
 * the tests are done.
 */
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import path from 'node:path'
import { afterAll, expect, it } from 'vitest'
import { hexToLab, labDistance } from '../../../../src/shared/threads/colour'
import { colourAreas } from '../colour-areas'
import { drawnFace } from '../test-face'
import { redrawDetails } from './redrawn-details'

const folder = mkdtempSync(path.join(tmpdir(), 'redrawn-'))
afterAll(() => rmSync(folder, { recursive: true }))

it.each([
  { face: 'yellow', skin: '#ffc83d', hair: '#f3a11c', mouth: '#990838', side: 300, quality: 30 },
  { face: 'dark', skin: '#573739', hair: '#000000', mouth: '#290118', side: 300, quality: 85 },
  {
    face: 'dark, strongly compressed',
    skin: '#573739',
    hair: '#000000',
    mouth: '#290118',
    side: 300,
    quality: 30,
  },
  { face: 'small', skin: '#ffc83d', hair: '#f3a11c', mouth: '#990838', side: 156, quality: 100 },
])('keeps eyes and mouth of a compressed $face face', async ({ face, skin, hair, mouth, side, quality }) => {
  const eyes = [130, 171]
  const canvas = drawnFace(side, (draw) => {
    draw('#7d4533', 150, 290, 90)
    draw(hair, 150, 110, 75)
    draw(skin, 150, 120, 55)
    for (const x of eyes) {
      draw('#ffffff', x, 108, 11, 8)
      draw('#7d4533', x, 109, 6)
      draw('#000000', x, 109, 3.5)
    }
    draw(mouth, 150, 142, 12, 3.5)
  })
  const file = path.join(folder, `${face}.jpg`)
  writeFileSync(file, await canvas.encode('jpeg', quality))

  const { raster, labels, colours } = await colourAreas(file)
  // The points below belong to a drawing 300 wide, while the side differs from case to case, so
  // they are scaled to the raster that came back.
  const scale = raster.width / 300
  const drawn = ['#ffffff', '#7d4533', '#000000', skin, mouth]
  // Compression may shift a colour a little, so a point counts as the drawn colour that it is
  // nearest to.
  const seen = (x: number, y: number) => {
    const label = labels[Math.round(y * scale) * raster.width + Math.round(x * scale)]
    const distance = (hex: string) => labDistance(hexToLab(colours[label].hex), hexToLab(hex))
    return drawn.toSorted((a, b) => distance(a) - distance(b))[0]
  }
  // From the middle of an eye, 5 lies past the pupil's 3.5 but within the iris's 6, and 8 past the
  // iris but within the white's 11.
  for (const x of eyes)
    expect([-8, -5, 0, 5, 8].map((off) => seen(x + off, 109))).toEqual([
      '#ffffff',
      '#7d4533',
      '#000000',
      '#7d4533',
      '#ffffff',
    ])
  for (const x of [142, 150, 158]) expect(seen(x, 142)).toBe(mouth)
})

it('draws small white stars in the white of the picture, whatever hue compression lends them', async () => {
  const canvas = drawnFace(300, (draw) => {
    draw('#1e50a0', 150, 150, 130)
    draw('#ffffff', 150, 150, 80)
    draw('#1e50a0', 150, 150, 72)
    for (let i = 0; i < 14; i++) draw('#ffffff', 100 + ((i * 37) % 100), 110 + ((i * 23) % 80), 2.5)
  })
  const file = path.join(folder, 'stars.jpg')
  writeFileSync(file, await canvas.encode('jpeg', 30))
  const { colours } = await colourAreas(file)
  expect(colours.filter(({ pixels }) => pixels > 0)).toHaveLength(2)
})

it('gives a white letter no dark rim where a gradient is darker than its thread', () => {
  const [width, height] = [300, 300]
  const colours = [
    [196, 60, 25],
    [255, 255, 255],
  ] as const
  const labels = new Uint8Array(width * height)
  const pixels = new Uint8ClampedArray(width * height * 4).fill(255)
  for (let pixel = 0; pixel < labels.length; pixel++) {
    const [x, y] = [pixel % width, Math.floor(pixel / width)]
    labels[pixel] = Number(x >= 140 && x < 152 && y >= 220 && y < 250)
    // Along the letter the ground has faded to 0.84 to 0.79 of its thread's colour. That is some
    // 16 to 20 levels of light darker, more than OTHER_GROUND, so groundLevels answers the mean of
    // the pixels around instead.
    const fade = 1.15 - y / 700
    pixels.set(labels[pixel] ? colours[1] : colours[0].map((level) => level * fade), pixel * 4)
  }
  // The labels are changed in place, so only a copy can show that they stayed.
  const before = labels.slice()
  expect(redrawDetails({ width, height, pixels }, labels, colours, false)).toEqual([])
  expect(labels).toEqual(before)
})
