// A file that comes into the library is made under a hidden name beside its place. When the application is killed
// meanwhile, what was begun stays there.
import { randomUUID } from 'node:crypto'
import { lstat, rm } from 'node:fs/promises'
import path from 'node:path'

const BEGUN_NAME = /^\.[\da-f]{8}(?:-[\da-f]{4}){3}-[\da-f]{12}\.tmp$/

/** Nothing takes so long to write, not even with a computer that slept meanwhile. */
const LONGEST_WRITE_MS = 24 * 60 * 60 * 1000

/** A free hidden name for a file or folder that is being made. */
export const begunPath = (folder: string): string => path.join(folder, `.${randomUUID()}.tmp`)

/** Removes the file or folder if it was begun in vain. */
export async function clearBegun(folder: string, name: string): Promise<void> {
  if (!BEGUN_NAME.test(name)) return
  const begun = path.join(folder, name)
  const facts = await lstat(begun).catch(() => null)
  if (!facts || Date.now() - facts.mtimeMs < LONGEST_WRITE_MS) return
  await rm(begun, { recursive: true, force: true }).catch(() => {})
}
