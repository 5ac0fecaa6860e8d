import {
  chmodSync,
  chownSync,
  existsSync,
  fsyncSync,
  lchownSync,
  mkdirSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
  rmSync,
  statSync,
  symlinkSync,
  utimesSync,
  writeFileSync,
} from 'node:fs'
import { open, rename } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import path from 'node:path'
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { writeWholeFile, writeWholeFileSync } from './write-file'

vi.mock('node:fs', async (original) => {
  const files = await original<typeof import('node:fs')>()
  return { ...files, fsyncSync: vi.fn(files.fsyncSync) }
})
vi.mock('node:fs/promises', async (original) => {
  const files = await original<typeof import('node:fs/promises')>()
  return { ...files, rename: vi.fn(files.rename), open: vi.fn(files.open) }
})

let folder: string
const at = (name: string) => path.join(folder, name)
const read = (name: string) => readFileSync(at(name), 'utf8')

beforeEach(() => {
  folder = mkdtempSync(path.join(tmpdir(), 'files-'))
})
afterEach(() => rmSync(folder, { recursive: true }))

const isWindows = process.platform === 'win32'
const isRoot = process.getuid?.() === 0

it('leaves the last of several writes, and nothing beside it', async () => {
  const texts = ['a', 'b'.repeat(10_000_000), 'c']
  await Promise.all(texts.map((text) => writeWholeFile(at('rose.qndl'), text)))
  expect(read('rose.qndl')).toBe('c')
  await writeWholeFile(at('rose.qndl'), texts[1])
  expect(read('rose.qndl')).toBe(texts[1])
  expect(readdirSync(folder)).toEqual(['rose.qndl'])
})

// Windows lets only developers make links to files.
it.skipIf(isWindows)('writes through a link and leaves the link', async () => {
  writeFileSync(at('real.qndl'), 'old')
  symlinkSync('real.qndl', at('link.qndl'))
  await writeWholeFile(at('link.qndl'), 'new')
  expect(read('real.qndl')).toBe('new')
  writeWholeFileSync(at('link.qndl'), 'newer')
  expect(read('real.qndl')).toBe('newer')
})

it.runIf(isRoot).each([0, 12345])(
  'never writes where the link of another user leads, in a folder of %i',
  async (owner) => {
    chownSync(folder, owner, owner)
    writeFileSync(at('mine.txt'), 'precious')
    for (const name of ['rose.qndl', 'rose.qndl.tmp']) {
      symlinkSync('mine.txt', at(name))
      lchownSync(at(name), 12345, 12345)
    }
    await writeWholeFile(at('rose.qndl'), 'rose')
    expect([read('mine.txt'), read('rose.qndl'), read('rose.qndl.tmp')]).toEqual([
      'precious',
      'rose',
      'precious',
    ])
  },
)

it.skipIf(isWindows)('keeps the rights of a file that others share', async () => {
  writeFileSync(at('rose.pes'), 'old')
  chmodSync(at('rose.pes'), 0o664)
  if (isRoot) chownSync(at('rose.pes'), 12345, 23456)
  const { mode, uid, gid } = statSync(at('rose.pes'))
  await writeWholeFile(at('rose.pes'), 'new')
  expect(statSync(at('rose.pes'))).toMatchObject({ mode, uid, gid })
})

it('refuses a file that is write-protected, whoever asks', async () => {
  writeFileSync(at('rose.pes'), 'old')
  chmodSync(at('rose.pes'), 0o444)
  await expect(writeWholeFile(at('rose.pes'), 'new')).rejects.toMatchObject({
    code: expect.stringMatching(/EACCES|EPERM/),
  })
  expect([readdirSync(folder), read('rose.pes')]).toEqual([['rose.pes'], 'old'])
})

it('reports a failure, removes what it began, and writes the next file', async () => {
  mkdirSync(at('taken/inside'), { recursive: true })
  await expect(writeWholeFile(at('taken'), 'text')).rejects.toThrow()
  expect(() => writeWholeFileSync(at('taken'), 'text')).toThrow()
  await expect(writeWholeFile(at('gone/rose.qndl'), 'text')).rejects.toThrow()
  expect(readdirSync(folder)).toEqual(['taken'])
  rmSync(at('taken'), { recursive: true })
  await writeWholeFile(at('taken'), 'text')
  expect(read('taken')).toBe('text')
})

it('waits on Windows until a virus scanner lets the file go', async () => {
  const platform = vi.spyOn(process, 'platform', 'get').mockReturnValue('win32')
  const held = Object.assign(new Error('The file is open.'), { code: 'EBUSY' })
  vi.mocked(rename).mockRejectedValueOnce(held).mockRejectedValueOnce(held)
  await writeWholeFile(at('rose.pes'), 'rose')
  platform.mockRestore()
  expect(read('rose.pes')).toBe('rose')
})

it('says on Windows that another program uses the file, which the system calls forbidden', async () => {
  const platform = vi.spyOn(process, 'platform', 'get').mockReturnValue('win32')
  const forbidden = Object.assign(new Error('It may not be renamed.'), { code: 'EPERM' })
  const usual = vi.mocked(rename).getMockImplementation()!
  vi.mocked(rename).mockRejectedValue(forbidden)
  writeFileSync(at('rose.pes'), 'old')
  const [open, fresh] = await Promise.allSettled([
    writeWholeFile(at('rose.pes'), 'new'),
    writeWholeFile(at('oak.pes'), 'new'),
  ])
  vi.mocked(rename).mockImplementation(usual)
  platform.mockRestore()
  expect([open, fresh]).toMatchObject([{ reason: { code: 'EBUSY' } }, { reason: forbidden }])
  expect([readdirSync(folder), read('rose.pes')]).toEqual([['rose.pes'], 'old'])
})

it.each([
  ['EINVAL', 'new'],
  ['EIO', 'old'],
])('writes to disks that can’t sync, but reports those that fail: %s', async (code, content) => {
  const failure = Object.assign(new Error(code), { code })
  const usual = vi.mocked(open).getMockImplementation()!
  vi.mocked(open).mockImplementationOnce(async (...file) => {
    return Object.assign(await usual(...file), { sync: () => Promise.reject(failure) })
  })
  writeFileSync(at('rose.pes'), 'old')
  const failed = await writeWholeFile(at('rose.pes'), 'new').catch((error) => error.code)
  expect([failed, read('rose.pes')]).toEqual([content === 'old' ? code : undefined, content])

  vi.mocked(fsyncSync).mockImplementationOnce(() => {
    throw failure
  })
  writeFileSync(at('session.json'), 'old')
  const write = () => writeWholeFileSync(at('session.json'), 'new')
  if (content === 'old') expect(write).toThrow(code)
  else write()
  expect(read('session.json')).toBe(content)
})

it('clears away what a killed program has begun long ago, and nothing else', async () => {
  const old = [
    '.rose.pes.quendle-0123456789ab.tmp',
    '.stitches-7-0-1.tmp',
    '.01234567-89ab-4cde-8f01-23456789abcd.tmp',
  ]
  const kept = ['.rose.pes.quendle-0123456789ff.tmp', '.notes.tmp', 'rose.qndl.tmp']
  for (const name of [...old, ...kept]) writeFileSync(at(name), 'text')
  for (const name of [...old, ...kept.slice(1)]) utimesSync(at(name), 1, 1)
  await writeWholeFile(at('rose.dst'), 'rose')
  await vi.waitFor(() => expect(old.filter((name) => existsSync(at(name)))).toEqual([]))
  expect(readdirSync(folder).sort()).toEqual([...kept, 'rose.dst'].sort())
})
