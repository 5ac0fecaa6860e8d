import type { LibraryFile } from '../../bridge/user-library'
import { plainFileName } from '../../shared/plain-file-name'

const NAMES = new Intl.Collator(undefined, { numeric: true })
const byName = (a: LibraryFile, b: LibraryFile) => NAMES.compare(a.name, b.name)

const SORTINGS = {
  name: byName,
  newest: (a, b) => b.modifiedMs - a.modifiedMs || byName(a, b),
  oldest: (a, b) => a.modifiedMs - b.modifiedMs || byName(a, b),
  size: (a, b) => b.sizeBytes - a.sizeBytes || byName(a, b),
} satisfies Record<string, (a: LibraryFile, b: LibraryFile) => number>

export type Sorting = keyof typeof SORTINGS

/** The files whose name or folder holds what is searched for. */
export function matching(files: readonly LibraryFile[], query: string): readonly LibraryFile[] {
  const wanted = plainFileName(query.trim())
  return files.filter(({ name, folder }) => plainFileName(`${name}\n${folder}`).includes(wanted))
}

export const formatsOf = (files: readonly LibraryFile[]): string[] =>
  [...new Set(files.map(({ ext }) => ext))].sort()

/** Without a chosen format, those of all. */
export const sortedFiles = (
  files: readonly LibraryFile[],
  formats: ReadonlySet<string>,
  sorting: Sorting,
): LibraryFile[] => files.filter(({ ext }) => !formats.size || formats.has(ext)).sort(SORTINGS[sorting])
