import { readFile, stat } from 'node:fs/promises'
import { crc32 } from 'node:zlib'
import { unzipSync } from 'fflate'
import { mainT } from '../localisation'

const MIB = 1024 * 1024
const LARGEST_FILE = 1024 * MIB

/** The archive of a design file. An entry that is damaged, or larger than any design needs, is an error. */
export interface DesignArchive {
  /** Null when there is no entry of the name. */
  bytes(name: string, mostMib: number): Uint8Array | null
  text(name: string, mostMib: number): string | null
}

export async function openArchive(filePath: string): Promise<DesignArchive> {
  if ((await stat(filePath)).size > LARGEST_FILE) throw new Error(mainT('files.tooLarge'))
  const file = await readFile(filePath)
  const checksums = unlessDamaged(() => entryChecksums(file))

  function bytes(name: string, mostMib: number) {
    if (!checksums.has(name)) return null
    let size = 0
    const entries = unlessDamaged(() =>
      unzipSync(file, {
        filter(entry) {
          if (entry.name !== name) return false
          size = Math.max(entry.size, entry.originalSize)
          return size <= mostMib * MIB
        },
      }),
    )
    if (size > mostMib * MIB) throw new Error(mainT('files.tooLarge'))
    if (crc32(entries[name]) !== checksums.get(name)) throw new Error(mainT('files.damaged'))
    return entries[name]
  }

  return {
    bytes,
    text(name, mostMib) {
      const entry = bytes(name, mostMib)
      return entry && new TextDecoder().decode(entry)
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

/** What each entry's bytes must add up to, from the directory at the end of the archive; the unpacking doesn't look. */
function entryChecksums(file: Buffer): Map<string, number> {
  const end = file.lastIndexOf('PK\x05\x06', undefined, 'latin1')
  const checksums = new Map<string, number>()
  let at = file.readUInt32LE(end + 16)
  for (let entries = file.readUInt16LE(end + 10); entries > 0; entries--) {
    const nameEnd = at + 46 + file.readUInt16LE(at + 28)
    checksums.set(file.toString('utf8', at + 46, nameEnd), file.readUInt32LE(at + 16))
    at = nameEnd + file.readUInt16LE(at + 30) + file.readUInt16LE(at + 32)
  }
  return checksums
}
