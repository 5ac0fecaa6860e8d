// Designs, settings and everything else the application keeps are written whole or not at all: beside the target
// first, then put in its place. A crash or a full disk leaves the file that was there.
import { closeSync, fsyncSync, openSync, realpathSync, renameSync, rmSync, writeFileSync } from 'node:fs'
import { access, constants, open, realpath, rename, rm, stat } from 'node:fs/promises'
import path from 'node:path'

/** Virus scanners and indexers hold new files open for a moment on Windows, which refuses the renaming. */
const HELD_FILE = new Set(['EPERM', 'EACCES', 'EBUSY'])
const RETRY_AFTER_MS = [10, 20, 50, 100, 200, 400, 800]

const lastWrites = new Map<string, Promise<void>>()

/**
 * Writes into a folder that is there: one that vanished, with the stick it was on, is not made anew on the disk.
 * Several writes of one file are done one after another, so that the last call decides what the file holds.
 */
export function writeWholeFile(target: string, data: string | Uint8Array): Promise<void> {
  const file = path.resolve(target)
  const write = (lastWrites.get(file) ?? Promise.resolve())
    .catch(() => {})
    .then(() => replaceFile(file, data))
  lastWrites.set(file, write)
  const forget = () => {
    if (lastWrites.get(file) === write) lastWrites.delete(file)
  }
  write.then(forget, forget)
  return write
}

async function replaceFile(file: string, data: string | Uint8Array) {
  // A link stays a link, and a file keeps its permissions.
  const target = await realpath(file).catch(() => file)
  const mode = await stat(target).then(
    (stats) => stats.mode,
    () => undefined,
  )
  // Renaming would replace a file that the user has protected.
  if (mode !== undefined) await access(target, constants.W_OK)
  const beside = `${target}.tmp`
  try {
    const handle = await open(beside, 'w')
    try {
      await handle.writeFile(data)
      if (mode !== undefined) await handle.chmod(mode).catch(() => {})
      await handle.sync()
    } finally {
      await handle.close()
    }
    await renamePatiently(beside, target)
  } catch (error) {
    await rm(beside, { force: true }).catch(() => {})
    throw error
  }
}

async function renamePatiently(from: string, to: string) {
  for (const delay of process.platform === 'win32' ? RETRY_AFTER_MS : []) {
    try {
      return await rename(from, to)
    } catch (error) {
      if (!HELD_FILE.has((error as NodeJS.ErrnoException).code ?? '')) throw error
      await new Promise((resolve) => setTimeout(resolve, delay))
    }
  }
  await rename(from, to)
}

/** For the last moments of the process, when nothing can be waited for. */
export function writeWholeFileSync(file: string, data: string | Uint8Array) {
  const target = followLink(file)
  const beside = `${target}.tmp`
  try {
    const descriptor = openSync(beside, 'w')
    try {
      writeFileSync(descriptor, data)
      fsyncSync(descriptor)
    } finally {
      closeSync(descriptor)
    }
    renameSync(beside, target)
  } catch (error) {
    rmSync(beside, { force: true })
    throw error
  }
}

function followLink(file: string): string {
  try {
    return realpathSync(file)
  } catch {
    return file
  }
}
