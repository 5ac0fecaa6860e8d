import type { FileFilter } from '../../desktop/desktop'
import { READABLE_EXTENSIONS } from '../../shared/machine-files/formats'
import { desktop } from '../desktop'
import { mainT } from '../localisation'

/** Design files; the product's name isn't translated. */
export const DESIGN_FILTER: FileFilter = { name: 'Quendle Studio Design', extensions: ['qndl'] }

export type PickKind = 'image' | 'qndl' | 'svg' | 'stitchFile'

/** What the user is asked for: the dialog's title and the files that it offers. */
const PICK_DIALOGS: Record<PickKind, () => { title: string; filter: FileFilter }> = {
  image: () => ({
    title: mainT('files.pickImage'),
    filter: { name: mainT('files.filterImages'), extensions: ['png', 'jpg', 'jpeg', 'bmp'] },
  }),
  qndl: () => ({ title: mainT('files.pickTemplate'), filter: DESIGN_FILTER }),
  svg: () => ({
    title: mainT('files.pickSvg'),
    filter: { name: mainT('files.filterSvgArtwork'), extensions: ['svg'] },
  }),
  stitchFile: () => ({
    title: mainT('files.pickStitchFile'),
    filter: { name: mainT('files.filterEmbroidery'), extensions: [...READABLE_EXTENSIONS] },
  }),
}

/** The file that the user chooses; null when none was. */
export function pickFile(kind: PickKind, title?: string, defaultPath?: string): Promise<string | null> {
  const { title: usual, filter } = PICK_DIALOGS[kind]()
  return desktop.chooseFile({ title: title ?? usual, defaultPath, filters: [filter] })
}
