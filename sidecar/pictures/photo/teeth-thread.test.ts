import { expect, it } from 'vitest'
import { sewnThread } from './chosen-threads'
import { teethThread } from './teeth-thread'
import { rowsOf } from './test-rows'

const thread = (rgb: string, isLocked = false) => sewnThread({ code: rgb, name: '', rgb }, isLocked)
const [white, skin, blue, black, hair] = ['#f0f0ec', '#dbb098', '#6080b0', '#101010', '#1c1614'].map((rgb) =>
  thread(rgb),
)
const TEETH = { L: 92, a: 1, b: 4 }
/** Skin, a blue shirt and black hair. */
const photo = rowsOf(30, (x) => [skin, blue, black][Math.floor(x / 10)].lab)
const counts = new Float32Array(photo.inside.length).fill(1)
const own = (...threads: (typeof white)[]) =>
  teethThread(threads, [white, skin, blue, black, hair], photo, TEETH, counts)

it('gives teeth a thread in place of one that others can stand in for', () => {
  expect(own(skin, blue, black, hair)).toEqual({ thread: white, missed: hair })
})

it.each([
  ['one is white', [white, skin, blue, black, hair]],
  ['all others are needed', [skin, blue, black]],
  ['somebody chose the others', [skin, blue, black, thread('#1c1614', true)]],
])('gives them none when %s', (_, threads) => {
  expect(own(...threads)).toBeNull()
})

it('leaves the threads as they are when the chart has none for teeth either', () => {
  const chart = [skin, blue, black, hair]

  expect(teethThread(chart, chart, photo, TEETH, counts)).toBeNull()
})
