/*
 * Tests how viewed machine files and rebuild checks follow tabs, edits and hoop changes, with the
 * app bridge replaced by mocks. The tests play the main side by hand: they call the listeners that
 * followStitchFiles registered and decide when a bridge promise resolves. Design changes are made
 * by writing to the openDesigns store. The last test covers the pure summary functions.
 */
import { beforeEach, expect, it, vi } from 'vitest'
import type { StitchFileView } from '../../bridge/machine-files'
import type { Command } from '../../shared/document/commands'
import { emptyDocument } from '../../shared/document/design-document'
import { sampleShape } from '../../shared/document/design-fixtures'
import { openDesigns } from '../document/open-designs'
import { editorNotice } from '../notices/notices'
import { type CanvasHandle, provideCanvas } from '../view/canvas-handle'
import { canvasView, fitToView } from '../view/canvas-view'
import {
  checks,
  discardRebuild,
  editStitches,
  followStitchFiles,
  rebuildDesign,
  viewed,
} from '../view/viewed-file'
import { rebuildSummary, rebuiltKinds } from './rebuild-summary'

/**
 * Vitest lifts vi.mock above the imports, so the object that its factory returns has to be hoisted
 * as well.
 */
const bridge = vi.hoisted(() => ({
  dispatch: vi.fn(async (_command: Command, _tabId: string) => ({ ok: true })),
  rebuildStitchDesign: vi.fn(),
  editStitchFile: vi.fn(),
  onStitchFileLoaded: vi.fn(),
  onStitchFileAdded: vi.fn(),
  onStitchFileBack: vi.fn(),
  onStitchFileMoved: vi.fn(),
  stitchFileClosed: vi.fn(),
  undo: vi.fn(),
}))
vi.mock('../bridge', () => ({ appBridge: bridge }))

/**
 * Stitches are x and y in turn: this file runs from 100, 100 to 900, 700.
 */
const view = {
  fileName: 'rose.pes',
  filePath: '/rose.pes',
  stitches: Float64Array.of(100, 100, 900, 700),
  origin: { x: 500, y: 500 },
} as StitchFileView
/**
 * Replaces the design in front, which stands for a tab switch as well as for an edit of the
 * shapes.
 */
const show = (tabId: string, ...ids: string[]) =>
  openDesigns.setState({
    tabs: ['a', 'b'].map((id) => ({ id, title: id, filePath: null, exportStem: id, dirty: false })),
    tabId,
    design: { ...emptyDocument(), shapes: ids.map((id) => sampleShape({ id })) },
  })

// Listeners are registered anew for each test, so lastCall picks the newest one. Calling it opens
// the file in tab a.
beforeEach(() => {
  show('a', 'mine')
  followStitchFiles()
  bridge.onStitchFileLoaded.mock.lastCall![0](view, 'a')
})

it('keeps the check of a rebuilt design with that design, and takes out only what the rebuild brought', async () => {
  let answer = (_answer: unknown) => {}
  bridge.rebuildStitchDesign.mockReturnValue(
    new Promise((resolve) => {
      // Holding back the answer leaves the rebuild running while the next steps happen.
      answer = resolve
    }),
  )
  const rebuilt = rebuildDesign()
  // A conversion is already under way, so this must not reach the bridge.
  await editStitches()
  expect(bridge.editStitchFile).not.toHaveBeenCalled()
  show('b')
  // The answer arrives with tab b in front, but the check belongs to tab a, where the rebuild
  // began.
  answer({ ok: true, report: { objects: [] }, shapeIds: ['rebuild-2-0', 'rebuild-2-1'] })
  await rebuilt
  expect(checks.get()).toBeNull()
  // One of the objects is gone by then, and another rebuild was kept before.
  show('a', 'mine', 'rebuild-1-0', 'rebuild-2-0')
  // Only rebuild-2-0 is deleted: rebuild-2-1 is already gone, and neither mine nor rebuild-1-0 is
  // among the ids of this check.
  await discardRebuild(checks.get()!)
  expect(bridge.dispatch.mock.lastCall![0].payload).toMatchObject({
    commands: [
      { type: 'DeleteShape', payload: { shapeId: 'rebuild-2-0' } },
      { type: 'SetOverlapSettings', payload: { settings: { autoRemoveOverlap: true } } },
    ],
  })
  expect(checks.get()).toBeNull()
})

it('undoes a rebuild after which nothing was changed', async () => {
  bridge.rebuildStitchDesign.mockResolvedValue({ ok: true, report: { objects: [] }, shapeIds: [] })
  bridge.dispatch.mockClear()
  await rebuildDesign()
  await discardRebuild(checks.get()!)
  // With the design untouched since the rebuild, a single undo takes it back and no delete
  // commands are sent.
  expect([bridge.undo.mock.calls.length, bridge.dispatch.mock.calls.length]).toEqual([1, 0])
  expect(checks.get()).toBeNull()
})

it('ends the check of a rebuild that was undone, and still shows its file', async () => {
  const shapeIds = ['rebuild-1-0', 'rebuild-1-1']
  bridge.rebuildStitchDesign.mockResolvedValue({ ok: true, report: { objects: [] }, shapeIds })
  show('a', 'mine', ...shapeIds)
  await rebuildDesign()
  // One rebuilt shape is enough to keep the check alive; it ends when the last is gone.
  show('a', 'mine', shapeIds[1])
  expect(checks.get()).not.toBeNull()
  show('a', 'mine')
  expect([checks.get(), viewed.get()?.view]).toEqual([null, view])
})

it('ends the check of a rebuild when another file is opened, which stays', async () => {
  const load = bridge.onStitchFileLoaded.mock.lastCall![0]
  // The id names a shape that is in the design, so the check can't end for want of shapes and only
  // the newly loaded file ends it.
  bridge.rebuildStitchDesign.mockResolvedValue({ ok: true, report: { objects: [] }, shapeIds: ['mine'] })
  await rebuildDesign()
  expect(checks.get()).not.toBeNull()
  load({ ...view, filePath: '/oak.pes' }, 'a')
  expect([checks.get(), viewed.get()?.view.filePath]).toEqual([null, '/oak.pes'])
})

it('closes the file whose stitches came in, and says why others did not', async () => {
  bridge.editStitchFile.mockResolvedValueOnce({ ok: false, error: 'Damaged.' })
  await editStitches()
  expect(editorNotice.getState().notice).toMatchObject({ text: 'Damaged.', kind: 'error' })
  // A failed edit leaves the file in view, with its question answered.
  expect(viewed.get()).toMatchObject({ view, isAsked: false })
  let answer = (_answer: unknown) => {}
  bridge.editStitchFile.mockReturnValueOnce(
    new Promise((resolve) => {
      answer = resolve
    }),
  )
  const edited = editStitches()
  show('b')
  // Tab b now views the same file, which shows that the late answer closes it in tab a alone.
  viewed.set({ view, isAsked: false })
  answer({ ok: true })
  await edited
  expect([viewed.get('a'), viewed.get('b')?.view]).toEqual([null, view])
})

it('shows a file whole that is larger than the hoop', () => {
  const load = bridge.onStitchFileLoaded.mock.lastCall![0]
  const stop = provideCanvas({ fitToView } as CanvasHandle)
  canvasView.setSize({ width: 1000, height: 1000 })
  const { transform } = canvasView
  load(view, 'a')
  // This file fits the hoop, so loading it leaves the view as it was.
  expect(canvasView.transform).toEqual(transform)
  // Here the stitches span -800 to 1800 in height, and the view has to widen past both ends.
  load({ ...view, stitches: Float64Array.of(-300, -800, 1300, 1800) }, 'a')
  expect(canvasView.visible.minY).toBeLessThan(-800)
  expect(canvasView.visible.maxY).toBeGreaterThan(1800)
  stop()
})

it('keeps a file at its place when the design gets another hoop, and in the middle of one that it reaches out of', () => {
  const stitchesIn = (width: number, height: number) => {
    openDesigns.setState({ design: { ...openDesigns.getState().design, hoopSize: { width, height } } })
    return [...viewed.get()!.view.stitches]
  }
  // The file's origin moves to the middle of the hoop: 500, 500 becomes 1800, 1000, so every
  // stitch shifts by 1300, 500.
  expect(stitchesIn(360, 200)).toEqual([1400, 600, 2200, 1200])
  // With the origin at 500, 350 the stitches would start at y -50, outside the hoop. The file's
  // box is centred instead, which leaves 50 above and below.
  expect(stitchesIn(100, 70)).toEqual([100, 50, 900, 650])
})

it('sums up what a rebuilt design has become', () => {
  const shapes = [
    sampleShape({ id: 'a' }),
    sampleShape({ id: 'b', color: '#FF0000' }),
    sampleShape({ id: 'c' }),
  ]
  // Shape c is left out because its id isn't asked for, and the colours of a and b count as one
  // since case is ignored.
  expect(rebuildSummary(shapes, ['a', 'b'])).toEqual({
    objects: 2,
    colours: 1,
    widthMm: 10,
    heightMm: 10,
  })
  const kinds = ['line', 'region', 'line'].map((kind) => ({ kind }) as never)
  expect(rebuiltKinds(kinds, ({ kind }) => kind)).toEqual([
    ['line', 2],
    ['region', 1],
  ])
})
