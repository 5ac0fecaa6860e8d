import { open, readFile, realpath, rename, rm, stat } from 'node:fs/promises'
import path from 'node:path'
import { EngineError } from '../protocol/engine-error'

/** Far more than the largest design needs, in any format. */
const MOST_BYTES = 16 * 1024 * 1024

let written = 0

/** Writes a file whole or not at all: beside its place first, then put there once it is safely on the disk. */
export async function writeWholeFile(file: string, data: Uint8Array | string) {
  // A link stays a link, to a file with new contents.
  const target = await realpath(file).catch(() => file)
  const beside = path.join(path.dirname(target), `.stitches-${process.pid}-${++written}.tmp`)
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
    throw asSentence(error, 'written')
  }
}

export async function readWholeFile(file: string): Promise<Uint8Array> {
  try {
    const stats = await stat(file)
    if (!stats.isFile()) throw new EngineError('This is no file.')
    if (stats.size > MOST_BYTES) throw new EngineError('This file is too large for a stitch file.')
    return await readFile(file)
  } catch (error) {
    throw asSentence(error, 'read')
  }
}

const REASONS: Record<string, string> = {
  ENOENT: 'it or its folder is missing',
  ENOTDIR: 'its folder is missing',
  EACCES: 'access is denied',
  EPERM: 'access is denied',
  EROFS: 'the disk is write-protected',
  ENOSPC: 'the disk is full',
  EDQUOT: 'the disk is full',
  EISDIR: 'it is a folder',
  EBUSY: 'another program is using it',
  ENAMETOOLONG: 'its name is too long',
  EIO: 'the disk failed',
}

function asSentence(error: unknown, done: 'read' | 'written'): unknown {
  const { code = '' } = error as NodeJS.ErrnoException
  return Object.hasOwn(REASONS, code)
    ? new EngineError(`The file can't be ${done}: ${REASONS[code]}.`)
    : error
}
