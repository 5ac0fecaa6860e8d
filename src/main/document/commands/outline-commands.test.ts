import { describe, expect, it } from 'vitest'
import type { Command } from '../../../shared/document/commands'
import { sampleShape, square } from '../../../shared/document/design-fixtures'
import { encodeSatinColumn } from '../../../shared/document/satin-column'
import { defaultSewAttributes } from '../../../shared/document/settings/sew-attributes'
import type { Shape } from '../../../shared/document/shape'
import { designAfter, shapeAfter } from './command-fixtures'

const at = (x: number, y = 0) => ({ x, y })
const column = sampleShape({
  type: 'satinColumn',
  ...encodeSatinColumn([at(0), at(9)], [at(0, 9), at(9, 9)]),
})
const line = sampleShape({
  type: 'runningPattern',
  points: [at(0), at(50), at(50, 50), at(0, 50)],
  sewAttributes: { ...defaultSewAttributes('runningPattern'), sewType: 'triple', density: 0.4 },
})
const ring16 = Array.from({ length: 16 }, (_, i) =>
  at(100 * Math.cos((i * Math.PI) / 8), 100 * Math.sin((i * Math.PI) / 8)),
)

describe('what an object does not take', () => {
  const replace = (count: number): Command => ({
    type: 'ReplaceShapeGeometry',
    payload: { shapeId: 'shape-1', points: square(7).slice(0, count) },
  })
  const hole: Command = { type: 'AddHoleToShape', payload: { shapeId: 'shape-1', hole: square(7) } }

  it.each<[Command, Shape]>([
    [replace(2), sampleShape()],
    [replace(4), column],
    [replace(4), sampleShape({ type: 'runningPattern', manualStitches: true })],
    [hole, column],
    [hole, line],
    [
      { type: 'RemoveHole', payload: { shapeId: 'shape-1', holeIndex: 1 } },
      sampleShape({ holes: [square(7)] }),
    ],
    [
      { type: 'CloseOpenLine', payload: { shapeId: 'shape-1' } },
      { ...line, points: line.points.slice(2) },
    ],
    [
      { type: 'SetShapeGeometry', payload: { shapeId: 'shape-1', type: 'curvedBlock', cornerNodes: [] } },
      line,
    ],
    [
      {
        type: 'SetDirectionLines',
        payload: { shapeId: 'shape-1', directionLines: [{ a: at(0), b: at(1) }] },
      },
      line,
    ],
    [{ type: 'MovePoint', payload: { shapeId: 'shape-1', pointIndex: 4, x: 1, y: 1 } }, line],
  ])('%j', (command, shape) => expect(shapeAfter(shape, command)).toEqual(shape))
})

it('closes a line into an area with the line as its border', () => {
  const close: Command = { type: 'CloseOpenLine', payload: { shapeId: 'shape-1' } }
  expect(shapeAfter(line, close)).toMatchObject({
    type: 'straightBlock',
    closed: true,
    points: line.points,
    sewAttributes: { sewType: 'notSewn' },
    borderAttributes: { enabled: true, sewType: 'triple', density: 0.4 },
  })
  const curve = shapeAfter(
    { ...line, curved: true, points: [...ring16.slice(0, 12)], cornerNodes: [4] },
    close,
  )
  expect(curve).toMatchObject({ type: 'curvedBlock', cornersExplicit: true, cornerNodes: [0, 4, 11] })
  expect(curve).not.toHaveProperty('curved')
  expect(shapeAfter({ ...line, needlePoints: true }, close)).not.toHaveProperty('needlePoints')
  const steil = { ...line.sewAttributes, sewType: 'steil' as const, density: 1.6, widthMm: 4 }
  expect(shapeAfter({ ...line, sewAttributes: steil }, close).borderAttributes).toMatchObject({
    sewType: 'satin',
    density: 1.6,
    widthMm: 4,
  })
})

describe('holes', () => {
  const curved = sampleShape({
    type: 'curvedBlock',
    cornersExplicit: true,
    cornerNodes: [0],
    holes: [ring16],
  })

  it('show the corners of their angles where corners are listed', () => {
    const shape = shapeAfter(curved, {
      type: 'AddHoleToShape',
      payload: { shapeId: 'shape-1', hole: square(20) },
    })
    expect(shape.holeCornerNodes).toEqual([[], [0, 1, 2, 3]])
    const first: Command = { type: 'RemoveHole', payload: { shapeId: 'shape-1', holeIndex: 0 } }
    expect(shapeAfter(shape, first)).toMatchObject({ holes: [square(20)], holeCornerNodes: [[0, 1, 2, 3]] })
    expect(shapeAfter(shape, first, first)).not.toHaveProperty('holes')
  })

  it('may be another object, whose curves stay', () => {
    const inner = sampleShape({ id: 'inner', type: 'curvedBlock', points: ring16 })
    const assign: Command = {
      type: 'AssignShapeAsHole',
      payload: { outerShapeId: 'shape-1', innerShapeId: 'inner' },
    }
    const { shapes } = designAfter({ shapes: [sampleShape({ points: square(500) }), inner] }, assign)
    expect(shapes).toHaveLength(1)
    expect(shapes[0].holes?.[0].length).toBeGreaterThan(ring16.length)
    const straight = sampleShape({ id: 'inner', points: square(50) })
    expect(designAfter({ shapes: [sampleShape(), straight] }, assign).shapes[0].holes).toEqual([square(50)])
    expect(designAfter({ shapes: [column, straight] }, assign).shapes).toEqual([column, straight])
  })

  it('are replaced by what covers the object', () => {
    const bake = (holes: ReturnType<typeof square>[]): Command => ({
      type: 'BakeOverlapClip',
      payload: { clips: [{ shapeId: 'shape-1', holes }] },
    })
    expect(shapeAfter(sampleShape({ holes: [square(20)] }), bake([]))).not.toHaveProperty('holes')
    expect(shapeAfter(curved, bake([square(30), ring16])).holeCornerNodes).toEqual([[0, 1, 2, 3], []])
  })
})

describe('cutting and merging', () => {
  const shapes = ['a', 'b', 'c', 'd'].map((id) =>
    sampleShape({ id, name: id, entryPointIndex: 1, corners: { shape: 'round', radiusMm: 2 } }),
  )
  const merge = (...shapeIds: string[]) =>
    designAfter(
      { shapes },
      {
        type: 'MergeShapes',
        payload: { shapeIds, newIds: ['m', 'n'], contours: [{ points: square() }, { points: square() }] },
      },
    ).shapes

  it('puts merged areas where the first of them sewed', () => {
    const merged = merge('d', 'b')
    expect(merged.map(({ id }) => id)).toEqual(['a', 'm', 'n', 'c'])
    expect(merged[1]).toEqual(sampleShape({ id: 'm', name: 'b' }))
    expect(merge('b', 'gone')).toEqual(shapes)
    expect(merge('b').map(({ id }) => id)).toEqual(['a', 'm', 'n', 'c', 'd'])
  })

  it('puts the pieces where the cut object sewed, with its look and the settings of the corners they keep', () => {
    const own = { shape: 'bevel' as const, radiusMm: 1 }
    const parent = {
      ...shapes[1],
      cornersAt: [
        { node: 2, ...own },
        { node: 3, ...own },
      ],
    }
    const pieces = [
      { id: 'p', points: square().slice(1, 4) },
      { id: 'q', points: [at(0), at(100), at(0, 90)], cornerNodes: [] },
    ]
    const cut = designAfter(
      { shapes: [shapes[0], parent, shapes[2]] },
      {
        type: 'SliceShapes',
        payload: {
          cuts: [
            { shapeId: 'b', pieces },
            { shapeId: 'gone', pieces },
          ],
        },
      },
    ).shapes
    expect(cut.map(({ id }) => id)).toEqual(['a', 'p', 'q', 'c'])
    expect(cut[1]).toMatchObject({
      name: 'b',
      corners: { shape: 'round' },
      cornersAt: [{ node: 1 }, { node: 2 }],
    })
    expect(cut[2]).toMatchObject({ cornerNodes: [] })
    for (const field of ['entryPointIndex', 'cornersAt']) expect(cut[2]).not.toHaveProperty(field)
  })

  it.each([
    ['cutFabric', ['cutFabric', 'cutFabric']],
    ['wait', [undefined, 'wait']],
  ] as const)(
    'leaves the pieces of a line on foam their halt, and what they are merged to: %s',
    (haltAfter, halts) => {
      const line = sampleShape({ haltAfter, onFoam: true })
      const pieces = ['left', 'right'].map((id, i) => ({ id, points: square(50, 50 * i) }))
      const cut: Command = { type: 'SliceShapes', payload: { cuts: [{ shapeId: line.id, pieces }] } }
      const { shapes } = designAfter({ shapes: [line] }, cut)
      expect(shapes.map(({ haltAfter }) => haltAfter)).toEqual(halts)
      const contours = [{ points: line.points }]
      const merge: Command = {
        type: 'MergeShapes',
        payload: { shapeIds: ['left', 'right'], newIds: [line.id], contours },
      }
      expect(designAfter({ shapes }, merge).shapes).toEqual([line])
    },
  )
})

describe('corners and directions', () => {
  it('a corner made smooth leaves the others as they were', () => {
    const smooth: Command = {
      type: 'SetNodeCorner',
      payload: { shapeId: 'shape-1', pointIndex: 1, corner: false },
    }
    expect(shapeAfter(sampleShape({ type: 'curvedBlock' }), smooth)).toMatchObject({
      cornersExplicit: true,
      cornerNodes: [0, 2, 3],
    })
  })

  it('lettering keeps its own corner settings', () => {
    const corners = { shape: 'round' as const, radiusMm: null }
    const set: Command = { type: 'SetCorners', payload: { shapeIds: ['shape-1'], corners } }
    expect(shapeAfter(sampleShape(), set).corners).toEqual(corners)
    expect(shapeAfter(sampleShape({ textGroupId: 'text-1' }), set)).not.toHaveProperty('corners')
  })

  it('angle guides take the place of direction lines', () => {
    const lines = sampleShape({ directionLines: [{ a: at(0), b: at(5) }] })
    const guides = (angleGuides: ReturnType<typeof square>[] | null): Command => ({
      type: 'SetAngleGuides',
      payload: { shapeId: 'shape-1', angleGuides },
    })
    const guided = shapeAfter(lines, guides([[at(0), at(9)]]))
    expect(guided).toMatchObject({ angleGuides: [[at(0), at(9)]] })
    expect(guided).not.toHaveProperty('directionLines')
    expect(shapeAfter(guided, guides([]))).not.toHaveProperty('angleGuides')
  })
})
