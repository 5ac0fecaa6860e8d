import { spawnSync } from 'node:child_process'
import { EventEmitter } from 'node:events'
import { chmodSync, mkdtempSync, rmSync, statSync } from 'node:fs'
import net from 'node:net'
import os from 'node:os'
import path from 'node:path'
import { fileURLToPath, pathToFileURL } from 'node:url'
import { build } from 'esbuild'
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { acquireInstanceLock } from './single-instance'

let folder: string
beforeEach(() => {
  folder = mkdtempSync(path.join(os.tmpdir(), 'quendle-lock-'))
})
afterEach(() => rmSync(folder, { recursive: true, force: true }))

it('gives the lock to the first copy, tells it of the others, and passes it on when it ends', async () => {
  const second = vi.fn(() => true)
  const lock = await acquireInstanceLock(folder, second)
  // The last is as long as the names of ten thousand files together.
  const files = ['/designs/Größe 7\n.qndl', '/designs/oak.qndl', 'x'.repeat(1_500_000)]
  expect(await acquireInstanceLock(folder, () => true, files)).toBeNull()
  await vi.waitFor(() => expect(second.mock.calls).toEqual([[files]]))
  lock!.release()
  const next = await acquireInstanceLock(folder, () => true)
  expect(next).not.toBeNull()
  next!.release()
})

it.skipIf(process.platform === 'win32')(
  'is out of reach for other users, however long its path is',
  async () => {
    const deep = path.join(folder, 'a-folder-with-a-long-name'.repeat(4), 'and-another'.repeat(4))
    chmodSync(folder, 0o755)
    for (const place of [folder, deep]) {
      const lock = await acquireInstanceLock(place, () => true)
      for (const kept of [place, path.join(place, 'lock')]) expect(statSync(kept).mode & 0o077).toBe(0)
      expect(await acquireInstanceLock(place, () => true)).toBeNull()
      lock!.release()
    }
  },
)

it('waits for the place of a copy that is about to end', async () => {
  const ending = vi.fn(() => false)
  const lock = await acquireInstanceLock(folder, ending)
  const next = acquireInstanceLock(folder, () => true)
  await vi.waitFor(() => expect(ending).toHaveBeenCalledTimes(1))
  lock!.release()
  expect(await next).not.toBeNull()
  ;(await next)!.release()
})

it('is free again when its copy was killed, for one of several that start together', async () => {
  const holder = path.join(folder, 'holder.mjs')
  const source = fileURLToPath(new URL('./single-instance.ts', import.meta.url))
  await build({ entryPoints: [source], outfile: holder, bundle: true, platform: 'node', format: 'esm' })
  const hold = `import(${JSON.stringify(pathToFileURL(holder).href)}).then(async ({ acquireInstanceLock }) => {
    console.log(Boolean(await acquireInstanceLock(${JSON.stringify(folder)}, () => true)))
    process.kill(process.pid, 'SIGKILL')
  })`
  expect(String(spawnSync(process.execPath, ['-e', hold]).stdout)).toBe('true\n')

  const locks = await Promise.all([1, 2, 3, 4].map(() => acquireInstanceLock(folder, () => true)))
  expect(locks.filter(Boolean)).toHaveLength(1)
  for (const lock of locks) lock?.release()
})

it('gives up where an administrator’s copy holds the place on Windows', async () => {
  vi.spyOn(process, 'platform', 'get').mockReturnValue('win32')
  const failing = (code: string) => {
    const line = Object.assign(new EventEmitter(), { listen() {}, write() {}, setTimeout() {}, destroy() {} })
    setImmediate(() => line.emit('error', Object.assign(new Error(code), { code })) && line.emit('close'))
    return line as unknown as net.Server & net.Socket
  }
  vi.spyOn(net, 'createServer').mockImplementation(() => failing('EADDRINUSE'))
  vi.spyOn(net, 'connect').mockImplementation(() => failing('EPERM'))
  await expect(acquireInstanceLock(folder, () => true)).rejects.toThrow('administrator')
  vi.restoreAllMocks()
})
