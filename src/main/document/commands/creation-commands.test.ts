/*
 * Sends commands that create, import, copy and place objects through a real bus, and compares the
 * shapes, texts and records that come out. Each design is built by `designAfter`, which loads the
 * given fields into a new bus and throws when a command is refused, so a refusal fails the test by
 * itself. No state passes from one test to the next, and the sample designs they share are only
 * read. Many checks compare lists of ids, because the place of an object among the shapes is part
 * of the result.
 */
import { describe, expect, it } from 'vitest'
import type { Command, CommandPayload } from '../../../shared/document/commands'
import { sampleShape, sampleText, square } from '../../../shared/document/design-fixtures'
import { shapeTransformed } from '../../../shared/document/edits/moved'
import { defaultPuffAttributes } from '../../../shared/document/settings/puff-attributes'
import type { Shape } from '../../../shared/document/shape'
import {
  type Transform,
  transformMove,
  transformRotation,
  transformScale,
} from '../../../shared/geometry/transform'
import { designAfter, namedFields } from './command-fixtures'

const at = (x: number, y = 0) => ({ x, y })
/**
 * The two points after the square make room for a node 5, while 9 stays beyond the end. The first
 * case below relies on both.
 */
const outline = { id: 'new', color: '#ff0000', points: [...square(), at(-9, 50), at(-9, 20)], closed: true }

const created = (command: Command): Shape => designAfter({}, command).shapes[0]

describe('a new object', () => {
  type Outline = Partial<CommandPayload<'CreateShapeWithPoints'>>

  // Each row gives the fields to lay over the outline and the fields to expect. Where the corner
  // set is explicit, two holes without corner lists get two empty ones, so that there is one list
  // for each hole.
  it.each<[string, Outline, Partial<Shape>]>([
    ['keeps the corners it has', { cornerNodes: [5, 1, 9] }, { cornerNodes: [5, 1] }],
    ['stores no empty list', { cornerNodes: [], holes: [] }, { cornerNodes: undefined, holes: undefined }],
    [
      'has corner lists for each hole when they are its whole corner set',
      { type: 'curvedBlock', cornersExplicit: true, holes: [square(9), square(8)] },
      { cornersExplicit: true, holeCornerNodes: [[], []] },
    ],
    [
      'that is a straight line has no corners to tell',
      { type: 'runningPattern', cornersExplicit: true },
      { cornersExplicit: undefined },
    ],
    [
      'that is a curved line has',
      { type: 'runningPattern', curved: true, cornersExplicit: true },
      { cornersExplicit: true, holeCornerNodes: undefined },
    ],
    [
      'that is a line takes no direction lines',
      { type: 'feedPattern', directionLines: [{ a: at(0), b: at(1) }], punchBlock: true },
      { directionLines: undefined, punchBlock: undefined },
    ],
  ])('%s', (_, fields, expected) => {
    const payload = { ...outline, type: 'straightBlock' as const, ...fields }
    // The shape has many more fields than a row names, so only the named ones are compared. An
    // undefined in a row is a real demand: the field must hold no value.
    expect(namedFields(created({ type: 'CreateShapeWithPoints', payload }), expected)).toEqual(expected)
  })
})

it('lays fabric before what lies on it, not before what reaches beyond its edge', () => {
  // The ground is 500 wide from -200, so it reaches beyond the patch and has to stay first. The
  // first letter begins at -15, outside the patch's edge, but belongs to the same word as the
  // second; both have to come after the fabric.
  const ground = sampleShape({ id: 'ground', points: square(500, -200, -200) })
  const letters = [-15, 20].map((x) =>
    sampleShape({ id: `letter${x}`, points: square(30, x, 20), textGroupId: 'word' }),
  )
  const frame = sampleShape({ id: 'frame', points: square(100) })
  const order = (shapes: Shape[], command: Command) =>
    designAfter({ shapes }, command).shapes.map(({ id }) => id)
  const laid = (id: string) => ['ground', id, 'letter-15', 'letter20']
  const payload = { id: 'patch', color: '#ff0000', points: square(100) }
  expect(order([ground, ...letters], { type: 'CreateApplique', payload })).toEqual(laid('patch'))
  // Here the fabric isn't new: the frame is last in the design and has to move up to the place
  // where a created patch goes in, right after the ground.
  const switched = { shapeId: 'frame', appliqueAttributes: { enabled: true } }
  expect(order([ground, ...letters, frame], { type: 'SetAppliqueAttributes', payload: switched })).toEqual(
    laid('frame'),
  )
})

describe('a satin column from its rails', () => {
  const railA = [at(0), at(50), at(100)]
  const railB = [at(0, 10), at(50, 10), at(100, 10)]

  // Pairing is asked for in all three rows. A second rail that runs the other way is turned round
  // and still pairs, while one with two points against three can't pair station by station and
  // keeps its order.
  it.each([
    ['placed station by station', railB, true],
    ['placed there and back', railB.toReversed(), true],
    ['of other lengths', railB.slice(1), false],
  ])('%s', (_, side, paired) => {
    const column = created({
      type: 'CreateSatinColumn',
      payload: { id: 'c', railA, railB: side, color: '#000000', railsPaired: true },
    })
    const expected = paired ? railB : side
    // The outline goes along rail A and back along rail B: 0, 50, 100 at y 0, then 100, 50, 0 at y
    // 10. The split of 3 is the index at which rail B begins.
    expect(column.points).toEqual([...railA, ...expected.toReversed()])
    expect(column.railSplit).toBe(3)
    expect([column.railsPaired, column.corners?.style]).toEqual(
      paired ? [true, 'auto'] : [undefined, undefined],
    )
  })
})

// The densities fit one divided by the stitch length, held between 0.2 and 20: 2 mm gives 0.5,
// while 0.04 mm would give 25 and 10 mm would give 0.1.
it.each([
  [0.04, 20],
  [10, 0.2],
  [2, 0.5],
])('shows raw stitches of %f mm with a density of %f', (medianStitchMm, density) => {
  const points = [0, 1, 2, 3, 4].map((x) => at(x))
  const block = { id: 'b', color: '#000000', points, breaks: [], bodyEnd: 5, medianStitchMm }
  const shape = created({ type: 'ImportStitchBlocks', payload: { blocks: [block] } })
  expect(shape).toMatchObject({ manualStitches: true, closed: true, sewAttributes: { density } })
  // The block has no breaks, its body ends at 5, which is the number of its points, and it has no
  // name. There is nothing to tell, so the keys themselves have to be absent, which is stricter
  // than being undefined.
  for (const field of ['stitchBreaks', 'stitchBodyEnd', 'name']) expect(shape).not.toHaveProperty(field)
})

it('raw stitches remember where their thread ran on uncut, and take that along', () => {
  const blocks = (['trim', 'continue', 'trim'] as const).map((leadKind, i) => ({
    id: `${i}`,
    color: '#000000',
    points: [at(i * 10), at(i * 10 + 5)],
    leadKind,
  }))
  const design = designAfter({}, { type: 'ImportStitchBlocks', payload: { blocks } })
  // Only the middle block continues from the one before. That gives the first shape a `to` at 10,
  // where the next one starts, and the second a `from` at 5, where the first one ended. The third
  // begins after a trim and has neither.
  expect(design.shapes.map(({ uncutThread }) => uncutThread)).toEqual([
    { to: at(10) },
    { from: at(5) },
    undefined,
  ])
  const copied = designAfter(design, {
    type: 'DuplicateShapes',
    payload: { shapeIds: ['1'], newIds: ['copy'], dx: 100, dy: 0 },
  })
  // The copy is moved by 100, and the remembered point moves with it, from 5 to 105.
  expect(copied.shapes.at(-1)!.uncutThread).toEqual({ from: at(105) })
})

describe('pasting and duplicating', () => {
  const shapes = [
    sampleShape({ id: 'a', groupId: 'pair' }),
    sampleShape({ id: 'b', textGroupId: 'text-1', glyphIndex: 0 }),
    sampleShape({ id: 'c', textGroupId: 'text-1', glyphIndex: 1 }),
  ]
  const design = { shapes, textObjects: [sampleText()] }
  // The ids are listed backwards on purpose: newIds pair with shapeIds by index, but the copies
  // are expected in the order of the design, a2, b2, c2.
  const duplicate = (maps: Partial<CommandPayload<'DuplicateShapes'>>) =>
    designAfter(design, {
      type: 'DuplicateShapes',
      payload: { shapeIds: ['c', 'b', 'a'], newIds: ['c2', 'b2', 'a2'], dx: 20, dy: 0, ...maps },
    })
  // The first three shapes are the originals, so only the copies are left to compare.
  const links = (added: readonly Shape[]) =>
    added.slice(3).map(({ id, groupId, textGroupId, glyphIndex }) => [id, groupId, textGroupId, glyphIndex])

  // The shape `a` is in the design already, and the second `d` repeats an id from the same paste,
  // so the first `d` wins and stays red. The pasted text must not replace or join the one that is
  // there.
  it('skips what is there already', () => {
    const pasted = designAfter(design, {
      type: 'PasteShapes',
      payload: {
        shapes: [
          sampleShape({ id: 'a' }),
          sampleShape({ id: 'd' }),
          sampleShape({ id: 'd', color: '#00ff00' }),
        ],
        textObjects: [sampleText({ text: 'Other' })],
      },
    })
    expect(pasted.shapes.map(({ id, color }) => id + color)).toEqual([
      'a#ff0000',
      'b#ff0000',
      'c#ff0000',
      'd#ff0000',
    ])
    expect(pasted.textObjects).toEqual(design.textObjects)
  })

  it('copies words whole, or their letters as one group', () => {
    // With a new text id the letters stay lettering: they keep their glyph indexes, and the text
    // object is copied and moved by the same 20.
    const word = duplicate({ newTextIds: { 'text-1': 'text-2' }, newGroupIds: { pair: 'pair-2' } })
    expect(links(word.shapes)).toEqual([
      ['a2', 'pair-2', undefined, undefined],
      ['b2', undefined, 'text-2', 0],
      ['c2', undefined, 'text-2', 1],
    ])
    expect(word.textObjects[1]).toEqual({ ...sampleText(), id: 'text-2', position: at(20) })

    // The text has a new group id but no new text id, so its letters become plain objects of one
    // group and no text object is added. The group `pair` isn't in the map, so `a2` belongs to
    // none.
    const letters = duplicate({ newGroupIds: { 'text-1': 'letters' } })
    expect(links(letters.shapes)).toEqual([
      ['a2', undefined, undefined, undefined],
      ['b2', 'letters', undefined, undefined],
      ['c2', 'letters', undefined, undefined],
    ])
    expect(letters.textObjects).toHaveLength(1)

    // Retagged letters keep their glyph index under the new tag. Index 1 is `b2`, as `a2` comes
    // first.
    const shadow = duplicate({ retagTextGroupIds: { 'text-1': 'shadow' } })
    expect(links(shadow.shapes)[1]).toEqual(['b2', undefined, 'shadow', 0])
  })
})

// A copied group gets a monogram record only when all its objects are copied. In the last row an
// empty retag map is enough to make the copy a shadow, which gets no record although it is whole.
it.each([
  ['whole is one that can be opened again', ['a', 'b'], {}, ['mono', 'copy']],
  ['in part is none', ['a'], {}, ['mono']],
  ['as a shadow is none', ['a', 'b'], { retagTextGroupIds: {} }, ['mono']],
])('a monogram that is copied %s', (_, shapeIds, more, groups) => {
  const shapes = ['a', 'b'].map((id) => sampleShape({ id, groupId: 'mono' }))
  const { monograms } = designAfter(
    { shapes, monograms: [{ groupId: 'mono', settings: {} }] },
    {
      type: 'DuplicateShapes',
      payload: {
        shapeIds,
        newIds: shapeIds.map((id) => `${id}2`),
        dx: 9,
        dy: 9,
        newGroupIds: { mono: 'copy' },
        ...more,
      },
    },
  )
  expect(monograms?.map(({ groupId }) => groupId)).toEqual(groups)
})

describe('placed work that replaces earlier work', () => {
  const group = (id: string, groupId?: string, more: Partial<Shape> = {}) =>
    sampleShape({ id, groupId, ...more })

  it('sews where the old monogram did and leaves nothing of it, however often it is placed', () => {
    const place: Command = {
      type: 'PlaceMonogram',
      payload: {
        shapes: [group('new', 'mono-2', { textGroupId: 'word-2' })],
        textObjects: [sampleText({ id: 'word-2' })],
        record: { groupId: 'mono-2', settings: { initials: 'AB' } },
        replaces: 'mono-1',
      },
    }
    const once = designAfter(
      {
        shapes: [group('a'), group('old', 'mono-1', { textGroupId: 'word' }), group('z')],
        textObjects: [sampleText({ id: 'word' }), sampleText({ id: 'other' })],
        monograms: [{ groupId: 'mono-1', settings: {} }],
      },
      place,
    )
    // In the second round `mono-1` is gone and `new` is already in the design. The result has to
    // be the same, with neither the shape, the text nor the record doubled.
    for (const placed of [once, designAfter(once, place)]) {
      expect(placed.shapes.map(({ id }) => id)).toEqual(['a', 'new', 'z'])
      expect(placed.textObjects.map(({ id }) => id)).toEqual(['other', 'word-2'])
      expect(placed.monograms).toEqual([{ groupId: 'mono-2', settings: { initials: 'AB' } }])
    }
  })

  it('sews a monogram for the cloth and the foam that the one before it was set up for', () => {
    const letter = (id: string, groupId: string, more: Partial<Shape> = {}) =>
      group(id, groupId, { type: 'satinColumn', textGroupId: id, ...more })
    const { sewAttributes } = group('')
    const towel = { ...sewAttributes, density: 3.3, pullCompensation: 0.5 }
    const puffAttributes = defaultPuffAttributes()
    const placed = designAfter(
      {
        shapes: [
          group('frame', 'mono-1', { name: 'Frame', sewAttributes: { ...sewAttributes, density: 2 } }),
          letter('a', 'mono-1', { sewAttributes: towel, puffAttributes }),
          letter('b', 'mono-1', { sewAttributes: { ...towel, density: 4 }, puffAttributes }),
        ],
      },
      {
        type: 'PlaceMonogram',
        payload: {
          shapes: [
            group('ring', 'mono-2', { name: 'Frame' }),
            letter('c', 'mono-2'),
            group('leaf', 'mono-2'),
          ],
          textObjects: [],
          record: { groupId: 'mono-2', settings: {} },
          replaces: 'mono-1',
        },
      },
    )
    // The ring takes its density of 2 from the old part of the same name. The new letter takes
    // what the old letters agree on: the foam and the compensation of 0.5, but not the density,
    // which was 3.3 on one and 4 on the other. The leaf has no counterpart and keeps its own
    // settings.
    const [ring, c, leaf] = placed.shapes
    expect(ring.sewAttributes).toEqual({ ...sewAttributes, density: 2 })
    expect(c.puffAttributes).toEqual(puffAttributes)
    // One letter was sewn more densely than the other.
    expect(c.sewAttributes).toMatchObject({
      density: letter('', '').sewAttributes.density,
      pullCompensation: 0.5,
    })
    expect(leaf.sewAttributes).toEqual(sewAttributes)
  })

  it('keeps the order of a monogram, and what was set on its parts, when only its wording is new', () => {
    const letter = (id: string, groupId: string) => group(id, groupId, { textGroupId: id })
    const leaf = (id: string, groupId: string, x: number, more: Partial<Shape> = {}) =>
      group(id, groupId, { points: square(10).map((point) => ({ ...point, x: point.x + x })), ...more })
    // The old monogram is stored as b, letter, a, and the new one arrives as letter, a2, b2. `way`
    // moves, scales or turns the old one as a whole; `shift` displaces one new leaf alone, so that
    // the two layouts no longer agree.
    const placed = (way: Transform, rotationDeg?: number, shift = 0) => {
      const old = [
        leaf('b', 'mono-1', 50, { name: 'Last leaf', exitPointIndex: 2 }),
        letter('old', 'mono-1'),
        leaf('a', 'mono-1', 0, { color: '#0000ff' }),
      ]
      return designAfter(
        { shapes: old.map((shape) => ({ ...shapeTransformed(shape, way), rotationDeg })) },
        {
          type: 'PlaceMonogram',
          payload: {
            shapes: [letter('new', 'mono-2'), leaf('a2', 'mono-2', 0), leaf('b2', 'mono-2', 50 + shift)],
            textObjects: [],
            record: { groupId: 'mono-2', settings: {} },
            replaces: 'mono-1',
          },
        },
      ).shapes
    }
    for (const [way, turned] of [
      [transformMove(0, 0)],
      [transformScale(0.4, 0.4)],
      [transformRotation(30), 30],
    ] as const) {
      const { points } = leaf('', '', 50)
      // The old order wins, and so do the name and the exit point that were set on the last leaf.
      // The points are those of the new leaf, not the scaled or turned ones, and the blue of the
      // old `a` isn't carried over.
      expect(placed(way, turned)).toMatchObject([
        { id: 'b2', groupId: 'mono-2', name: 'Last leaf', exitPointIndex: 2, points },
        { id: 'new' },
        { id: 'a2', color: group('').color },
      ])
    }
    // With one leaf at 55 instead of 50 the parts don't match any more, so the new monogram keeps
    // the order in which it arrived.
    expect(placed(transformMove(0, 0), 0, 5).map(({ id }) => id)).toEqual(['new', 'a2', 'b2'])
  })

  it('puts every object of a photo stitch in its group, and sews none through foam', () => {
    const thread = { chart: 'brotherPec', code: '1', name: 'Prussian Blue', rgb: '#0e1f7c' }
    // Two long stitches between ties of 0.4 mm.
    const points = [0, 4, 0, 4, 34, 64, 68, 64, 68].map((x) => at(x))
    const sewAttributes = { ...sampleShape().sewAttributes, sewType: 'satin' } as const
    const raised = sampleShape({ id: 'raised', sewAttributes, puffAttributes: defaultPuffAttributes() })
    const placed = designAfter(
      { shapes: [raised] },
      {
        type: 'PlacePhotoStitch',
        payload: {
          blocks: [{ id: 'p-1', color: thread.rgb, points, medianStitchMm: 3, thread }],
          border: group('p-border'),
          record: {
            groupId: 'p',
            image: 'data:image/png;base64,',
            imageName: 'a.png',
            settings: {},
            chartId: 'brotherPec',
            fabric: 'cotton',
            excluded: [],
          },
        },
      },
    )
    // The raised object was in the design first, yet the photo stitch has to come before it. The
    // border was sent without a group and gets that of the record.
    expect(placed.shapes.map(({ id, groupId }) => [id, groupId])).toEqual([
      ['p-1', 'p'],
      ['p-border', 'p'],
      ['raised', undefined],
    ])
    // Of the eight steps, six are 4 units long and two are 30, so their median is 0.4 mm at ten
    // units to the millimetre. The 3 mm sent as medianStitchMm isn't what is stored here.
    expect(placed.shapes[0]).toMatchObject({ thread, manualStitches: true, importedStitchLenMm: 0.4 })
    expect(placed.photoStitches).toHaveLength(1)
  })
})
