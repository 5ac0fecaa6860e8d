import { beforeEach, expect, it, vi } from 'vitest'
import type { StitchFileView } from '../../bridge/machine-files'
import { square } from '../../shared/document/design-fixtures'
import { pointsBox } from '../../shared/geometry/box'
import { callSidecar } from '../engine'
import { doSave } from '../files/save'
import { designTabs } from '../tabs/open-designs'
import { openInNewTab, removeTabs } from '../tabs/tab-operations'
import { openTestWindow } from '../window-fixtures'
import { doOpenStitchFile } from './open-stitch-file'

vi.mock('../folders')
vi.mock('../engine', async (original) => ({ ...(await original<object>()), callSidecar: vi.fn() }))

const engine = vi.mocked(callSidecar)
let window: ReturnType<typeof openTestWindow>

beforeEach(() => {
  engine.mockReset()
  window = openTestWindow()
})

const facts = { stitchCount: 8, colorCount: 2, widthMm: 10, heightMm: 10 }
const raw = {
  color: '#ff0000',
  breaks: [],
  leadKind: 'trim',
  medianStitchMm: 0,
  sewKind: 'fill',
  stitchCount: 4,
}

it('shows a file in the middle of the hoop of the design that it was opened over', async () => {
  const views: [StitchFileView, string][] = []
  window.page.onStitchFileLoaded((view, tabId) => views.push([view, tabId]))
  const tab = designTabs.active
  engine.mockImplementation(async () => {
    openInNewTab('newDesign', { reusePristine: false })
    const blocks = [square(), square(100, 300)].map((stitches) => ({ color: '#ff0000', stitches }))
    return { fileName: 'rose.pes', ...facts, blocks }
  })
  await doOpenStitchFile('/rose.pes')
  await vi.waitFor(() => expect(views).toHaveLength(1))
  const [{ stitches, runs }, tabId] = views[0]
  expect(tabId).toBe(tab.id)
  expect([...stitches.subarray(0, 4)]).toEqual([300, 450, 400, 450])
  expect(runs.map(({ start, count }) => [start, count])).toEqual([
    [0, 4],
    [4, 4],
  ])
})

it('brings the stitches of a file into the design that they were asked for', async () => {
  const tab = designTabs.active
  engine.mockImplementation(async () => {
    openInNewTab('newDesign', { reusePristine: false })
    return { stitchCount: 4, objects: [{ ...raw, points: square(), bodyEnd: 4 }] }
  })
  expect(await window.page.editStitchFile('/rose.pes', tab.id)).toEqual({ ok: true })
  const [shape] = tab.bus.getState().shapes
  expect(shape).toMatchObject({ manualStitches: true, name: 'fill stitches 1 (4 st)' })
  expect(shape.stitchBodyEnd).toBeUndefined()
  expect(pointsBox(shape.points)).toEqual({ minX: 450, minY: 450, maxX: 550, maxY: 550 })
  expect(designTabs.active.bus.getState().shapes).toEqual([])
})

it('brings a file that is looked at into its design before that is written, once', async () => {
  const tab = designTabs.active
  engine.mockImplementation(async (method) =>
    method === 'readStitchFile'
      ? { fileName: 'rose.pes', ...facts, blocks: [] }
      : { stitchCount: 4, objects: [{ ...raw, points: square(), bodyEnd: 4 }] },
  )
  const closed = vi.fn()
  window.page.onStitchFileAdded(closed)
  await doOpenStitchFile('/rose.pes')
  // The user is at two saves at once, and at an export.
  await Promise.all([doSave(), doSave(), window.page.fileExport()])
  expect(tab.bus.getState().shapes).toHaveLength(1)
  expect(closed.mock.calls).toEqual([['/rose.pes', tab.id]])

  // Over a design with objects, the file may be a mere pattern.
  await doOpenStitchFile('/rose.pes')
  window.press.mockReturnValueOnce(1)
  await doSave()
  await doSave()
  expect(window.shown.map(({ message }) => message)).toEqual([
    'rose.pes lies over this design, but is not a part of it yet.',
  ])
  expect(tab.bus.getState().shapes).toHaveLength(1)
})

it('rebuilds a design as objects that are sewn anew', async () => {
  const tab = designTabs.active
  const region = {
    kind: 'region',
    fitted: true,
    color: '#ff0000',
    points: square(),
    density: 4,
    angleDeg: -30,
  }
  engine.mockResolvedValue({
    ...facts,
    objects: [{ ...region, cornerNodes: [0], sewKind: 'satin', confidence: 'low', stitchCount: 8 }],
  })
  const answer = await window.page.rebuildStitchDesign('/rose.pes', tab.id)
  const [shape] = tab.bus.getState().shapes
  expect(answer).toMatchObject({ ok: true, shapeIds: [shape.id], report: { original: facts } })
  expect(shape).toMatchObject({ type: 'curvedBlock', cornersExplicit: true, cornerNodes: [0] })
  expect(shape.sewAttributes).toMatchObject({ sewType: 'fill', direction: 150 })
})

it('says why a file can’t be used, and changes nothing', async () => {
  const tab = designTabs.active
  engine.mockRejectedValueOnce(new Error('RPC error 1: This is no machine file.'))
  const refused = { ok: false, error: 'This is no machine file.' }
  expect(await window.page.editStitchFile('/x', tab.id)).toEqual(refused)
  engine.mockImplementation(async () => {
    removeTabs([tab])
    return { stitchCount: 4, objects: [{ ...raw, points: square(), bodyEnd: 4 }] }
  })
  expect(await window.page.editStitchFile('/x', tab.id)).toMatchObject({ ok: false })
})
