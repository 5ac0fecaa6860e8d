import path from 'node:path'
import type { FileFilter, OpenFileOptions } from '../../desktop/desktop'
import { READABLE_EXTENSIONS } from '../../shared/machine-files/formats'
import { desktop, holdKeys } from '../desktop'
import { mainT } from '../localisation'
import { about, type FileSubject } from './subjects'

/** Design files; the product's name isn't translated. */
export const DESIGN_FILTER: FileFilter = { name: 'Quendle Studio Design', extensions: ['qndl'] }

export type PickKind = 'image' | 'qndl' | 'svg' | 'stitchFile'

const EXTENSIONS: Record<PickKind, readonly string[]> = {
  image: ['png', 'jpg', 'jpeg', 'bmp', 'webp', 'gif'],
  qndl: ['qndl'],
  svg: ['svg'],
  stitchFile: READABLE_EXTENSIONS,
}

/** Pictures and drawings that have to be saved as another kind first. */
const OTHER_ARTWORK = [
  ...['avif', 'heic', 'heif', 'tif', 'tiff', 'psd'],
  ...['svgz', 'pdf', 'ai', 'eps', 'cdr', 'dxf', 'emf', 'wmf'],
]

const extensionOf = (filePath: string): string => path.extname(filePath).slice(1).toLowerCase()

export const isOtherArtwork = (filePath: string): boolean => OTHER_ARTWORK.includes(extensionOf(filePath))

/** What a file can be used as, by its name; null when nothing here reads it. */
export function fileKindOf(filePath: string): PickKind | null {
  const extension = extensionOf(filePath)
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

const SUBJECTS: Record<PickKind, FileSubject> = {
  image: 'pictures',
  qndl: 'designs',
  svg: 'drawings',
  stitchFile: 'machineFiles',
}

/** The file that the user chooses; null when none was. */
export const pickFile = (kind: PickKind, title?: string, subject = SUBJECTS[kind]): Promise<string | null> =>
  holdKeys(pickOptions(kind, subject, title).then(desktop.chooseFile))

/** A design, or a stitch file for a new one to begin with. */
export const pickToOpen = (): Promise<string | null> => holdKeys(openOptions().then(desktop.chooseFile))

async function openOptions(): Promise<OpenFileOptions> {
  const options = await pickOptions('qndl', 'designs', mainT('files.titleOpenDesign'))
  const extensions = [...EXTENSIONS.qndl, ...EXTENSIONS.stitchFile]
  return { ...options, filters: [{ name: mainT('files.filterOpenable'), extensions }, DESIGN_FILTER] }
}

/** The files that the user chooses; none when the dialog was cancelled. */
export const pickFiles = (kind: PickKind, title?: string): Promise<string[]> =>
  holdKeys(pickOptions(kind, SUBJECTS[kind], title).then(desktop.chooseFiles))

async function pickOptions(kind: PickKind, subject: FileSubject, title?: string): Promise<OpenFileOptions> {
  const { title: usual, files } = PICK_DIALOGS[kind]()
  const others = (Object.keys(EXTENSIONS) as PickKind[]).filter((other) => other !== kind)
  return {
    ...(await about(subject)),
    title: title ?? usual,
    filters: [{ name: files, extensions: [...EXTENSIONS[kind]] }],
    otherFiles: [
      ...others.map((other) => ({
        extensions: [...EXTENSIONS[other]],
        hint: mainT(`files.otherFiles.${other}`),
      })),
      ...(kind === 'image' || kind === 'svg'
        ? [{ extensions: OTHER_ARTWORK, hint: mainT('files.otherFiles.otherArtwork') }]
        : []),
    ],
  }
}
