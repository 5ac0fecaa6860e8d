import { mkdtempSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import path from 'node:path'
import { createCanvas } from '@napi-rs/canvas'
import { afterAll, expect, it } from 'vitest'
import { seededChance } from '../../../../src/shared/sew-path/seeded-chance'
import { hexToLab, labDistance } from '../../../../src/shared/threads/colour'
import { traceFields } from '../../../../src/shared/tracing/traced/trace-fields'
import { segmentImage } from '../../colours/segment-image'
import { vectorizeRegions } from '../vectorize-regions'
import { isPhotographedDrawing } from './calm-photo'
import { calmedPhoto } from './faint-parts'

const folder = mkdtempSync(path.join(tmpdir(), 'photo-'))
afterAll(() => rmSync(folder, { recursive: true }))

const BALLOON = '#c02020'
const POLE = '#181818'

/** Sky over a meadow whose grass is of many greens, with a red balloon and a thin dark pole. */
function landscape(): string {
  const random = seededChance(5)
  const canvas = createCanvas(480, 360)
  const context = canvas.getContext('2d')
  for (let y = 0; y < 360; y += 4) {
    for (let x = 0; x < 480; x += 4) {
      const light = 37 * random()
      context.fillStyle =
        y < 160
          ? `rgb(${90 + y / 3} ${150 + light / 8} ${225 + light / 8})`
          : `rgb(${50 + light} ${90 + 2 * light} 40)`
      context.fillRect(x, y, 4, 4)
    }
  }
  context.fillStyle = BALLOON
  context.beginPath()
  context.arc(120, 80, 14, 0, 7)
  context.fill()
  context.fillStyle = POLE
  context.fillRect(300, 60, 8, 200)
  const file = path.join(folder, 'landscape.jpg')
  writeFileSync(file, canvas.toBuffer('image/jpeg', 90))
  return file
}

it('sews a photo in few calm areas, with the small things that are seen in it', async () => {
  const image_path = landscape()
  const { colors } = await segmentImage({ image_path, max_colors: 24 })
  const color_roles = colors.map(({ hex }) => ({ hex, role: 'fill' as const }))
  const fields = traceFields({ finishedMm: 100 })
  const { shapes } = await vectorizeRegions({ image_path, color_roles, ...fields })
  expect(shapes.length).toBeLessThan(40)
  const pixelsPerMm = 4.8
  for (const { area, of_photo } of shapes) {
    expect(area).toBeGreaterThan(0.5 * pixelsPerMm ** 2)
    expect(of_photo).toBe(true)
  }
  for (const drawn of [BALLOON, POLE]) {
    const isLike = ({ hex }: { hex: string }) => labDistance(hexToLab(hex), hexToLab(drawn)) < 10
    expect(shapes.filter(isLike)).toHaveLength(1)
  }
})

it('sews what is finer than thread in few areas, and says so', async () => {
  const random = seededChance(3)
  const canvas = createCanvas(480, 480)
  const context = canvas.getContext('2d')
  for (let cell = 0; cell < 160 ** 2; cell++) {
    context.fillStyle = random() < 0.5 ? POLE : BALLOON
    context.fillRect(3 * (cell % 160), 3 * Math.floor(cell / 160), 3, 3)
  }
  const image_path = path.join(folder, 'grains.png')
  writeFileSync(image_path, canvas.toBuffer('image/png'))
  const color_roles = [POLE, BALLOON].map((hex) => ({ hex, role: 'fill' as const }))
  const traced = await vectorizeRegions({ image_path, color_roles, ...traceFields({ finishedMm: 100 }) })
  expect(traced.is_too_fine).toBe(true)
  expect(traced.shapes.length).toBeLessThan(200)
})

it('keeps the fine lines of a photographed drawing', () => {
  const side = 240
  const pixels = Uint8Array.from({ length: side ** 2 }, (_, pixel) => (pixel % 6 < 3 ? 1 : 0))
  const map = { width: side, height: side, pixels, threads: [{ hex: POLE, role: 'fill' as const }] }
  expect(calmedPhoto(map, 6).pixels).toEqual(pixels)
})

it.each([1.1, 0.6])('keeps an eye %s mm wide, to sew it or to tell of it', (mm) => {
  const [side, perMm] = [100, 10]
  const isEye = (pixel: number) =>
    Math.hypot((pixel % side) - side / 2, Math.floor(pixel / side) - side / 2) < (mm / 2) * perMm
  const pixels = Uint8Array.from({ length: side ** 2 }, (_, pixel) => (isEye(pixel) ? 2 : 1))
  const threads = ['#f1caa9', POLE].map((hex) => ({ hex, role: 'fill' as const }))
  expect(calmedPhoto({ width: side, height: side, pixels, threads }, perMm).pixels).toContain(2)
})

it.each([
  [
    'strokes apart on cloth, one across another',
    true,
    ['..1..2.', '..1..2.', '33333..', '..1..2.', '..1....'],
  ],
  ['a thing of many tones that was cut out', false, ['.......', '.11223.', '.14233.', '.44223.', '.......']],
  ['a picture that is sewn to its edges', false, ['1111111', '1112222', '3332222', '3344444']],
])('tells a photographed drawing from a photo: %s', (_, isDrawing, rows) => {
  const pixels = Uint8Array.from(rows.join(''), (thread) => Number(thread) || 0)
  const map = { width: rows[0].length, height: rows.length, pixels, threads: [] }
  expect(isPhotographedDrawing(map)).toBe(isDrawing)
})
