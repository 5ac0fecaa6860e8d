import { spawnSync } from 'node:child_process'
import { chownSync, existsSync, mkdirSync, mkdtempSync, readdirSync, rmSync, writeFileSync } from 'node:fs'
import os from 'node:os'
import path from 'node:path'
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { removeStagedFiles, stageFile } from './staged-files'

let temporary: string
beforeEach(() => {
  temporary = mkdtempSync(path.join(os.tmpdir(), 'quendle-staged-'))
  for (const name of ['TMPDIR', 'TEMP', 'TMP']) vi.stubEnv(name, temporary)
})
afterEach(() => {
  vi.unstubAllEnvs()
  rmSync(temporary, { recursive: true, force: true })
})

it('takes away what a killed application left, and nothing of one that runs', async () => {
  const { pid: ended } = spawnSync(process.execPath, ['--version'])
  const folders = [`quendle-work-${ended}-a`, `quendle-work-${process.ppid}-b`, `other-${ended}-c`]
  const isAdministrator = process.getuid?.() === 0
  if (isAdministrator) folders.push(`quendle-work-${ended}-d`)
  const [left, ...others] = folders.map((name) => path.join(temporary, name))
  for (const folder of [left, ...others]) {
    mkdirSync(folder)
    writeFileSync(path.join(folder, 'photo.png'), '')
  }
  // It is another user's.
  if (isAdministrator) chownSync(others[2], 65534, 65534)
  const file = await stageFile(Buffer.from('stitches'), '.dst')
  await vi.waitFor(() => expect(existsSync(left)).toBe(false), { timeout: 5000 })
  expect([file, ...others].every(existsSync)).toBe(true)
  await removeStagedFiles()
  expect(readdirSync(temporary)).toHaveLength(others.length)
})
