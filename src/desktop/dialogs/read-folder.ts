import { readdir, stat } from 'node:fs/promises'
import path from 'node:path'
import { isHidden } from '../../node/hidden-files'
import { lookAt } from '../../node/look-at'
import { fileSize } from '../../shared/localisation'
import type { FolderEntry, FolderView } from './dialog-records'

export const readFolder = (folder: string): Promise<FolderView> =>
  lookAt(folder, async (ask) => {
    const names = (await ask(() => readdir(folder))).filter((name) => !isHidden(name))
    const entries = await Promise.all(names.map((name) => ask(() => readEntry(folder, name))))
    return { path: folder, trail: folderTrail(folder), entries: entries.filter((entry) => entry !== null) }
  })

/** A link counts as what it leads to; one that leads nowhere, or a file that went away meanwhile, is left out. */
async function readEntry(folder: string, name: string): Promise<FolderEntry | null> {
  try {
    const found = await stat(path.join(folder, name))
    const { size, mtimeMs: modified } = found
    const isFolder = found.isDirectory()
    return { name, isFolder, size, sizeText: isFolder ? '' : fileSize(size), modified }
  } catch {
    return null
  }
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
