import { mkdir } from 'node:fs/promises'
import path from 'node:path'
import type { LibraryFolders } from '../../bridge/user-library'
import { folders } from '../folders'
import { log } from '../log/log'

/** The folders of the user's library, made where they are missing. */
export async function libraryFolders(): Promise<LibraryFolders> {
  const library = path.join(folders.documents, 'Quendle Studio')
  const found = {
    designsFolder: path.join(library, 'My Designs'),
    templatesFolder: path.join(library, 'My Templates'),
  }
  for (const folder of Object.values(found)) {
    await mkdir(folder, { recursive: true }).catch((error) =>
      log.warn(`[library] Cannot create ${folder}:`, error.message),
    )
  }
  return found
}
