import { existsSync, mkdirSync, mkdtempSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import os from 'node:os'
import path from 'node:path'
import { afterAll, beforeEach, expect, it, vi } from 'vitest'
import { square } from '../../shared/document/design-fixtures'
import { boxExpanded, boxRing, boxWidth, pointsBox } from '../../shared/geometry/box'
import type { ExportRequest, WrittenFile } from '../../shared/machine-files/written-file'
import { libraryFolders } from '../disk/library-folders'
import { callSidecar } from '../engine'
import { fakeEngine } from '../engine/engine-fixtures'
import { stitchStore } from '../stitches/stitch-store'
import { designTabs } from '../tabs/open-designs'
import { openInNewTab } from '../tabs/tab-operations'
import { draw, openTestWindow } from '../window-fixtures'
import { doExport } from './export-as'

vi.mock('../folders')
vi.mock('../compute', async () => {
  const { computeFunctions } = await import('../compute/compute-functions')
  return {
    compute: async (name: keyof typeof computeFunctions, ...values: never[]) =>
      (computeFunctions[name] as (...values: never[]) => unknown)(...values),
  }
})
vi.mock('../engine', async (original) => ({
  ...(await original<object>()),
  callSidecar: vi.fn(),
  isSidecarRunning: () => true,
}))

const root = mkdtempSync(path.join(os.tmpdir(), 'export-'))
afterAll(() => rmSync(root, { recursive: true }))

/** What the engine can’t sew: a triangle. */
const THIN = square().slice(1)

let window: ReturnType<typeof openTestWindow>
let folder: string
let unwritable: string[]
let exported: ExportRequest[]
/** How far borders reach beyond their outlines. */
let reach: number

/** An engine that sews the outline of every object but the thin ones, and writes what it got. */
beforeEach(() => {
  stitchStore.clear()
  window = openTestWindow()
  folder = mkdtempSync(path.join(root, 'out-'))
  unwritable = []
  exported = []
  reach = 0
  vi.mocked(callSidecar).mockReset()
  fakeEngine({
    generateStitches({ shape }) {
      if (shape.points.length === 3) throw new Error('RPC error 1: This object is too thin.')
      const border = boxRing(boxExpanded(pointsBox(shape.points)!, reach))
      return { stitches: shape.points, ...(reach && { border_stitches: border }) }
    },
    exportDesign({ file_paths, ...request }) {
      exported.push(request)
      if (!file_paths) return written(request.file_path!)
      const files = file_paths.map((file) => {
        try {
          return written(file)
        } catch {
          return { error: { code: 2, message: 'The disk is full.' } }
        }
      })
      return { files }
    },
  })
})

function written(file: string): WrittenFile {
  if (unwritable.includes(path.extname(file))) throw new Error('RPC error 2: The disk is full.')
  writeFileSync(file, 'stitches')
  const warnings = /\.vip$|_2in/.test(file) ? ['Other colours.'] : undefined
  return { stitch_count: 1200, color_count: 1, warnings }
}

const listed = () => readdirSync(folder).sort()

it('exports the design that was in front, and says what is missing from the file', async () => {
  const file = path.join(folder, 'rose.pes')
  const { desktop, shown } = window
  draw(designTabs.active)
  draw(designTabs.active, { id: 'shape-2', points: THIN })
  desktop.chooseSavePath.mockResolvedValueOnce(file)
  await doExport()
  expect(exported).toMatchObject([{ file_path: file, origin: { x: 500, y: 500 } }])
  expect(exported[0].stitch_blocks).toHaveLength(1)
  expect(shown).toMatchObject([
    {
      kind: 'warning',
      title: 'Exported With Objects Missing',
      message: 'Design exported, but 1 object could not be stitched and is missing from the file.',
      detail: expect.stringContaining(`1,200 stitches\n1 colour\n${file}`),
    },
  ])
})

it('says that what the canvas hides is sewn, too', async () => {
  draw(designTabs.active)
  const { page, desktop, shown } = window
  const stop = page.onEditsWanted((id) => page.editsHandedIn(id, [], { [designTabs.active.id]: 1 }))
  desktop.chooseSavePath.mockResolvedValueOnce(path.join(folder, 'rose.pes'))
  await doExport()
  stop()
  expect(shown).toMatchObject([{ detail: expect.stringContaining('One object is hidden') }])
})

it.each([
  ['rose.pes', false],
  ['rose.dst', true],
  ['rose.u07', true],
])('says where a machine for %s has to be told to wait: %s', async (name, isTold) => {
  const { active } = designTabs
  for (const id of ['line', 'motif']) draw(active, { id })
  active.bus.dispatch({ type: 'SetHalt', payload: { shapeIds: ['line'], haltAfter: 'layFabric' } })
  window.desktop.chooseSavePath.mockResolvedValueOnce(path.join(folder, name))
  await doExport()
  const { detail } = window.shown.at(-1) as { detail: string }
  expect([detail.includes('Before step 2'), detail.includes('set a stop there')]).toEqual([true, isTold])
})

it.each([
  ['a design without objects', 'rose.pes', null, 'Export Failed', /add something that sews/],
  ['objects that can’t be sewn', 'rose.pes', THIN, 'Export Failed', /^This object is too thin\.$/],
  ['a file that can’t be written', 'rose.dst', square(), 'Export Failed', /^The disk is full\.$/],
  ['a format with surprises', 'rose.vip', square(), 'Export Successful', /Other colours\./],
])('tells of %s', async (_, name, points, title, detail) => {
  unwritable = ['.dst']
  if (points) draw(designTabs.active, { points })
  window.desktop.chooseSavePath.mockResolvedValueOnce(path.join(folder, name))
  await doExport()
  expect(window.shown).toMatchObject([{ title, detail: expect.stringMatching(detail) }])
})

it('writes no file of a design outside its hoop before the user knows', async () => {
  const file = path.join(folder, 'rose.pes')
  draw(designTabs.active, { points: square(100, 950) })
  window.desktop.chooseSavePath.mockResolvedValue(file)
  window.press.mockReturnValueOnce(1)
  await doExport()
  expect(listed()).toEqual([])
  expect(designTabs.active.exportStem).toBe('design')
  expect(window.shown).toMatchObject([
    { title: 'Export As', detail: expect.stringMatching(/^One object extends outside the hoop/) },
  ])
  await doExport()
  expect(listed()).toEqual(['rose.pes'])
  expect(designTabs.active.exportStem).toBe('rose')
})

it('takes no design outside its hoop into the library before the user knows', async () => {
  const { designsFolder } = await libraryFolders()
  draw(designTabs.active, { points: square(100, 950) })
  window.press.mockReturnValueOnce(1)
  expect(await window.page.userLibraryExportDesign('rose', 'pes')).toMatchObject({ ok: false })
  expect(existsSync(path.join(designsFolder, 'rose.pes'))).toBe(false)
  expect(await window.page.userLibraryExportDesign('rose', 'pes')).toMatchObject({ ok: true })
})

it('leaves no half-drawn object out of a file before the user knows', async () => {
  draw(designTabs.active)
  const half = { id: 'half', type: 'straightBlock', color: '#ff0000', points: square(), closed: false }
  designTabs.active.bus.dispatch({ type: 'CreateShapeWithPoints', payload: half })
  window.desktop.chooseSavePath.mockResolvedValue(path.join(folder, 'rose.pes'))
  window.press.mockReturnValueOnce(1)
  await doExport()
  expect(listed()).toEqual([])
  expect(window.shown).toMatchObject([{ title: 'Export As', detail: expect.stringContaining('not closed') }])
})

it('stops nobody for a few thin satins, and tells of them with the sizes of a set', async () => {
  const { desktop, page, shown } = window
  const strokes = (from: number, to: number) => {
    for (let i = from; i < to; i++) {
      const [railA, railB] = [0, 4].map((x) => [300, 400].map((y) => ({ x: 100 + 30 * i + x, y })))
      const payload = { id: `stroke-${i}`, color: '#ff0000', railA, railB }
      designTabs.active.bus.dispatch({ type: 'CreateSatinColumn', payload })
    }
  }
  desktop.chooseSavePath.mockResolvedValue(path.join(folder, 'rose.pes'))
  strokes(0, 3)
  await doExport()
  expect(shown).toMatchObject([{ title: 'Export Successful' }])
  const { files } = await page.exportSet({ outputFolder: folder, baseName: 'rose', sizesMm: [10] })
  expect(files[0].warnings).toEqual(['3 satin columns too narrow to hold thread'])
  // So many are a text.
  strokes(3, 10)
  await doExport()
  expect(shown[1]).toMatchObject({ title: 'Export As', detail: expect.stringContaining('too narrow') })
})

it('writes several formats and a sheet, each beside what is there', async () => {
  draw(designTabs.active)
  writeFileSync(path.join(folder, 'rose.pes'), 'mine')
  const wanted = { outputFolder: folder, baseName: 'rose', formats: ['qndl', 'pes', 'dst'] as const }
  const answer = await window.page.exportDesignMulti(wanted)
  expect(answer.ok).toBe(true)
  expect(answer.files.map(({ path: file = '' }) => path.basename(file))).toEqual([
    'rose.qndl',
    'rose_2.pes',
    'rose.dst',
    'rose.md',
  ])
  expect(readFileSync(path.join(folder, 'rose.pes'), 'utf8')).toBe('mine')
  expect(readFileSync(path.join(folder, 'rose.md'), 'utf8')).toMatch(/^# rose\n/)
})

it('gives a design that has no file the one that is exported with it', async () => {
  const tab = designTabs.active
  const exportIt = () =>
    window.page.exportDesignMulti({ outputFolder: folder, baseName: 'rose', formats: ['qndl'] })
  draw(tab)
  await exportIt()
  expect([tab.filePath, tab.bus.isDirty()]).toEqual([path.join(folder, 'rose.qndl'), false])
  draw(tab, { id: 'later' })
  await exportIt()
  // The second file is a copy.
  expect([tab.filePath, tab.bus.isDirty()]).toEqual([path.join(folder, 'rose.qndl'), true])

  // Its name stays its own, also while there is no file.
  rmSync(path.join(folder, 'rose.qndl'))
  const other = openInNewTab('newDesign')
  draw(other)
  await exportIt()
  expect([other.filePath, other.bus.isDirty()]).toEqual([null, true])
})

it('counts as failed when nothing was written that was asked for', async () => {
  draw(designTabs.active)
  unwritable = ['.pes']
  const wanted = { outputFolder: folder, baseName: '..\\rose', formats: ['pes'] as const }
  const answer = await window.page.exportDesignMulti(wanted)
  expect(answer).toMatchObject({ ok: false, files: [{ error: 'The disk is full.' }] })
  expect(listed()).toEqual([])
})

it('asks the engine nothing for a copy of the design alone', async () => {
  draw(designTabs.active, { points: THIN })
  const wanted = { outputFolder: folder, baseName: '', formats: ['qndl'] as const }
  expect(await window.page.exportDesignMulti(wanted)).toMatchObject({ ok: true, skipped: [] })
  expect(listed()).toEqual(['design.qndl'])
  expect(callSidecar).not.toHaveBeenCalled()
})

it('writes a set of sizes, each stitched anew', async () => {
  draw(designTabs.active)
  mkdirSync(path.join(folder, 'rose_2in.pes'))
  const wanted = { outputFolder: folder, baseName: 'rose', sizesMm: [50.8, 50.801, 1500] }
  const { ok, files } = await window.page.exportSet(wanted)
  expect(ok).toBe(true)
  expect(files).toMatchObject([
    {
      sizeMm: 50.8,
      label: '2in',
      path: path.join(folder, 'rose_2in_2.pes'),
      scaleFactor: 5.08,
      warnings: ['Other colours.'],
    },
    { sizeMm: 1500, error: 'A size must be more than 0 and at most 1,000 mm.' },
  ])
  const [{ stitches }] = exported[0].stitch_blocks
  const xs = stitches.map(({ x }) => x)
  expect(Math.max(...xs) - Math.min(...xs)).toBeCloseTo(508)
})

it('counts the borders to the sizes of a set, which don’t grow with their outlines', async () => {
  reach = 15
  draw(designTabs.active)
  await window.page.exportSet({ outputFolder: folder, baseName: 'badge', sizesMm: [25, 60] })
  const widths = exported.map(({ stitch_blocks: [{ border_stitches }] }) =>
    boxWidth(pointsBox(border_stitches)!),
  )
  expect(widths.map((width) => Math.round(width / 5) * 5)).toEqual([250, 600])
})

it('tells at which sizes of a set the thread would lie too thick', async () => {
  const rows = Array.from({ length: 800 }, (_, i) => ({ x: (i % 2) * 40 + (i >> 6) * 40, y: (i % 64) * 8 }))
  draw(designTabs.active, { points: rows })
  const { files } = await window.page.exportSet({ outputFolder: folder, baseName: 'rose', sizesMm: [55, 10] })
  expect(files.map(({ warnings }) => warnings)).toEqual([
    undefined,
    [expect.stringContaining('stitches per mm²')],
  ])
})

it('leaves each size of a set where the design is in its hoop, as long as it fits there', async () => {
  const nodes = [10, 20, 30].map((x) => ({ x: 650 + x, y: 450 }))
  const [corner, ...others] = square(100, 650, 450)
  draw(designTabs.active, { points: [corner, ...nodes, ...others] })
  await window.page.exportSet({ outputFolder: folder, baseName: 'rose', sizesMm: [40, 70] })
  const edges = exported.map(({ stitch_blocks, origin }) => {
    const xs = stitch_blocks[0].stitches.map(({ x }) => x - origin!.x)
    const ys = stitch_blocks[0].stitches.map(({ y }) => y - origin!.y)
    return [xs, ys].flatMap((all) => [Math.min(...all), Math.max(...all)]).map(Math.round)
  })
  expect(edges).toEqual([
    [0, 400, -200, 200],
    [-350, 350, -350, 350],
  ])
})

it('has only those objects sewn for a file that changed since the last look', async () => {
  const { page } = window
  const { bus, id } = designTabs.active
  /** How many objects the engine has sewn, and how often it has written files. */
  const asked = () =>
    ['generateStitches', 'exportDesign'].map(
      (method) => vi.mocked(callSidecar).mock.calls.filter(([name]) => name === method).length,
    )
  const formats = ['pes', 'dst'] as const
  const exportIt = () => page.exportDesignMulti({ outputFolder: folder, baseName: 'rose', formats })
  for (const x of [0, 500, 1000]) draw(designTabs.active, { id: `at ${x}`, points: square(100, x) })

  page.onStitches(() => {})
  page.wishForStitches({ selected: [], all: true })
  page.readStitches()
  await page.connectorRuns(id)
  expect(asked()).toEqual([3, 0])
  await exportIt()
  expect(asked()).toEqual([3, 1])

  bus.dispatch({ type: 'TranslateShapes', payload: { shapeIds: ['at 500'], dx: 10, dy: 0 } })
  bus.dispatch({ type: 'SetShapeColor', payload: { shapeId: 'at 0', color: '#00ff00' } })
  await exportIt()
  expect(asked()).toEqual([4, 2])
  bus.undo()
  bus.undo()
  await exportIt()
  expect(asked()).toEqual([4, 3])
})

it('keeps the sizes of sets in order, and never an empty list', async () => {
  const { page } = window
  const typed = [101.6, '76.2', -5, 0, 1200, 101.6] as number[]
  expect(await page.setExportSetConfig({ sizesMm: typed })).toEqual({ sizesMm: [76.2, 101.6] })
  expect((await page.setExportSetConfig({ sizesMm: [] })).sizesMm.length).toBeGreaterThan(1)
})
