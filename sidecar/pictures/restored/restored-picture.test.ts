/*
 * Draws a face, makes it small and compresses it, then measures how near the restored picture
 * comes to the same face drawn at twice the size. Smooth enlarging of the same small picture is
 * the measure to beat. Two further tests cover transparent parts and pictures without any detail.
 */
import { type Canvas, createCanvas, loadImage } from '@napi-rs/canvas'
import { describe, expect, it } from 'vitest'
import type { Raster } from '../picture-file'
import { restoredPicture } from './restored-picture'

/**
 * Both are odd, so the last column and row fill only half of a place of two by two pixels.
 */
const WIDTH = 121
const HEIGHT = 95

/** A face that reaches the picture's border, with eyes and a mouth. */
function face(scale: number): Canvas {
  const canvas = createCanvas(WIDTH * scale, HEIGHT * scale)
  const context = canvas.getContext('2d')
  context.scale(scale, scale)
  context.fillStyle = '#2f7d4f'
  context.fillRect(0, 0, WIDTH, HEIGHT)
  const disc = (colour: string, x: number, y: number, radius: number) => {
    context.fillStyle = colour
    context.beginPath()
    // In radians, 7 is more than a full turn, which closes the disc.
    context.arc(x, y, radius, 0, 7)
    context.fill()
  }
  disc('#f4c430', 70, 50, 52)
  for (const x of [55, 85]) {
    disc('#ffffff', x, 40, 6)
    disc('#16325c', x, 40, 3)
  }
  context.fillStyle = '#b3202c'
  context.fillRect(58, 66, 24, 3)
  return canvas
}

function resized(canvas: Canvas, scale: number): Canvas {
  const result = createCanvas(canvas.width * scale, canvas.height * scale)
  const context = result.getContext('2d')
  context.imageSmoothingQuality = 'high'
  context.drawImage(canvas, 0, 0, result.width, result.height)
  return result
}

const raster = (canvas: Canvas): Raster => {
  const { width, height } = canvas
  return { width, height, pixels: canvas.getContext('2d').getImageData(0, 0, width, height).data }
}

async function compressed(): Promise<Canvas> {
  const canvas = createCanvas(WIDTH, HEIGHT)
  // Reduced from eight times the size, the edges are blended before JPEG adds its dirt.
  const jpeg = await resized(face(8), 1 / 8).encode('jpeg', 60)
  canvas.getContext('2d').drawImage(await loadImage(jpeg), 0, 0)
  return canvas
}

/** By how many levels pixels differ on average, of those that are asked for. */
function difference(one: Raster, other: Raster, isAsked: (x: number, y: number) => boolean): number {
  let sum = 0
  let count = 0
  for (let i = 0; i < one.pixels.length; i++) {
    const pixel = i >> 2
    // Alpha is left out. If no pixel is asked for, the result is NaN, which fails every
    // toBeLessThan.
    if (i % 4 === 3 || !isAsked(pixel % one.width, Math.floor(pixel / one.width))) continue
    sum += Math.abs(one.pixels[i] - other.pixels[i])
    count++
  }
  return sum / count
}

describe('a small compressed drawing', () => {
  const everywhere = () => true
  // Counted in the enlarged picture: its outer 4 pixels are 2 of the small one.
  const atBorder = (x: number, y: number) => Math.min(x, y, 2 * WIDTH - 1 - x, 2 * HEIGHT - 1 - y) < 4

  it('comes back nearer to what was drawn than smooth enlarging makes it, also at its border', async () => {
    const small = await compressed()
    // An eighth of the size, enlarged twice, is a quarter: 968 pixels become 242, as wide as the
    // restored picture.
    const drawn = raster(resized(face(8), 1 / 4))
    const restored = restoredPicture(raster(small))
    const smooth = raster(resized(small, 2))
    expect([restored.width, restored.height]).toEqual([2 * WIDTH, 2 * HEIGHT])
    for (const part of [everywhere, atBorder])
      expect(difference(restored, drawn, part)).toBeLessThan(0.7 * difference(smooth, drawn, part))
  })

  it('keeps its colours to where it becomes transparent', async () => {
    const small = raster(await compressed())
    const whole = restoredPicture(small)
    const cut = new Uint8ClampedArray(small.pixels)
    const isCut = (x: number, y: number) => x < 30 || y > 80
    // The colours are erased along with alpha, so black would spread into the edge if none were
    // put beneath it first.
    for (let pixel = 0; pixel < WIDTH * HEIGHT; pixel++)
      if (isCut(pixel % WIDTH, Math.floor(pixel / WIDTH))) cut.fill(0, pixel * 4, pixel * 4 + 4)
    const restored = restoredPicture({ ...small, pixels: cut })
    // Halving leads back to the small picture. What is asked for are the kept pixels in columns 30
    // and 31 or rows 79 and 80, next to the cut.
    const isNearCut = (x: number, y: number) => {
      const [column, row] = [x >> 1, y >> 1]
      return !isCut(column, row) && isCut(column - 2, row + 2)
    }
    expect(difference(restored, whole, isNearCut)).toBeLessThan(3)
    // Alpha is only smoothed: at the corner of the cut a kept pixel still has 9/16 of 255, about
    // 143, while a cut one beside a straight edge gets at most 4/16, about 64. So 128 parts them.
    const isSeen = (pixel: number) => restored.pixels[pixel * 4 + 3] >= 128
    // A pixel is wrong if it is seen though cut, or unseen though kept.
    const wrong = Array.from({ length: restored.pixels.length / 4 }, (_, pixel) => pixel).filter(
      (pixel) => isSeen(pixel) === isCut((pixel % (2 * WIDTH)) >> 1, Math.floor(pixel / (2 * WIDTH)) >> 1),
    )
    expect(wrong).toEqual([])
  })
})

// A single pixel and single-digit sides make the neighbours that are looked for fall outside,
// where the nearest pixel of the border stands in.
it.each([
  [1, 1],
  [3, 500],
  [500, 3],
])('leaves a plain picture of %i × %i pixels plain', (width, height) => {
  const pixels = new Uint8ClampedArray(width * height * 4).map((_, i) => [200, 30, 90, 255][i % 4])
  const restored = restoredPicture({ width, height, pixels })
  // Four times the pixels with four levels each.
  expect(restored.pixels).toHaveLength(width * height * 16)
  // Exactly equal, not just close: without differing neighbours nothing is added, and the
  // smoothing weights of 9, 3, 3 and 1 sixteenths give the same level back.
  expect(restored.pixels.every((level, i) => level === pixels[i % 4])).toBe(true)
})
