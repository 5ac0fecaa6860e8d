import { type ChildProcess, spawn } from 'node:child_process'
import { mkdtempSync, readdirSync, renameSync, rmSync, writeFileSync } from 'node:fs'
import os from 'node:os'
import path from 'node:path'
import { afterEach, beforeEach, expect, it } from 'vitest'
import { emptyDocument } from '../../shared/document/design-document'
import { sampleShape } from '../../shared/document/design-fixtures'
import { Autosaver, type AutosaverOptions } from './autosaver'
import { removeCopy } from './recovery-files'
import { findOrphans, HEARTBEAT_STALE_MS } from './recovery-orphans'

let folder: string
beforeEach(() => {
  folder = mkdtempSync(path.join(os.tmpdir(), 'orphans-'))
})
afterEach(() => rmSync(folder, { recursive: true }))

async function writeCopy(options: Partial<AutosaverOptions> = {}) {
  const design = {
    isDirty: () => true,
    getState: () => ({ ...emptyDocument(), name: 'Rose', shapes: [sampleShape()] }),
    filePath: () => '/designs/rose.qndl',
    name: () => 'Rose',
  }
  const copy = new Autosaver({ folder, key: 'tab-1', design, ...options })
  await copy.writeNow()
  return copy
}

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
  const { qndlPath } = await writeCopy({ pid: other.pid, run: 'other' })
  await writeCopy()
  expect(await findOrphans(folder)).toEqual([])
  const later = Date.now() + HEARTBEAT_STALE_MS + 1
  expect(await findOrphans(folder, { now: later })).toHaveLength(1)
  await kill(other)
  const [orphan] = await findOrphans(folder)
  expect(orphan).toMatchObject({ qndlPath, meta: { name: 'Rose' } })
  await removeCopy(orphan)
  expect([await findOrphans(folder), readdirSync(folder).length]).toEqual([[], 2])
})

it('finds and keeps what an earlier run with the same process id left', async () => {
  const { qndlPath } = await writeCopy({ run: 'earlier' })
  await writeCopy()
  expect(await findOrphans(folder)).toMatchObject([{ qndlPath }])
})

it.each([
  ['not yet written', (metaPath: string) => rmSync(metaPath)],
  ['cut short', (metaPath: string) => writeFileSync(metaPath, '{"pid": 1')],
  [
    'not written, nor the copy renamed',
    (metaPath: string, qndlPath: string) => {
      rmSync(metaPath)
      renameSync(qndlPath, `${qndlPath}.tmp`)
    },
  ],
])('offers a copy whose record was %s', async (_, spoil) => {
  const { qndlPath, metaPath } = await writeCopy({ run: 'earlier' })
  spoil(metaPath, qndlPath)
  expect(await findOrphans(folder)).toMatchObject([{ qndlPath, meta: { name: 'Rose', filePath: null } }])
})

it('clears away what can’t be read, but never what may be in use', async () => {
  const other = await startProcess()
  const dead = `recovery-${process.pid}-earlier`
  const files = {
    [`${dead}-tab-1.qndl`]: 'Half a design',
    [`${dead}-tab-2.json`]: '{"pid": 2, "heartbeat": 0}',
    [`${dead}-tab-3.qndl.tmp`]: 'Half a design',
    [`recovery-${other.pid}-other-tab-1.qndl.tmp`]: 'The first copy of a design',
    'notes.json': '{"pid": 3, "heartbeat": 0}',
  }
  for (const [name, text] of Object.entries(files)) writeFileSync(path.join(folder, name), text)
  expect(await findOrphans(folder)).toEqual([])
  expect(readdirSync(folder).sort()).toEqual(Object.keys(files).slice(3).sort())
  expect(await findOrphans(path.join(folder, 'none'))).toEqual([])
  await kill(other)
})
