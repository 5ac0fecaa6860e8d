import { expect, it } from 'vitest'
import { hexToLab } from '../../../../src/shared/threads/colour'
import { calmGrounds } from '../grounds/calm-grounds'
import { portraitOf } from '../people/portrait'
import { MIDDLE, PARTS } from '../test-face'
import { rowsOf } from '../test-rows'
import { chosenThread } from './chosen-threads'
import { withHairThread } from './hair-thread'

const [WALL, LIGHT, SPARE, SKIN, BLACK] = ['#f2f0ea', '#e2b49c', '#c89a84', '#bd8f7c', '#201c1c']
const THREADS = [WALL, LIGHT, SPARE, SKIN, BLACK]
const GREY = '#8a8a86'
const thread = (rgb: string) => ({ code: rgb, name: '', rgb })

/** What sews a face with such hair before a pale wall. */
function sewn(hair: string, locked: readonly string[]) {
  const photo = rowsOf(90, (x, y) => {
    if (Math.hypot((x - MIDDLE.x) / 18, (y - MIDDLE.y) / 24) < 1) return hexToLab(x < 22 ? LIGHT : SKIN)
    if (Math.hypot((x - MIDDLE.x) / 27, (y - MIDDLE.y) / 29) < 1 && y < 40) return hexToLab(hair)
    return hexToLab(y > 62 && x > 8 && x < 62 ? BLACK : WALL)
  })
  const portrait = portraitOf(photo, [{ ...MIDDLE, height: 40, parts: PARTS }])
  if (!portrait) throw new Error('There is a face.')
  const chart = { id: '', name: '', threads: [...THREADS, GREY].map(thread) }
  const wishes = { chart, locked, excluded: [], thread_count: THREADS.length }
  const chosen = THREADS.map((rgb) => chosenThread(thread(rgb), locked.includes(rgb)))
  return withHairThread(chosen, wishes, calmGrounds(photo, portrait)).map(({ rgb }) => rgb)
}

it.each([
  [
    'grey hair gets one in place of the thread that is missed least',
    GREY,
    [],
    [WALL, LIGHT, SKIN, GREY, BLACK],
  ],
  ['black hair has one already', BLACK, [], THREADS],
  ['threads that were asked for stay', GREY, [LIGHT, SPARE, SKIN], THREADS],
])('%s', (_, hair, locked, threads) => {
  expect(sewn(hair, locked)).toEqual(threads)
})
