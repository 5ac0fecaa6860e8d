/*
 * Lays a square patch beside the nose on even skin, gives it the grey thread and lets
 * `withoutSmudges` change the labels in place. The patch's first cell then tells which thread sews
 * it.
 */
import { expect, it } from 'vitest'
import { sewnThread } from './chosen-threads'
import { withoutSmudges } from './smudges'
import { MIDDLE, PARTS } from './test-face'
import { rowsOf } from './test-rows'

const FACE = { ...MIDDLE, height: 48, parts: PARTS }
/** Of lightness 72, 48 and 25. */
const THREADS = ['#d7a59b', '#966661', '#3c3c3c'].map((rgb) => sewnThread({ code: rgb, name: '', rgb }))
/**
 * Threads are known by their index, as in the labels: 0, 1 and 2.
 */
const [SKIN, SHADE, GREY] = THREADS.keys()

/** What sews a patch beside a nose that had the grey thread, when it's so light in the photo. */
function patchOf(width: number, L: number): number {
  const isPatch = (x: number, y: number) => x >= 23 && x < 23 + width && y >= 32 && y < 32 + width
  const photo = rowsOf(60, (x, y) => (isPatch(x, y) ? { L, a: 14, b: 12 } : THREADS[SKIN].lab))
  const labels = photo.inside.map((_, cell) => (isPatch(cell % 60, Math.floor(cell / 60)) ? GREY : SKIN))
  withoutSmudges(labels, photo, [FACE], THREADS)
  return labels[32 * 60 + 23]
}

// The grey thread has lightness 25: a patch of 38 is clearly lighter than it, one of 15 is not.
it.each([
  { what: 'a soft shade takes a thread of skin', width: 3, L: 38, wanted: SHADE },
  { what: 'what is no lighter than its thread stays', width: 3, L: 15, wanted: GREY },
  { what: 'a fine line of the nose stays', width: 1, L: 38, wanted: GREY },
])('$what', ({ width, L, wanted }) => {
  expect(patchOf(width, L)).toBe(wanted)
})
