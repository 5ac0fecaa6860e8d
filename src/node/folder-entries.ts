import type { Dirent } from 'node:fs'
import { lstat, readdir } from 'node:fs/promises'
import path from 'node:path'
import type { AskDisk } from './look-at'

export type ListedEntry = Pick<Dirent, 'name' | 'parentPath' | 'isFile' | 'isDirectory'>

const refuse = (error: unknown): never => {
  throw error
}

/**
 * What lies in a folder; a link is neither a file nor a folder. Windows lists all that OneDrive keeps as links, and there many
 * people have their documents: only the thing itself tells what it is. `unread` answers for a folder that can't be read.
 */
export async function entriesIn(
  ask: AskDisk,
  folder: string,
  unread: (error: unknown) => [] = refuse,
): Promise<ListedEntry[]> {
  const entries: Dirent[] = await ask(() => readdir(folder, { withFileTypes: true }).catch(unread))
  return Promise.all(
    entries.map((entry) => (entry.isSymbolicLink() ? ask(() => trueEntry(folder, entry)) : entry)),
  )
}

async function trueEntry(folder: string, entry: Dirent): Promise<ListedEntry> {
  const facts = await lstat(path.join(folder, entry.name)).catch(() => entry)
  return {
    name: entry.name,
    parentPath: folder,
    isFile: () => facts.isFile(),
    isDirectory: () => facts.isDirectory(),
  }
}
