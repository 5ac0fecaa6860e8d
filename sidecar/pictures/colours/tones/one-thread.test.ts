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
