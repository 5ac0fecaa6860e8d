import { stat } from 'node:fs/promises'
import path from 'node:path'
import type { LibraryFile } from '../../bridge/user-library'
import { makeFolder } from '../../node/make-folder'
import { isRecord } from '../../shared/document/is-record'
import { nameInUsersWords } from '../design-file/starter-words'
import { type ChosenFolders, usualFolders } from '../disk/library-folders'
import { settingsFile } from '../disk/settings-file'
import { copyUnlessThere } from './free-names'
import { filesUnder } from './listings'

/** Raised when there are new designs to bring. */
const EDITION = 1

/** Which edition the user has, and how many bytes each of its files had. */
const marker = settingsFile(
  'starter-library.json',
  (stored) => {
    const { version, copied, sizes } = isRecord(stored) ? stored : {}
    return {
      version: Number(version) || 0,
      copied: Number(copied) || 0,
      sizes: isRecord(sizes) ? sizes : {},
    }
  },
  'notes',
)

/**
 * Copies the designs that come with the application into the user's library, once for each edition; answers how many
 * files came. What is there stays, and a folder that the user chose is left alone.
 */
export async function bringStarterLibrary(
  starterFolder: string,
  chosen: ChosenFolders,
  documentsFolder: string,
  userDataFolder: string,
): Promise<number> {
  if ((await marker.load(userDataFolder)).version >= EDITION) return 0
  const usual = usualFolders(documentsFolder)
  const libraries = [
    { source: 'My Templates', target: chosen.templatesFolder === null && usual.templatesFolder },
    { source: 'My Designs', target: chosen.designsFolder === null && usual.designsFolder },
  ]
  let found = 0
  let copied = 0
  const sizes: Record<string, number> = {}
  for (const { source, target } of libraries) {
    const from = path.join(starterFolder, source)
    const files = await filesUnder(from)
    found += files.length
    for (const file of target ? files : []) {
      const to = path.join(target as string, file)
      await makeFolder(path.dirname(to))
      if (!(await copyUnlessThere(path.join(from, file), to))) continue
      copied++
      sizes[path.basename(file)] = (await stat(to)).size
    }
  }
  if (found) await marker.save(userDataFolder, { version: EDITION, copied, sizes })
  return copied
}

/** The designs that came along have English files. They are listed in the user's language until the user changes them. */
export async function inUsersLanguage(
  files: readonly LibraryFile[],
  userDataFolder: string,
): Promise<LibraryFile[]> {
  const { sizes } = await marker.load(userDataFolder)
  return files.map((file) => {
    const isUnchanged = sizes[`${file.name}.${file.ext}`] === file.sizeBytes
    return isUnchanged ? { ...file, name: nameInUsersWords(file.name) } : file
  })
}
