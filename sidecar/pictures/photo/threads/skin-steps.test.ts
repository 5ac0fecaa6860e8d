/*
 * Paints a face in three bands and a wall with a spot, then checks which of four threads
 * withSkinSteps gives up for the one missing between light and dark skin. The spot's thread is the
 * only candidate, as the others are the ends of the gap or the lightest and darkest. So each case
 * turns on whether something protects it: a lock, or a colour far from all others.
 */
import { expect, it } from 'vitest'
import { calmGrounds } from '../grounds/calm-grounds'
import { portraitOf } from '../people/portrait'
import { MIDDLE, PARTS } from '../test-face'
import { rowsOf } from '../test-rows'
import { chosenThread } from './chosen-threads'
import { withSkinSteps } from './skin-steps'

const thread = (rgb: string) => ({ code: rgb, name: '', rgb })
const [WALL, LIGHT, BETWEEN, DARK] = ['#e8e8e8', '#e2b49c', '#b07f68', '#744a38']
const [GREY, BLUE] = ['#999999', '#2c62c0']

/** What sews a face that gets darker from left to right, before a wall on which there is a small spot. */
function sewn(spot: string, locked: readonly string[] = []) {
  const inSpot = chosenThread(thread(spot)).lab
  // The spot is nine cells, too few to keep its thread for the share it sews. The bands are 13
  // columns each: x 11 to 23, 24 to 36 and 37 to 49.
  const photo = rowsOf(60, (x, y) => {
    if (Math.hypot(x - 4, y - 4) < 2) return inSpot
    if (Math.hypot((x - 30) / 19, (y - 30) / 25) > 1) return { L: 92, a: 0, b: 0 }
    return chosenThread(thread([LIGHT, BETWEEN, DARK][Math.floor((x - 11) / 13)])).lab
  })
  const portrait = portraitOf(photo, [{ ...MIDDLE, height: 60, parts: PARTS }])
  if (!portrait) throw new Error('There is a face.')
  // These run from lightest to darkest, since the first and last may not be replaced. BETWEEN is
  // only in the chart, to be picked from there.
  const codes = [WALL, LIGHT, spot, DARK]
  const threads = codes.map((rgb) => chosenThread(thread(rgb), locked.includes(rgb)))
  const chart = { id: '', name: '', threads: [...codes, BETWEEN].map(thread) }
  const wishes = { chart, locked, excluded: [], thread_count: codes.length }
  return withSkinSteps(threads, wishes, calmGrounds(photo, portrait)).map(({ rgb }) => rgb)
}

it.each([
  ['a face whose light side and shade have nothing between them gets a thread there', GREY, [], BETWEEN],
  ['what has a colour of its own keeps it', BLUE, [], BLUE],
  ['threads that were asked for stay', GREY, [GREY], GREY],
])('%s', (_, spot, locked, third) => {
  expect(sewn(spot, locked)).toEqual([WALL, LIGHT, third, DARK])
})
