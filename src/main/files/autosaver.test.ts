import { type ChildProcess, spawn } from 'node:child_process'
import { existsSync, mkdtempSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import os from 'node:os'
import path from 'node:path'
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { emptyDocument } from '../../shared/document/design-document'
import { sampleShape } from '../../shared/document/design-fixtures'
import { Autosaver, type AutosaverOptions, findOrphans, HEARTBEAT_STALE_MS, removeOrphan } from './autosaver'
import { loadQndl } from './design-file'

let folder: string
beforeEach(() => {
  folder = mkdtempSync(path.join(os.tmpdir(), 'autosave-'))
})
afterEach(() => rmSync(folder, { recursive: true }))

function unsavedDesign(options: Partial<AutosaverOptions> = {}) {
  const design = { isDirty: true, shapes: [sampleShape()] }
  const autosaver = new Autosaver({
    folder,
    key: 'tab-1',
    delayMs: 1,
    design: {
      isDirty: () => design.isDirty,
      getState: () => ({ ...emptyDocument(), shapes: design.shapes }),
      filePath: () => '/designs/rose.qndl',
      name: () => 'Rose',
    },
    ...options,
  })
  return { design, autosaver }
}

const copies = () => readdirSync(folder).length / 2

it('keeps a copy while there is something to lose', async () => {
  const { design, autosaver } = unsavedDesign()
  const other = unsavedDesign({ key: 'tab-2' }).autosaver
  autosaver.noteChange()
  other.noteChange()
  await vi.waitFor(() => expect(copies()).toBe(2))
  expect((await loadQndl(autosaver.qndlPath)).design.shapes).toEqual(design.shapes)
  expect(JSON.parse(readFileSync(autosaver.metaPath, 'utf8'))).toMatchObject({
    version: 1,
    pid: process.pid,
    filePath: '/designs/rose.qndl',
    name: 'Rose',
  })
  design.isDirty = false
  autosaver.noteChange()
  await vi.waitFor(() => expect(copies()).toBe(1))
  other.clearSync()
  expect(copies()).toBe(0)
})

it('leaves no copy of a design that was saved or closed while it was being written', async () => {
  const saved = unsavedDesign()
  const writing = saved.autosaver.writeNow()
  await new Promise(setImmediate)
  saved.design.isDirty = false
  await writing
  const closed = unsavedDesign({ key: 'tab-2' }).autosaver
  void closed.writeNow()
  await closed.dispose()
  closed.noteChange()
  expect(await closed.writeNow()).toBe(true)
  expect(copies()).toBe(0)
})

it('says when a copy could not be written, and keeps the one before', async () => {
  const onError = vi.fn()
  const { design, autosaver } = unsavedDesign({ onError })
  expect(await autosaver.writeNow()).toBe(true)
  design.shapes = null as never
  expect(await autosaver.writeNow()).toBe(false)
  expect(onError).toHaveBeenCalledTimes(1)
  expect((await loadQndl(autosaver.qndlPath)).design.shapes).toHaveLength(1)
})

const startProcess = async () => {
  const process_ = spawn(process.execPath, ['-e', 'setInterval(() => {}, 1000)'])
  await new Promise((resolve) => process_.once('spawn', resolve))
  return process_
}
const kill = (process_: ChildProcess) =>
  new Promise((resolve) => {
    process_.once('exit', resolve)
    process_.kill('SIGKILL')
  })

it('finds what a killed process left, and leaves alone what belongs to a living one', async () => {
  const other = await startProcess()
  const { autosaver } = unsavedDesign({ pid: other.pid, run: 'other' })
  await autosaver.writeNow()
  await unsavedDesign().autosaver.writeNow()
  expect(await findOrphans(folder)).toEqual([])
  const later = Date.now() + HEARTBEAT_STALE_MS + 1
  expect(await findOrphans(folder, { now: later })).toHaveLength(1)
  await kill(other)
  const [orphan] = await findOrphans(folder)
  expect(orphan).toMatchObject({ qndlPath: autosaver.qndlPath, meta: { name: 'Rose' } })
  await removeOrphan(orphan)
  expect([await findOrphans(folder), copies()]).toEqual([[], 1])
})

it('finds and keeps what an earlier run with the same process id left', async () => {
  const earlier = unsavedDesign({ run: 'earlier' }).autosaver
  await earlier.writeNow()
  await unsavedDesign().autosaver.writeNow()
  expect(await findOrphans(folder)).toMatchObject([{ qndlPath: earlier.qndlPath }])
})

it('passes over records that are broken or have lost their copy', async () => {
  writeFileSync(path.join(folder, 'recovery-1-tab-1.json'), '{"pid": 1')
  writeFileSync(path.join(folder, 'recovery-1-tab-1.qndl'), '')
  writeFileSync(path.join(folder, 'recovery-2-tab-1.json'), '{"pid": 2, "heartbeat": 0}')
  writeFileSync(path.join(folder, 'notes.json'), '{"pid": 3, "heartbeat": 0}')
  expect(await findOrphans(folder)).toEqual([])
  expect(existsSync(path.join(folder, 'recovery-2-tab-1.json'))).toBe(true)
  expect(await findOrphans(path.join(folder, 'none'))).toEqual([])
})
