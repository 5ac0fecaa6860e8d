/*
 * Checks which later objects count as lying over an earlier one, and when an object is wholly
 * hidden. The tables put one shape over another and ask for a yes or no. The long random test
 * guards the answers that `coveringShapes` carries over from one design to the next: after each
 * edit they must equal those worked out from nothing.
 */
import { expect, it } from 'vitest'
import { sampleShape, square } from '../document/design-fixtures'
import { defaultAppliqueAttributes } from '../document/settings/applique-attributes'
import { defaultBorderSewAttributes } from '../document/settings/border-attributes'
import { defaultPuffAttributes } from '../document/settings/puff-attributes'
import { defaultSewAttributes } from '../document/settings/sew-attributes'
import type { Shape } from '../document/shape'
import { coveringShapes } from './covering'
import { isHidden } from './hidden'
import { occluderRecord } from './occluder-record'

const sewn = (sewType: Shape['sewAttributes']['sewType']) => ({
  sewAttributes: { ...defaultSewAttributes('straightBlock'), sewType },
})
const column = { type: 'satinColumn', railSplit: 2 } as const
const bordered = { borderAttributes: { ...defaultBorderSewAttributes(), enabled: true } }
const removing = { autoRemoveOverlap: true, autoMerge: false }

/** The same square twice, the second over the first. */
const covers = (over: Partial<Shape>, under: Partial<Shape> = {}, settings = removing) =>
  coveringShapes([sampleShape({ id: 'under', ...under }), sampleShape({ id: 'over', ...over })], 0, settings)
    .length > 0

// For a block it is enough that the boxes meet, so even a shared edge counts. A satin column is
// sewn whole or not at all, so half a cover gives none.
it.each<[string, boolean, Partial<Shape>, Partial<Shape>?]>([
  ['a fill over a fill', true, {}],
  ['an object that only touches', true, { points: square(100, 100) }],
  ['an object beside it', false, { points: square(100, 101) }],
  ['a satin column', true, { type: 'satinColumn', railSplit: 2 }],
  ['something over half of a satin column', false, { points: square(100, 50) }, column],
  ['something over all of a satin column', true, {}, column],
  [
    'something over a satin column on foam',
    false,
    {},
    { ...column, puffAttributes: defaultPuffAttributes('#ffffff') },
  ],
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
  // With the setting off nothing is covered, whatever the row expects.
  expect(covers(over, under, { ...removing, autoRemoveOverlap: false })).toBe(false)
})

it('tells later objects only, in sewing order', () => {
  const shapes = ['a', 'b', 'c', 'd'].map((id) => sampleShape({ id }))
  // 'a' lies in the same place as 'b' but is sewn before it, so it can't cover it.
  expect(coveringShapes(shapes, 1, removing).map(({ id }) => id)).toEqual(['c', 'd'])
  expect(coveringShapes(shapes, 3, removing)).toEqual([])
})

it('knows after every edit what it would find in a design that it has never seen', () => {
  let seed = 7
  const random = (count: number) => {
    // A fixed seed repeats the same edits on each run. The product stays below 2^53, so the
    // arithmetic is exact.
    seed = (seed * 48_271) % 2_147_483_647
    return seed % count
  }
  let made = 0
  const another = () =>
    sampleShape({
      id: `object-${++made}`,
      points: square(20 + random(60), random(400), random(400)),
      ...(random(4) === 0 && sewn('notSewn')),
    })
  let shapes: readonly Shape[] = Array.from({ length: 60 }, another)
  // The edits reach the different ways of carrying answers over: changes in place, a tail that has
  // shifted, and a list cut to its last 100, where neither end matches any more and all is worked
  // out anew.
  const edits: readonly (() => readonly Shape[])[] = [
    () => shapes.with(random(shapes.length), another()),
    () => shapes.map((shape) => (random(30) ? shape : another())),
    () => shapes.toSpliced(random(shapes.length), random(3), another(), another()),
    () => shapes.toSpliced(random(shapes.length), 1),
    () => [...shapes, ...Array.from({ length: 20 }, another)].slice(-100),
    () => {
      const [moved] = shapes.slice(random(shapes.length))
      const others = shapes.filter((shape) => shape !== moved)
      return others.toSpliced(random(others.length), 0, moved)
    },
  ]
  // Asks for every place, since an answer is only worked out, and so only carried over, once it
  // has been asked for.
  const covering = (design: readonly Shape[]) =>
    design.map((_, place) => coveringShapes(design, place, removing).map(({ id }) => id))
  for (let edit = 0; edit < 100; edit++) {
    shapes = edits[random(edits.length)]()
    // The clone holds new objects, and objects are compared by identity, so nothing is carried
    // over to it. The design itself must be asked first, while the one before it is still the last
    // list.
    expect(covering(shapes)).toEqual(covering(structuredClone(shapes)))
    // The next edit follows on this design, not on the clone.
    shapes = [...shapes]
    // Makes the fresh copy the last list and fills in its answers. Following the clone, each edit
    // would start from nothing, and the test would compare two full calculations.
    covering(shapes)
  }
})

it('covers its holes where its stitches run across them', () => {
  const ring = { points: square(100), holes: [square(40, 30, 30)] }
  expect(occluderRecord(sampleShape({ ...ring, ...sewn('fill') })).holes).toHaveLength(1)
  // No holes in the record means that it covers like a solid shape.
  expect(occluderRecord(sampleShape({ ...ring, ...sewn('spiral') })).holes).toBeUndefined()
})

// The two halves hide the square only together. The cover shifted by 5 leaves a strip of 5% of the
// area, more than the 1% that passes for nothing. A border counts as part of the object, so a
// cover without one doesn't hide it.
it.each<[string, boolean, Partial<Shape>[], Partial<Shape>?]>([
  ['the same again', true, [{}]],
  ['a larger one with a hole where it lies', false, [{ points: square(300, -100), holes: [square(90, 5)] }]],
  ['two halves', true, [{ points: square(100, -50) }, { points: square(100, 50) }]],
  ['one that leaves an edge', false, [{ points: square(100, 5) }]],
  ['the same without its border', false, [{}], bordered],
  ['the same with its border', true, [bordered], bordered],
])('an object under %s: hidden %s', (_, expected, over, under) => {
  expect(isHidden(sampleShape(under), over.map(sampleShape))).toBe(expected)
})
