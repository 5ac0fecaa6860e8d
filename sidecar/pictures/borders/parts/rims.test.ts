import { expect, it } from 'vitest'
import { findParts } from './parts'
import type { PixelThreads, Thread } from './pixel-threads'
import { withoutRims } from './rims'

const WIDTH = 120
const PER_MM = 10
const thread = (hex: string): Thread => ({ hex, role: 'fill' })
const threads = [thread('#45413c'), thread('#ffdcd1'), thread('#ffcebf')]
const [OUTLINE, LIGHT] = [1, 2]

function mapOf(
  ...boxes: readonly [thread: number, left: number, top: number, width: number, height: number][]
): PixelThreads {
  const pixels = new Uint8Array(WIDTH * WIDTH)
  for (const [own, left, top, width, height] of boxes)
    for (let y = top; y < top + height; y++) pixels.fill(own, y * WIDTH + left, y * WIDTH + left + width)
  return { width: WIDTH, height: WIDTH, pixels, threads }
}

function withoutRimsIn(map: PixelThreads) {
  const { pixels } = withoutRims(map, findParts(map), PER_MM)
  return (x: number, y: number) => pixels[y * WIDTH + x]
}

it('gives away a short hair between an area and the cloth, and leaves one that lies on an area', () => {
  const map = mapOf(
    [OUTLINE, 10, 10, 100, 40],
    [LIGHT, 10, 60, 100, 50],
    [OUTLINE, 30, 58, 40, 2],
    [OUTLINE, 30, 80, 40, 2],
  )
  const at = withoutRimsIn(map)
  expect(at(50, 59)).not.toBe(OUTLINE)
  expect(at(50, 81)).toBe(OUTLINE)
})

it('leaves a fine line on the cloth that is a pixel wider here and there, and cuts the hair that an area runs out in', () => {
  const map = mapOf(
    [OUTLINE, 0, 60, 100, 60],
    [OUTLINE, 10, 20, 100, 2],
    [OUTLINE, 40, 20, 3, 3],
    [OUTLINE, 70, 20, 3, 3],
    [OUTLINE, 100, 80, 15, 2],
  )
  const at = withoutRimsIn(map)
  expect([20, 55, 90].map((x) => at(x, 20))).toEqual([OUTLINE, OUTLINE, OUTLINE])
  expect(at(110, 80)).not.toBe(OUTLINE)
})

it('leaves the long string of a balloon', () => {
  const map = mapOf([OUTLINE, 0, 0, 38, 120], [OUTLINE, 38, 20, 82, 2])
  const at = withoutRimsIn(map)
  expect(at(110, 21)).toBe(OUTLINE)
})
