// Exports never overwrite anything: the plain name first, then the name with a number.
import { existsSync } from 'node:fs'
import path from 'node:path'

const MOST_NUMBERED = 999

/** Files that are being written don't exist yet, but their names are taken. */
const beingWritten = new Set<string>()

/** "rose.pes", "rose_2.pes", "rose_3.pes" …: the first that isn't there. */
export function resolveOutputPath(folder: string, base: string, extension: string): string {
  const named = (stem: string) => path.join(folder, stem + extension)
  const isFree = (file: string) => !beingWritten.has(file) && !existsSync(file)
  if (isFree(named(base))) return named(base)
  for (let number = 2; number <= MOST_NUMBERED; number++) {
    const numbered = named(`${base}_${number}`)
    if (isFree(numbered)) return numbered
  }
  return named(`${base}_${Date.now()}`)
}

/** Has a file written under a free name, which nobody else gets meanwhile. */
export async function writeFreeFile<T>(
  folder: string,
  base: string,
  extension: string,
  write: (file: string) => Promise<T>,
): Promise<{ path: string; written: T }> {
  const file = resolveOutputPath(folder, base, extension)
  beingWritten.add(file)
  try {
    return { path: file, written: await write(file) }
  } finally {
    beingWritten.delete(file)
  }
}
