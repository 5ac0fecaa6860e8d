import { mkdirSync, mkdtempSync, readFileSync, rmSync, statSync, truncateSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import path from 'node:path'
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { createLog, LOG_MAX_BYTES } from './log'

let folder: string
const file = () => path.join(folder, 'logs/main.log')

beforeEach(() => {
  folder = mkdtempSync(path.join(tmpdir(), 'log-'))
})
afterEach(() => rmSync(folder, { recursive: true }))

it('begins each run with a banner and writes every entry with its level, time and values', () => {
  vi.useFakeTimers({ now: new Date('2025-03-14T10:22:31.045Z') })
  const log = createLog()
  log.keepIn(folder)
  const failure = new Error('The disk is full.')
  log.info('[library] Starter collection:', 3, 'file(s) copied')
  log.error('[autosave] Recovery offer failed:', failure)
  vi.useRealTimers()
  expect(readFileSync(file(), 'utf8')).toBe(
    `\n${'─'.repeat(72)}\n[INFO] 2025-03-14T10:22:31.045Z. Session started (PID ${process.pid})\n` +
      '[INFO] 2025-03-14T10:22:31.045Z [library] Starter collection: 3 file(s) copied\n' +
      `[ERROR] 2025-03-14T10:22:31.045Z [autosave] Recovery offer failed: The disk is full.\n${failure.stack}\n`,
  )
})

it.each([
  [LOG_MAX_BYTES, true],
  [LOG_MAX_BYTES - 1, false],
])('a log of %i bytes is moved aside: %s', (size, moved) => {
  mkdirSync(path.join(folder, 'logs'))
  writeFileSync(file(), '')
  truncateSync(file(), size)
  const log = createLog()
  log.keepIn(folder)
  log.info('[app] Ready')
  expect(statSync(`${file()}.old`, { throwIfNoEntry: false })?.size).toBe(moved ? size : undefined)
  expect(statSync(file()).size > size).toBe(!moved)
})

it('goes on without a file until its folder can be made', () => {
  writeFileSync(path.join(folder, 'logs'), 'in the way')
  const log = createLog()
  log.keepIn(folder)
  log.info('[app] Lost')
  expect(log.getPath()).toBeNull()
  rmSync(path.join(folder, 'logs'))
  expect(log.getPath()).toBe(file())
  log.info('[app] Kept')
  expect(readFileSync(file(), 'utf8')).toMatch(/^\[INFO\] \S+ \[app\] Kept\n$/)
})
