import { accessSync, constants, mkdirSync, mkdtempSync, rmSync, statfsSync } from 'node:fs'
import os from 'node:os'
import path from 'node:path'

/** What a new profile takes, and what the browser writes while it runs. */
const ENOUGH_ROOM = 32 * 1024 * 1024

/**
 * Where the browser keeps its own files: beside the application's. A browser that can't write there doesn't start, or dies
 * again and again. Its files then lie among the temporary ones, so that the window opens and can say what is wrong with the disk.
 */
export function profileFolder(userDataFolder: string): string {
  const usual = path.join(userDataFolder, 'window')
  if (roomIn(usual) >= ENOUGH_ROOM || roomIn(os.tmpdir()) < ENOUGH_ROOM) return usual
  const folder = mkdtempSync(path.join(os.tmpdir(), 'quendle-studio-window-'))
  process.once('exit', () => rmSync(folder, { recursive: true, force: true }))
  return folder
}

/** The bytes that may still be written to a folder: none where the user has no right to. */
function roomIn(folder: string): number {
  try {
    mkdirSync(folder, { recursive: true })
    accessSync(folder, constants.W_OK)
    const { bavail, bsize } = statfsSync(folder)
    return bavail * bsize
  } catch {
    return 0
  }
}
