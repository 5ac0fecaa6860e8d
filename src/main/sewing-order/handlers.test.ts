/*
 * Sends requests for figures and sewing orders from a test window to designs in tabs, with
 * stitches from a fake engine. The tests fill the active tab with coloured squares, ask through
 * the window's page, and read ids, attributes and undo state off the design's bus. The stitch
 * store, the count of compute calls and the window are shared, so they are renewed before each
 * test.
 */
import { beforeEach, expect, it, vi } from 'vitest'
import { sampleShape, square } from '../../shared/document/design-fixtures'
import type { Point } from '../../shared/geometry/point'
import type { SewnRecord } from '../../shared/stitches/sewn-record'
import { compute } from '../compute'
import { fakeEngine } from '../engine/engine-fixtures'
import { stitchStore } from '../stitches/stitch-store'
import { designTabs } from '../tabs/open-designs'
import { openInNewTab, removeTabs } from '../tabs/tab-operations'
import { openTestWindow } from '../window-fixtures'

vi.mock('../folders')
vi.mock('../compute')
vi.mock('../engine', async (original) => ({ ...(await original<object>()), callSidecar: vi.fn() }))

let window: ReturnType<typeof openTestWindow>

/** Sews every object along its outline, or as it is told. */
const engineSews = (stitchesOf: (shape: SewnRecord) => readonly Point[] = ({ points }) => points) =>
  fakeEngine({ generateStitches: ({ shape }) => ({ stitches: stitchesOf(shape) }) })

beforeEach(() => {
  stitchStore.clear()
  // Clearing forgets the calls but keeps the implementation, so the test that counts them starts
  // at zero.
  vi.mocked(compute).mockClear()
  engineSews()
  window = openTestWindow()
})

/** Squares side by side, named by their colours. */
function fill(ids: string) {
  const { bus, id } = designTabs.active
  const shapes = ids.split(' ').map((id, column) =>
    sampleShape({
      id,
      color: id.startsWith('red') ? '#ff0000' : '#0000ff',
      points: square(100, column * 300),
    }),
  )
  bus.loadDocument({
    ...bus.getState(),
    shapes,
    threadChart: { chartId: 'quendleUniversal', autoMatch: false },
  })
  return {
    bus,
    id,
    order: () =>
      bus
        .getState()
        .shapes.map(({ id }) => id)
        .join(' '),
  }
}

it('plans once for all that the window asks after an edit', async () => {
  const { id } = fill('red1 red2')
  const { page } = window
  const [figures, runs, all] = await Promise.all([
    page.designFigures(id),
    page.connectorRuns(id),
    page.designFigures(id, ['red1', 'red2']),
  ])
  expect(figures).toMatchObject({ trims: 1 })
  expect(runs!.red1.after[0]).toBeInstanceOf(Float64Array)
  expect(all!.extents!.maxX).toBeGreaterThanOrEqual(400)
  expect(compute).toHaveBeenCalledTimes(1)
  // Naming both squares above covered the whole design and needed no plan of its own; red1 alone
  // does.
  await page.designFigures(id, ['red1'])
  expect(compute).toHaveBeenCalledTimes(2)
})

it('orders the design that it was asked to, in one step, wherever the user has gone', async () => {
  const { bus, id, order } = fill('red1 blue1 red2 blue2')
  const ordering = window.page.optimizeSewingOrder(undefined, id)
  openInNewTab('newDesign', { reusePristine: false })
  expect(await ordering).toEqual({ ok: true })
  // Either colour may come first, and the two of one colour in either order; only the grouping
  // counts.
  expect(order()).toMatch(/^(red. red. blue. blue.|blue. blue. red. red.)$/)
  bus.undo()
  expect(order()).toBe('red1 blue1 red2 blue2')
  expect(bus.canUndo()).toBe(false)

  removeTabs([designTabs.get(id)!])
  await expect(window.page.optimizeSewingOrder(undefined, id)).rejects.toThrow()
})

it('leaves a design alone that was taken back while its order was sought', async () => {
  const { bus, id } = fill('red1 blue1 red2')
  const full = bus.getState()
  bus.loadDocument({ ...full, shapes: [] })
  const before = bus.getState()
  bus.dispatch({ type: 'CreateShapesWithPoints', payload: { shapes: full.shapes } })
  expect(bus.getState().shapes).toHaveLength(3)
  const ordering = window.page.optimizeSewingOrder(undefined, id)
  // Comes before the ordering is awaited. An order sought for three objects of which none is left
  // ends well, but without a command.
  bus.takeBackTo(before)
  await ordering
  expect(bus.getState()).toBe(before)
  expect(bus.canUndo()).toBe(false)
})

it('sews a cap from its centre outward, and changes nothing when it does already', async () => {
  const { bus, id, order } = fill('red1 red2 red3')
  const wishes = { strategy: 'centreOut' } as const
  // From red1 red2 red3 to red2 red1 red3, places 0 and 1 hold another object and place 2 doesn't,
  // hence 2 moved. One colour throughout makes no change and one run.
  expect(await window.page.optimizeSewingOrder(wishes, id)).toEqual({
    ok: true,
    centreOut: { moved: 2, objects: 3, colourRuns: 1, colourChangesBefore: 0, colourChangesAfter: 0 },
  })
  expect(order()).toBe('red2 red1 red3')
  bus.undo()
  bus.redo()
  expect((await window.page.optimizeSewingOrder(wishes, id)).centreOut!.moved).toBe(0)
  // One undo is enough to reach the first order because the second request, with nothing to move,
  // recorded no step.
  bus.undo()
  expect(order()).toBe('red1 red2 red3')
})

it('keeps small satins only where they sew no worse', async () => {
  const sewTypes = async (stitchesOfSatin: Point[]) => {
    const { bus, id } = fill('red1 blue1')
    const [first] = bus.getState().shapes
    const without = first.sewAttributes
    const sewAttributes = { ...without, sewType: 'satin', density: 3 } as const
    bus.dispatch({ type: 'SetSewAttributes', payload: { shapeId: 'red1', sewAttributes } })
    // Both calls use the same ids with different satin stitches, so what was kept from the first
    // mustn't answer for the second.
    stitchStore.clear()
    engineSews((shape) => (shape.sewAttributes.sewType === 'satin' ? stitchesOfSatin : shape.points))
    await window.page.optimizeSewingOrder({ compactInserts: [{ shapeId: 'red1', without }] }, id)
    return bus.getState().shapes.find(({ id }) => id === 'red1')!.sewAttributes.sewType
  }
  // The large satin counts no worse than the outline, and a tie is enough to keep it; the tiny one
  // counts worse, which brings back the fill held in `without`.
  expect(await sewTypes(square(100))).toBe('satin')
  expect(await sewTypes(square(2))).toBe('fill')
})
