// Exports never overwrite anything: the plain name first, then the name with a number.
import { existsSync } from 'node:fs'
import path from 'node:path'
import { placeOf } from './same-path'

const MOST_NUMBERED = 999

/** Files that are being written don't exist yet, but their names are taken. */
const beingWritten = new Set<string>()

/** The first name under which none of the files is there. */
const freeName = (base: string, filesOf: (name: string) => readonly string[]): string =>
  numberedName(base, (name) => filesOf(name).every((file) => !beingWritten.has(file) && !existsSync(file)))

/** "rose", "rose_2", "rose_3" …: the first that is free. */
function numberedName(base: string, isFree: (name: string) => boolean): string {
  if (isFree(base)) return base
  for (let number = 2; number <= MOST_NUMBERED; number++) {
    const numbered = `${base}_${number}`
    if (isFree(numbered)) return numbered
  }
  return `${base}_${Date.now()}`
}

/** Has files of several kinds written at once, each under the first name that is free for it. */
export async function writeFreeOfEach<T>(
  folder: string,
  base: string,
  extensions: readonly string[],
  write: (files: readonly string[]) => Promise<T>,
): Promise<T> {
  const files = extensions.map((extension) => {
    const fileOf = (name: string) => path.join(folder, name + extension)
    return fileOf(freeName(base, (name) => [fileOf(name)]))
  })
  return whileWritten(files, () => write(files))
}

/** Has files written under one name that is free for all of them, and that nobody else gets meanwhile. */
export async function writeFreeFiles<T>(
  folder: string,
  base: string,
  fileNames: (name: string) => readonly string[],
  write: (name: string) => Promise<T>,
): Promise<T> {
  const filesOf = (name: string) => fileNames(name).map((file) => path.join(folder, file))
  const name = freeName(base, filesOf)
  return whileWritten(filesOf(name), () => write(name))
}

/** Nobody else gets the names of the files meanwhile. */
export async function whileWritten<T>(files: readonly string[], write: () => Promise<T>): Promise<T> {
  for (const file of files) beingWritten.add(file)
  try {
    return await write()
  } finally {
    for (const file of files) beingWritten.delete(file)
  }
}

export const writeFreeFile = <T>(
  folder: string,
  base: string,
  extension: string,
  write: (file: string) => Promise<T>,
): Promise<{ path: string; written: T }> =>
  writeFreeOfEach(folder, base, [extension], async ([file]) => ({ path: file, written: await write(file) }))

/** The name of the next file of a run, as a whole path. */
export type RunNames = (folder: string, base: string, extension: string) => string

/**
 * Names for the files of a run that writes many. None is given out twice, even when its file could not be written, and none
 * that a file has from which the run reads. Older files are replaced only if the run `replaces` them.
 */
export function runNames(sources: readonly string[] = [], replaces = false): RunNames {
  // Sticks for machines take "Rose" and "rose" for one name.
  const keyOf = (file: string) => placeOf(file).toLowerCase()
  const taken = new Set(sources.map(keyOf))
  return (folder, base, extension) => {
    const fileOf = (name: string) => path.join(folder, name + extension)
    const isFree = (file: string) =>
      !taken.has(keyOf(file)) && !beingWritten.has(file) && (replaces || !existsSync(file))
    const file = fileOf(numberedName(base, (name) => isFree(fileOf(name))))
    taken.add(keyOf(file))
    return file
  }
}
