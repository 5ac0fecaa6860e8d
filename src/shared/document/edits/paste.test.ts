/*
 * Checks how selected objects travel through the clipboard and come out as new ones. A selection
 * is first copied with its whole words and placed records, then a plan is built from it with a
 * stamp and a shift. The shapes and words below are shared by the tests, which rely on neither
 * step changing them.
 */
import { describe, expect, it } from 'vitest'
import { sampleShape, sampleText } from '../design-fixtures'
import type { Shape } from '../shape'
import { buildPaste, copySelection, highestShapeNumber, wholeWordCloneIds } from './paste'
import { shadowId } from './shadows'
import { wholeWordIds } from './words'

const shapes: Shape[] = [
  sampleShape({ id: 'a', groupId: 'pair' }),
  sampleShape({ id: 'b', groupId: 'pair', directionLines: [{ a: { x: 0, y: 0 }, b: { x: 5, y: 0 } }] }),
  sampleShape({ id: 'c', groupId: 'other' }),
  sampleShape({ id: 'one-0', textGroupId: 'one', glyphIndex: 0 }),
  sampleShape({ id: 'one-1', textGroupId: 'one', glyphIndex: 1 }),
  sampleShape({ id: 'two-0', textGroupId: 'two', glyphIndex: 0 }),
  sampleShape({ id: 'two-1', textGroupId: 'two', glyphIndex: 1 }),
  sampleShape({ id: 'two-2', textGroupId: 'two', glyphIndex: 2 }),
]
const arc = {
  centerX: 10,
  centerY: 20,
  radiusMm: 5,
  startDeg: 0,
  endDeg: 90,
  side: 'outside' as const,
}
const words = [sampleText({ id: 'two' }), sampleText({ id: 'one', arc })]

it('finds the words that were selected whole', () => {
  // Only one of the three letters of "two" is selected, so that word is left out. The order in
  // which letters are selected doesn't matter.
  expect(wholeWordIds(shapes, ['one-1', 'two-0', 'one-0'])).toEqual(['one'])
  expect(wholeWordCloneIds(shapes, ['one-1', 'one-0'], 7)).toEqual({ one: 'text-7-d0' })
  expect(wholeWordIds(shapes, ['a'])).toEqual([])
})

it('copies nothing before it is pasted: a design may be large', () => {
  // `toBe` asks for the very same record, which a copy with equal fields would fail.
  expect(copySelection(shapes, words, ['b']).shapes[0]).toBe(shapes[1])
})

describe('a pasted selection', () => {
  const plan = (...ids: string[]) => buildPaste(copySelection(shapes, words, ids), 5, 20, -10)

  it('has ids and groups of its own; a group of one is dissolved', () => {
    const { shapes: pasted, newIds } = plan('a', 'b', 'c')
    expect(newIds).toEqual(['dup-5-0', 'dup-5-1', 'dup-5-2'])
    // "pair" has two members here and gets a new group; "other" has only `c`, and nothing placed
    // refers to it.
    expect(pasted.map(({ groupId }) => groupId)).toEqual(['grp-5-p0', 'grp-5-p0', undefined])
    expect(pasted[2]).not.toHaveProperty('groupId')
    expect(pasted[1].points[0]).toEqual({ x: 20, y: -10 })
    expect(pasted[1].directionLines).toEqual([{ a: { x: 20, y: -10 }, b: { x: 25, y: -10 } }])
  })

  it('keeps a whole word a word, and letters without theirs a group', () => {
    const { shapes: pasted, textObjects } = plan('one-0', 'one-1', 'two-0', 'two-2')
    // Words and groups are numbered apart, so both start at p0. Two letters of "two" are not the
    // whole word: they lose their letter index and are held together by a plain group instead.
    expect(pasted.map(({ textGroupId, glyphIndex, groupId }) => [textGroupId, glyphIndex, groupId])).toEqual([
      ['text-5-p0', 0, undefined],
      ['text-5-p0', 1, undefined],
      [undefined, undefined, 'grp-5-p0'],
      [undefined, undefined, 'grp-5-p0'],
    ])
    // The arc's centre is in millimetres and points are in tenths of one, so a shift of 20, -10
    // moves it by 2, -1: from 10, 20 to 12, 19.
    expect(textObjects).toEqual([
      {
        ...words[1],
        id: 'text-5-p0',
        position: { x: 20, y: -10 },
        arc: { ...arc, centerX: 12, centerY: 19 },
      },
    ])
  })
})

it('opens copies of what was placed again, but no part of it', () => {
  const placed = {
    monograms: [{ groupId: 'pair', settings: { initials: 'AB' } }],
    photoStitches: [
      {
        ...{
          groupId: 'other',
          image: 'data:image/png,',
          imageName: '',
          settings: {},
          chartId: 'a',
          fabric: 'b',
        },
        excluded: [],
        offsets: { c: { x: 1, y: 2 }, gone: { x: 3, y: 4 } },
      },
    ],
  }
  const plan = (...ids: string[]) => buildPaste(copySelection(shapes, words, ids, placed), 5, 0, 0)
  expect(plan('a', 'b').monograms).toEqual([{ groupId: 'grp-5-p0', settings: { initials: 'AB' } }])
  // `b` is missing from the group, so the monogram doesn't come along and `a` is pasted as a plain
  // object.
  expect(plan('a').monograms).toEqual([])
  const { shapes: pasted, photoStitches } = plan('c')
  // A group of one stays a group here, since the photo stitch record finds its objects by it.
  expect(pasted[0].groupId).toBe('grp-5-p0')
  expect(photoStitches).toMatchObject([{ groupId: 'grp-5-p0', offsets: { 'dup-5-0': { x: 1, y: 2 } } }])
  // `toMatchObject` would let a further offset pass, so the count shows that the one of `gone` was
  // dropped.
  expect(Object.keys(photoStitches[0].offsets!)).toHaveLength(1)
})

it('counts on from the ids that are taken', () => {
  const ids = ['shape-7', 'shape-12', 'dup-99-0', 'shape-40b', 'my-shape-50']
  // Only "shape-" followed by digits to the end counts, which rules out 99, 40 and 50. The rest
  // compare as numbers: 12 is above 7, though as text it would come first.
  expect(highestShapeNumber(ids.map((id) => ({ id })))).toBe(12)
  expect(highestShapeNumber([{ id: 'shape-3' }, { id: shadowId(7, 'shape-13') }])).toBe(13)
  expect(highestShapeNumber([])).toBe(0)
})
