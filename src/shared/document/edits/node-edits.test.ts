import { describe, expect, it } from 'vitest'
import type { Point } from '../../geometry/point'
import { sampleShape, square } from '../design-fixtures'
import { columnRails, encodeSatinColumn } from '../satin-column'
import type { Shape } from '../shape'
import { withNodeDeleted, withNodeInserted, withNodesAppended, withOutline, withRails } from './node-edits'

const at = (x: number, y = 0): Point => ({ x, y })
const setting = (node: number) => ({ node, shape: 'round' as const, radiusMm: null })

/** The fields of a record that are set. */
const set = (record: object) => JSON.parse(JSON.stringify(record))

/** Six nodes on a line, each 10 units after the last, so that a node is known by its x. */
const line = (fields: Partial<Shape>) =>
  sampleShape({ type: 'runningPattern', points: [0, 10, 20, 30, 40, 50].map((x) => at(x)), ...fields })

/** Two rails of four stations, 20 units apart. */
const column = (fields: Partial<Shape> = {}) =>
  sampleShape({
    type: 'satinColumn',
    ...encodeSatinColumn(
      [0, 10, 20, 30].map((x) => at(x)),
      [0, 10, 20, 30].map((x) => at(x, 20)),
    ),
    ...fields,
  })

describe('inserting and deleting nodes', () => {
  it.each<[string, Partial<Shape>, Partial<Shape>, Partial<Shape>]>([
    // what the object has, after a node is put in between nodes 1 and 2, after node 2 is deleted
    ['corners', { cornerNodes: [1, 2, 4] }, { cornerNodes: [1, 3, 5] }, { cornerNodes: [1, 3] }],
    ['its only corner', { cornerNodes: [2] }, { cornerNodes: [3] }, {}],
    [
      'corner settings',
      { cornersAt: [setting(1), setting(2), setting(4)] },
      { cornersAt: [setting(1), setting(3), setting(5)] },
      { cornersAt: [setting(1), setting(3)] },
    ],
    [
      'an entry and an exit',
      { entryPointIndex: 1, exitPointIndex: 4 },
      { entryPointIndex: 1, exitPointIndex: 5 },
      { entryPointIndex: 1, exitPointIndex: 3 },
    ],
    [
      'ends that the planner set',
      { entryPointIndex: 2, autoEnds: true },
      { entryPointIndex: 3, autoEnds: true },
      {},
    ],
    [
      'breaks between its stitches',
      { stitchBreaks: [{ index: 2, kind: 'jump' }] },
      { stitchBreaks: [{ index: 3, kind: 'jump' }] },
      { stitchBreaks: [{ index: 2, kind: 'jump' }] },
    ],
    [
      'breaks that meet',
      {
        stitchBreaks: [
          { index: 2, kind: 'trim' },
          { index: 3, kind: 'jump' },
        ],
      },
      {
        stitchBreaks: [
          { index: 3, kind: 'trim' },
          { index: 4, kind: 'jump' },
        ],
      },
      { stitchBreaks: [{ index: 2, kind: 'trim' }] },
    ],
    ['a tail', { stitchBodyEnd: 4 }, { stitchBodyEnd: 5 }, { stitchBodyEnd: 3 }],
  ])('an object with %s', (_, fields, inserted, deleted) => {
    const after = withNodeInserted(line(fields), 1, at(15))
    expect(after.points.map(({ x }) => x)).toEqual([0, 10, 15, 20, 30, 40, 50])
    expect(set(after)).toEqual(set(line({ points: after.points, ...inserted })))
    const without = withNodeDeleted(line(fields), 2)
    expect(without.points.map(({ x }) => x)).toEqual([0, 10, 30, 40, 50])
    expect(set(without)).toEqual(set(line({ points: without.points, ...deleted })))
  })

  it('leaves no break before the first stitch or after the last', () => {
    const breaks = (index: number) => line({ stitchBreaks: [{ index, kind: 'trim' }] })
    expect(withNodeDeleted(breaks(1), 0).stitchBreaks).toBeUndefined()
    expect(withNodeDeleted(breaks(5), 5).stitchBreaks).toBeUndefined()
  })

  it('ignores nodes that there are not', () => {
    const shape = line({})
    for (const edited of [
      withNodeInserted(shape, 6, at(0)),
      withNodeDeleted(shape, 6),
      withNodeDeleted(shape, -1),
    ]) {
      expect(edited).toBe(shape)
    }
    expect(withNodeInserted(shape, -1, at(-5)).points[0]).toEqual(at(-5))
  })
})

describe('the rails of a satin column', () => {
  const rails = (shape: Shape) => {
    const { railA, railB } = columnRails(shape)!
    return [railA, railB].map((rail) => rail.map(({ x }) => x))
  }

  it.each<[string, Partial<Shape>, (shape: Shape) => Shape, number[], number[]]>([
    [
      'a node on rail A',
      {},
      (shape) => withNodeInserted(shape, 1, at(14)),
      [0, 10, 14, 20, 30],
      [0, 10, 20, 30],
    ],
    [
      'a node on rail B',
      {},
      (shape) => withNodeInserted(shape, 4, at(26, 20)),
      [0, 10, 20, 30],
      [0, 10, 20, 26, 30],
    ],
    ['no node 2 of rail A', {}, (shape) => withNodeDeleted(shape, 2), [0, 10, 30], [0, 10, 20, 30]],
    [
      'a node on rail A and its partner',
      { railsPaired: true },
      (shape) => withNodeInserted(shape, 1, at(14)),
      [0, 10, 14, 20, 30],
      [0, 10, 14, 20, 30],
    ],
    [
      'a node on rail B and its partner',
      { railsPaired: true },
      (shape) => withNodeInserted(shape, 4, at(26, 20)),
      [0, 10, 20, 26, 30],
      [0, 10, 20, 26, 30],
    ],
    ['no station 1', { railsPaired: true }, (shape) => withNodeDeleted(shape, 6), [0, 20, 30], [0, 20, 30]],
  ])('get %s', (_, fields, edit, railA, railB) => {
    expect(rails(edit(column(fields)))).toEqual([railA, railB])
  })

  it('keep two points each', () => {
    const short = column({ ...encodeSatinColumn([at(0), at(10)], [at(0, 20), at(10, 20)]) })
    expect(withNodeDeleted(short, 3)).toBe(short)
  })

  it('keep the corner settings and ends of their stations', () => {
    const turned = column({ railsPaired: true, cornersAt: [setting(2)], entryPointIndex: 7 })
    expect(withNodeInserted(turned, 0, at(5))).toMatchObject({ cornersAt: [setting(3)], entryPointIndex: 9 })
    const { railA, railB } = columnRails(turned)!
    expect(withRails(turned, railA.slice(1), railB.slice(1))).toMatchObject({
      cornersAt: [setting(1)],
      railsPaired: true,
      railSplit: 3,
    })
    expect(withRails(turned, railA.slice(1), railB).railsPaired).toBeUndefined()
  })
})

describe('another outline', () => {
  const ring = [...square(100), at(-50, 50)]

  it.each<[string, Partial<Shape>, Parameters<typeof withOutline>[1], Partial<Shape>]>([
    ['names its corners', {}, { points: ring, cornerNodes: [4, 1, 1, 9] }, { cornerNodes: [1, 4] }],
    ['has no corners', { cornerNodes: [1] }, { points: ring, cornerNodes: [] }, {}],
    [
      'has as many nodes',
      { cornerNodes: [1, 3] },
      { points: ring.map(({ x, y }) => at(x + 30, y)) },
      { cornerNodes: [1, 3] },
    ],
    ['has fewer nodes', { cornerNodes: [0, 1, 4] }, { points: ring.slice(1) }, { cornerNodes: [0, 3] }],
    [
      'gets other holes',
      { holes: [square(20), square(10, 50)], holeCornerNodes: [[1, 3], [2]] },
      { points: ring, holes: [square(20).slice(0, 3)] },
      { holes: [square(20).slice(0, 3)], holeCornerNodes: [[1]] },
    ],
    ['loses its holes', { holes: [square(20)], holeCornerNodes: [[1]] }, { points: ring, holes: [] }, {}],
    [
      'is entered elsewhere',
      { entryPointIndex: 1, exitPointIndex: 2 },
      { points: ring, entryPointIndex: 3, exitPointIndex: 7 },
      { entryPointIndex: 3 },
    ],
  ])('that %s', (_, fields, outline, expected) => {
    const after = withOutline(sampleShape({ points: ring, ...fields }), outline)
    expect(set(after)).toEqual(set(sampleShape({ points: outline.points, ...expected })))
  })
})

it('marks the corners that were drawn as such', () => {
  const drawn = withNodesAppended(line({ cornerNodes: [2] }), [at(60), { ...at(70), corner: true }])
  expect(drawn.cornerNodes).toEqual([2, 7])
  expect(drawn.points.slice(6)).toEqual([at(60), at(70)])
})
