import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import type { StitchNews } from '../../bridge/stitches'
import { emptyDocument } from '../../shared/document/design-document'
import { sampleShape, square } from '../../shared/document/design-fixtures'
import type { Shape } from '../../shared/document/shape'
import type { SewnRecord } from '../../shared/stitches/sewn-record'
import { isSidecarRunning } from '../engine'
import { fakeEngine } from '../engine/engine-fixtures'
import { designTabs } from '../tabs/open-designs'
import { activateTab, openInNewTab } from '../tabs/tab-operations'
import { openTestWindow } from '../window-fixtures'
import { stitchStore } from './stitch-store'

vi.mock('../folders')
vi.mock('../compute')
vi.mock('../engine', async (original) => ({
  ...(await original<object>()),
  callSidecar: vi.fn(),
  isSidecarRunning: vi.fn(),
  engineStitchSlots: () => 1,
  startSidecar: vi.fn(),
}))

interface Request {
  shape: SewnRecord
  answer(needlePoints?: number): Promise<void>
  fail(): Promise<void>
}

/** What the engine was asked and has not answered. */
const asked: Request[] = []
/** Objects are told apart by where they lie. */
const askedIds = () => asked.map(({ shape }) => String.fromCharCode(shape.points[0].x / 100)).join('')
async function answerAll() {
  while (asked.length) await asked[0].answer()
}

/** What the window holds: the number of needle points of each object, or why there are none. */
let held: Record<string, number | string>
let page: ReturnType<typeof openTestWindow>['page']
const told = vi.fn()

function hear(news: readonly StitchNews[]) {
  for (const one of news) {
    if ('stitches' in one) held[one.shapeId] = one.stitches.length / 2
    else if ('error' in one) held[one.shapeId] = one.error
    else if ('isAwaited' in one) held[one.shapeId] = 'awaited'
    else delete held[one.shapeId]
  }
}

beforeEach(() => {
  vi.useFakeTimers()
  stitchStore.clear()
  vi.mocked(isSidecarRunning).mockReturnValue(true)
  fakeEngine({
    generateStitches: ({ shape }) =>
      new Promise((resolve, reject) => {
        const settled = async (settle: () => void) => {
          asked.splice(asked.indexOf(request), 1)
          settle()
          await vi.advanceTimersByTimeAsync(50)
        }
        const request: Request = {
          shape,
          answer: (count = 2) =>
            settled(() => resolve({ stitches: Array.from({ length: count }, (_, x) => ({ x, y: 0 })) })),
          fail: () => settled(() => reject(new Error('RPC error 1: Too thin.'))),
        }
        asked.push(request)
      }),
  })
  held = {}
  page = openTestWindow().page
  page.wishForStitches({ selected: [], all: false })
  page.onStitches((tabId, _revision, news) => {
    told(tabId)
    hear(news)
  })
  page.readStitches()
})
afterEach(async () => {
  await answerAll()
  vi.useRealTimers()
})

/** Objects in a row, none over another. */
const block = (id: string, more: Partial<Shape> = {}) =>
  sampleShape({ id, points: square(10, id.charCodeAt(0) * 100), ...more })
const show = (...shapes: Shape[]) => designTabs.active.bus.loadDocument({ ...emptyDocument(), shapes })
const wish = (all: boolean, ...selected: string[]) => page.wishForStitches({ selected, all })

it('has the selected objects sewn first, and the others once the design rests', async () => {
  show(block('a'), block('b', { closed: false }), block('c'))
  wish(false, 'c')
  vi.advanceTimersByTime(299)
  expect(askedIds()).toBe('')
  vi.advanceTimersByTime(1)
  expect(askedIds()).toBe('c')
  vi.advanceTimersByTime(300)
  expect(askedIds()).toBe('ca')
  expect(held).toEqual({ a: 'awaited', c: 'awaited' })
  await answerAll()
  expect(held).toEqual({ a: 2, c: 2 })
})

it('has everything sewn at once where stitches are shown, a few objects at a time', async () => {
  wish(true)
  show(...[...'abcdef'].map((id) => block(id)))
  expect(askedIds()).toBe('abcd')
  wish(true, 'f')
  await asked[1].answer()
  expect(askedIds()).toBe('acdf')
})

it('gives stitches back on undo, and keeps those that come too late', async () => {
  wish(true)
  show(block('a'))
  await asked[0].answer(3)
  show(block('a', { points: square(20, 9700) }))
  const [late] = asked
  show(block('a'))
  expect(held).toEqual({ a: 3 })
  await late.answer(7)
  expect(held).toEqual({ a: 3 })
  show()
  expect(held).toEqual({})
  show(block('a', { points: square(20, 9700) }))
  expect([held, asked]).toEqual([{ a: 7 }, []])
})

it('counts an object that can’t be sewn as settled, until it changes', async () => {
  wish(true)
  show(block('a'), block('b'))
  await asked[0].fail()
  await answerAll()
  expect(held).toEqual({ a: 'Too thin.', b: 2 })
  show(block('a'), block('b', { color: '#0000ff' }))
  expect(asked).toEqual([])
  show(block('a', { points: square(30, 9700) }), block('b'))
  expect([askedIds(), held.a]).toEqual(['a', 'awaited'])
})

it('asks nothing of an engine that has gone, and again once it has started anew', async () => {
  wish(true)
  show(...[...'abcdef'].map((id) => block(id)))
  vi.mocked(isSidecarRunning).mockReturnValue(false)
  while (asked.length) await asked[0].fail()
  show(...[...'abcdefg'].map((id) => block(id)))
  expect([asked.length, held.a]).toEqual([0, 'awaited'])
  vi.mocked(isSidecarRunning).mockReturnValue(true)
  await page.restartSidecar()
  expect(askedIds()).toBe('abcd')
  await answerAll()
  expect(Object.values(held)).toEqual([2, 2, 2, 2, 2, 2, 2])
})

it('sends what covers an object, and asks anew when that changes', async () => {
  wish(true)
  const under = block('a')
  const points = under.points.map(({ x, y }) => ({ x: x + 5, y }))
  const over = block('b', { type: 'curvedBlock', points, cornerNodes: [2] })
  show(under, over)
  expect(asked[0].shape.occluders).toMatchObject([{ type: 'curvedBlock', points, cornerNodes: [2] }])
  await answerAll()
  show(under, { ...over, cornerNodes: [1] })
  expect(asked).toHaveLength(2)
})

it('tells a design that comes to the front whole unless it was there just before, and never sews it again', async () => {
  wish(true)
  show(block('a'))
  await asked[0].answer(5)
  const first = designTabs.activeId
  openInNewTab('newDesign')
  held = {}
  show(block('b'))
  await answerAll()
  expect([held, told.mock.lastCall]).toEqual([{ b: 2 }, [designTabs.activeId]])
  held = {}
  const second = designTabs.activeId
  activateTab(first)
  expect([held, asked, told.mock.lastCall]).toEqual([{}, [], [first]])
  openInNewTab('newDesign')
  activateTab(second)
  expect([held, asked, told.mock.lastCall]).toEqual([{ b: 2 }, [], [second]])
})

it('draws the stitches of a machine file in every view, and no thread where it is cut', async () => {
  const cuts = vi.fn()
  page.onStitches((_tab, _revision, [one]) => 'runBreaks' in one && cuts(one.runBreaks))
  show(block('a', { manualStitches: true, stitchBreaks: [{ index: 2, kind: 'trim' }] }))
  expect(askedIds()).toBe('a')
  await answerAll()
  expect(cuts).toHaveBeenCalledWith([2])
})

it('looks at many changed objects bit by bit, and loses none when the next change comes meanwhile', () => {
  const many = Array.from({ length: 250 }, (_, i) => sampleShape({ id: `${i}`, points: square(10, i * 20) }))
  const first = designTabs.activeId
  show(...many)
  expect(held).toEqual({})
  const moved = many.map((shape) => ({ ...shape, points: square(12, 9000) }))
  show(...moved.slice(1))
  // What is told of a design that is left is whole, too.
  openInNewTab('newDesign')
  expect(told.mock.lastCall).not.toEqual([first])
  expect(Object.keys(held)).toHaveLength(249)
  activateTab(first)
  show(...many.slice(0, 240))
  vi.advanceTimersByTime(5)
  expect(Object.keys(held)).toHaveLength(240)
})
