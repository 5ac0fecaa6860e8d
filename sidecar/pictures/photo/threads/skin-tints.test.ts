/*
 * Paints a head whose top is nearly grey and checks that withSkinTints swaps the greyish thread
 * there for one as light with more colour. The replacement is only in the chart, while the wall,
 * the greyish thread and the skin thread are sewn from the start.
 */
import { expect, it } from 'vitest'
import { portraitOf } from '../people/portrait'
import { MIDDLE, PARTS } from '../test-face'
import { rowsOf } from '../test-rows'
import { chosenThread } from './chosen-threads'
import { withSkinTints } from './skin-tints'

const thread = (rgb: string) => ({ code: rgb, name: '', rgb })
const [SKIN, GREYISH, AS_LIGHT, WALL] = ['#a9715f', '#b79c93', '#bf9480', '#e8e8e8']

/** What sews a head that shines greyly above its brows, before a wall. */
function sewn(locked: readonly string[] = []) {
  // The top has a colour of about 12.7, the length of 9 and 9, just under the 13 that counts as
  // grey. It fills about a quarter of the face, well over the 0.08 of the skin that a thread must
  // sew to be replaced.
  const photo = rowsOf(60, (x, y) => {
    if (Math.hypot((x - 30) / 19, (y - 30) / 25) > 1) return { L: 92, a: 0, b: 0 }
    return y < 20 ? { L: 66, a: 9, b: 9 } : { L: 53, a: 19, b: 19 }
  })
  const portrait = portraitOf(photo, [{ ...MIDDLE, height: 60, parts: PARTS }])
  if (!portrait) throw new Error('There is a face.')
  const threads = [WALL, GREYISH, SKIN].map((rgb) => chosenThread(thread(rgb), locked.includes(rgb)))
  const chart = { id: '', name: '', threads: [WALL, GREYISH, SKIN, AS_LIGHT].map(thread) }
  const wishes = { chart, locked, excluded: [], thread_count: 3 }
  return withSkinTints(threads, wishes, { photo, portrait }).map(({ rgb }) => rgb)
}

// The wall's thread has no colour either, but it is lighter than 70 and so passes for shine.
it('gives a head that shines greyly a thread with the tint of skin, and the wall keeps its own', () => {
  expect(sewn()).toEqual([WALL, AS_LIGHT, SKIN])
})

it('keeps a grey thread that was asked for', () => {
  expect(sewn([GREYISH])).toEqual([WALL, GREYISH, SKIN])
})
