import { beforeEach, expect, it, vi } from 'vitest'
import type { StitchFileView } from '../../bridge/machine-files'
import { square } from '../../shared/document/design-fixtures'
import { pointsBox } from '../../shared/geometry/box'
import { callSidecar } from '../engine-client'
import { designTabs } from '../tabs/open-designs'
import { openInNewTab, removeTabs } from '../tabs/tab-operations'
import { openTestWindow } from '../window-fixtures'
import { doOpenStitchFile } from './open-stitch-file'

vi.mock('../folders')
vi.mock('../engine-client', async (original) => ({ ...(await original<object>()), callSidecar: vi.fn() }))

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
