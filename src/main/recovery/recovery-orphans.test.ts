import { mkdtempSync, readdirSync, renameSync, rmSync, writeFileSync } from 'node:fs'
import os from 'node:os'
import path from 'node:path'
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { begunPath } from '../../node/begun-files'
import { emptyDocument } from '../../shared/document/design-document'
import { sampleShape } from '../../shared/document/design-fixtures'
import { Autosaver, type AutosaverOptions } from './autosaver'
import { removeCopy } from './recovery-files'
import { findOrphans } from './recovery-orphans'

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

it('finds what every other run left, whatever has its process number by now, and whatever the clock says', async () => {
  const runs = [
    { pid: process.pid, run: 'earlier' },
    // The parent lives.
    { pid: process.ppid, run: 'other' },
    { pid: 2 ** 30, run: 'dead' },
  ]
  vi.useFakeTimers({ toFake: ['Date'], now: new Date('2099-12-31') })
  const copies = await Promise.all(runs.map((run) => writeCopy(run)))
  vi.useRealTimers()
  await writeCopy()
  const orphans = await findOrphans(folder)
  expect(orphans.map(({ qndlPath }) => qndlPath).sort()).toEqual(
    copies.map(({ qndlPath }) => qndlPath).sort(),
  )
  expect(orphans[0]).toMatchObject({ meta: { name: 'Rose', filePath: '/designs/rose.qndl' } })
  for (const orphan of orphans) await removeCopy(orphan)
  expect([await findOrphans(folder), readdirSync(folder).length]).toEqual([[], 2])
})

it.each([
  ['not yet written', (metaPath: string) => rmSync(metaPath)],
  ['cut short', (metaPath: string) => writeFileSync(metaPath, '{"pid": 1')],
  [
    'not written, nor the copy renamed',
    (metaPath: string, qndlPath: string) => {
      rmSync(metaPath)
      renameSync(qndlPath, begunPath(path.dirname(qndlPath), path.basename(qndlPath)))
    },
  ],
  [
    'of no date',
    (metaPath: string) => writeFileSync(metaPath, '{"version":1,"pid":1,"savedAt":1e99,"name":""}'),
  ],
])('offers a copy whose record was %s', async (_, spoil) => {
  const { qndlPath, metaPath } = await writeCopy({ run: 'earlier' })
  spoil(metaPath, qndlPath)
  expect(await findOrphans(folder)).toMatchObject([{ qndlPath, meta: { name: 'Rose', filePath: null } }])
})

it('clears away what can’t be read, but nothing of this run or of somebody else', async () => {
  const dead = `recovery-${process.pid}-earlier`
  const own = path.basename((await writeCopy()).qndlPath)
  const files = [`${dead}-tab-1.qndl`, `${dead}-tab-2.json`, `.${dead}-tab-3.qndl.quendle-0123456789ab.tmp`]
  const kept = ['notes.json', `.${own}.quendle-0123456789ab.tmp`]
  for (const name of [...files, ...kept]) writeFileSync(path.join(folder, name), 'Half a design')
  expect(await findOrphans(folder)).toEqual([])
  expect(readdirSync(folder).sort()).toEqual([...kept, own, own.replace('qndl', 'json')].sort())
  expect(await findOrphans(path.join(folder, 'none'))).toEqual([])
})
