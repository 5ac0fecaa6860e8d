import { mkdir, stat } from 'node:fs/promises'
import path from 'node:path'

/**
 * Makes a folder with those above it that are missing. Where that fails, Node says of a write-protected disk that the folder is
 * not there; asked for the first missing one alone, the system names the reason.
 */
export async function makeFolder(folder: string, mode?: number): Promise<void> {
  try {
    await mkdir(folder, { recursive: true, mode })
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code === 'ENOENT') await mkdir(await firstMissing(folder))
    throw error
  }
}

async function firstMissing(folder: string): Promise<string> {
  const parent = path.dirname(folder)
  const isThere = await stat(parent).catch(() => null)
  return isThere || parent === folder ? folder : firstMissing(parent)
}
