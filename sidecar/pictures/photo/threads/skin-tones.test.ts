/*
 * Checks which threads withSkinTones swaps when a lit face would be sewn too dark. `sewn` paints
 * the face before a wall, takes its portrait and offers the whole chart of five threads. The
 * colours that come back are compared in order, the lightest first.
 */
import { expect, it } from 'vitest'
import { portraitOf } from '../people/portrait'
import { MIDDLE, PARTS } from '../test-face'
import { rowsOf } from '../test-rows'
import { chosenThread } from './chosen-threads'
import { withSkinTones } from './skin-tones'

const thread = (rgb: string) => ({ code: rgb, name: '', rgb })
const [WALL, LIGHT, MIDDLING, SHADE, DARK] = ['#e8e8e8', '#e2b49c', '#c39480', '#a27561', '#87583f']

/** What sews a face that is lit from the left, before a wall. */
function sewn(threads: readonly string[], locked: readonly string[] = []) {
  // Each half of the face has exactly the colour of a chart thread. LIGHT and SHADE are not among
  // the threads passed in, so they can only come in by a swap.
  const [lit, shaded] = [LIGHT, SHADE].map((rgb) => chosenThread(thread(rgb)).lab)
  const photo = rowsOf(60, (x, y) => {
    if (Math.hypot((x - 30) / 19, (y - 30) / 25) > 1) return { L: 92, a: 0, b: 0 }
    return x < 30 ? lit : shaded
  })
  const portrait = portraitOf(photo, [{ ...MIDDLE, height: 60, parts: PARTS }])
  if (!portrait) throw new Error('There is a face.')
  const chart = { id: '', name: '', threads: [WALL, LIGHT, MIDDLING, SHADE, DARK].map(thread) }
  const wishes = { chart, locked, excluded: [], thread_count: threads.length }
  const chosen = threads.map((rgb) => chosenThread(thread(rgb), locked.includes(rgb)))
  return withSkinTones(chosen, wishes, { photo, portrait }).map(({ rgb }) => rgb)
}

it.each([
  ['the light side of a face is sewn as light as it is, and its shade no darker', [], [WALL, LIGHT, SHADE]],
  ['threads that were asked for stay', [MIDDLING, DARK], [WALL, MIDDLING, DARK]],
])('%s', (_, locked, threads) => {
  expect(sewn([WALL, MIDDLING, DARK], locked)).toEqual(threads)
})
