/*
 * Runs `portraitThreads` on photos painted from a short list of colours, with a chart that holds
 * just these colours, so the codes in the answer tell which parts of a photo got a thread. The
 * first test takes the way for known faces; the second passes none, so `isLikely` alone decides
 * whether skin is looked for.
 */
import { expect, it } from 'vitest'
import { hexToLab } from '../../../src/shared/threads/colour'
import { portraitThreads } from './portrait-threads'
import { MIDDLE, PARTS } from './test-face'
import { rowsOf } from './test-rows'

const [WALL, DRESS] = ['#24282e', '#050303']
const FACE = ['#f8dcc8', '#e8a890', '#d08058', '#e0c080', '#b05060', '#a06858', '#704030', '#c89898']

/** The threads of a face in many shades before a dark wall, in a black dress. */
function chosen(thread_count: number) {
  const photo = rowsOf(90, (x, y) => {
    if (Math.hypot((x - MIDDLE.x) / 18, (y - MIDDLE.y) / 24) < 1) {
      // Slanting stripes: where x + 2y is 82, 82 / 4 gives 20, and 20 % 8 picks the fifth colour.
      return hexToLab(FACE[Math.floor((x + 2 * y) / 4) % FACE.length])
    }
    return hexToLab(y > 60 && x > 8 && x < 62 ? DRESS : WALL)
  })
  const threads = [WALL, DRESS, ...FACE].map((rgb) => ({ code: rgb, name: rgb, rgb }))
  const wishes = { chart: { id: 'few', threads }, excluded: [], locked: [], thread_count }
  return portraitThreads(wishes, photo, [{ ...MIDDLE, height: 40, parts: PARTS }])
}

it('has a thread for a black dress before a dark wall, unless a face needs all', () => {
  // With nothing locked, 7 just reaches `ENOUGH`, and the 6 below falls short of it.
  const threads = chosen(7)
  expect(threads.map(({ code }) => code)).toEqual(expect.arrayContaining([WALL, DRESS]))
  expect(threads).toHaveLength(7)
  // A thread locked only to win the dress its place must not come back as one the user locked.
  expect(threads.some(({ isLocked }) => isLocked)).toBe(false)
  expect(chosen(6).map(({ code }) => code)).not.toContain(DRESS)
})

it('has threads for both sides of a face that may be there and can’t be made out', () => {
  const [lit, shaded, ...cloth] = ['#f0c8b0', '#c89070', '#2050c0', '#4070d0', '#80a0e0', '#102860']
  const photo = rowsOf(60, (x, y) => {
    if (Math.hypot(x - 30, y - 26) < 20) return hexToLab(x < 30 ? lit : shaded)
    return hexToLab(cloth[Math.floor((x + 2 * y) / 5) % cloth.length])
  })
  const threads = [lit, shaded, ...cloth].map((rgb) => ({ code: rgb, name: rgb, rgb }))
  const wishes = { chart: { id: 'few', threads }, excluded: [], locked: [], thread_count: 4 }
  const codes = (isLikely: boolean) => portraitThreads(wishes, photo, [], isLikely).map(({ code }) => code)
  expect(codes(true)).toEqual(expect.arrayContaining([lit, shaded]))
  // One of the two may still be chosen, just not both.
  expect(codes(false)).not.toEqual(expect.arrayContaining([lit, shaded]))
})
