/*
 * Tests floodArea on small pictures built in code, then middleColour and maskRuns on the areas it
 * finds or on one written by hand. Pixels are numbered row by row, four bytes each in rgba.
 */
import { expect, it } from 'vitest'
import { degrees } from '../../../../shared/geometry/angle'
import { backdropPixels } from '../backdrop-pixels'
import { areaHas, floodArea } from './flood-area'
import { maskRuns } from './mask-runs'
import { middleColour } from './middle-colour'

const INKS: Record<string, readonly number[]> = {
  '.': [255, 255, 255, 255],
  ' ': [0, 0, 0, 0],
  a: [200, 30, 30, 255],
  b: [20, 40, 160, 255],
}

/** A picture of letters, each of them a block of pixels. */
function drawn(rows: readonly string[], scale = 1) {
  const width = rows[0].length * scale
  const height = rows.length * scale
  const rgba = new Uint8ClampedArray(width * height * 4)
  for (let y = 0; y < height; y++)
    for (let x = 0; x < width; x++)
      rgba.set(INKS[rows[Math.floor(y / scale)][Math.floor(x / scale)]], (y * width + x) * 4)
  return backdropPixels(width, height, rgba)
}

it('takes the area of one colour, its soft edge and no more', () => {
  const picture = drawn(['......', '.aaa..', '.a.a..', '.aaa..', '....a.', '......'], 10)
  const area = floodArea(picture, 15, 15, 20)!
  // In turn: the ring itself, the hole in it, and a block of the same colour that meets the ring
  // only at a corner, which the fill doesn't cross.
  expect([areaHas(area, 35, 35), areaHas(area, 25, 25), areaHas(area, 46, 46)]).toEqual([true, false, false])
  expect([area.minX, area.maxX].map((edge) => Math.round(edge / 10))).toEqual([1, 4])
  expect(middleColour(area, picture.rgba)).toBe('#c81e1e')
  // The picture is 60 pixels wide, so x = 60 is already beside it.
  expect(floodArea(picture, 60, 15, 20)).toBeNull()
})

it('ends in the middle of a soft edge, between the tips of a small star, too', () => {
  const [size, soft] = [60, 3]
  const shares = Array.from({ length: size * size }, (_, pixel) => {
    const [x, y] = [(pixel % size) + 0.5 - size / 2, Math.floor(pixel / size) + 0.5 - size / 2]
    // Degrees from the nearest of five tips: 0 at a tip, 36 midway. Adding 396 keeps the remainder
    // positive. The radius falls from 22 at a tip to 22 / 2.2 = 10 between two.
    const fromTip = Math.abs(((degrees(Math.atan2(y, x)) + 396) % 72) - 36)
    return Math.max(0, Math.min(1, 0.5 + (22 / (1 + fromTip / 30) - Math.hypot(x, y)) / soft))
  })
  const rgba = Uint8ClampedArray.from(
    shares.flatMap((share) => INKS.b.map((level) => 255 + share * (level - 255))),
  )
  const area = floodArea(backdropPixels(size, size, rgba), size / 2, size / 2, 20)!
  // Within 0.05 of the number of pixels that are more than half ink.
  expect(area.count / shares.filter((share) => share > 0.5).length).toBeCloseTo(1, 1)
})

it('passes over a speck, and takes clear parts for white paper', () => {
  const speck = drawn(['.......', '...    ', '...b   ', '...    ', '.......'])
  const area = floodArea(speck, 3, 2, 20)!
  // All 7 × 5 pixels count, the speck too. Runs begin with the outside, hence the 0 before the 35.
  expect([area.count, maskRuns(area)]).toEqual([35, { x: 0, y: 0, w: 7, h: 5, runs: [0, 35] }])
})

it('counts runs on over the ends of rows', () => {
  const mask = Uint8Array.from([0, 1, 1, 1, 0, 0])
  const box = { minX: 0, minY: 0, maxX: 2, maxY: 1 }
  const area = { ...box, tolerance: 1, seed: [], rim: [], width: 3, height: 2, mask, count: 3, key: '' }
  // One pixel outside, three inside across the end of the first row, two outside.
  expect(maskRuns(area).runs).toEqual([1, 3, 2])
})
