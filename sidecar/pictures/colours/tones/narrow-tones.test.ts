/*
 * Checks narrow stripes twice: through a whole segmentImage run on a JPEG drawn into a temporary
 * folder, and through narrowTones alone on a raster built in memory. The first asks only that some
 * returned hex lies near the stripe's colour, the second counts the tones found.
 */
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import path from 'node:path'
import { createCanvas } from '@napi-rs/canvas'
import { afterAll, expect, it } from 'vitest'
import { hexToLab, labDistance } from '../../../../src/shared/threads/colour'
import type { Channels } from '../pixels/colour-distance'
import { segmentImage } from '../segment-image'
import { narrowTones } from './narrow-tones'

const folder = mkdtempSync(path.join(tmpdir(), 'narrow-'))
afterAll(() => rmSync(folder, { recursive: true }))

it('finds the tone of a narrow stripe that lies between those of a body and of the stripe beside it', async () => {
  const canvas = createCanvas(300, 300)
  const context = canvas.getContext('2d')
  context.fillStyle = '#ffffff'
  context.fillRect(0, 0, 300, 300)
  context.fillStyle = '#fdcc99'
  context.beginPath()
  context.arc(90, 220, 50, 0, 7)
  context.fill()
  // The dark stroke goes first, the pale ones on top. A shift of (5, 3) is square to the line and
  // about 5.8 long, so each pale stripe stays inside the dark one's half width of 12.
  for (const [colour, width, aside] of [
    ['#45413c', 24, 0],
    ['#f7e5c6', 6, -5],
    ['#f0d5a8', 6, 5],
  ] as const) {
    context.strokeStyle = colour
    context.lineWidth = width
    context.beginPath()
    context.moveTo(120 + aside, 260 + 0.6 * aside)
    context.lineTo(250 + aside, 40 + 0.6 * aside)
    context.stroke()
  }
  const file = path.join(folder, 'neck')
  writeFileSync(file, await canvas.encode('jpeg', 85))
  const { colors } = await segmentImage({ image_path: file, max_colors: 24 })
  const stripe = hexToLab('#f0d5a8')
  expect(Math.min(...colors.map(({ hex }) => labDistance(hexToLab(hex), stripe)))).toBeLessThan(4)
})

it('takes no olive pieces of a dark grey outline for another tone, but brown ones', () => {
  const [width, height] = [200, 60]
  const grey: Channels = [66, 66, 66]
  const tonesBeside = (piece: Channels) => {
    const pixels = new Uint8ClampedArray(4 * width * height).fill(255)
    // Twelve rows are broader than an edge, and two pieces of 50 by 12 make 1200 pixels, over the
    // least 250.
    for (let y = 24; y < 36; y++)
      for (let x = 0; x < width; x++) pixels.set(x % 100 < 50 ? grey : piece, 4 * (y * width + x))
    return narrowTones({ width, height, pixels }, [[255, 255, 255], grey])
  }
  // Both pieces are dark and within 2 of the grey's lightness, so the hue offset alone can make
  // them another tone.
  expect(tonesBeside([66, 69, 56])).toEqual([])
  expect(tonesBeside([90, 60, 45])).toHaveLength(1)
})
