import { existsSync, mkdirSync, mkdtempSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import os from 'node:os'
import path from 'node:path'
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { moveToBin } from './move-to-bin'

let folder: string
beforeEach(() => {
  folder = mkdtempSync(path.join(os.tmpdir(), 'quendle-bin-'))
  vi.stubEnv('XDG_DATA_HOME', path.join(folder, 'data'))
})
afterEach(() => {
  vi.unstubAllEnvs()
  rmSync(folder, { recursive: true, force: true })
})

it.runIf(process.platform === 'linux')('keeps things of one name apart, each with its way back', async () => {
  const bin = path.join(folder, 'data', 'Trash')
  const file = path.join(folder, 'grüne rose.qndl')
  for (const content of ['first', 'second']) {
    writeFileSync(file, content)
    await moveToBin(file)
    expect(existsSync(file)).toBe(false)
  }
  mkdirSync(path.join(folder, 'full'))
  writeFileSync(path.join(folder, 'full', 'inside'), '')
  await moveToBin(path.join(folder, 'full'))
  writeFileSync(path.join(bin, 'files', 'stray'), 'left by another program')
  writeFileSync(path.join(folder, 'stray'), '')
  await moveToBin(path.join(folder, 'stray'))

  expect(readdirSync(path.join(bin, 'files')).sort()).toEqual([
    'full',
    'grüne rose.2.qndl',
    'grüne rose.qndl',
    'stray',
    'stray.2',
  ])
  expect(readFileSync(path.join(bin, 'files', 'grüne rose.2.qndl'), 'utf8')).toBe('second')
  expect(readFileSync(path.join(bin, 'info', 'grüne rose.2.qndl.trashinfo'), 'utf8')).toMatch(
    new RegExp(
      `^\\[Trash Info\\]\nPath=${folder}/gr%C3%BCne%20rose.qndl\nDeletionDate=\\d{4}-\\d\\d-\\d\\dT[\\d:]{8}\n$`,
    ),
  )
  await expect(moveToBin(file)).rejects.toThrow(/ENOENT/)
})
