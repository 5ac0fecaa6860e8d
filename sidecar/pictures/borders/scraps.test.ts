import { expect, it } from 'vitest'
import { giveCornerShades } from './parts/corner-shades'
import { findParts } from './parts/parts'
import type { PixelThreads, Thread } from './parts/pixel-threads'
import { giveRims } from './parts/rims'

const WIDTH = 120
const PER_MM = 10
const thread = (hex: string): Thread => ({ hex, role: 'fill' })
const threads = [thread('#45413c'), thread('#ffdcd1'), thread('#ffcebf')]
const [OUTLINE, LIGHT, SKIN] = [1, 2, 3]

function mapOf(
  ...boxes: readonly [thread: number, left: number, top: number, width: number, height: number][]
) {
  const pixels = new Uint8Array(WIDTH * WIDTH)
  for (const [own, left, top, width, height] of boxes)
    for (let y = top; y < top + height; y++) pixels.fill(own, y * WIDTH + left, y * WIDTH + left + width)
  const map: PixelThreads = { width: WIDTH, height: WIDTH, pixels, threads }
  return { map, at: (x: number, y: number) => pixels[y * WIDTH + x] }
}

it('gives away what is left of a shade in a corner, and leaves a freckle', () => {
  const { map, at } = mapOf(
    [OUTLINE, 10, 10, 100, 100],
    [LIGHT, 20, 20, 80, 80],
    [SKIN, 20, 20, 10, 10],
    [SKIN, 60, 60, 10, 10],
  )
  giveCornerShades(map, PER_MM)
  expect([at(22, 22), at(62, 62)]).toEqual([LIGHT, SKIN])
})

it('gives away a short hair between an area and the cloth, and leaves one that lies on an area', () => {
  const { map, at } = mapOf(
    [OUTLINE, 10, 10, 100, 40],
    [LIGHT, 10, 60, 100, 50],
    [OUTLINE, 30, 58, 40, 2],
    [OUTLINE, 30, 80, 40, 2],
  )
  giveRims(map, findParts(map), PER_MM)
  expect(at(50, 59)).not.toBe(OUTLINE)
  expect(at(50, 81)).toBe(OUTLINE)
})

it('leaves a fine line on the cloth that is a pixel wider here and there, and cuts the hair that an area runs out in', () => {
  const { map, at } = mapOf(
    [OUTLINE, 0, 60, 100, 60],
    [OUTLINE, 10, 20, 100, 2],
    [OUTLINE, 40, 20, 3, 3],
    [OUTLINE, 70, 20, 3, 3],
    [OUTLINE, 100, 80, 15, 2],
  )
  giveRims(map, findParts(map), PER_MM)
  expect([20, 55, 90].map((x) => at(x, 20))).toEqual([OUTLINE, OUTLINE, OUTLINE])
  expect(at(110, 80)).not.toBe(OUTLINE)
})

it('leaves the long string of a balloon', () => {
  const { map, at } = mapOf([OUTLINE, 0, 0, 38, 120], [OUTLINE, 38, 20, 82, 2])
  giveRims(map, findParts(map), PER_MM)
  expect(at(110, 21)).toBe(OUTLINE)
})
