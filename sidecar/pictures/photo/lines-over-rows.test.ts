/*
 * Lays one level line over a square of plain skin and asks `lineThreads` for its thread, once with
 * an array of ones and once with zeros. The answers are indexes into `threads`, or `NO_THREAD`.
 */
import { expect, it } from 'vitest'
import { sewnThread } from './chosen-threads'
import { lineThreads } from './lines-over-rows'
import { NO_THREAD, photoRows } from './photo-rows'

const SIZE = 10
const [SKIN, BROWN, BLACK] = [0, 1, 2]
const threads = ['#e8b795', '#8a5a40', '#101010'].map((rgb) => sewnThread({ code: rgb, name: rgb, rgb }))
const outline = [
  { x: 0, y: 0 },
  { x: SIZE, y: 0 },
  { x: SIZE, y: SIZE },
  { x: 0, y: SIZE },
]
/**
 * One opaque pixel fills all 25 rows of 50 cells, so each cell is sewn.
 */
const photo = photoRows({ width: 1, height: 1, light: Float32Array.of(...threads[SKIN].light, 1) }, outline, {
  widthMm: SIZE,
  heightMm: SIZE,
  angleDeg: 0,
  rowMm: 0.4,
  cellMm: 0.2,
  isFeathered: false,
})

it.each([
  { what: 'a lid', rgb: '#6a4434', inEyes: BLACK, elsewhere: BROWN },
  { what: 'a shade', rgb: '#dcaa88', inEyes: BROWN, elsewhere: NO_THREAD },
])('draws $what darker in eyes than elsewhere', ({ rgb, inEyes, elsewhere }) => {
  const labels = new Uint8Array(photo.inside.length).fill(SKIN)
  // Only threads found among the labels can be chosen; these two cells lie in a corner, far from
  // the line.
  labels.set([BROWN, BLACK])
  const path = Array.from({ length: 20 }, (_, i) => ({ x: 3 + i / 5, y: 5 }))
  const line = { path, light: sewnThread({ code: rgb, name: rgb, rgb }).light }
  const threadWith = (eyes: number) =>
    lineThreads(photo, labels, threads, [line], new Float32Array(labels.length).fill(eyes))[0]
  expect(threadWith(1)).toBe(inEyes)
  expect(threadWith(0)).toBe(elsewhere)
})
