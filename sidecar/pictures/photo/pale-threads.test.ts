/*
 * Paints a face with a shining spot before a pale wall, has portraitOf read it, and asks
 * paleOnSkin which of three threads are too pale for which cells.
 */
import { expect, it } from 'vitest'
import type { Lab } from '../../../src/shared/threads/colour'
import { sewnThread } from './chosen-threads'
import { paleOnSkin } from './pale-threads'
import { portraitOf } from './portrait'
import { MIDDLE, PARTS } from './test-face'
import { rowsOf } from './test-rows'

const FOREHEAD = { x: 30, y: 15 }
const WALL = { x: 3, y: 3 }
/**
 * These are places in the list of threads in tooPale, so both must keep the same order.
 */
const [WHITE, LIGHT_SKIN, LIPS] = [0, 1, 2]

function face(x: number, y: number, colourful: number): Lab {
  if (Math.hypot((x - 30) / 19, (y - 30) / 25) > 1) return { L: 94, a: 0, b: 0 }
  // The shine lacks about 0.82 of the skin's tint, more than the 0.8 in PALE, so by its own colour
  // it isn't skin: only the skin round it makes it count.
  const shines = Math.hypot(x - FOREHEAD.x, y - FOREHEAD.y) < 3
  return shines
    ? { L: 90, a: 3 * colourful, b: 4 * colourful }
    : { L: 70, a: 14 * colourful, b: 18 * colourful }
}

function tooPale(colourful: number, isSure = true) {
  const photo = rowsOf(60, (x, y) => face(x, y, colourful))
  const portrait = portraitOf(photo, [{ ...MIDDLE, height: 60, parts: PARTS }])
  const threads = ['#eef0f0', '#e0b59c', '#c8706a'].map((rgb) => sewnThread({ code: rgb, name: '', rgb }))
  if (!isSure) portrait?.body.fill(0)
  // Without a portrait the lookup below throws, so a face that wasn't found can't pass as zero.
  const pale = portrait ? paleOnSkin(photo, portrait, threads) : []
  return (thread: number, { x, y }: typeof WALL) => pale[thread][y * 60 + x]
}

it('finds white too pale for skin that shines, but not for the wall, and leaves the threads of skin and lips', () => {
  const pale = tooPale(1)
  expect(pale(WHITE, FOREHEAD)).toBeGreaterThan(0.9)
  expect(pale(WHITE, WALL)).toBe(0)
  expect(pale(LIGHT_SKIN, FOREHEAD)).toBe(0)
  expect(pale(LIPS, FOREHEAD)).toBe(0)
})

it('finds none in photos without colours, nor where no skin is sure', () => {
  expect(tooPale(0)(WHITE, FOREHEAD)).toBe(0)
  expect(tooPale(1, false)(WHITE, FOREHEAD)).toBe(0)
})
