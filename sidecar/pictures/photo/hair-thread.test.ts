import { expect, it } from 'vitest'
import { type SewnThread, sewnThread } from './chosen-threads'
import { hairThread, withFringes } from './hair-thread'
import { MIDDLE, PARTS } from './test-face'
import { colourAt, rowsOf } from './test-rows'

const thread = (rgb: string, isLocked = false) => sewnThread({ code: rgb, name: '', rgb }, isLocked)
const [skin, shade, navy, grey, black, red] = [
  '#d8a080',
  '#b07858',
  '#182848',
  '#a8a098',
  '#101010',
  '#c02020',
].map((rgb) => thread(rgb))
const lockedBlack = thread('#101010', true)
const face = { ...MIDDLE, height: 48, parts: PARTS }

/** A head before a dark wall. */
const head = (hair: SewnThread) =>
  rowsOf(60, (x, y) => {
    if (Math.hypot((x - 30) / 20, (y - 27) / 27) > 1) return navy.lab
    return y < 12 ? hair.lab : skin.lab
  })
const own = (hair: SewnThread, threads: readonly SewnThread[], kept: readonly SewnThread[] = []) => {
  const photo = head(hair)
  const onFace = Float32Array.from(photo.inside, (_, cell) => (Math.floor(cell / 60) >= 12 ? 1 : 0))
  const free = [skin, shade, navy, grey, black, red]
  return hairThread(threads, free, photo, [face], onFace, () => new Set(kept))
}

it('gives grey hair a thread in place of one that nobody misses, but not on the face', () => {
  const found = own(grey, [skin, shade, navy, black], [shade])

  expect(found).toMatchObject({ thread: grey, missed: black })
  const at = (x: number, y: number) => found?.barred[y * 60 + x]
  expect([at(30, 6), at(30, 30)]).toEqual([0, 1])
})

it.each([
  ['it is bald', skin, [skin, shade, navy, black]],
  ['it wears a red hat', red, [skin, shade, navy, black]],
  ['its hair is black', black, [skin, shade, navy]],
  ['a thread comes near', grey, [skin, thread('#989088'), navy, black]],
  ['all other threads are needed', grey, [skin, navy, lockedBlack]],
])('leaves the threads of a head as they are when %s', (_, hair, threads) => {
  expect(own(hair, threads)).toBeNull()
})

it('sews a fringe with it that was painted over with the forehead, and no brow', () => {
  const before = rowsOf(60, (_, y) => (y < 18 || (y > 20 && y < 22) ? grey.lab : skin.lab))
  const painted = rowsOf(60, (_, y) => (y < 6 ? grey.lab : skin.lab))
  const hair = { thread: grey, missed: black, barred: new Float32Array(before.inside.length).fill(1) }

  const fringed = withFringes(painted, before, [face], [skin, grey, navy], hair)

  const [fringe, brow, cheek] = [14, 21, 34].map((y) => [
    Math.round(colourAt(fringed.photo, 23, y).L),
    fringed.hair.barred[y * 60 + 23],
  ])
  expect(fringe).toEqual([Math.round(grey.lab.L), 0])
  expect([brow, cheek]).toEqual([1, 1].map((barred) => [Math.round(skin.lab.L), barred]))
})
