import type { FolderEntry } from '../../dialogs/dialog-records'

// How a folder's entries are ordered and written.

export type Column = 'name' | 'modified' | 'size'

export interface Sorting {
  column: Column
  descending: boolean
}

/** "Rose 2" stands before "rose 10". */
const byName = new Intl.Collator(undefined, { numeric: true, sensitivity: 'base' })

/** Folders stay above files, whatever the order. */
export function sortEntries(entries: FolderEntry[], { column, descending }: Sorting): FolderEntry[] {
  const direction = descending ? -1 : 1
  return entries.toSorted((a, b) => {
    if (a.isFolder !== b.isFolder) return a.isFolder ? -1 : 1
    const order = column === 'name' ? 0 : a[column] - b[column]
    return direction * (order || byName.compare(a.name, b.name))
  })
}

/** That of the application; until it is known, that of the system. */
const pageLanguage = () => document.documentElement.lang || undefined

/** A folder may hold thousands of files. */
let written: { language?: string; times: Intl.DateTimeFormat } | null = null

export function fileTime(time: number): string {
  const language = pageLanguage()
  if (!written || written.language !== language) {
    written = {
      language,
      times: new Intl.DateTimeFormat(language, { dateStyle: 'medium', timeStyle: 'short' }),
    }
  }
  return written.times.format(time)
}
