import { expect, it } from 'vitest'
import { FRAME_CATALOGUE } from '../../shared/frames/catalogue'
import { addOwnFrame, deleteOwnFrame, EMPTY_FRAME_LIBRARY, hideFrame, knownFrame } from './frame-library'
import { frameNote } from './frame-texts'
import { type FrameQuery, KIND_FILTERS, kindCounts, listFrames } from './list-frames'
import { readFrameLibrary, writtenFrameLibrary } from './stored-frames'

const ALL: FrameQuery = { kind: 'all', brand: 'all', text: '', hiddenOnly: false }
const idsFor = (text: string) => listFrames(EMPTY_FRAME_LIBRARY, { ...ALL, text }).map(({ id }) => id)

it.each([
  ['5x7', ['130x180', 'brother-5x7']],
  ['130 × 180 mm', ['130x180', 'brother-5x7']],
  ['13x18', ['130x180', 'brother-5x7']],
  ['18 * 13cm', ['130x180', 'brother-5x7']],
  ['14,5 × 25,5', ['bernina-large-oval']],
  ['brother 130', ['brother-sa445', 'brother-5x7', 'brother-round-130', 'brother-cap']],
  ['7 cm', ['tajima-round-70', 'tajima-round-180', 'barudan-round-180']],
  ['8" pr', ['brother-pr-300x200', 'brother-pr-360x200']],
  ['Maxi', ['bernina-maxi']],
  ['XL', ['melco-xl']],
  ['zeppelin', []],
])('finds frames by "%s"', (text, ids) => {
  expect(idsFor(text)).toEqual(ids)
})

it('counts what each kind would list', () => {
  const counts = kindCounts(EMPTY_FRAME_LIBRARY, { ...ALL, kind: 'oval' })
  for (const kind of KIND_FILTERS)
    expect([kind, counts[kind]]).toEqual([kind, listFrames(EMPTY_FRAME_LIBRARY, { ...ALL, kind }).length])
  const singer = { all: 2, rectangle: 1, square: 1, round: 0, oval: 0, cap: 0 }
  expect(kindCounts(EMPTY_FRAME_LIBRARY, { ...ALL, brand: 'Singer' })).toEqual(singer)
})

it('hides frames of the catalogue, and lists the hidden ones alone', () => {
  const library = hideFrame(hideFrame(EMPTY_FRAME_LIBRARY, 'melco-xl'), '100x100')
  const hidden = listFrames(library, { ...ALL, hiddenOnly: true })
  expect(hidden.map(({ id }) => id)).toEqual(['100x100', 'melco-xl'])
  const shown = FRAME_CATALOGUE.filter((frame) => !hidden.includes(frame))
  expect(listFrames(library, ALL)).toEqual(shown)
})

it('keeps an own frame once under each name, and lists it first', () => {
  const round = { width: 100, height: 100, shape: 'circle' } as const
  let library = addOwnFrame(EMPTY_FRAME_LIBRARY, round, 'custom-1')
  library = addOwnFrame(library, round, 'custom-2')
  library = addOwnFrame(library, { ...round, name: ' Cap ' }, 'custom-3')
  expect(
    listFrames(library, ALL)
      .slice(0, 3)
      .map(({ name }) => name),
  ).toEqual(['Round Ø 100 mm', 'Cap', '4 × 4"'])
  expect(knownFrame(library, round)?.id).toBe('custom-1')
  expect(knownFrame(deleteOwnFrame(library, 'custom-1'), round)?.id).toBe('custom-3')
})

it('reads back what it has written', () => {
  const stored = {
    custom: [
      { id: 'custom-1', name: 'Plain', width: 120, height: 80, shape: 'oval' },
      {
        id: 'custom-2',
        name: 'Long',
        width: 100,
        height: 172,
        shape: 'rect',
        positions: { field: { width: 100, height: 100 }, count: 3, axis: 'vertical', stepMm: 36 },
      },
    ],
    hidden: ['melco-xl'],
    calibrations: { 'custom-2': { corrections: [{ dx: 0, dy: 0.25 }], at: '2026-03-05T10:00:00.000Z' } },
  }
  const library = readFrameLibrary(JSON.stringify(stored))
  expect(frameNote(library.custom[1])).toBe('Three positions of 100 × 100')
  expect(JSON.parse(writtenFrameLibrary(library))).toEqual(stored)
  expect(deleteOwnFrame(library, 'custom-2').calibrations).toEqual({})
})

it('drops what is unsound in the storage, and keeps the rest', () => {
  const frame = { id: 'a', name: 'A', width: 100, height: 2000, shape: 'rect' }
  const positions = { field: { width: 100, height: 100 }, count: 11, axis: 'vertical', stepMm: 36 }
  const stored = {
    custom: [
      null,
      { ...frame, width: 0 },
      { ...frame, height: 2000.1 },
      { ...frame, shape: undefined },
      { ...frame, positions },
    ],
    hidden: [7, 'melco-xl'],
    calibrations: { a: { corrections: [{ dx: null, dy: 0 }], at: '' }, b: { corrections: [], at: '' } },
  }
  expect(readFrameLibrary(JSON.stringify(stored))).toEqual({
    custom: [{ ...frame, brand: 'My frames' }],
    hidden: ['melco-xl'],
    calibrations: { b: { corrections: [], at: '' } },
  })
})

it.each([null, '', 'null', '{', '[]', '{"custom":7,"hidden":{}}'])('has no own frames in %j', (text) => {
  expect(readFrameLibrary(text)).toEqual(EMPTY_FRAME_LIBRARY)
})

it('leaves out frames with several positions where only one field can be sewn', () => {
  const ids = listFrames(EMPTY_FRAME_LIBRARY, { ...ALL, oneFieldOnly: true }).map(({ id }) => id)
  expect(ids).toContain('brother-5x7')
  expect(ids).not.toContain('brother-sa434')
})
