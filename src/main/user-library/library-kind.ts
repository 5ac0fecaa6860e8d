import type { LibraryFolders, LibraryKind } from '../../bridge/user-library'
import { desktop } from '../desktop'
import { fileKindOf } from '../dialogs/pick-file'
import { about } from '../dialogs/subjects'
import { libraryFolders, libraryRoot, setLibraryFolder } from '../disk/library-folders'
import { mainT } from '../localisation'

/** Which library a file belongs in, by its name; null for neither. */
export function libraryKindOf(fileName: string): LibraryKind | null {
  const kind = fileKindOf(fileName)
  return kind === 'stitchFile' ? 'designs' : kind === 'qndl' ? 'templates' : null
}

const PICK_TITLES = { designs: 'files.titleDesignsFolder', templates: 'files.titleTemplatesFolder' }

/** The user points a library at another folder. */
export async function pickLibraryFolder(kind: LibraryKind): Promise<LibraryFolders> {
  const folder = await desktop.chooseFolder({
    ...(await about('libraries')),
    title: mainT(PICK_TITLES[kind]),
    defaultPath: await libraryRoot(kind),
  })
  if (folder) await setLibraryFolder(kind, folder)
  return libraryFolders()
}
