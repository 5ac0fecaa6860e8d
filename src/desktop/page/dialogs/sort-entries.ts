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

/** As the application itself writes it: "17.9 KB" of 1024 bytes each. */
export function fileSize(bytes: number): string {
  let size = bytes
  let step = 0
  for (; size >= 1024 && step < UNITS.length - 1; step++) size /= 1024
  const digits = step > 0 ? 1 : 0
  return new Intl.NumberFormat(pageLanguage(), {
    style: 'unit',
    unit: UNITS[step],
    unitDisplay: step > 0 ? 'short' : 'long',
    minimumFractionDigits: digits,
    maximumFractionDigits: digits,
  })
    .format(size)
    .replace('kB', 'KB')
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
