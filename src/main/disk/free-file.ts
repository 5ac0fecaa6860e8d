// Exports never overwrite anything: the plain name first, then the name with a number.
import { lstat } from 'node:fs/promises'
import path from 'node:path'
import { unlessSilent } from '../../node/unless-silent'
import { safeBaseName } from '../../shared/export/file-names'
import { plainFileName } from '../../shared/plain-file-name'
import { placeOf, writtenPlace } from './file-place'

const MOST_NUMBERED = 999

/** Files that are being written don't exist yet, but their names are taken. */
const beingWritten = new Set<string>()

/** "rose", "rose_2", "rose_3" …, and at last one that nobody has. */
function* numberedNames(base: string): Generator<string> {
  yield base
  for (let number = 2; number <= MOST_NUMBERED; number++) yield `${base}_${number}`
  yield `${base}_${Date.now()}`
}

/** A link that leads nowhere has the name, too. */
const isThere = (file: string): Promise<boolean> =>
  unlessSilent(file, () =>
    lstat(file).then(
      () => true,
      () => false,
    ),
  )

/** Has files written under the first name that is free for all of them, and that nobody else gets meanwhile. */
export async function writeFreeFiles<T>(
  folder: string,
  base: string,
  fileNames: (name: string) => readonly string[],
  write: (name: string) => Promise<T>,
): Promise<T> {
  for (const name of numberedNames(base)) {
    const files = fileNames(name).map((file) => path.join(folder, file))
    if (files.some((file) => beingWritten.has(file))) continue
    // Taken before the disk is asked: others ask meanwhile.
    const written = await whileWritten(files, async () => {
      for (const file of files) if (await isThere(file)) return null
      return { answer: await write(name) }
    })
    if (written) return written.answer
  }
  throw new Error(`No name is free for ${base} in ${folder}.`)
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
  writeFreeFiles(
    folder,
    base,
    (name) => [name + extension],
    async (name) => {
      const file = path.join(folder, name + extension)
      return { path: file, written: await write(file) }
    },
  )

/** Has files of several kinds written at once, each under the first name that is free for it. */
export async function writeFreeOfEach<T>(
  folder: string,
  base: string,
  extensions: readonly string[],
  write: (files: readonly string[]) => Promise<T>,
): Promise<T> {
  const [extension, ...others] = extensions
  if (extension === undefined) return write([])
  const { written } = await writeFreeFile(folder, base, extension, (file) =>
    writeFreeOfEach(folder, base, others, (files) => write([file, ...files])),
  )
  return written
}

/** The name of the next file of a run, as a whole path. */
export type RunNames = (folder: string, base: string, extension: string) => Promise<string>

/**
 * Names for the files of a run that writes many, in the order in which they are asked for. None is given out twice, even
 * when its file could not be written, and none that a file has from which the run reads. Older files are replaced only if
 * the run `replaces` them.
 */
export function runNames(sources: readonly string[] = [], replaces = false): RunNames {
  const places = folderPlaces()
  const keyOf = async (file: string) =>
    plainFileName(path.join(await places(path.dirname(file)), path.basename(file)))
  const taken = new Set<string>()

  async function freeFile(folder: string, base: string, extension: string): Promise<string> {
    // Linux takes names for the sources that no machine's stick does.
    for (const name of numberedNames(safeBaseName(base))) {
      const file = path.join(folder, name + extension)
      const key = await keyOf(file)
      if (taken.has(key) || beingWritten.has(file) || (!replaces && (await isThere(file)))) continue
      taken.add(key)
      return file
    }
    throw new Error(`No name is free for ${base} in ${folder}.`)
  }

  let last: Promise<unknown> = (async () => {
    for (const source of sources) taken.add(await keyOf(source))
  })()
  return (...wanted) => {
    const next = last.catch(() => {}).then(() => freeFile(...wanted))
    last = next
    return next
  }
}

/** Asks for the place of each folder once. One on a disk that doesn't answer is where its path says. */
function folderPlaces(): (folder: string) => Promise<string> {
  const known = new Map<string, Promise<string>>()
  return (folder) => {
    const place = known.get(folder) ?? placeOf(folder).catch(() => writtenPlace(folder))
    known.set(folder, place)
    return place
  }
}
