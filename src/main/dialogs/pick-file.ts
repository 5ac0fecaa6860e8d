import path from 'node:path'
import type { FileFilter } from '../../desktop/desktop'
import { READABLE_EXTENSIONS } from '../../shared/machine-files/formats'
import { desktop } from '../desktop'
import { mainT } from '../localisation'

/** Design files; the product's name isn't translated. */
export const DESIGN_FILTER: FileFilter = { name: 'Quendle Studio Design', extensions: ['qndl'] }

export type PickKind = 'image' | 'qndl' | 'svg' | 'stitchFile'

const EXTENSIONS: Record<PickKind, readonly string[]> = {
  image: ['png', 'jpg', 'jpeg', 'bmp'],
  qndl: ['qndl'],
  svg: ['svg'],
  stitchFile: READABLE_EXTENSIONS,
}

/** What a file can be used as, by its name; null when nothing here reads it. */
export function fileKindOf(filePath: string): PickKind | null {
  const extension = path.extname(filePath).slice(1).toLowerCase()
  const kinds = Object.keys(EXTENSIONS) as PickKind[]
  return kinds.find((kind) => EXTENSIONS[kind].includes(extension)) ?? null
}

/** What the user is asked for: the dialog's title and the name of the files that it offers. */
const PICK_DIALOGS: Record<PickKind, () => { title: string; files: string }> = {
  image: () => ({ title: mainT('files.pickImage'), files: mainT('files.filterImages') }),
  qndl: () => ({ title: mainT('files.pickTemplate'), files: DESIGN_FILTER.name }),
  svg: () => ({ title: mainT('files.pickSvg'), files: mainT('files.filterSvgArtwork') }),
  stitchFile: () => ({ title: mainT('files.pickStitchFile'), files: mainT('files.filterEmbroidery') }),
}

/** The file that the user chooses; null when none was. */
export const pickFile = (kind: PickKind, title?: string, defaultPath?: string): Promise<string | null> =>
  desktop.chooseFile({ ...pickOptions(kind, title), defaultPath })

/** The files that the user chooses; none when the dialog was cancelled. */
export const pickFiles = (kind: PickKind, title?: string): Promise<string[]> =>
  desktop.chooseFiles(pickOptions(kind, title))

function pickOptions(kind: PickKind, title?: string) {
  const { title: usual, files } = PICK_DIALOGS[kind]()
  return { title: title ?? usual, filters: [{ name: files, extensions: [...EXTENSIONS[kind]] }] }
}
