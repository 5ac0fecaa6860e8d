// What is being written lies beside its place, under a hidden name that nobody else uses or guesses. When its program is
// killed meanwhile, it stays there.
import { randomBytes } from 'node:crypto'
import { lstat, readdir, rm } from 'node:fs/promises'
import path from 'node:path'

/** Systems take no longer names than 255 bytes. */
const LONGEST_STEM = 60

/** A free hidden name beside the file that is to be written, or in the folder. */
export const begunPath = (folder: string, name = ''): string =>
  path.join(folder, `.${name.slice(0, LONGEST_STEM)}.quendle-${randomBytes(6).toString('hex')}.tmp`)

const BEGUN_NAMES = [
  /^\.(.*)\.quendle-[\da-f]{12}\.tmp$/,
  // Of earlier versions.
  /^\.()[\da-f]{8}(?:-[\da-f]{4}){3}-[\da-f]{12}\.tmp$/,
  /^\.()stitches-\d+-\d+-\d+\.tmp$/,
]

/** Which file was to get the name; null for a file that nobody has begun. */
export const begunFor = (name: string): string | null =>
  BEGUN_NAMES.map((begun) => begun.exec(name)?.[1]).find((found) => found !== undefined) ?? null

/** Nothing takes so long to write, not even with a computer that slept meanwhile. */
const LONGEST_WRITE_MS = 24 * 60 * 60 * 1000

/** Removes the file or folder if it was begun in vain. `now` is the time by the clock of its disk, where that is known. */
export async function clearBegun(folder: string, name: string, now = Date.now()): Promise<void> {
  if (begunFor(name) === null) return
  const begun = path.join(folder, name)
  const facts = await lstat(begun).catch(() => null)
  if (!facts || now - facts.mtimeMs < LONGEST_WRITE_MS) return
  await rm(begun, { recursive: true, force: true }).catch(() => {})
}

const clearedFolders = new Set<string>()

/** Does so with everything beside a file that was just written, once for each folder. */
export async function clearBeside(written: string): Promise<void> {
  const folder = path.dirname(written)
  if (clearedFolders.has(folder)) return
  clearedFolders.add(folder)
  const facts = await lstat(written).catch(() => null)
  const names = facts ? await readdir(folder).catch(() => []) : []
  for (const name of names) await clearBegun(folder, name, facts?.mtimeMs)
}
