import { expect, it } from 'vitest'
import type { Lab } from '../../../../src/shared/threads/colour'
import { calmGrounds } from '../grounds/calm-grounds'
import { portraitOf } from '../people/portrait'
import { MIDDLE, PARTS } from '../test-face'
import { rowsOf } from '../test-rows'
import { chosenThread } from './chosen-threads'
import { hairPrices } from './hair-prices'
import { skinPrices } from './skin-prices'

const WALL = { L: 50, a: 9, b: 24 }
const BLOND = { L: 66, a: 4, b: 24 }
const [STRAND, CHEEK, BESIDE] = [8, 24, 80]
const THREADS = ['#e0b59c', '#8d7250', '#302018'].map((rgb) => chosenThread({ code: rgb, name: '', rgb }))

/** What the wall's thread costs along a line through the hair beside a face. */
function pricesBefore(wall: Lab) {
  const photo = rowsOf(90, (x, y) => {
    if (Math.hypot((x - MIDDLE.x) / 18, (y - MIDDLE.y) / 24) < 1) return { L: 70, a: 14, b: 20 }
    if (Math.hypot((x - MIDDLE.x) / 26, (y - MIDDLE.y) / 28) >= 1) return wall
    return Math.floor(x) === STRAND && Math.abs(y - MIDDLE.y) < 5 ? WALL : BLOND
  })
  const portrait = portraitOf(photo, [{ ...MIDDLE, height: 40, parts: PARTS }])!
  const { skin } = skinPrices(photo, portrait, THREADS)
  const inHair = hairPrices(photo, calmGrounds(photo, portrait), skin, THREADS)
  return inHair && { thread: inHair.thread, at: (x: number) => inHair.prices[29 * 90 + x] }
}

it('keeps the thread of a brown wall out of the blond hair before it, and leaves skin and the wall', () => {
  const prices = pricesBefore(WALL)!
  expect(prices.thread).toBe(1)
  expect(prices.at(STRAND)).toBeGreaterThan(1000)
  expect(prices.at(CHEEK)).toBe(0)
  expect(prices.at(BESIDE)).toBe(0)
})

it('leaves hair that nobody can take for the wall', () => {
  expect(pricesBefore({ L: 95, a: 0, b: 0 })).toBeUndefined()
})
