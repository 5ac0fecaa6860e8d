import { once } from 'node:events'
import { existsSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs'
import os from 'node:os'
import path from 'node:path'
import { text } from 'node:stream/consumers'
import { Worker } from 'node:worker_threads'
import { expect, it } from 'vitest'

it('lets the application go on while the thread that prints is held back', async () => {
  const folder = mkdtempSync(path.join(os.tmpdir(), 'quendle-application-'))
  const program = path.join(folder, 'program.mjs')
  const done = path.join(folder, 'done')
  // It waits until what it says has been taken, as all programs do on Windows.
  writeFileSync(
    program,
    `import { writeFileSync, writeSync } from 'node:fs'
    for (let line = 0; line < 1000; line++) writeSync(1, 'x'.repeat(1000))
    writeFileSync(${JSON.stringify(done)}, '')
    process.exitCode = 3`,
  )
  const application = new Worker(new URL('application.mjs', import.meta.url), {
    argv: [program],
    stdout: true,
  })
  const ended = once(application, 'exit')
  const clock = new Int32Array(new SharedArrayBuffer(4))
  for (let waits = 0; waits < 3000 && !existsSync(done); waits++) Atomics.wait(clock, 0, 0, 20)
  expect(existsSync(done)).toBe(true)
  expect(await text(application.stdout)).toHaveLength(1_000_000)
  expect(await ended).toEqual([3])
  rmSync(folder, { recursive: true })
})
