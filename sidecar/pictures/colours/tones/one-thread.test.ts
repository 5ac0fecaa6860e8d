import { expect, it } from 'vitest'
import type { Channels } from '../pixels/colour-distance'
import { threadColours } from './one-thread'

it.each<{
  what: string
  colours: Channels[]
  pixels: number[]
  flat: number[]
  change: number
  threads: number[]
}>([
  {
    what: 'an iris that compression has tinged in parts is one',
    colours: [
      [116, 68, 63],
      [118, 74, 44],
    ],
    pixels: [5600, 2300],
    flat: [0.61, 0.7],
    change: 0.59,
    threads: [0, 0],
  },
  {
    what: 'purple headphones on black hair stay purple',
    colours: [
      [33, 33, 33],
      [49, 27, 65],
    ],
    pixels: [30_600, 10_200],
    flat: [0.89, 0.86],
    change: 0.65,
    threads: [0, 1],
  },
])(
  'tells tinges from drawn colours of the same light: $what',
  ({ colours, pixels, flat, change, threads }) => {
    const shapes = pixels.map((count, i) => ({
      pixels: count,
      flat: flat[i],
      lines: 0,
      width: 5,
      inner: count,
      round: count,
      beside: [{ colour: 1 - i, edges: 500 }],
    }))
    const pairs = [{ p: 0, q: 1, edges: 500, compared: 230, change: change * 230 }]
    expect(threadColours(colours, shapes, pairs, () => false)).toEqual(threads)
  },
)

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
    round: pixels,
    beside: [],
  }))
  const pairs = [
    { p: 0, q: 1, edges: 1315, compared: 1280, change: 1470 },
    { p: 0, q: 2, edges: 540, compared: 450, change: 70 },
    { p: 1, q: 2, edges: 540, compared: 470, change: 75 },
  ]
  const threads = threadColours(colours, shapes, pairs, () => false)
  expect(threads[1]).not.toBe(threads[0])
})
