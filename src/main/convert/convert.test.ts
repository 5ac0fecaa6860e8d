import {
  mkdirSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
  rmSync,
  symlinkSync,
  writeFileSync,
} from 'node:fs'
import os from 'node:os'
import path from 'node:path'
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import type { ConvertJob, ConvertProgress } from '../../bridge/convert'
import { fakeEngine } from '../engine/engine-fixtures'
import { convertFile, droppedConvertFiles, findConvertFiles } from './convertible-files'
import { createHalts } from './halts'
import { runConversion } from './run-conversion'

vi.mock('../engine', async (original) => ({
  ...(await original<object>()),
  callSidecar: vi.fn(),
}))

let folder: string
let told: ConvertProgress[]
const file = (...names: string[]) => path.join(folder, ...names)
const tell = (progress: ConvertProgress) => void told.push(progress)
const summary = () => told.find(({ type }) => type === 'summary')

/** An engine whose files say which file they come from. It can't read those that hold "bad". */
beforeEach(() => {
  folder = mkdtempSync(path.join(os.tmpdir(), 'convert-'))
  told = []
  fakeEngine({
    convertStitchFile({ input_path, outputs }) {
      const source = readFileSync(input_path, 'utf8')
      if (source === 'bad') throw new Error('RPC error 1: This file is damaged.')
      const results = outputs.map((output) => {
        writeFileSync(output.path, source)
        return { ...output, ok: true, bytes: 1, stitch_count: 9, verified: true, warnings: [] }
      })
      const warnings = source.includes('doubtful') ? ['This file may be damaged.'] : undefined
      return { source: { stitch_count: 9, color_count: 1, warnings }, results }
    },
  })
})
afterEach(() => rmSync(folder, { recursive: true }))

async function jobOf(names: string[], job: Partial<ConvertJob> = {}): Promise<ConvertJob> {
  for (const name of names) {
    mkdirSync(path.dirname(file(name)), { recursive: true })
    writeFileSync(file(name), name.includes('bad') ? 'bad' : name)
  }
  const options = { preserveStructure: false, folderPerFormat: false, overwrite: false }
  const files = await Promise.all(names.map((name) => convertFile(file(name), folder)))
  return { files, formats: ['dst'], outputFolder: file('out'), ...options, ...job }
}

it('gives files of one name numbers, and goes on after a damaged one', async () => {
  const names = ['a/rose.pes', 'a/bad.pes', 'b/Rose.jef', 'rose.exp']
  await runConversion(await jobOf(names), createHalts(), tell)
  const written = ['rose', 'Rose_2', 'rose_3'].map((name) => readFileSync(file(`out/${name}.dst`), 'utf8'))
  expect(written).toEqual(['a/rose.pes', 'b/Rose.jef', 'rose.exp'])
  expect(told).toContainEqual(
    expect.objectContaining({
      filePath: file('a/bad.pes'),
      status: 'failed',
      error: 'This file is damaged.',
    }),
  )
  expect(summary()).toMatchObject({ succeeded: 3, failed: 1, skipped: 0, filesWritten: 3, total: 4 })
})

it('tells of a file that may be damaged although it was converted', async () => {
  await runConversion(await jobOf(['doubtful.vp3', 'rose.vp3']), createHalts(), tell)
  expect(told).toContainEqual(
    expect.objectContaining({ status: 'done', error: 'This file may be damaged.', sourceStitches: 9 }),
  )
  expect(summary()).toMatchObject({ succeeded: 2, doubtful: 1 })
})

it('replaces older files when it may, but none of its own and no source, whatever links lead there', async () => {
  const job = await jobOf(['rose.dst', 'rose.pes'], { overwrite: true, outputFolder: file('link') })
  symlinkSync(folder, file('link'), 'junction')
  writeFileSync(file('rose_2.dst'), 'older')
  await runConversion(job, createHalts(), tell)
  const held = ['rose', 'rose_2', 'rose_3'].map((name) => readFileSync(file(`${name}.dst`), 'utf8'))
  expect(held).toEqual(['rose.dst', 'rose.dst', 'rose.pes'])
})

it.skipIf(process.platform === 'win32')('gives files names that a machine’s stick takes', async () => {
  const job = await jobOf(['Anna: "5"?.pes', 'con.pes', 'Who?/rose.pes'], { preserveStructure: true })
  await runConversion(job, createHalts(), tell)
  expect(readdirSync(file('out')).sort()).toEqual(['Anna_ _5_.dst', 'Who_', 'con_.dst'])
})

it('lays files out by format and by the folder they were found in', async () => {
  const job = await jobOf(['a/b/rose.pes'], { preserveStructure: true, folderPerFormat: true })
  await runConversion(job, createHalts(), tell)
  expect(readFileSync(file('out/dst/a/b/rose.dst'), 'utf8')).toBe('a/b/rose.pes')
})

it('refuses a job that names a format it can not write, before anything is made', async () => {
  const job = await jobOf(['rose.pes'], { formats: ['dst', 'csd', 'doc'] })
  const answer = await runConversion(job, createHalts(), tell)
  expect(answer).toEqual({ ok: false, error: 'Unsupported output format: csd, doc' })
  expect(told).toEqual([])
})

it('pauses when the files in hand are done, and a cancel ends the pause', async () => {
  const names = Array.from({ length: 100 }, (_, i) => `rose-${i}.pes`)
  const halts = createHalts((paused) => {
    tell({ type: 'state', paused })
    if (paused) halts.cancel()
  })
  const run = runConversion(await jobOf(names), halts, tell)
  halts.pause(true)
  await run
  const done = told.filter((progress) => 'status' in progress && progress.status === 'done').length
  const inHand = told.filter((progress) => 'status' in progress && progress.status === 'converting').length
  expect(done).toBe(inHand)
  expect(told.slice(-3)).toEqual([
    { type: 'state', paused: true },
    { type: 'state', paused: false },
    {
      type: 'summary',
      succeeded: done,
      doubtful: 0,
      failed: 0,
      skipped: 100 - done,
      filesWritten: done,
      total: 100,
      canceled: true,
    },
  ])
})

it('finds machine files in folders, up to a limit, and counts what it can not take', async () => {
  await jobOf(['10.pes', '2.DST', 'a/3.u07', 'notes.txt', 'picture.png'])
  // As on a stick that a Mac and a PC have had.
  await jobOf(['._10.pes', '.Trashes/501/old.pes', '$RECYCLE.BIN/old.dst'])
  const names = async (recursive: boolean, most?: number) => {
    const { files, truncated } = await findConvertFiles(folder, recursive, most)
    return [files.map(({ fileName }) => fileName).join(' '), truncated]
  }
  expect(await names(true)).toEqual(['2.DST 10.pes 3.u07', false])
  expect(await names(false)).toEqual(['2.DST 10.pes', false])
  expect(await names(true, 3)).toEqual(['2.DST 10.pes 3.u07', false])
  expect((await names(true, 2))[1]).toBe(true)
  const dropped = await droppedConvertFiles(
    [file('a'), file('10.pes'), file('notes.txt'), file('gone.pes')],
    true,
  )
  expect([dropped.files.length, dropped.skipped]).toEqual([2, 2])
  expect(await findConvertFiles(file('gone'), true)).toMatchObject({
    files: [],
    unread: { folder: file('gone') },
  })
})
