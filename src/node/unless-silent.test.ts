import { execFileSync } from 'node:child_process'
import { closeSync, mkdtempSync, openSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import path from 'node:path'
import { afterAll, expect, it, vi } from 'vitest'
import { readWholeFile } from './read-file'
import { unlessSilent } from './unless-silent'

const folder = mkdtempSync(path.join(tmpdir(), 'silent-'))
afterAll(() => rmSync(folder, { recursive: true }))

it.skipIf(process.platform === 'win32')(
  'gives up a file that never answers, and asks again when it does',
  async () => {
    // Nobody writes into the pipe: to open it takes for ever, as on a disk that is gone.
    const pipe = path.join(folder, 'rose.qndl')
    execFileSync('mkfifo', [pipe])
    vi.useFakeTimers({ toFake: ['setInterval', 'clearInterval'] })
    const silent = expect(readWholeFile(pipe)).rejects.toMatchObject({ code: 'ETIMEDOUT' })
    vi.advanceTimersByTime(60_000)
    await silent
    vi.useRealTimers()
    await expect(readWholeFile(pipe)).rejects.toMatchObject({ code: 'ETIMEDOUT' })

    writeFileSync(path.join(folder, 'oak.qndl'), 'oak')
    expect(String(await readWholeFile(path.join(folder, 'oak.qndl')))).toBe('oak')

    const writer = openSync(pipe, 'w')
    closeSync(writer)
    rmSync(pipe)
    writeFileSync(pipe, 'rose')
    await vi.waitFor(async () => expect(String(await readWholeFile(pipe))).toBe('rose'))
  },
)

it('waits for slow work as long as it gets on, and has no step done that nobody waits for', async () => {
  vi.useFakeTimers()
  const done: number[] = []
  const steps = (pauses: number[]) =>
    unlessSilent(`disk ${pauses}`, async (answered) => {
      for (const pause of pauses) {
        await new Promise((resolve) => setTimeout(resolve, pause))
        answered()
        done.push(pause)
      }
    })
  const slow = steps([12_000, 13_000, 14_000])
  const dead = expect(steps([10, 20_000, 30])).rejects.toMatchObject({ code: 'ETIMEDOUT' })
  await vi.advanceTimersByTimeAsync(60_000)
  await Promise.all([slow, dead])
  vi.useRealTimers()
  expect(done).toEqual([10, 12_000, 13_000, 14_000])
})
