// Which cards are chosen. One file among them may be the one that the screen tells of and uses.

export interface Selection {
  readonly files: ReadonlySet<string>
  readonly folders: ReadonlySet<string>
  readonly primary: string | null
}

const NOTHING: ReadonlySet<string> = new Set()
export const NONE: Selection = { files: NOTHING, folders: NOTHING, primary: null }

const toggled = (chosen: ReadonlySet<string>, one: string) =>
  new Set(chosen.has(one) ? [...chosen].filter((other) => other !== one) : [...chosen, one])

export const onlyFile = (path: string): Selection => ({ ...NONE, files: new Set([path]), primary: path })

export const onlyFolder = (folder: string): Selection => ({ ...NONE, folders: new Set([folder]) })

export interface Modifiers {
  readonly ctrlKey: boolean
  readonly metaKey: boolean
  readonly shiftKey: boolean
}

export const isAdding = ({ ctrlKey, metaKey }: Pick<Modifiers, 'ctrlKey' | 'metaKey'>) => ctrlKey || metaKey

/** `shown` are the files in the order of the screen. */
export function pressFile(
  selection: Selection,
  path: string,
  modifiers: Modifiers,
  shown: readonly string[],
): Selection {
  if (isAdding(modifiers)) return { ...NONE, files: toggled(selection.files, path), primary: path }
  const ends = [shown.indexOf(selection.primary ?? ''), shown.indexOf(path)].sort((a, b) => a - b)
  if (!modifiers.shiftKey || ends[0] < 0) return onlyFile(path)
  return { ...NONE, files: new Set(shown.slice(ends[0], ends[1] + 1)), primary: path }
}

export const toggleFolder = (selection: Selection, folder: string): Selection => ({
  ...selection,
  folders: toggled(selection.folders, folder),
})

/** A menu is opened on a folder: it belongs to all that are chosen with it. */
export const aimAtFolder = ({ folders }: Selection, folder: string): Selection => ({
  ...NONE,
  folders: folders.has(folder) ? folders : new Set([folder]),
})

/** What a drawn rectangle touches, with what was chosen before it when that stays. */
export const withTouched = (
  before: Selection,
  stays: boolean,
  files: readonly string[],
  folders: readonly string[],
): Selection => ({
  ...before,
  files: new Set([...(stays ? before.files : []), ...files]),
  folders: new Set([...(stays ? before.folders : []), ...folders]),
})

/** Files may be taken out of a library's folder while it is shown. */
export function withoutGone(selection: Selection, known: ReadonlyMap<string, unknown>): Selection {
  const files = [...selection.files].filter((path) => known.has(path))
  return files.length === selection.files.size ? selection : { ...selection, files: new Set(files) }
}
