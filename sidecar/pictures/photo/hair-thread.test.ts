/*
 * Draws a head whose top rows take the hair's colour, and checks which thread gives way when that
 * colour has none of its own, or that the list stays as it was.
 */
import { expect, it } from 'vitest'
import { type SewnThread, sewnThread } from './chosen-threads'
import { withHairThread } from './hair-thread'
import { MIDDLE, PARTS } from './test-face'
import { rowsOf } from './test-rows'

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
const withHair = (hair: SewnThread, threads: readonly SewnThread[], kept: readonly SewnThread[] = []) => {
  const photo = head(hair)
  // Row 12 is where `head` turns from hair to skin, so both must change together.
  const onFace = Float32Array.from(photo.inside, (_, cell) => (Math.floor(cell / 60) >= 12 ? 1 : 0))
  const free = [skin, shade, navy, grey, black, red]
  return withHairThread(threads, free, photo, [face], onFace, new Set(kept))
}

it('gives grey hair a thread in place of one that nobody misses', () => {
  // Neither shade nor black is in the photo, but shade is kept, so grey takes the place of black,
  // at the same index.
  expect(withHair(grey, [skin, shade, navy, black], [shade])).toEqual([skin, shade, navy, grey])
})

// Red has a b of about 42, over the 38 that hair may have. The near grey is less than 20 away, and
// in the last case the only thread to spare is locked.
it.each([
  ['it is bald', skin, [skin, shade, navy, black]],
  ['it wears a red hat', red, [skin, shade, navy, black]],
  ['its hair is black', black, [skin, shade, navy]],
  ['a thread comes near', grey, [skin, thread('#989088'), navy, black]],
  ['all other threads are needed', grey, [skin, navy, lockedBlack]],
])('leaves the threads of a head as they are when %s', (_, hair, threads) => {
  expect(withHair(hair, threads)).toEqual(threads)
})
