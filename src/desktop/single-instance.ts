import { createHash } from 'node:crypto'
import { chmodSync, mkdirSync, openSync, realpathSync, rmSync, statSync } from 'node:fs'
import net from 'node:net'
import os from 'node:os'
import path from 'node:path'

// The first copy of the application listens at a socket in its user-data folder. Later ones find the place taken, and
// calling there tells the first one of them, and of the files that they were to open.

/** Answers whether the copy that runs takes over; one that is about to end doesn't. */
type SecondStart = (files: readonly string[]) => boolean

export interface InstanceLock {
  release(): void
}

const HELD_BY_ADMINISTRATOR =
  'Quendle Studio is running already, started by an administrator. Close it, then start it as your usual user.'

/** A copy that doesn't end within this time won't. */
const ENDS_WITHIN_MS = 15_000

/**
 * The lock, or null when another running copy holds it and has been told. A copy that is about to end answers false from
 * `onSecondStart`; the later start then waits for its place.
 */
export async function acquireInstanceLock(
  userDataFolder: string,
  onSecondStart: SecondStart,
  files: readonly string[] = [],
): Promise<InstanceLock | null> {
  mkdirSync(userDataFolder, { recursive: true })
  try {
    // Unsaved designs and the log are nobody's but the user's.
    chmodSync(userDataFolder, 0o700)
  } catch {
    // Some file systems know no rights.
  }
  const folder = realpathSync(userDataFolder)
  if (process.platform === 'win32')
    return acquireAt(`\\\\.\\pipe\\${folderMark(folder)}`, onSecondStart, files)
  try {
    return await acquireAt(socketIn(folder), onSecondStart, files)
  } catch (error) {
    // Some file systems hold no sockets. A name without a file can be taken by any user of the machine.
    if (process.platform === 'linux') return acquireAt(`\0${folderMark(folder)}`, onSecondStart, files)
    throw error
  }
}

async function acquireAt(
  address: string,
  onSecondStart: SecondStart,
  files: readonly string[],
): Promise<InstanceLock | null> {
  for (;;) {
    const found = fileMark(address)
    const lock = await listen(address, onSecondStart)
    if (lock || (await call(address, files))) return lock
    // A copy that was killed has left its socket, unless another start has put its own there meanwhile.
    if (found && fileMark(address) === found) rmSync(address, { force: true })
  }
}

/** A short name that no other folder has. */
export const folderMark = (folder: string) =>
  `quendle-studio-${createHash('sha256').update(folder).digest('hex').slice(0, 24)}`

/** Systems take no longer path of a socket. */
const LONGEST_SOCKET_PATH = 100

/** In a folder that nobody but the user can enter. */
function socketIn(userDataFolder: string): string {
  const folder = path.join(userDataFolder, 'lock')
  mkdirSync(folder, { recursive: true })
  chmodSync(folder, 0o700)
  const socket = path.join(folder, 'socket')
  if (Buffer.byteLength(socket) <= LONGEST_SOCKET_PATH) return socket
  // The open folder has a short path of its own for as long as this process lives.
  if (process.platform === 'linux') return `/proc/self/fd/${openSync(folder, 'r')}/socket`
  return path.join(os.tmpdir(), folderMark(userDataFolder))
}

/** Tells one file from a later one at the same place; undefined when there is none. */
function fileMark(address: string): string | undefined {
  if (!path.isAbsolute(address) || process.platform === 'win32') return undefined
  const stats = statSync(address, { bigint: true, throwIfNoEntry: false })
  return stats && `${stats.ino} ${stats.ctimeNs}`
}

/** Some systems let others call. Whoever opens ten thousand files at once makes a call of some million characters. */
const LONGEST_CALL = 10_000_000

function filesIn(said: string): string[] {
  try {
    const files: unknown = JSON.parse(said)
    return Array.isArray(files) ? files.filter((file) => typeof file === 'string') : []
  } catch {
    return []
  }
}

const listen = (address: string, onCall: SecondStart) =>
  new Promise<InstanceLock | null>((resolve, reject) => {
    const waiting = new Set<net.Socket>()
    const server = net.createServer((caller) => {
      let said = ''
      caller.on('error', () => {}).setEncoding('utf8')
      caller.on('data', (text) => {
        said += text
        if (said.length > LONGEST_CALL) caller.destroy()
        else if (!said.endsWith('\n')) return
        else if (onCall(filesIn(said))) caller.end('told')
        else waiting.add(caller.unref())
      })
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

/**
 * Whether somebody answers; without an answer the line breaks when the other copy is gone. On Windows, one that an administrator
 * has started takes calls from nobody else.
 */
const call = (address: string, files: readonly string[]) =>
  new Promise<boolean>((resolve, reject) => {
    const line = net.connect(address)
    const end = (isTold: boolean) => {
      resolve(isTold)
      line.destroy()
    }
    line
      .on('error', ({ code }: NodeJS.ErrnoException) => {
        if (code === 'EPERM' && process.platform === 'win32') reject(new Error(HELD_BY_ADMINISTRATOR))
      })
      .once('close', () => end(false))
    line.once('data', () => end(true)).setTimeout(ENDS_WITHIN_MS, () => end(true))
    line.write(`${JSON.stringify(files)}\n`)
  })
