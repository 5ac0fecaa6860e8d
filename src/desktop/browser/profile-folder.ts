import { accessSync, constants, mkdirSync, mkdtempSync, rmSync, statfsSync } from 'node:fs'
import os from 'node:os'
import path from 'node:path'

/** The browser starts with far less than its caches would take, but not on a disk that is full. */
const ENOUGH_ROOM = 4 * 1024 * 1024

/** For files of one run. Linux has a folder in its memory, which has room when every disk is full. */
const OTHER_PLACES = [os.tmpdir(), ...(process.platform === 'linux' ? ['/dev/shm'] : [])]

/**
 * Where the browser keeps its own files: beside the application's. A browser that can't write there doesn't start, or dies
 * again and again. Its files then lie elsewhere, so that the window opens and can say what is wrong with the disk.
 */
export function profileFolder(userDataFolder: string): string {
  const usual = path.join(userDataFolder, 'window')
  const hasRoom = (folder: string) => roomIn(folder) >= ENOUGH_ROOM
  const other = hasRoom(usual) ? undefined : OTHER_PLACES.find(hasRoom)
  if (!other) return usual
  const folder = mkdtempSync(path.join(other, 'quendle-studio-window-'))
  process.once('exit', () => rmSync(folder, { recursive: true, force: true }))
  return folder
}

/** The bytes that may still be written to a folder: none where the user has no right to. */
function roomIn(folder: string): number {
  try {
    mkdirSync(folder, { recursive: true })
    accessSync(folder, constants.W_OK)
    const { blocks, bavail, bsize } = statfsSync(folder)
    // Some file systems don't say how large they are.
    return blocks ? bavail * bsize : Number.POSITIVE_INFINITY
  } catch {
    return 0
  }
}
