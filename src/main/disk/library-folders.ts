import { existsSync } from 'node:fs'
import path from 'node:path'
import type { LibraryFolders, LibraryKind } from '../../bridge/user-library'
import { lookAt } from '../../node/look-at'
import { makeFolder } from '../../node/make-folder'
import { isRecord } from '../../shared/document/is-record'
import { folders } from '../folders'
import { log } from '../log'
import { settingsFile } from './settings-file'

/** The folders that the user chose; null stands for the usual one. */
export type ChosenFolders = { readonly [K in keyof LibraryFolders]: string | null }

const file = settingsFile('user-library.json', (stored): ChosenFolders => {
  const { designsFolder, templatesFolder } = isRecord(stored) ? stored : {}
  const folder = (value: unknown) => (typeof value === 'string' && value ? value : null)
  return { designsFolder: folder(designsFolder), templatesFolder: folder(templatesFolder) }
})

let chosen: ChosenFolders = { designsFolder: null, templatesFolder: null }

export async function loadLibraryFolders(userDataFolder: string): Promise<ChosenFolders> {
  chosen = await file.load(userDataFolder)
  return chosen
}

/** Among the documents. A library that was begun before the system moved them stays where it is. */
export function usualFolders(documents: string): LibraryFolders {
  const places = [documents, path.join(folders.home, 'Documents')].map((at) =>
    path.join(at, 'Quendle Studio'),
  )
  const library = places.find((place) => existsSync(place)) ?? places[0]!
  return {
    designsFolder: path.join(library, 'My Designs'),
    templatesFolder: path.join(library, 'My Templates'),
  }
}

/** The folders of the user's library, made where they are missing. */
export async function libraryFolders(): Promise<LibraryFolders> {
  const usual = usualFolders(folders.documents)
  const found = {
    designsFolder: chosen.designsFolder ?? usual.designsFolder,
    templatesFolder: chosen.templatesFolder ?? usual.templatesFolder,
  }
  const make = (folder: string) =>
    lookAt(folder, () => makeFolder(folder)).catch((error) =>
      log.warn(`[library] Cannot create ${folder}:`, error.message),
    )
  await Promise.all(Object.values(found).map(make))
  return found
}

const FOLDER_OF = { designs: 'designsFolder', templates: 'templatesFolder' } as const

export const libraryRoot = async (kind: LibraryKind): Promise<string> =>
  (await libraryFolders())[FOLDER_OF[kind]]

/** The user points a library at another folder. */
export async function setLibraryFolder(kind: LibraryKind, folder: string): Promise<void> {
  chosen = { ...chosen, [FOLDER_OF[kind]]: folder }
  await file
    .save(folders.userData, chosen)
    .catch((error) => log.warn('[library] Could not save the library folder:', error.message))
  log.info(`[library] ${kind} folder set: ${folder}`)
}
