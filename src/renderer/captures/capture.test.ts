import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { emptyDocument } from '../../shared/document/design-document'
import { sampleShape } from '../../shared/document/design-fixtures'
import type { Box } from '../../shared/geometry/box'
import { openDesigns } from '../document/open-designs'
import { getHiddenShapes, getSelection, setHiddenShapes, setSelection } from '../document/selection'
import { armPlayer, isPlayerArmed } from '../player/shown-sequence'
import { takeStitches } from '../stitches/stitch-cache'
import { provideCanvas } from '../view/canvas-handle'
import { shownObjects } from '../view/shown-objects'
import { getViewMode, setViewMode } from '../view/view-mode'
import { captureLooks } from './capture'

vi.mock('../bridge', () => ({ appBridge: { wishForStitches() {} } }))

const start = { scale: 3, x: 1, y: 2 }
let view = start
const canvas = {
  getView: () => view,
  setView: (next: typeof start) => {
    view = next
  },
  // Differs from `start`, so a view that isn't given back is noticed.
  fitToView: () => {
    view = { scale: 1, x: 0, y: 0 }
  },
  fitToPart() {},
  toPartPngDataUrl: ({ minX, minY, maxX, maxY }: Box) =>
    `${getViewMode()} from ${[minX, minY].map(Math.round)} to ${[maxX, maxY].map(Math.round)}`,
  toPngDataUrl: () =>
    `${getViewMode()} at ${view.scale}, ${getSelection().length} selected${isPlayerArmed() ? ', half sewn' : ''}`,
}

beforeEach(() => {
  vi.useFakeTimers()
  provideCanvas(canvas as never)
  const design = { ...emptyDocument(), shapes: [sampleShape({ id: 'a' }), sampleShape({ id: 'b' })] }
  openDesigns.setState({ tabs: [], tabId: 'tab', design })
  takeStitches('', 0, [])
  // Both objects are awaited, which holds up the stitch and realistic looks until a test delivers
  // something for each.
  takeStitches(
    'tab',
    0,
    design.shapes.map(({ id }) => ({ shapeId: id, isAwaited: true })),
  )
  setSelection(['a'])
  setViewMode('wireframe')
  view = start
  armPlayer(true)
})
afterEach(() => vi.useRealTimers())

const asUserHadIt = () => [getViewMode(), getSelection(), view]

it('waits for the stitches, but not for an object that can’t be sewn, and gives the canvas back', async () => {
  const captured = captureLooks([{ look: 'solid' }, { look: 'stitch' }], { timedOut: 'Too late.' })
  // The solid look needs no stitches and is done after its 350 ms; the stitch look then waits, far
  // below its limit of 120 seconds.
  await vi.advanceTimersByTimeAsync(5000)
  const none = new Float64Array(0)
  takeStitches('tab', 0, [{ shapeId: 'a', error: 'Too thin.' }])
  const sewn = { stitches: none, borderStitches: none, underlayCount: 0, geomKey: '' }
  takeStitches('tab', 0, [{ shapeId: 'b', ...sewn }])
  await vi.advanceTimersByTimeAsync(1000)
  expect(await captured).toEqual([
    { look: 'solid', picture: 'solid at 1, 0 selected' },
    { look: 'stitch', picture: 'stitch at 1, 0 selected' },
  ])
  expect(asUserHadIt()).toEqual(['wireframe', ['a'], start])
})

it('prints the design in its hoop and alone, in pictures as wide as is wanted', async () => {
  const captured = captureLooks(
    [
      { look: 'solid', paper: 'inHoop', ratio: 1.65 },
      { look: 'wireframe', paper: 'alone' },
    ],
    { timedOut: 'Too late.' },
  )
  // Two looks of 350 ms each fit in this second, as neither waits for stitches. The hoop's part is
  // 1120 high with its margins, so a ratio of 1.65 makes it 1848 wide, centred on 500: from -424
  // to 1424.
  await vi.advanceTimersByTimeAsync(1000)
  // The hoop has 1000 units a side, the objects 100.
  expect((await captured).map(({ picture }) => picture)).toEqual([
    'solid from -424,-60 to 1424,1060',
    'wireframe from -30,-30 to 130,130',
  ])
  expect(asUserHadIt()).toEqual(['wireframe', ['a'], start])
})

it('shows hidden objects, which are sewn, and hides them again', async () => {
  const hidden = new Set(['b'])
  setHiddenShapes(hidden)
  const shown = vi.spyOn(canvas, 'toPngDataUrl').mockImplementation(() => `${shownObjects().length} shown`)
  const captured = captureLooks([{ look: 'solid' }], { timedOut: 'Too late.' })
  await vi.advanceTimersByTimeAsync(1000)
  expect(await captured).toEqual([{ look: 'solid', picture: '2 shown' }])
  // The very same set has to come back, not just an equal one.
  expect(getHiddenShapes()).toBe(hidden)
  // beforeEach doesn't reset the hidden objects, so they would stay hidden in the next test.
  setHiddenShapes(new Set())
  shown.mockRestore()
})

it('gives the canvas back when the stitches don’t come', async () => {
  const captured = captureLooks([{ look: 'realistic' }], { timedOut: 'Too late.' })
  // The expectation is attached before the clock moves; otherwise the promise would reject with
  // nobody handling it.
  const refused = expect(captured).rejects.toThrow('Too late.')
  // As long as the limit in capture.ts: with a longer limit there, the promise would still be
  // pending and the next line would hang.
  await vi.advanceTimersByTimeAsync(120_000)
  await refused
  expect(asUserHadIt()).toEqual(['wireframe', ['a'], start])
})
