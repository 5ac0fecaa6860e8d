/*
 * Puts a head with hair before a grey wall, calms the wall first and then lets it choose a thread,
 * as the second step needs the regions found by the first. The cases differ in the hair alone, so
 * it decides what the wall takes.
 */
import { expect, it } from 'vitest'
import { portraitOf } from '../people/portrait'
import { MIDDLE, PARTS } from '../test-face'
import { colourAt, rowsOf } from '../test-rows'
import { chosenThread } from '../threads/chosen-threads'
import { apartGrounds } from './apart-grounds'
import { calmGrounds } from './calm-grounds'

const THREADS = ['#c6c6c6', '#8b8b8b', '#6f6f6f', '#1b1b1b', '#dca287'].map((rgb) =>
  chosenThread({ code: rgb, name: '', rgb }),
)

it.each([
  ['leaves its thread to grey hair before it', [55], 80],
  ['keeps it before black hair', [10], 66],
  ['takes one near its own colour where hair needs those near and below it', [59, 59, 44], 80],
])('a grey wall %s', (_, strands, wall) => {
  const photo = rowsOf(90, (x, y) => {
    if (Math.hypot((x - MIDDLE.x) / 18, (y - MIDDLE.y) / 24) < 1) return { L: 70, a: 14, b: 20 }
    return {
      L:
        Math.hypot((x - MIDDLE.x) / 28, (y - MIDDLE.y) / 29) < 1
          ? strands[Math.floor(x / 5) % strands.length]
          : 66,
      a: 0,
      b: 0,
    }
  })
  const calmed = calmGrounds(photo, portraitOf(photo, [{ ...MIDDLE, height: 40, parts: PARTS }])!)
  const apart = apartGrounds(photo, calmed, THREADS)
  // 66 is the lightness of no thread: a wall that keeps its nearest thread isn't painted anew.
  expect(colourAt(apart.photo, 80, 80).L).toBeCloseTo(wall, 0)
  // Hair stays as it was, whatever the wall takes.
  expect(colourAt(apart.photo, MIDDLE.x, 4).L).toBeCloseTo(strands[0], 0)
})
