import { lstat, open, readdir, readFile, realpath, rename, rm, stat } from 'node:fs/promises'
import path from 'node:path'
import { threadId } from 'node:worker_threads'
import { fileProblem } from '../../src/shared/engine/problems'
import { EngineError } from '../protocol/engine-error'

/** Far more than the largest design needs, in any format. */
const MOST_BYTES = 16 * 1024 * 1024

/** In this thread: others write into the same folder. */
let written = 0

const BEGUN_NAME = /^\.stitches-\d+-\d+-\d+\.tmp$/

/** Nothing takes so long to write, not even with a computer that slept meanwhile. */
const LONGEST_WRITE_MS = 24 * 60 * 60 * 1000

const clearedFolders = new Set<string>()

/** Writes a file whole or not at all: beside its place first, then put there once it is safely on the disk. */
export async function writeWholeFile(file: string, data: Uint8Array | string) {
  // A link stays a link, to a file with new contents.
  const target = await realpath(file).catch(() => file)
  const folder = path.dirname(target)
  const beside = path.join(folder, `.stitches-${process.pid}-${threadId}-${++written}.tmp`)
  try {
    const handle = await open(beside, 'wx')
    try {
      await handle.writeFile(data)
      await handle.sync()
    } finally {
      await handle.close()
    }
    await rename(beside, target)
  } catch (error) {
    await rm(beside, { force: true }).catch(() => {})
    throw explained(error)
  }
  if (clearedFolders.has(folder)) return
  clearedFolders.add(folder)
  await clearBegun(folder).catch(() => {})
}

/** Removes what engines have begun that were killed while they wrote. */
async function clearBegun(folder: string) {
  for (const name of await readdir(folder)) {
    if (!BEGUN_NAME.test(name)) continue
    const begun = path.join(folder, name)
    if (Date.now() - (await lstat(begun)).mtimeMs > LONGEST_WRITE_MS) await rm(begun)
  }
}

export async function readWholeFile(file: string): Promise<Uint8Array> {
  try {
    const stats = await stat(file)
    if (!stats.isFile()) throw new EngineError('fileIsFolder')
    if (stats.size > MOST_BYTES) throw new EngineError('fileTooLarge')
    return await readFile(file)
  } catch (error) {
    throw explained(error)
  }
}

function explained(error: unknown): unknown {
  const problem = fileProblem(error)
  return problem ? new EngineError(problem) : error
}
