import { expect, it } from 'vitest'
import { sampleShape, square } from '../document/design-fixtures'
import { defaultAppliqueAttributes } from '../document/settings/applique-attributes'
import { defaultSewAttributes } from '../document/settings/sew-attributes'
import type { Shape } from '../document/shape'
import { coveringShapes } from './covering'
import { occluderRecord } from './occluder-record'

const sewn = (sewType: Shape['sewAttributes']['sewType']) => ({
  sewAttributes: { ...defaultSewAttributes('straightBlock'), sewType },
})
const removing = { autoRemoveOverlap: true, autoMerge: false }

/** The same square twice, the second over the first. */
const covers = (over: Partial<Shape>, under: Partial<Shape> = {}, settings = removing) =>
  coveringShapes([sampleShape({ id: 'under', ...under }), sampleShape({ id: 'over', ...over })], 0, settings)
    .length > 0

it.each<[string, boolean, Partial<Shape>, Partial<Shape>?]>([
  ['a fill over a fill', true, {}],
  ['an object that only touches', true, { points: square(100, 100) }],
  ['an object beside it', false, { points: square(100, 101) }],
  ['a satin column', true, { type: 'satinColumn', railSplit: 2 }],
  ['something over a satin column', false, {}, { type: 'satinColumn', railSplit: 2 }],
  ['a line', false, { type: 'runningPattern' }],
  ['a letter', false, { textGroupId: 'text-1' }],
  ['a mesh that flattens the pile', false, { knockdown: true }],
  ['an object that is not sewn', false, sewn('notSewn')],
  ['a fill that shows what lies under it', false, sewn('honeycomb')],
  [
    'the fabric of an appliqué',
    true,
    { ...sewn('notSewn'), appliqueAttributes: defaultAppliqueAttributes() },
  ],
  ['something over an appliqué', false, {}, { appliqueAttributes: defaultAppliqueAttributes() }],
])('%s: covered %s', (_, expected, over, under) => {
  expect(covers(over, under)).toBe(expected)
  expect(covers(over, under, { ...removing, autoRemoveOverlap: false })).toBe(false)
})

it('tells later objects only, in sewing order', () => {
  const shapes = ['a', 'b', 'c', 'd'].map((id) => sampleShape({ id }))
  expect(coveringShapes(shapes, 1, removing).map(({ id }) => id)).toEqual(['c', 'd'])
  expect(coveringShapes(shapes, 3, removing)).toEqual([])
})

it('covers its holes where its stitches run across them', () => {
  const ring = { points: square(100), holes: [square(40, 30, 30)] }
  expect(occluderRecord(sampleShape({ ...ring, ...sewn('fill') })).holes).toHaveLength(1)
  expect(occluderRecord(sampleShape({ ...ring, ...sewn('spiral') })).holes).toBeUndefined()
})
