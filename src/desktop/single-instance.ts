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

/** The lock, or null when another running copy holds it and has been told. */
export async function acquireInstanceLock(
  userDataFolder: string,
  onSecondStart: () => void,
): Promise<InstanceLock | null> {
  mkdirSync(userDataFolder, { recursive: true })
  const address = lockAddress(realpathSync(userDataFolder))
  const lock = await listen(address, onSecondStart)
  if (lock || (await call(address))) return lock
  // Only a socket in the file system outlives a copy that was killed.
  if (isFile(address)) rmSync(address, { force: true })
  return listen(address, onSecondStart)
}

/** On Linux and Windows the system forgets the name together with its process. */
function lockAddress(folder: string): string {
  const name = `quendle-studio-${createHash('sha256').update(folder).digest('hex').slice(0, 24)}`
  if (process.platform === 'win32') return `\\\\.\\pipe\\${name}`
  return process.platform === 'linux' ? `\0${name}` : path.join(os.tmpdir(), name)
}

const isFile = (address: string) => path.isAbsolute(address) && process.platform !== 'win32'

const listen = (address: string, onCall: () => void) =>
  new Promise<InstanceLock | null>((resolve, reject) => {
    const server = net.createServer((caller) => {
      caller.on('error', () => {})
      caller.end()
      onCall()
    })
    server.once('error', (error: NodeJS.ErrnoException) => {
      if (error.code === 'EADDRINUSE') resolve(null)
      else reject(error)
    })
    server.listen(address, () => {
      server.unref()
      resolve({ release: () => void server.close() })
    })
  })

/** Whether anybody answers. */
const call = (address: string) =>
  new Promise<boolean>((resolve) => {
    const line = net.connect(address)
    line.once('connect', () => resolve(true)).once('error', () => resolve(false))
    line.resume().once('end', () => line.destroy())
  })
