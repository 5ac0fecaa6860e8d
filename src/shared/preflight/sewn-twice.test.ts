/*
 * Runs copiesUnderOthers over a table of small designs. Each row lists partial shapes in sewing
 * order and the places in that list which should come back as copies. The last of several alike
 * objects is the one that is seen, so three leaves in one place give 0 and 1. Rows that expect an
 * empty list are near misses, which differ in place, holes, border or kind of object.
 */
import { expect, it } from 'vitest'
import { sampleShape, square } from '../document/design-fixtures'
import { defaultBorderSewAttributes } from '../document/settings/border-attributes'
import { defaultSewAttributes } from '../document/settings/sew-attributes'
import type { BorderSewType } from '../document/settings/sew-types'
import type { Shape } from '../document/shape'
import { copiesUnderOthers } from './sewn-twice'

const leaf = { points: square(100) }
/**
 * The id stands for the word: letters that share it are not compared with one another, however
 * exactly they coincide.
 */
const letter = (textGroupId: string, left = 0) => ({ textGroupId, points: square(30, left) })
/**
 * The area itself is not sewn, so the border settings decide whether the object counts as a band
 * or as a mere outline.
 */
const edge = (sewType: BorderSewType, widthMm = 3) => ({
  ...leaf,
  sewAttributes: { ...defaultSewAttributes('straightBlock'), sewType: 'notSewn' as const },
  borderAttributes: { ...defaultBorderSewAttributes(), enabled: true, sewType, widthMm },
})
/**
 * Manual stitches with a groupId count as part of a photo; without one they are a plain line,
 * which may be repeated.
 */
const thread = (groupId?: string) =>
  ({ type: 'runningPattern', manualStitches: true, groupId, ...leaf }) as const

it.each<{ what: string; shapes: Partial<Shape>[]; copies: number[] }>([
  { what: 'three leaves in one place', shapes: [leaf, leaf, leaf], copies: [0, 1] },
  { what: 'a leaf that was moved by a hair', shapes: [leaf, { points: square(100, 2) }], copies: [0] },
  { what: 'a leaf in another colour', shapes: [leaf, { ...leaf, color: '#123456' }], copies: [0] },
  { what: 'leaves side by side', shapes: [leaf, { points: square(100, 8) }], copies: [] },
  { what: 'a leaf with a hole', shapes: [leaf, { ...leaf, holes: [square(20, 40, 40)] }], copies: [] },
  {
    what: 'a leaf with an edge',
    shapes: [leaf, { ...leaf, borderAttributes: edge('satin').borderAttributes }],
    copies: [],
  },
  { what: 'an edge on an edge', shapes: [edge('satin'), edge('satin')], copies: [0] },
  { what: 'what holds fabric', shapes: [edge('running'), edge('zigzag', 2), edge('satin')], copies: [] },
  { what: 'an outline that is sewn twice', shapes: [edge('running'), edge('running')], copies: [] },
  { what: 'a word on a word', shapes: [letter('a'), letter('a', 40), letter('b')], copies: [0] },
  { what: 'strokes of one letter', shapes: [letter('a'), letter('a')], copies: [] },
  { what: 'a line that is sewn twice', shapes: [thread(), thread()], copies: [] },
  { what: 'a photo on a photo', shapes: [thread('one'), thread('two')], copies: [0] },
])('finds what is sewn twice: $what', ({ shapes, copies }) => {
  const objects = shapes.map((shape, i) => ({ shape: sampleShape({ id: `${i}`, ...shape }) }))
  expect(copiesUnderOthers(objects)).toEqual(copies)
})
