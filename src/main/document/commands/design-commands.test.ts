/*
 * Runs commands on small designs and compares the fields that matter in the result. Each case
 * gives designAfter the starting fields and one or more commands, which apply in turn. The
 * fixtures at the top are shared by several cases, so a changed number there moves expected
 * results further down. Coordinates are tenths of the millimetres in which hoops are measured: a
 * hoop 100 wide has its centre at 500.
 */
import { describe, expect, it } from 'vitest'
import type { Command } from '../../../shared/document/commands'
import type { DesignDocument } from '../../../shared/document/design-document'
import { sampleShape, sampleText, square } from '../../../shared/document/design-fixtures'
import { designAfter, namedFields } from './command-fixtures'

/**
 * What a guide picture gets when only the opacity 0.3 is given. It serves both as an expected
 * result and as a starting place.
 */
const place = { x: 0, y: 0, width: 0, height: 0, opacity: 0.3, visible: true }
/**
 * The default connector settings with the tie stitch count set to 5. They are compared in full, so
 * a changed default has to be changed here too.
 */
const connectors = {
  tieIn: true,
  tieOff: true,
  tieStitchCount: 5,
  travelRuns: true,
  travelThresholdMm: 25,
  travelStitchLengthMm: 2,
}
/**
 * A single point at height 0, so the box around several dots is a flat line whose middle is easy
 * to work out.
 */
const dot = (id: string, x: number) => sampleShape({ id, points: [{ x, y: 0 }] })
/**
 * Two hoopings side by side, 900 apart and 1000 wide each. Together they cover 0 to 1900 across
 * and 0 to 1000 down, so their common middle is at 950, 500.
 */
const layout = {
  kind: 'rehoop' as const,
  hoop: { width: 100, height: 100 },
  turned: false,
  rows: 1,
  cols: 2,
  hoopings: [
    { x: 0, y: 0, row: 0, col: 0 },
    { x: 900, y: 0, row: 0, col: 1 },
  ],
  joinX: [950],
  joinY: [],
  minOverlapMm: 15,
  marginMm: 3,
  pieceOverlapMm: 1,
  marks: true,
  markSizeMm: 8,
  basting: true,
  routeJoins: true,
}

describe('the settings of a design', () => {
  // A row holds its title, the starting fields, the command and the expected fields. Only fields
  // named in the last part are compared, and toEqual takes an undefined field and a missing one as
  // the same.
  it.each<[string, Partial<DesignDocument>, Command, Partial<DesignDocument>]>([
    [
      'a guide picture that had no place gets one',
      {},
      { type: 'SetGuideImage', payload: { guideImage: { opacity: 0.3 } } },
      { guideImage: place },
    ],
    [
      'removing the place of the picture keeps the picture',
      { guideImage: place, sourceImage: 'data:,' },
      { type: 'SetGuideImage', payload: { guideImage: null } },
      { guideImage: undefined, sourceImage: 'data:,' },
    ],
    [
      'a picture that is removed takes its place along',
      { guideImage: place, sourceImage: 'data:,' },
      { type: 'SetSourceImage', payload: { imageData: null } },
      { guideImage: undefined, sourceImage: null },
    ],
    [
      'notes that print nothing stay while they are to be printed',
      { notes: { text: 'Use stabiliser', inPdf: true } },
      { type: 'SetDesignNotes', payload: { notes: { text: '' } } },
      { notes: { text: '', inPdf: true } },
    ],
    [
      'notes without text go',
      { notes: { text: '', inPdf: true } },
      { type: 'SetDesignNotes', payload: { notes: { inPdf: false } } },
      { notes: undefined },
    ],
    [
      'a setting is laid over the defaults',
      {},
      { type: 'SetConnectorSettings', payload: { settings: { tieStitchCount: 5 } } },
      { connectorSettings: connectors },
    ],
    [
      'a placeholder is removed by its id',
      {
        items: [
          { id: 'a', label: 'A' },
          { id: 'b', label: 'B' },
        ],
      },
      { type: 'RemovePlaceholderItem', payload: { id: 'a' } },
      { items: [{ id: 'b', label: 'B' }] },
    ],
  ])('%s', (_, fields, command, expected) =>
    expect(namedFields(designAfter(fields, command), expected)).toEqual(expected),
  )
})

describe('the place of a design in its hoop', () => {
  const word = sampleText({ id: 'word', position: { x: 1500, y: 1000 } })
  // The hoop centre is at 1500, 1000, where the square has its first corner and the word its
  // position. The second text has no object with its id as textGroupId.
  const design = {
    hoopSize: { width: 300, height: 200 },
    shapes: [sampleShape({ points: square(100, 1500, 1000), textGroupId: 'word' })],
    textObjects: [word, sampleText({ id: 'empty' })],
    guideImage: { ...place, x: 1000, y: 500 },
  }
  const smaller = (recenter: boolean): Command => ({
    type: 'SetHoopSize',
    payload: { width: 100, height: 100, recenter },
  })

  it('stays about the centre of another hoop, with its words and its picture', () => {
    // The centre goes from 1500, 1000 to 500, 500, so everything moves by -1000 and -500, and the
    // picture gets from 1000, 500 to 0, 0. The text without letters stays where it was.
    const { shapes, textObjects, guideImage } = designAfter(design, smaller(true))
    expect(shapes[0].points[0]).toEqual({ x: 500, y: 500 })
    expect(textObjects.map(({ position }) => position)).toEqual([
      { x: 500, y: 500 },
      { x: 0, y: 0 },
    ])
    expect(guideImage).toMatchObject({ x: 0, y: 0 })
    // Without recenter the hoop changes but no object moves.
    expect(designAfter(design, smaller(false)).shapes).toEqual(design.shapes)
  })

  it('is centred by the box of its points', () => {
    const shapes = [sampleShape({ points: square(200, 100, 0) })]
    // The box runs from 100 to 300 and from 0 to 200, so its middle 200, 100 needs a move of 300
    // and 400 to reach 500, 500.
    const centred = designAfter({ shapes }, { type: 'CenterDesign', payload: { target: 'hoop' } })
    expect(centred.shapes[0].points).toEqual(square(200, 400, 400))
  })

  it('is centred by whole steps of the machine, so that no stitch gets shorter', () => {
    const shapes = [sampleShape({ points: square(200.5, -90.3, 7.1) })]
    const centred = designAfter({ shapes }, { type: 'CenterDesign', payload: { target: 'hoop' } })
    const [{ x, y }] = centred.shapes[0].points
    // The middle is at 9.95, 107.35, so the exact way would be 490.05 and 392.65. It is rounded to
    // 490 and 393.
    expect([x + 90.3, y - 7.1]).toEqual([490, 393])
  })

  it('is centred in all that its hoopings cover', () => {
    const shapes = [sampleShape({ points: square(200, 100, 0) })]
    const centred = designAfter(
      { shapes, multiHoop: layout },
      { type: 'CenterDesign', payload: { target: 'hoop' } },
    )
    // The target is the middle of both hoopings, 950, 500, and not that of the first one: a square
    // of 200 then starts at 850, 400.
    expect(centred.shapes[0].points).toEqual(square(200, 850, 400))
  })

  it('is resized about its middle, wherever most of its points are, picture included', () => {
    const resized = designAfter(
      {
        shapes: [dot('a', 0), dot('b', 10), dot('c', 10)],
        guideImage: { ...place, x: 5, y: 1, width: 10, height: 20 },
      },
      { type: 'ResizeDesign', payload: { scaleFactor: 2 } },
    )
    // The box runs from 0 to 10, so the middle is 5 and not the mean of the points. Doubled about
    // it, 0 becomes -5 and 10 becomes 15.
    expect(resized.shapes.map(({ points }) => points[0].x)).toEqual([-5, 15, 15])
    // The picture's x lies on the middle and stays 5, while y is 1 away from it and becomes 2.
    expect(resized.guideImage).toMatchObject({ x: 5, y: 2, width: 20, height: 40 })
  })

  it('comes back to its own frame when it is sewn in one hoop again', () => {
    const split = designAfter(design, { type: 'SetMultiHoop', payload: { layout } })
    const whole: Command = { type: 'SetMultiHoop', payload: { layout: null } }
    // The layout brings no previousFrame of its own, so the hoop in use at the split is
    // remembered.
    expect(split.multiHoop?.previousFrame).toEqual(design.hoopSize)
    expect(designAfter(split, whole)).toMatchObject({ hoopSize: design.hoopSize })
    expect(designAfter(split, whole)).not.toHaveProperty('multiHoop')
    // A hoop chosen while the design is split replaces the remembered frame, so that one comes
    // back and not the 300 by 200 of the start.
    expect(designAfter(split, smaller(true), whole).hoopSize).toEqual({ width: 100, height: 100 })
  })
})

describe('the sewing order', () => {
  const shapes = ['a', 'b', 'c'].map((id) => sampleShape({ id }))
  const order = (doc: DesignDocument) => doc.shapes.map(({ id }) => id).join('')

  // An order counts only if it names every object exactly once. The others are too short, repeat
  // an id in place of another, name a strange one, or hold all three and one too many.
  it.each([
    [['c', 'a', 'b'], 'cab'],
    [['a', 'b'], 'abc'],
    [['a', 'b', 'b'], 'abc'],
    [['a', 'b', 'd'], 'abc'],
    [['a', 'b', 'c', 'a'], 'abc'],
  ])('told as %j is %s', (told, expected) => {
    const ends = { a: { entryPointIndex: 2, exitPointIndex: null } }
    expect(order(designAfter({ shapes }, { type: 'ReorderShapes', payload: { order: told } }))).toBe(expected)
    const path = designAfter({ shapes }, { type: 'ApplySewPath', payload: { order: told, ends } })
    expect(order(path)).toBe(expected)
    // A refused order takes its ends along: autoEnds shows up only in the row whose order was
    // applied.
    expect(path.shapes.some(({ autoEnds }) => autoEnds)).toBe(expected !== 'abc')
  })

  it('comes with ends that fit their objects, and with branches', () => {
    const { shapes: planned } = designAfter(
      { shapes },
      {
        type: 'ApplySewPath',
        payload: {
          order: ['a', 'b', 'c'],
          ends: {
            a: { entryPointIndex: 2, exitPointIndex: null },
            b: { entryPointIndex: 1, exitPointIndex: 4 },
          },
          branches: [{ groupId: 'g', shapeIds: ['b', 'c', 'gone'] }],
        },
      },
    )
    expect(planned[0]).toMatchObject({ entryPointIndex: 2, autoEnds: true })
    expect(planned[0]).not.toHaveProperty('exitPointIndex')
    expect(planned[1]).not.toHaveProperty('entryPointIndex')
    expect(planned.map(({ groupId, branch }) => [groupId, branch])).toEqual([
      [undefined, undefined],
      ['g', true],
      ['g', true],
    ])
  })
})
