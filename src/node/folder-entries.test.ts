import { mkdirSync, mkdtempSync, rmSync, symlinkSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import path from 'node:path'
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { entriesIn } from './folder-entries'

const listing = vi.hoisted(() => ({ ofOneDrive: false }))

vi.mock('node:fs/promises', async (original) => {
  const files = await original<typeof import('node:fs/promises')>()
  const asLink = { isFile: () => false, isDirectory: () => false, isSymbolicLink: () => true }
  const readdir = async (folder: string) => {
    const entries = await files.readdir(folder, { withFileTypes: true })
    return listing.ofOneDrive ? entries.map((entry) => Object.assign(entry, asLink)) : entries
  }
  return { ...files, readdir }
})

let folder: string
beforeEach(() => {
  folder = mkdtempSync(path.join(tmpdir(), 'entries-'))
})
afterEach(() => rmSync(folder, { recursive: true }))

it.each([false, true])('tells files and folders from links, in OneDrive, too: %s', async (ofOneDrive) => {
  listing.ofOneDrive = ofOneDrive
  writeFileSync(path.join(folder, 'rose.pes'), 'rose')
  mkdirSync(path.join(folder, 'roses'))
  symlinkSync(path.join(folder, 'roses'), path.join(folder, 'way'), 'junction')
  const entries = await entriesIn((question) => question(), folder)
  const kinds = entries.map((entry) => [entry.name, entry.isFile(), entry.isDirectory()])
  expect(kinds.sort()).toEqual([
    ['rose.pes', true, false],
    ['roses', false, true],
    ['way', false, false],
  ])
})
