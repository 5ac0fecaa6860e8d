import { describe, expect, it } from 'vitest'
import { sampleShape, sampleText, square } from '../design-fixtures'
import { defaultSewAttributes } from '../settings/sew-attributes'
import { COMMAND_REGISTRY, COMMAND_TYPES, type CommandType, undoGroupOf } from '.'
import { creationPayloads } from './creation-payloads'
import { documentPayloads } from './document-payloads'
import { geometryPayloads } from './geometry-payloads'
import { issueTexts, refusalReason } from './issue-texts'
import { letteringPayloads } from './lettering-payloads'
import { objectPayloads } from './object-payloads'

const check = (type: CommandType, payload: unknown) => {
  const result = COMMAND_REGISTRY[type].payloadSchema.safeParse(payload)
  return result.success ? 'passes' : issueTexts(result.error)
}

const fill = defaultSewAttributes('straightBlock')
const { id: _, ...textFields } = sampleText()
const letter = {
  id: 'l',
  type: 'runningPattern',
  points: square().slice(0, 2),
  color: '#000000',
  sewAttributes: fill,
  borderAttributes: null,
}
const outline = { id: 'a', color: '#000000', closed: true }
const contour = { points: square() }
const layout = {
  kind: 'rehoop',
  hoop: { width: 100, height: 100 },
  turned: false,
  rows: 2,
  cols: 3,
  hoopings: [0, 1].flatMap((row) => [0, 1, 2].map((col) => ({ x: 0, y: 0, row, col }))),
  joinX: [1, 2],
  joinY: [1],
  minOverlapMm: 5,
  marginMm: 3,
  pieceOverlapMm: 1,
  marks: true,
  markSizeMm: 15,
  basting: true,
  routeJoins: true,
}

it('knows each command once: of two with one name, the second would take the place of the first', () => {
  const groups = [creationPayloads, documentPayloads, geometryPayloads, letteringPayloads, objectPayloads]
  expect([...groups.flatMap(Object.keys), 'CompositeEdit'].sort()).toEqual([...COMMAND_TYPES].sort())
})

describe('payload checks', () => {
  it.each<[CommandType, unknown, string | RegExp]>([
    ['SetDocumentName', { name: 'x'.repeat(101) }, "A design's name can be at most 100 characters"],
    ['SetDocumentName', { name: ' ' }, 'passes'],
    [
      'ResizeDesign',
      { scaleFactor: 0 },
      'Scale factor must be positive; Scale factor must be at least 0.01 (1%)',
    ],
    ['ResizeDesign', { scaleFactor: Number.POSITIVE_INFINITY }, /./],
    ['MatchColorsToChart', { chartId: 'brotherPec' }, 'passes'],
    [
      'MatchColorsToChart',
      { chartId: 'brotherPec', shapeIds: [] },
      'shapeIds, if provided, must contain at least one id',
    ],
    [
      'SetThreadChart',
      { settings: { chartId: 'isacord' } },
      'No thread chart "isacord" is installed. The built-in charts are quendleUniversal, brotherPec, janomeJef; imported charts go by their names',
    ],
    ['SetConnectorSettings', { settings: { tieStitchCount: 9 } }, 'Tie stitch count must be 1-8'],
    ['ApplySewPath', { order: ['a'], ends: { a: { entryPointIndex: 1 } } }, /./],
    [
      'ApplySewPath',
      { order: ['a'], ends: { a: { entryPointIndex: null, exitPointIndex: null } } },
      'passes',
    ],
    [
      'ApplySewPath',
      { order: ['a'], branches: [{ groupId: 'g', shapeIds: ['a'] }] },
      'a branch has at least two objects',
    ],
    ['SetGuideImage', { guideImage: { width: 0 } }, /./],
    ['SetDesignNotes', { notes: { text: 'x'.repeat(20_001) } }, /./],

    ['SetMultiHoop', { layout }, 'passes'],
    [
      'SetMultiHoop',
      { layout: { ...layout, joinX: [1], hoopings: layout.hoopings.with(1, layout.hoopings[0]) } },
      'A layout of 3 columns has 2 vertical joins, not 1.; Two hoopings at row 1, column 1.',
    ],
    [
      'SetMultiHoop',
      { layout: { ...layout, hoopings: layout.hoopings.slice(1) } },
      'A 2 × 3 grid has 6 hoopings, not 5.',
    ],

    ['CreateShape', { id: 'a', type: 'satinColumn', color: '#000000' }, /./],
    [
      'CreateShapesWithPoints',
      { shapes: [{ ...outline, type: 'satinColumn', points: square(), railA: square() }] },
      'A satinColumn entry needs railA and railB; every other type needs points',
    ],
    ['CreateApplique', { id: 'a', points: square(), color: '#0' }, 'passes'],
    [
      'CreateApplique',
      { id: 'a', points: square(), color: '#0', appliqueAttributes: { emitStop: false } },
      'passes',
    ],
    ['ImportStitchBlocks', { blocks: [{ id: 'a', color: '#000000', points: [{ x: 1, y: 2 }] }] }, 'passes'],
    ['PasteShapes', { shapes: [{ ...sampleShape(), sewAttributes: undefined }] }, /./],
    ['PasteShapes', { shapes: [sampleShape({ points: [] })] }, 'A shape needs at least 1 point'],
    [
      'DuplicateShapes',
      { shapeIds: ['a', 'b'], newIds: ['c'], dx: 0, dy: 0 },
      'newIds must have the same length as shapeIds (one clone id per source shape)',
    ],

    ['InsertPoint', { shapeId: 'a', afterIndex: -2, x: 0, y: 0 }, 'afterIndex must be >= -1'],
    ['InsertPoint', { shapeId: 'a', afterIndex: 1.5, x: 0, y: 0 }, /./],
    [
      'AssignShapeAsHole',
      { outerShapeId: '', innerShapeId: '' },
      'Outer shape id cannot be empty; Inner shape id cannot be empty; outerShapeId and innerShapeId must be different shapes',
    ],
    [
      'MergeShapes',
      { shapeIds: ['a'], newIds: ['b'], contours: [contour] },
      'Merging needs at least 2 shapes',
    ],
    ['MergeShapes', { shapeIds: ['a'], newIds: ['b', 'c'], contours: [contour, contour] }, 'passes'],
    [
      'SetCorners',
      { shapeIds: ['a'], corners: { shape: 'round', radiusMm: 30 } },
      'A corner radius is at most 25 mm',
    ],
    ['SetAngleGuides', { shapeId: 'a', angleGuides: [] }, 'passes'],

    [
      'SetSewAttributes',
      { shapeId: 'a', sewAttributes: { ...fill, density: 0.19, direction: 359.5 } },
      'Density must be at least 0.2 stitches/mm (a 5 mm stitch); Direction must be 0-359 degrees',
    ],
    ['SetEntryExit', { shapeId: 'a', entryPointIndex: -1 }, 'entryPointIndex must be a non-negative integer'],
    ['SetEntryExit', { shapeId: 'a' }, 'passes'],

    ['AddText', { ...textFields, id: 't', shapes: [letter] }, 'passes'],
    [
      'AddText',
      { ...textFields, id: 't', shapes: [{ ...letter, type: 'satinColumn' }] },
      'A generated glyph shape needs at least 3 points',
    ],
    ['AddText', { ...textFields, id: 't', shapes: [], provenance: 'auto' }, /./],
    ['SetTextPlacement', { id: 't', position: { x: 0, y: 0 }, rotateDeg: 361, mirrored: false }, /./],
  ])('%s %j: %s', (type, payload, expected) => {
    if (typeof expected === 'string') expect(check(type, payload)).toBe(expected)
    else expect(check(type, payload)).not.toBe('passes')
  })

  it('drops fields that a command does not know, and keeps a pasted object whole', () => {
    const { SetHoopSize, PasteShapes } = COMMAND_REGISTRY
    expect(SetHoopSize.payloadSchema.parse({ width: 1, height: 2, foo: 3 })).toEqual({ width: 1, height: 2 })
    const pasted = { ...sampleShape(), later: { a: 1 }, sewAttributes: { ...fill, sheen: 2 } }
    expect(PasteShapes.payloadSchema.parse({ shapes: [pasted] })).toEqual({ shapes: [pasted] })
  })

  it('reports every bad step of a composite edit by its number', () => {
    const commands = [
      { type: 'SetShapeName', payload: { shapeId: 'a', name: '' } },
      { type: 'CompositeEdit', payload: {} },
      { type: 'Foo', payload: {} },
      { type: 'toString', payload: {} },
      { type: 'SetShapeName', payload: { shapeId: '', name: 'b' } },
    ]
    expect(check('CompositeEdit', { label: 'Test', commands }).split('; ')).toEqual([
      'A composite edit cannot contain another composite edit',
      'Unknown command type in composite step 3: "Foo"',
      'Unknown command type in composite step 4: "toString"',
      'Composite step 5 ("SetShapeName"): Shape id cannot be empty',
    ])
  })

  it('tells the user what is wrong without a word of commands', () => {
    const { SetCorners, CompositeEdit } = COMMAND_REGISTRY
    const corners = { shapeIds: ['a'], corners: { shape: 'round', radiusMm: 40 } }
    const commands = [{ type: 'SetCorners', payload: corners }]
    const tooLarge = 'A corner radius is at most 25 mm'
    expect(refusalReason(SetCorners.payloadSchema, corners)).toBe(tooLarge)
    expect(refusalReason(CompositeEdit.payloadSchema, { label: 'Corners', commands })).toBe(tooLarge)
    expect(refusalReason(SetCorners.payloadSchema, {})).toBe('One of the values cannot be used here')
  })
})

it.each([
  ['draw:shape-1', 'draw:shape-1'],
  ['x'.repeat(200), 'x'.repeat(200)],
  ['x'.repeat(201), null],
  ['', null],
  [7, null],
])('reads the undo group %j', (undoGroup, group) => expect(undoGroupOf({ undoGroup })).toBe(group))
