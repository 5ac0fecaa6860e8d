import { createHash } from 'node:crypto'
import { mkdirSync, realpathSync, rmSync } from 'node:fs'
import net from 'node:net'
import os from 'node:os'
import path from 'node:path'

// The first copy of the application listens under a name that is made of its user-data folder. Later ones find the
// name taken, and calling it tells the first one of them.

export interface InstanceLock {
  release(): void
}

/** A copy that doesn't end within this time won't. */
const ENDS_WITHIN_MS = 15_000

/**
 * The lock, or null when another running copy holds it and has been told. A copy that is about to end answers false from
 * `onSecondStart`; the later start then waits for its place.
 */
export async function acquireInstanceLock(
  userDataFolder: string,
  onSecondStart: () => boolean,
): Promise<InstanceLock | null> {
  mkdirSync(userDataFolder, { recursive: true })
  const address = lockAddress(realpathSync(userDataFolder))
  for (;;) {
    const lock = await listen(address, onSecondStart)
    if (lock || (await call(address))) return lock
    // Only a socket in the file system outlives a copy that was killed.
    if (isFile(address)) rmSync(address, { force: true })
  }
}

/** On Linux and Windows the system forgets the name together with its process. */
function lockAddress(folder: string): string {
  const name = `quendle-studio-${createHash('sha256').update(folder).digest('hex').slice(0, 24)}`
  if (process.platform === 'win32') return `\\\\.\\pipe\\${name}`
  return process.platform === 'linux' ? `\0${name}` : path.join(os.tmpdir(), name)
}

const isFile = (address: string) => path.isAbsolute(address) && process.platform !== 'win32'

const listen = (address: string, onCall: () => boolean) =>
  new Promise<InstanceLock | null>((resolve, reject) => {
    const waiting = new Set<net.Socket>()
    const server = net.createServer((caller) => {
      caller.on('error', () => {})
      if (onCall()) caller.end('told')
      else waiting.add(caller.unref())
    })
    server.once('error', (error: NodeJS.ErrnoException) => {
      if (error.code === 'EADDRINUSE') resolve(null)
      else reject(error)
    })
    server.listen(address, () => {
      server.unref()
      resolve({
        release() {
          server.close()
          for (const caller of waiting) caller.destroy()
        },
      })
    })
  })

/** Whether somebody answers; without an answer the line breaks when the other copy is gone. */
const call = (address: string) =>
  new Promise<boolean>((resolve) => {
    const line = net.connect(address)
    const end = (isTold: boolean) => {
      resolve(isTold)
      line.destroy()
    }
    line.on('error', () => {}).once('close', () => end(false))
    line.once('data', () => end(true)).setTimeout(ENDS_WITHIN_MS, () => end(true))
  })
