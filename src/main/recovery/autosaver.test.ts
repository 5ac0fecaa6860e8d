import { mkdtempSync, readdirSync, readFileSync, rmSync } from 'node:fs'
import os from 'node:os'
import path from 'node:path'
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { emptyDocument } from '../../shared/document/design-document'
import { sampleShape } from '../../shared/document/design-fixtures'
import { loadQndl } from '../design-file/design-file'
import { Autosaver, type AutosaverOptions } from './autosaver'

vi.mock('../compute')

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

/** Each copy is two files. What is still being written has a hidden name. */
const copies = () => readdirSync(folder).filter((name) => !name.startsWith('.')).length / 2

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

it('leaves none of a recovered design that is saved before its copy was written anew', async () => {
  const { autosaver: copy } = unsavedDesign()
  await copy.writeNow()
  const recovered = unsavedDesign({ key: 'tab-2', copy })
  recovered.design.isDirty = false
  recovered.autosaver.noteChange()
  await vi.waitFor(() => expect(copies()).toBe(0))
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
