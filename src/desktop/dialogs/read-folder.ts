import type { Dirent } from 'node:fs'
import { readdir } from 'node:fs/promises'
import path from 'node:path'
import { isHiddenFile } from '../../node/hidden-files'
import { type AskDisk, lookAt, stat } from '../../node/look-at'
import { fileSize } from '../../shared/localisation'
import type { FolderEntry, FolderView } from './dialog-records'
import { isOfKind } from './file-kind'

/** The sizes and times of other kinds than these are not asked for: thousands of files would be waited for in vain. */
export const readFolder = (folder: string, kinds: readonly string[]): Promise<FolderView> =>
  lookAt(folder, async (ask) => {
    const found = await ask(() => readdir(folder, { withFileTypes: true }))
    const shown = found.filter(({ name }) => !isHiddenFile(name))
    const entries = await Promise.all(shown.map((entry) => readEntry(ask, folder, entry, kinds)))
    return { path: folder, trail: folderTrail(folder), entries: entries.filter((entry) => entry !== null) }
  })

/** A link counts as what it leads to; one that leads nowhere, or a file that went away meanwhile, is left out. */
async function readEntry(
  ask: AskDisk,
  folder: string,
  entry: Dirent,
  kinds: readonly string[],
): Promise<FolderEntry | null> {
  const { name } = entry
  if (entry.isFile() && !isOfKind(name, kinds)) {
    return { name, isFolder: false, size: 0, sizeText: '', modified: 0 }
  }
  const found = await ask(() => stat(path.join(folder, name)).catch(() => null))
  if (!found) return null
  const { size, mtimeMs: modified } = found
  const isFolder = found.isDirectory()
  return { name, isFolder, size, sizeText: isFolder ? '' : fileSize(size), modified }
}

/** The folders from the root down: "/", "home", "anna". */
export function folderTrail(folder: string, { parse, sep, join } = path): { name: string; path: string }[] {
  const { root } = parse(folder)
  const names = folder.slice(root.length).split(sep).filter(Boolean)
  return [
    { name: root.length > 1 ? root.replace(/[\\/]+$/, '') : root, path: root },
    ...names.map((name, level) => ({ name, path: join(root, ...names.slice(0, level + 1)) })),
  ]
}
