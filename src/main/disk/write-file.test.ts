/*
 * Checks writeWholeFile, its synchronous twin and settingsFile against the real file system. Each
 * test gets a fresh temporary folder, removed afterwards with its contents, so a test can compare
 * the whole listing to find leftovers of a write.
 */
import {
  mkdirSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
  rmSync,
  symlinkSync,
  writeFileSync,
} from 'node:fs'
import { tmpdir } from 'node:os'
import path from 'node:path'
import { afterEach, beforeEach, expect, it } from 'vitest'
import { writeWholeFile, writeWholeFileSync } from '../../node/write-file'
import { settingsFile } from './settings-file'

let folder: string
const at = (name: string) => path.join(folder, name)

beforeEach(() => {
  folder = mkdtempSync(path.join(tmpdir(), 'files-'))
})
afterEach(() => rmSync(folder, { recursive: true }))

it('leaves the last of several writes, and nothing beside it', async () => {
  const texts = ['a', 'b'.repeat(1_000_000), 'c']
  // The writes start together, and the long middle text could well finish after the short 'c'. The
  // one asked for last must win all the same.
  await Promise.all(texts.map((text) => writeWholeFile(at('rose.qndl'), text)))
  expect(readFileSync(at('rose.qndl'), 'utf8')).toBe('c')
  expect(readdirSync(folder)).toEqual(['rose.qndl'])
})

it('writes through a link and leaves the link', async () => {
  writeFileSync(at('real.qndl'), 'old')
  symlinkSync(at('real.qndl'), at('link.qndl'))
  await writeWholeFile(at('link.qndl'), 'new')
  expect(readFileSync(at('real.qndl'), 'utf8')).toBe('new')
  writeWholeFileSync(at('link.qndl'), 'newer')
  expect(readFileSync(at('real.qndl'), 'utf8')).toBe('newer')
})

it('reports a failure, removes what it began, and writes the next file', async () => {
  // A folder that isn't empty stands where the file should go, so no file can take its place.
  mkdirSync(at('taken/inside'), { recursive: true })
  await expect(writeWholeFile(at('taken'), 'text')).rejects.toThrow()
  expect(() => writeWholeFileSync(at('taken'), 'text')).toThrow()
  await expect(writeWholeFile(at('gone/rose.qndl'), 'text')).rejects.toThrow()
  expect(readdirSync(folder)).toEqual(['taken'])
  rmSync(at('taken'), { recursive: true })
  await writeWholeFile(at('taken'), 'text')
  expect(readFileSync(at('taken'), 'utf8')).toBe('text')
})

it('settings come back as they were saved, and as defaults from no file or a broken one', async () => {
  const sizes = settingsFile('sizes.json', (stored) => (Array.isArray(stored) ? stored : [100]))
  expect(await sizes.load(folder)).toEqual([100])
  // The folder 'first start' isn't there yet: save has to make it.
  await sizes.save(at('first start'), [80, 120])
  expect(await sizes.load(at('first start'))).toEqual([80, 120])
  // JSON that breaks off, so load must fall back to [100] and not reject.
  writeFileSync(at('sizes.json'), '[80,')
  expect(await sizes.load(folder)).toEqual([100])
})
