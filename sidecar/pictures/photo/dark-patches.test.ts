/*
 * Checks on a grid of 12 by 12 cells which dark patches take the thread round them and which keep
 * their own.
 */
import { expect, it } from 'vitest'
import { withoutDarkPatches } from './dark-patches'
import { rowsOf } from './test-rows'

const [black, soot, brown] = [0, 12, 30].map((L) => ({ L, a: 0, b: 0 }))
const white = { L: 100, a: 0, b: 0 }
const photo = rowsOf(12, () => white)
/** Which thread sews each cell, for a patch in the middle of others. */
const sewn = (patch: (x: number, y: number) => number) =>
  Uint8Array.from(photo.inside, (_, cell) => patch(cell % 12, Math.floor(cell / 12)))
const isPatch = (x: number, y: number) => x >= 4 && x < 7 && y >= 4 && y < 7

it('sews a patch of black in nearly black hair like the hair', () => {
  const labels = sewn((x, y) => (isPatch(x, y) ? 1 : 0))
  withoutDarkPatches(labels, photo, [soot, black])
  expect(new Set(labels)).toEqual(new Set([0]))
})

// The second patch shares 9 of its 12 edge steps with soot and 3 with white: 0.75 is less than the
// 0.8 it takes to count as surrounded.
it.each([
  ['of a lighter thread', (x: number, y: number) => (isPatch(x, y) ? 1 : 0), [black, brown]],
  ['beside a face', (x: number, y: number) => (isPatch(x, y) ? 1 : x >= 7 ? 2 : 0), [soot, black, white]],
])('keeps a dark area %s', (_, thread, tones) => {
  const labels = sewn(thread)
  withoutDarkPatches(labels, photo, tones)
  // The labels were changed in place, so what is expected is built anew.
  expect(labels).toEqual(sewn(thread))
})
