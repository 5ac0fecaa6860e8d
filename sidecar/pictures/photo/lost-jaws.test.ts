import { expect, it } from 'vitest'
import { sewnThread } from './chosen-threads'
import { drawLostJaws } from './lost-jaws'
import { MIDDLE, PARTS } from './test-face'
import { rowsOf } from './test-rows'

const SKIN = { L: 75, a: 14, b: 18 }
const [skin, shade, brown] = ['#dcb098', '#b48a74', '#5a3c30'].map((rgb) =>
  sewnThread({ code: rgb, name: '', rgb }),
)
const isFace = (x: number, y: number) => Math.hypot((x - 30) / 18, (y - 27) / 24) < 1
const NECK = 54 * 60 + 30

/** A face and its neck, all in the first thread but for the hair above, with `neck` steps less light below the jaw. */
function drawn(threads: (typeof skin)[], neck: number, below = 0) {
  const photo = rowsOf(60, (x, y) => (isFace(x, y) ? SKIN : { ...SKIN, L: SKIN.L - neck }))
  const labels = Uint8Array.from(photo.inside, (_, cell) => {
    const [x, y] = [cell % 60, Math.floor(cell / 60)]
    if (y < 3) return x % threads.length
    return isFace(x + 0.5, y + 0.5) ? 0 : below
  })
  const lines = drawLostJaws(photo, labels, threads, [{ ...MIDDLE, height: 48, parts: PARTS }])
  return { lines, neck: labels[NECK], chin: labels[NECK - 6 * 60] }
}

it('shades a neck that has the thread of the chin', () => {
  const { lines, neck, chin } = drawn([skin, shade, brown], 20)
  expect([chin, neck]).toEqual([0, 1])
  expect(lines.map(({ thread }) => thread)).toEqual([1])
})

it('draws a line below the chin when there is no thread for its shade', () => {
  const { lines, neck } = drawn([skin, brown], 20)
  expect(neck).toBe(0)
  const path = lines[0].path
  expect(Math.max(...path.map(({ y }) => y))).toBeCloseTo(51, 0)
  expect(path[path.length - 1].x - path[0].x).toBeGreaterThan(15)
})

it.each([
  ['the photo shows no edge', 0, 0],
  ['the neck has another thread', 20, 2],
])('draws nothing when %s', (_, neck, below) => {
  expect(drawn([skin, shade, brown], neck, below)).toEqual({ lines: [], neck: below, chin: 0 })
})
