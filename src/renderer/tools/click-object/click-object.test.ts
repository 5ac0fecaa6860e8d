/*
 * Checks what clicks on the artwork send to the document and tell the user. The bridge and the
 * picture's thread are fakes, so a test decides what the engine answers, while the queue of
 * clicks, the choice between adding, cutting and making, and the selection are the real code. Most
 * tests go through clicked, which waits until each click has told its outcome and then for what
 * was sent.
 */
import { beforeEach, expect, it, vi } from 'vitest'
import { emptyDocument } from '../../../shared/document/design-document'
import { sampleShape, square } from '../../../shared/document/design-fixtures'
import { defaultPuffAttributes } from '../../../shared/document/settings/puff-attributes'
import type { ClickedOutline, StrokeAnswer } from '../../../shared/tracing/traced/clicked-area'
import { openDesigns } from '../../document/open-designs'
import { getSelection, setSelection } from '../../document/selection'
import { armTool } from '../../tool-kit/armed-tool'
import { appBridge, refused, takeSent } from '../../tool-kit/fake-bridge'
import type { CanvasClick } from '../../tool-kit/pointer'
import { allSent, pointerAt } from '../tool-fixtures'
import { clickArtwork } from './click-artwork'
import { changeClickSettings, parseClickSettings } from './click-settings'
import { clickingArtwork } from './clicking'

const engine = { traceClickMask: vi.fn(), clickRegionBoolean: vi.fn(), clickStrokeColumns: vi.fn() }
vi.mock('../../bridge', () => import('../../tool-kit/fake-bridge'))
// Puts the engine's calls on the same fake bridge that the tested code imports. Their answers are
// set in beforeEach or by a test.
Object.assign(appBridge, engine)

const mask = { x: 0, y: 0, w: 1, h: 1, runs: [0, 1] }
// Vitest lifts this above the imports, so mask may only be read inside take, which runs later.
// Each take finds the same single pixel; a click beside the picture must therefore be caught
// before the thread is asked.
vi.mock('../backdrop/picture-thread', () => ({
  startPictureThread: () => ({
    size: Promise.resolve({ width: 100, height: 100 }),
    look: async () => null,
    take: async () => ({ key: 'area', mask, hex: '#c81e1e' }),
    end() {},
  }),
}))

const block = sampleShape({ id: 'block', entryPointIndex: 1 })
/**
 * The picture is 500 units wide from x on. With the 100 pixels that the fake thread reports, a
 * pixel covers 5 units.
 */
function show(x = 0, shapes = [block]) {
  const guideImage = { x, y: 0, width: 500, height: 500, opacity: 1, visible: true }
  openDesigns.setState({
    tabs: [],
    tabId: 'a',
    design: { ...emptyDocument(), shapes, sourceImage: 'data:image/png;base64,', guideImage },
  })
}

const outline = (x = 0): ClickedOutline => ({
  points: square(80, x),
  holes: [],
  cornerNodes: [0, 1, 2, 3],
  holeCornerNodes: [],
})

/** What the user is told of each click. */
async function clicked(...clicks: Partial<CanvasClick>[]): Promise<string[]> {
  const told: string[] = []
  for (const more of clicks)
    clickArtwork({ ...pointerAt(50, 50), isDouble: false, shapeId: null, ...more }, (text) => told.push(text))
  // Clicks take turns, so the outcomes arrive in the order of the clicks.
  await vi.waitFor(() => expect(told).toHaveLength(clicks.length))
  await allSent()
  return told
}

beforeEach(() => {
  // Drops what an earlier test has sent, so that each test counts only its own commands.
  takeSent()
  refused.clear()
  armTool('clickObject')
  changeClickSettings({ mode: 'area' })
  show()
  setSelection(['block'])
  engine.traceClickMask.mockResolvedValue({ ok: true, pieces: 1, ...outline() })
  // Two pieces by default: a change of the block also makes one new object.
  engine.clickRegionBoolean.mockResolvedValue({ ok: true, pieces: [outline(), outline(200)] })
})

it('changes a block and makes what falls off it in one step, or nothing at all', async () => {
  show(0, [{ ...block, puffAttributes: defaultPuffAttributes() }])
  // With both keys held, Alt is looked at first, so this is a cut. Of the two pieces one replaces
  // the block and the other is created, and the puff settings add a third command. Arrays must
  // match in length here, so a further command would fail the test.
  expect(await clicked({ alt: true, shift: true })).toEqual([expect.stringContaining('apart into 2 objects')])
  const { types, payload } = takeSent()
  expect([types, payload]).toMatchObject([
    ['CompositeEdit'],
    {
      commands: [
        { type: 'ReplaceShapeGeometry' },
        { type: 'CreateShapesWithPoints' },
        { type: 'SetPuffAttributes' },
      ],
    },
  ])
  expect(engine.clickRegionBoolean.mock.lastCall![0].op).toBe('subtract')

  // The cut before has also selected the new piece, so the block is selected alone again.
  setSelection(['block'])
  refused.add('CompositeEdit')
  expect(await clicked({ alt: true })).toEqual(['Not done: refused'])
  expect(getSelection()).toEqual(['block'])
})

it.each([
  ['two objects', ['block', 'other'], block],
  ['a letter', ['block'], { ...block, textGroupId: 'word' }],
  ['an unfinished object', ['block'], { ...block, closed: false }],
])('makes a new block beside %s, and cuts nothing', async (_, selection, shape) => {
  // The second shape is there in each case, but only the first case selects it too.
  show(0, [shape, sampleShape({ id: 'other' })])
  setSelection(selection)
  expect(await clicked({ shift: true }, { alt: true })).toEqual([
    expect.stringContaining('Made a block of 4 nodes'),
    expect.stringContaining('Ctrl+click a block to select it first'),
  ])
  // One edit for two clicks: the new block of Shift+click. Alt+click sent nothing.
  expect(takeSent().types).toEqual(['CompositeEdit'])
})

it('goes on after a click that failed, and tells a click beside the picture', async () => {
  // Rejects only once, so the second click gets the usual answer and shows that the queue goes on.
  engine.traceClickMask.mockRejectedValueOnce(new Error('The engine is gone'))
  // The picture ends at 500, so x = 900 has no place on it.
  expect(await clicked({}, {}, { point: { x: 900, y: 0 } })).toEqual([
    'Not done: The engine is gone',
    expect.stringContaining('Made a block'),
    'Click on the artwork.',
  ])
})

it('makes one object of a double click', async () => {
  // A double click arrives as two clicks, the second with isDouble set. That one must not make
  // another object.
  for (const isDouble of [false, true])
    clickingArtwork().click!({ ...pointerAt(50, 50), isDouble, shapeId: null })
  await vi.waitFor(() => expect(getSelection()).not.toEqual(['block']))
  await allSent()
  expect(takeSent().types).toEqual(['CompositeEdit'])
})

it('asks for strokes once, and anew when the picture was moved meanwhile', async () => {
  changeClickSettings({ mode: 'stroke' })
  // The second rail is reversed so that both run the same way along the column.
  const column = (x: number): StrokeAnswer => ({
    ok: true,
    columns: [{ railA: square(100, x).slice(0, 2), railB: square(100, x).slice(2).reverse() }],
    regions: [],
  })
  let answerLate = (_answer: StrokeAnswer) => {}
  // Holds the first answer back until answerLate is called; later calls are answered at once.
  engine.clickStrokeColumns.mockReturnValueOnce(new Promise((resolve) => (answerLate = resolve)))
  engine.clickStrokeColumns.mockResolvedValue(column(300))
  // Runs up to its first wait straight away, so the click has already noted the picture at 0 when
  // show moves it to 300.
  const first = clicked({})
  show(300)
  answerLate(column(0))
  await first
  // Both points lie 50 units into the moved picture. Shift+click then makes the whole figure.
  expect(await clicked({ point: { x: 350, y: 50 } }, { point: { x: 350, y: 50 }, shift: true })).toEqual([
    expect.stringContaining('Made a satin column'),
    'Made the figure: 1 satin column.',
  ])
  // Three clicks, but two questions: the third click uses the answer for the picture at 300 again.
  expect(engine.clickStrokeColumns.mock.calls.map(([{ placement }]) => placement.ox)).toEqual([0, 300])
})

it('reads its settings field by field', () => {
  const usual = { mode: 'area', tolerance: 20, thread: 'artwork' }
  // Nothing stored, a value that isn't an object and a number written as text all give the usual
  // settings.
  expect([null, '7', '{"tolerance":"9"}'].map(parseClickSettings)).toEqual([usual, usual, usual])
  // A tolerance above the range is brought down to its end, 250 to 100, and the other fields are
  // kept.
  expect(parseClickSettings('{"mode":"stroke","tolerance":250,"thread":"strip"}')).toEqual({
    mode: 'stroke',
    tolerance: 100,
    thread: 'strip',
  })
})
