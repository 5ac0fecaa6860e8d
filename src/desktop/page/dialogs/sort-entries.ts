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

const UNITS = ['byte', 'kilobyte', 'megabyte', 'gigabyte', 'terabyte']

export function fileSize(bytes: number): string {
  const step = bytes < 1000 ? 0 : Math.min(UNITS.length - 1, Math.floor(Math.log10(bytes) / 3))
  const size = bytes / 1000 ** step
  return new Intl.NumberFormat(pageLanguage(), {
    style: 'unit',
    unit: UNITS[step],
    unitDisplay: step > 0 ? 'short' : 'long',
    maximumFractionDigits: step > 0 && size < 10 ? 1 : 0,
  }).format(size)
}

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

/** Whether a file is of one of the kinds; "*" stands for all. */
export const isOfKind = (name: string, extensions: string[]): boolean =>
  extensions.some((one) => one === '*' || name.toLowerCase().endsWith(`.${one.toLowerCase()}`))
