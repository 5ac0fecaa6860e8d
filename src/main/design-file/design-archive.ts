import { crc32 } from 'node:zlib'
import { unzipSync } from 'fflate'
import { type ReadOptions, readWholeFile } from '../../node/read-file'
import { mainT } from '../localisation'

/**
 * What a compressed entry may unpack to. Designs keep everything large as it is, so that this stops only files that were
 * made to fill the memory.
 */
const MOST_UNPACKED_BYTES = 128 * 1024 * 1024

/** The archive of a design file. An entry that can't be unpacked, or unpacks to too much, is an error. */
export interface DesignArchive {
  /** Null when there is no entry of the name. */
  bytes(name: string): Uint8Array | null
  text(name: string): string | null
  /** An entry that was read so far is not as it was written. */
  readonly isAltered: boolean
}

export const openArchive = async (filePath: string, options?: ReadOptions): Promise<DesignArchive> =>
  archiveOf(await readWholeFile(filePath, options))

export function archiveOf(file: Buffer): DesignArchive {
  const checksums = unlessDamaged(() => new Map([...entriesOf(file)].map(({ name, crc }) => [name, crc])))
  let isAltered = false

  function bytes(name: string) {
    if (!checksums.has(name)) return null
    let isTooLarge = false
    const entries = unlessDamaged(() =>
      unzipSync(file, {
        filter(entry) {
          if (entry.name !== name) return false
          isTooLarge = entry.compression !== 0 && entry.originalSize > MOST_UNPACKED_BYTES
          return !isTooLarge
        },
      }),
    )
    if (isTooLarge) throw new Error(mainT('files.tooLarge'))
    // The directory counts its entries twice, and the unpacking believes the other number.
    const entry = entries[name]
    if (!entry) throw new Error(mainT('files.damaged'))
    isAltered ||= crc32(entry) !== checksums.get(name)
    return entry
  }

  return {
    bytes,
    text(name) {
      const entry = bytes(name)
      return entry && new TextDecoder().decode(entry)
    },
    get isAltered() {
      return isAltered
    },
  }
}

function unlessDamaged<T>(read: () => T): T {
  try {
    return read()
  } catch {
    throw new Error(mainT('files.damaged'))
  }
}

/** How much there is to read in a file, whatever it was packed to. */
export function unpackedBytes(file: Buffer): number {
  try {
    return [...entriesOf(file)].reduce((sum, { bytes }) => sum + bytes, 0)
  } catch {
    return file.length
  }
}

/**
 * What the directory at the end of the archive tells of each entry. The bytes must add up to its checksum; the unpacking doesn't
 * look.
 */
function* entriesOf(file: Buffer) {
  const end = file.lastIndexOf('PK\x05\x06', undefined, 'latin1')
  if (end < 0) throw new Error('There is no directory.')
  let at = file.readUInt32LE(end + 16)
  for (let entries = file.readUInt16LE(end + 10); entries > 0; entries--) {
    const nameEnd = at + 46 + file.readUInt16LE(at + 28)
    const name = file.toString('utf8', at + 46, nameEnd)
    yield { name, crc: file.readUInt32LE(at + 16), bytes: file.readUInt32LE(at + 24) }
    at = nameEnd + file.readUInt16LE(at + 30) + file.readUInt16LE(at + 32)
  }
}
