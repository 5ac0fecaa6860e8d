/*
 * Calls threadColours with made-up shapes and pairs instead of a picture, so the numbers alone
 * decide. In both cases the shapes are too broad for a texture, which leaves the rule on uneven
 * light.
 */
import { expect, it } from 'vitest'
import type { Channels } from '../pixels/colour-distance'
import { threadColours } from './one-thread'

it('keeps purple headphones on black hair purple', () => {
  const colours: Channels[] = [
    [33, 33, 33],
    [49, 27, 65],
  ]
  const shapes = [30_600, 10_200].map((pixels, i) => ({
    pixels,
    flat: 0.9,
    lines: 0,
    width: 5,
    inner: pixels,
    beside: [{ colour: 1 - i, edges: 500 }],
  }))
  // The change is 150 of 230, a share of 0.65: a real border, not uneven light.
  const pairs = [{ p: 0, q: 1, edges: 500, compared: 230, change: 150 }]
  expect(threadColours(colours, shapes, pairs, () => false)).toEqual([0, 1])
})

it('keeps a pale pattern that stands out from a soft gradient, though one end of that is as pale', () => {
  const colours: Channels[] = [
    [238, 183, 100],
    [255, 211, 146],
    [242, 200, 111],
  ]
  const shapes = [93_500, 36_600, 17_300].map((pixels) => ({
    pixels,
    flat: 0.8,
    lines: 0,
    width: 8,
    inner: pixels,
    beside: [],
  }))
  // Colour 2 passes softly into both others, with shares of about 0.16. Once it is with 0, colour
  // 1 can't follow, as 0 and 1 are drawn apart: 1470 is over half of 1280.
  const pairs = [
    { p: 0, q: 1, edges: 1315, compared: 1280, change: 1470 },
    { p: 0, q: 2, edges: 540, compared: 450, change: 70 },
    { p: 1, q: 2, edges: 540, compared: 470, change: 75 },
  ]
  const threads = threadColours(colours, shapes, pairs, () => false)
  expect(threads[1]).not.toBe(threads[0])
})
