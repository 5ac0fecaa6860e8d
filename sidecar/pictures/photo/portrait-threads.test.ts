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
      return hexToLab(FACE[Math.floor((x + 2 * y) / 4) % FACE.length])
    }
    return hexToLab(y > 60 && x > 8 && x < 62 ? DRESS : WALL)
  })
  const threads = [WALL, DRESS, ...FACE].map((rgb) => ({ code: rgb, name: rgb, rgb }))
  const wishes = { chart: { id: 'few', threads }, excluded: [], locked: [], thread_count }
  return portraitThreads(wishes, photo, [{ ...MIDDLE, height: 40, parts: PARTS }])
}

it('has a thread for a black dress before a dark wall, unless a face needs all', () => {
  const threads = chosen(7)
  expect(threads.map(({ code }) => code)).toEqual(expect.arrayContaining([WALL, DRESS]))
  expect(threads).toHaveLength(7)
  expect(threads.some(({ isLocked }) => isLocked)).toBe(false)
  expect(chosen(6).map(({ code }) => code)).not.toContain(DRESS)
})
