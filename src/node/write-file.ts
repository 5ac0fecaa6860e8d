// Designs, machine files, settings and everything else that is kept are written whole or not at all: beside the target
// first, then put in its place. A crash or a full disk leaves the file that was there.
import {
  closeSync,
  fsyncSync,
  openSync,
  realpathSync,
  renameSync,
  rmSync,
  type Stats,
  writeFileSync,
} from 'node:fs'
import {
  access,
  constants,
  type FileHandle,
  lstat,
  open,
  readlink,
  realpath,
  rename,
  rm,
  stat,
} from 'node:fs/promises'
import path from 'node:path'
import { begunPath, clearBeside } from './begun-files'
import { unlessSilent } from './unless-silent'

/** So much is on the disk before more is written: a slow disk is known from one that doesn't answer. */
const PIECE_BYTES = 4 * 1024 * 1024

/** Virus scanners and indexers hold new files open for a moment on Windows, which refuses the renaming. */
const HELD_FILE = new Set(['EPERM', 'EACCES', 'EBUSY'])
const RETRY_AFTER_MS = [10, 20, 50, 100, 200, 400, 800]
const mayBeHeld = (error: unknown) =>
  process.platform === 'win32' && HELD_FILE.has((error as NodeJS.ErrnoException).code ?? '')

/** Some network and virtual disks can't be told to write at once. The last one is what Node makes of Windows' words for it. */
const NO_SYNC = new Set(['EINVAL', 'ENOTSUP', 'ENOSYS', 'EISDIR'])

const MOST_LINKS = 40

const lastWrites = new Map<string, Promise<void>>()

export interface WriteOptions {
  /** The rights of a new file. One that is there keeps its own. */
  mode?: number
}

/**
 * Writes into a folder that is there: one that vanished, with the stick it was on, is not made anew on the disk.
 * Several writes of one file are done one after another, so that the last call decides what the file holds.
 */
export function writeWholeFile(
  target: string,
  data: string | Uint8Array,
  options: WriteOptions = {},
): Promise<void> {
  const file = path.resolve(target)
  const write = (lastWrites.get(file) ?? Promise.resolve())
    .catch(() => {})
    .then(() => unlessSilent(file, (answered) => replaceFile(file, bytesOf(data), options, answered)))
  lastWrites.set(file, write)
  const forget = () => {
    if (lastWrites.get(file) === write) lastWrites.delete(file)
  }
  write.then(forget, forget)
  return write
}

/** Settles when nothing is being written any more of what was asked for so far. */
export const lastFilesWritten = (): Promise<unknown> => Promise.allSettled(lastWrites.values())

const bytesOf = (data: string | Uint8Array): Uint8Array =>
  typeof data === 'string' ? Buffer.from(data) : data

async function replaceFile(
  file: string,
  data: Uint8Array,
  { mode }: WriteOptions,
  answered: () => void,
): Promise<void> {
  const target = await linkedPlace(file)
  const before = await stat(target).catch(() => null)
  if (before) await refuseProtected(target, before)
  const rights = before ? before.mode & 0o777 : mode
  answered()
  const folder = path.dirname(target)
  const beside = begunPath(folder, path.basename(target))
  try {
    const handle = await open(beside, 'wx', rights)
    try {
      for (let at = 0; at < data.length; at += PIECE_BYTES) {
        await handle.writeFile(data.subarray(at, at + PIECE_BYTES))
        await handle.sync().catch(unlessNoSync)
        answered()
      }
      if (before) await takeRights(handle, before)
    } finally {
      await handle.close()
    }
    answered()
    await putInPlace(beside, target)
  } catch (error) {
    await rm(beside, { force: true }).catch(() => {})
    throw error
  }
  answered()
  await syncFolder(folder)
  void clearBeside(target)
}

const unlessNoSync = (error: unknown) => {
  if (!NO_SYNC.has((error as NodeJS.ErrnoException).code ?? '')) throw error
}

/**
 * A link stays a link, to a file with new contents. One that another user has put there may lead to any file of this user:
 * it isn't followed, and the file takes its place.
 */
async function linkedPlace(file: string): Promise<string> {
  let place = file
  for (let links = 0; links < MOST_LINKS; links++) {
    const found = await lstat(place).catch(() => null)
    if (!found?.isSymbolicLink()) break
    if (![process.getuid?.(), 0].includes(found.uid)) break
    place = path.resolve(await realpath(path.dirname(place)), await readlink(place))
  }
  return place
}

/** Renaming would replace a file that the user has protected, and on Windows takes a folder for one. */
async function refuseProtected(file: string, before: Stats) {
  const refuse = (code: string, why: string) => {
    throw Object.assign(new Error(`${code}: ${why}, ${file}`), { code })
  }
  if (before.isDirectory()) refuse('EISDIR', 'a folder')
  // An administrator may write any file, and means no other by it.
  if (!(before.mode & 0o222)) refuse('EACCES', 'write-protected')
  await access(file, constants.W_OK)
}

/** Colleagues who share the file can go on with it. */
async function takeRights(handle: FileHandle, { uid, gid, mode }: Stats) {
  // Only an administrator can give a file away.
  await handle.chown(uid, gid).catch(() => handle.chown(-1, gid).catch(() => {}))
  await handle.chmod(mode & 0o777).catch(() => {})
}

/** Windows says of a file that another program has open that its user has no right to it. Who may write to it knows better. */
async function putInPlace(beside: string, target: string) {
  try {
    await renamePatiently(beside, target)
  } catch (error) {
    if (!mayBeHeld(error)) throw error
    const handle = await open(target, 'r+').catch(({ code }: NodeJS.ErrnoException) => {
      if (code !== 'EBUSY') throw error
    })
    await handle?.close()
    throw Object.assign(new Error(`EBUSY: another program has it open, ${target}`), { code: 'EBUSY' })
  }
}

/** Works on a file again and again while a scanner holds it. */
export async function unlessHeld<T>(work: () => Promise<T>): Promise<T> {
  for (const delay of RETRY_AFTER_MS) {
    try {
      return await work()
    } catch (error) {
      if (!mayBeHeld(error)) throw error
      await new Promise((resolve) => setTimeout(resolve, delay))
    }
  }
  return work()
}

/** Renames a file or folder. */
export const renamePatiently = (from: string, to: string) => unlessHeld(() => rename(from, to))

function renamePatientlySync(from: string, to: string) {
  const clock = new Int32Array(new SharedArrayBuffer(4))
  for (const delay of RETRY_AFTER_MS) {
    try {
      return renameSync(from, to)
    } catch (error) {
      if (!mayBeHeld(error)) throw error
      Atomics.wait(clock, 0, 0, delay)
    }
  }
  renameSync(from, to)
}

/** So that the new name, too, outlasts a power cut. Not every system can do so with a folder. */
async function syncFolder(folder: string) {
  const handle = await open(folder).catch(() => null)
  await handle?.sync().catch(() => {})
  await handle?.close()
}

/** For the last moments of the process, when nothing can be waited for, in the folder that is the user's alone. */
export function writeWholeFileSync(file: string, data: string | Uint8Array) {
  const target = followLink(file)
  const beside = begunPath(path.dirname(target), path.basename(target))
  try {
    const descriptor = openSync(beside, 'wx')
    try {
      writeFileSync(descriptor, data)
      try {
        fsyncSync(descriptor)
      } catch (error) {
        unlessNoSync(error)
      }
    } finally {
      closeSync(descriptor)
    }
    renamePatientlySync(beside, target)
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
