import { libraryRoot } from '../disk/library-folders'
import { folders } from '../folders'

/** Where files of each kind are, as long as the user has chosen none. From then on, its dialogs open where the last one was. */
const FIRST_FOLDERS = {
  designs: () => libraryRoot('templates'),
  templates: () => libraryRoot('templates'),
  machineFiles: () => libraryRoot('designs'),
  exports: () => libraryRoot('designs'),
  libraries: () => folders.documents,
  pictures: () => folders.pictures,
  drawings: () => folders.pictures,
  threadCharts: () => folders.downloads,
} satisfies Record<string, () => string | Promise<string>>

export type FileSubject = keyof typeof FIRST_FOLDERS

/** What a file dialog is about, for the options of the desktop. */
export const about = async (subject: FileSubject) => ({
  subject,
  firstFolder: await FIRST_FOLDERS[subject](),
})
