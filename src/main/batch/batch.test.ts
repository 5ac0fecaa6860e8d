import { mkdirSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import os from 'node:os'
import path from 'node:path'
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import type { BatchProgress } from '../../bridge/batch'
import { createHalts } from '../convert/halts'
import { readArtwork } from './artwork'
import { hoopFor, sizeInHoop } from './digitize-artwork'
import { runBatch } from './run-batch'

vi.mock('../folders')
vi.mock('../compute')
vi.mock('./artwork')

let folder: string
let told: BatchProgress[]
const tell = (progress: BatchProgress) => void told.push(progress)
const batch = () => ({ inputFolder: folder, outputFolder: folder, exportFormat: 'pes', targetSizeMm: 100 })

beforeEach(() => {
  folder = mkdtempSync(path.join(os.tmpdir(), 'batch-'))
  told = []
  vi.mocked(readArtwork).mockRejectedValue(new Error('Nothing to sew.'))
})
afterEach(() => rmSync(folder, { recursive: true }))

it.each([
  ['the usual hoop', 100, 60, { width: 100, height: 100 }],
  ['a larger one', 60, 120, { width: 130, height: 180 }],
  ['none that the machine sews in parts', 355, 345, { width: 410, height: 385 }],
  ['one of its own size', 2000.4, 30, { width: 2001, height: 30 }],
])('gives a design %s', (_which, width, height, hoop) => {
  expect(hoopFor(width, height)).toEqual(hoop)
})

it('keeps to the size asked for, but for a design as large as its hoop', () => {
  const tall = { minX: 0, minY: 0, maxX: 400, maxY: 1000 }
  expect(sizeInHoop(tall, 60).artworkMm).toBe(60)
  expect(sizeInHoop(tall, 100).artworkMm).toBeLessThan(99.6)
})

it('leaves files alone that had not begun when it was cancelled, and names no log that is not there', async () => {
  for (let i = 0; i < 40; i++) writeFileSync(path.join(folder, `${i}.png`), '')
  writeFileSync(path.join(folder, 'logs'), 'no folder')
  const halts = createHalts()
  const run = runBatch(batch(), halts, tell, path.join(folder, 'logs', 'batch.jsonl'))
  vi.mocked(readArtwork).mockImplementation(async () => {
    halts.cancel()
    throw new Error('Nothing to sew.')
  })
  await run
  const failed = told.filter((one) => one.type === 'file-status' && one.status === 'failed').length
  expect(failed).toBeLessThan(40)
  expect(told.at(-1)).toEqual({ type: 'summary', succeeded: 0, failed, total: 40, logPath: '' })
})

it('writes a line for each file, and begins nothing without artwork or a place for designs', async () => {
  const log = path.join(folder, 'logs', 'batch.jsonl')
  mkdirSync(path.join(folder, 'rose.png'))
  await expect(runBatch(batch(), createHalts(), tell, log)).rejects.toThrow('No PNG, JPG, BMP or SVG')
  expect(told).toEqual([])
  for (const name of ['b.SVG', 'a.jpeg', '._a.jpeg', 'c.webp', 'notes.txt'])
    writeFileSync(path.join(folder, name), '')
  const outputFolder = path.join(folder, 'notes.txt', 'designs')
  await expect(runBatch({ ...batch(), outputFolder }, createHalts(), tell, log)).rejects.toThrow(
    'output folder',
  )
  expect(told).toEqual([])
  await runBatch(batch(), createHalts(), tell, log)
  const lines = readFileSync(log, 'utf8').trim().split('\n')
  expect(lines.map((line) => JSON.parse(line).filename)).toEqual(['a.jpeg', 'b.SVG'])
})
