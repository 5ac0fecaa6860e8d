import { mkdir } from 'node:fs/promises'
import path from 'node:path'
import { folders } from '../folders'
import { log } from '../log/log'

/** Where the user keeps machine files and templates. Design files are suggested beside the templates. */
export interface LibraryFolders {
  designsFolder: string
  templatesFolder: string
}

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
