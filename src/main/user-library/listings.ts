import path from 'node:path'
import type {
  LibraryFile,
  LibraryFolderListing,
  LibraryKind,
  LibraryListing,
} from '../../bridge/user-library'
import { clearBegun } from '../../node/begun-files'
import { entriesIn, type ListedEntry } from '../../node/folder-entries'
import { isHiddenFile } from '../../node/hidden-files'
import { type AskDisk, lookAt, stat } from '../../node/look-at'
import { placeIn } from './inside'
import { libraryKindOf } from './library-kind'

/** So many files a listing or an adding takes, from so many folders inside each other. */
export const MOST_FILES = 20_000
export const DEEPEST = 12

const NAMES = new Intl.Collator()

const entriesOf = (ask: AskDisk, folder: string) => entriesIn(ask, folder, () => [])

/**
 * Everything that isn't hidden, in the order in which the system lists it. What can't be read is passed over, and what a
 * killed application has begun is cleared away.
 */
async function* entriesUnder(ask: AskDisk, folder: string, deepest = Infinity): AsyncGenerator<ListedEntry> {
  for (const entry of await entriesOf(ask, folder)) {
    if (isHiddenFile(entry.name)) {
      await clearBegun(folder, entry.name)
      continue
    }
    yield entry
    if (entry.isDirectory() && deepest > 0)
      yield* entriesUnder(ask, path.join(folder, entry.name), deepest - 1)
  }
}

/** The files of a whole library, the newest first. */
export const listLibrary = (root: string, kind: LibraryKind, limit = MOST_FILES): Promise<LibraryListing> =>
  lookAt(root, async (ask) => {
    const files: string[] = []
    for await (const entry of entriesUnder(ask, root, DEEPEST)) {
      if (!entry.isFile() || libraryKindOf(entry.name) !== kind) continue
      if (files.length === limit) return { items: await itemsOf(ask, root, files), truncated: true }
      files.push(path.join(entry.parentPath, entry.name))
    }
    return { items: await itemsOf(ask, root, files), truncated: false }
  })

/** The files of one folder, and its folders with how much they hold. Fails when the folder can't be read. */
export async function listLibraryFolder(
  root: string,
  kind: LibraryKind,
  place: string,
  limit = MOST_FILES,
): Promise<LibraryFolderListing> {
  const within = placeIn(root, place)
  if (within === null) return { dirs: [], items: [], truncated: false }
  return lookAt(root, (ask) => folderListing(ask, root, kind, within, limit))
}

async function folderListing(
  ask: AskDisk,
  root: string,
  kind: LibraryKind,
  within: string,
  limit: number,
): Promise<LibraryFolderListing> {
  const folder = path.join(root, within)
  const files: string[] = []
  const dirs: string[] = []
  let truncated = false
  // On a disk that is gone there is not "nothing yet".
  for (const entry of await entriesIn(ask, folder)) {
    if (isHiddenFile(entry.name)) continue
    if (entry.isDirectory()) dirs.push(entry.name)
    else if (entry.isFile() && libraryKindOf(entry.name) === kind) {
      truncated = files.length === limit
      if (truncated) break
      files.push(path.join(folder, entry.name))
    }
  }
  const [items, counts] = await Promise.all([
    itemsOf(ask, root, files),
    Promise.all(dirs.map((name) => filesUnder(path.join(folder, name), ask))),
  ])
  return {
    dirs: dirs
      .map((name, i) => ({
        name,
        rel: path.join(within, name),
        files: counts[i].filter((file) => libraryKindOf(file) === kind).length,
      }))
      .sort((a, b) => NAMES.compare(a.name, b.name)),
    items,
    truncated,
  }
}

async function itemsOf(ask: AskDisk, root: string, files: readonly string[]): Promise<LibraryFile[]> {
  const items = await Promise.all(
    files.map(async (file): Promise<LibraryFile | null> => {
      const facts = await ask(() => stat(file).catch(() => null))
      if (!facts) return null
      const { name, ext, dir } = path.parse(file)
      return {
        path: file,
        name,
        ext: ext.slice(1).toLowerCase(),
        folder: path.relative(root, dir),
        sizeBytes: facts.size,
        modifiedMs: facts.mtimeMs,
      }
    }),
  )
  return items
    .filter((item) => item !== null)
    .sort((a, b) => b.modifiedMs - a.modifiedMs || NAMES.compare(a.name, b.name))
}

/** Every plain file at any depth, the hidden ones too, as paths from the folder. */
export async function filesUnder(folder: string, ask: AskDisk = (question) => question()): Promise<string[]> {
  const parts = await Promise.all(
    (await entriesOf(ask, folder)).map(async (entry) => {
      if (entry.isFile()) return [entry.name]
      if (!entry.isDirectory()) return []
      const inner = await filesUnder(path.join(folder, entry.name), ask)
      return inner.map((file) => path.join(entry.name, file))
    }),
  )
  return parts.flat()
}

/** What would go with a folder; null when it isn't in the library. */
export async function folderContents(
  root: string,
  place: string,
): Promise<{ files: number; folders: number } | null> {
  const within = placeIn(root, place)
  const folder = within && path.join(root, within)
  if (!folder) return null
  return lookAt(root, async (ask) => {
    if (!(await ask(() => stat(folder).catch(() => null)))?.isDirectory()) return null
    const contents = { files: 0, folders: 0 }
    for await (const entry of entriesUnder(ask, folder)) {
      if (entry.isDirectory()) contents.folders++
      else if (entry.isFile()) contents.files++
    }
    return contents
  })
}
