/*
 * Checks on a small made-up photo, half skin and half navy wall, when a skin thread replaces
 * another and when the list stays as it was.
 */
import { expect, it } from 'vitest'
import { type SewnThread, sewnThread } from './chosen-threads'
import { withFaceThread } from './face-threads'
import { rowsOf } from './test-rows'

const thread = (rgb: string, isLocked = false) => sewnThread({ code: rgb, name: '', rgb }, isLocked)
const [skin, pale, brown, navy, black] = ['#c08868', '#f0d8c8', '#603828', '#182848', '#101010'].map((rgb) =>
  thread(rgb),
)
/** A face before a navy wall. */
const photo = rowsOf(30, (x) => (x < 15 ? skin : navy).lab)
const onFace = Float32Array.from(photo.inside, (_, cell) => (cell % 30 < 15 ? 1 : 0))
/**
 * `kept` is looked up by identity, so pass the very objects that are in `threads`.
 */
const sewn = (threads: readonly SewnThread[], kept: readonly SewnThread[] = []) =>
  withFaceThread(threads, [skin, pale, brown, navy, black], photo, onFace, new Set(kept))

it('gives a face between two threads one of its own, in place of one that nobody misses', () => {
  // The wall needs navy, and brown and black are kept, so only pale can give way.
  expect(sewn([pale, brown, navy, black], [brown, black])).toEqual([skin, brown, navy, black])
})

// In the second case navy isn't kept, but the wall would miss it.
it.each([
  ['one comes near', [thread('#c08868'), brown, navy, black], []],
  ['all others are needed', [brown, navy], [brown]],
  ['somebody chose the others', [pale, brown, navy, black].map(({ rgb }) => thread(rgb, true)), []],
])('leaves the threads as they are when %s', (_, threads, kept) => {
  expect(sewn(threads, kept)).toEqual(threads)
})
