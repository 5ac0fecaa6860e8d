import { createHash } from 'node:crypto'
import { mkdirSync, renameSync, rmSync } from 'node:fs'
import net from 'node:net'
import os from 'node:os'
import path from 'node:path'

// The first copy of the application listens on a socket that belongs to its user-data folder. Every later one finds
// somebody there, which tells the first one of it. The socket of a copy that crashed answers nobody.

/** Longer paths can't name a socket on every system. */
const LONGEST_SOCKET_PATH = 100

export interface InstanceLock {
  release(): void
}

/** The lock, or null when another running copy holds it and has been told. */
export async function acquireInstanceLock(
  userDataFolder: string,
  onSecondStart: () => void,
): Promise<InstanceLock | null> {
  mkdirSync(userDataFolder, { recursive: true })
  const address = lockAddress(userDataFolder)
  if (await isAnswered(address)) return null
  await removeStale(address)
  const server = net.createServer((start) => {
    start.on('error', () => {})
    start.end()
    onSecondStart()
  })
  try {
    await new Promise<void>((resolve, reject) => {
      server.once('error', reject).listen(address, resolve)
    })
  } catch (error) {
    // Another copy started in the same moment and was quicker.
    if (await isAnswered(address)) return null
    throw error
  }
  server.unref()
  return { release: () => void server.close() }
}

function lockAddress(userDataFolder: string): string {
  const folder = path.resolve(userDataFolder)
  const name = createHash('sha256').update(folder).digest('hex').slice(0, 24)
  if (process.platform === 'win32') return `\\\\.\\pipe\\quendle-studio-${name}`
  const address = path.join(folder, 'running')
  return address.length <= LONGEST_SOCKET_PATH ? address : path.join(os.tmpdir(), `quendle-studio-${name}`)
}

const isAnswered = (address: string) =>
  new Promise<boolean>((resolve) => {
    const socket = net.connect(address)
    socket.once('connect', () => resolve(true))
    socket.once('error', () => resolve(false))
    socket.on('data', () => {})
    socket.on('end', () => socket.destroy())
  })

/**
 * Takes a dead socket out of the way. Two copies that start together may both see it: the second then takes away the
 * first one's new socket, notices that it is answered, and puts it back.
 */
async function removeStale(address: string) {
  if (process.platform === 'win32') return
  const aside = `${address}.${process.pid}`
  try {
    renameSync(address, aside)
    if (await isAnswered(aside)) renameSync(aside, address)
    else rmSync(aside, { force: true })
  } catch {
    // There was none.
  }
}
