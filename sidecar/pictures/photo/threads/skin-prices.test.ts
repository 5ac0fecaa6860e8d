/*
 * Paints a head on a photo 60 cells wide, lets skinPrices price a few threads on it and reads the
 * cost at single points. A cost is the thread's price for the whole photo times the factor of the
 * cell, so one thread at two points of the same photo differs only by that factor. The tests vary
 * the colours of the face or the set of threads and hold the cost against bounds.
 */
import { expect, it } from 'vitest'
import type { Lab } from '../../../../src/shared/threads/colour'
import { portraitOf } from '../people/portrait'
import { EYES, LIPS, MIDDLE, PARTS } from '../test-face'
import { rowsOf } from '../test-rows'
import { chosenThread } from './chosen-threads'
import { skinPrices } from './skin-prices'

const FOREHEAD = { x: 30, y: 15 }
const HAIR = { x: 30, y: 9 }
const WALL = { x: 3, y: 3 }
const [EYE] = EYES
const LID = { x: EYE.x, y: EYE.y - 3 }
const [WHITE, LIGHT_SKIN, RED, BROWN] = [0, 1, 2, 3]
const THREADS = ['#eef0f0', '#e0b59c', '#c8706a', '#8d6e5a']

/**
 * The first match wins: hair hides the top of the face, and red hides lids and shine. The face
 * spans x 11 to 49, so a redUpTo of 20 reddens nine columns and leaves the forehead at x 30 as it
 * was.
 */
function face(x: number, y: number, colourful: number, redUpTo: number, hair?: Lab): Lab {
  if (hair && y < 12 && Math.hypot((x - 30) / 21, (y - 29) / 29) < 1) return hair
  if (Math.hypot((x - 30) / 19, (y - 30) / 25) > 1) return { L: 94, a: 0, b: 0 }
  if (x < redUpTo) return { L: 60, a: 34, b: 22 }
  if (Math.hypot(x - LID.x, y - LID.y) < 1.5) return { L: 85, a: 12, b: -10 }
  const shines = Math.hypot(x - FOREHEAD.x, y - FOREHEAD.y) < 3
  return shines
    ? { L: 90, a: 3 * colourful, b: 4 * colourful }
    : { L: 70, a: 14 * colourful, b: 18 * colourful }
}

/**
 * Only undefined falls back to a default, so null for parts does reach portraitOf. The returned
 * function takes a thread by its place in sewn.
 */
function prices({
  colourful = 1,
  redUpTo = 0,
  hair = undefined as Lab | undefined,
  parts = PARTS as typeof PARTS | null,
  sewn = THREADS,
} = {}) {
  const photo = rowsOf(60, (x, y) => face(x, y, colourful, redUpTo, hair))
  const portrait = portraitOf(photo, [{ ...MIDDLE, height: 60, parts }])
  if (!portrait) throw new Error('There is a face.')
  const threads = sewn.map((rgb) => chosenThread({ code: rgb, name: '', rgb }))
  const onSkin = skinPrices(photo, portrait, threads)
  // Cells are counted row by row, so this 60 must stay the width given to rowsOf.
  return (thread: number, { x, y }: typeof WALL) => onSkin.prices[thread] * onSkin.times[y * 60 + x]
}

it('makes white and red dear on skin, also where it shines, but not on walls and lips, and leaves the threads of skin', () => {
  const price = prices()
  expect(price(WHITE, FOREHEAD)).toBeGreaterThan(800)
  expect(price(WHITE, WALL)).toBe(0)
  expect(price(LIGHT_SKIN, FOREHEAD)).toBe(0)
  expect(price(BROWN, FOREHEAD)).toBe(0)
  expect(price(RED, FOREHEAD)).toBeGreaterThan(200)
  expect(price(RED, LIPS)).toBe(0)
})

it('makes white dearest on lids that shine in lilac, and leaves it to the eye below them', () => {
  const price = prices()
  expect(price(WHITE, LID)).toBeGreaterThan(2 * price(WHITE, FOREHEAD))
  expect(price(WHITE, EYE)).toBe(0)
})

// A thread is measured against the nearest twentieth of the skin, so a red part larger than that
// makes red cheap on all of the face.
it('leaves the red thread to faces of which a part is red', () => {
  expect(prices({ redUpTo: 20 })(RED, FOREHEAD)).toBe(0)
})

// Red at x 11 to 16 covers less than a fifth of the face. Then another thread of skin within 12
// steps of lightness raises the price of red to 1500, and the dark one is too far off for that.
it('makes the red thread dear in a face that is red in a few places, if another one is as light', () => {
  const [asLight, dark, red] = ['#c4a08c', '#6b5044', '#d07a74']
  expect(prices({ redUpTo: 17, sewn: [asLight, red] })(1, FOREHEAD)).toBeGreaterThan(800)
  expect(prices({ redUpTo: 17, sewn: [dark, red] })(1, FOREHEAD)).toBeLessThan(400)
})

it('leaves the grey thread to grey hair above a high forehead, and not to the skin below it', () => {
  const hair = { L: 62, a: 1, b: 4 }
  const price = prices({ hair, sewn: ['#9a978e', ...THREADS.slice(1)] })
  expect(price(0, HAIR)).toBeLessThan(100)
  expect(price(0, FOREHEAD)).toBeGreaterThan(800)
})

it('finds no thread dear in photos without colours, nor where no skin is sure', () => {
  expect(prices({ colourful: 0 })(WHITE, FOREHEAD)).toBe(0)
  expect(prices({ parts: null })(WHITE, FOREHEAD)).toBe(0)
})

// The empty slot skips red. Brown is too dark to stand in for the greyish thread, which therefore
// stays free without the light one.
it('makes a thread dear that is a little grey and hardly needed, unless no other is as light', () => {
  const [greyish, lightSkin, , brown] = ['#b8a08f', ...THREADS.slice(1)]
  expect(prices({ sewn: [greyish, lightSkin, brown] })(0, FOREHEAD)).toBeGreaterThan(800)
  expect(prices({ sewn: [greyish, brown] })(0, FOREHEAD)).toBe(0)
})
