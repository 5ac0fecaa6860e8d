import { stat } from 'node:fs/promises'
import path from 'node:path'
import type { LibraryFolders } from '../../bridge/user-library'
import { makeFolder } from '../../node/make-folder'
import { isRecord } from '../../shared/document/is-record'
import { nameInUsersWords } from '../design-file/starter-words'
import { type ChosenFolders, usualFolders } from '../disk/library-folders'
import { settingsFile } from '../disk/settings-file'
import { copyUnlessThere, moveToFreeName } from './free-names'
import { filesUnder } from './listings'

/** Raised when there are new designs to bring. */
const EDITION = 1

interface Brought {
  /** Its English name, without the extension. */
  readonly name: string
  readonly file: string
  readonly size: number
}

const MARKER = 'starter-library.json'

/** Which edition the user has, and the files that came. */
const marker = settingsFile(
  MARKER,
  (stored) => {
    const { version, copied, files } = isRecord(stored) ? stored : {}
    return {
      version: Number(version) || 0,
      copied: Number(copied) || 0,
      files: Array.isArray(files) ? (files as readonly Brought[]) : [],
    }
  },
  'notes',
)

/**
 * Copies the designs that come with the application into the user's library, once for each edition; answers how many
 * files came. They are named in the user's language. What is there stays, and a folder that the user chose is left alone.
 */
export async function bringStarterLibrary(
  starterFolder: string,
  chosen: ChosenFolders,
  documentsFolder: string,
  userDataFolder: string,
): Promise<number> {
  const known = await marker.load(userDataFolder)
  if (known.copied && !known.files.length)
    await nameUnlisted(starterFolder, usualFolders(documentsFolder), userDataFolder)
  if (known.version >= EDITION) return 0
  const usual = usualFolders(documentsFolder)
  const libraries = [
    { source: 'My Templates', target: chosen.templatesFolder === null && usual.templatesFolder },
    { source: 'My Designs', target: chosen.designsFolder === null && usual.designsFolder },
  ]
  let found = 0
  const brought: Brought[] = []
  for (const { source, target } of libraries) {
    const from = path.join(starterFolder, source)
    const files = await filesUnder(from)
    found += files.length
    for (const file of target ? files : []) {
      const { dir, name, ext } = path.parse(file)
      const to = path.join(target as string, dir, nameInUsersWords(name) + ext)
      await makeFolder(path.dirname(to))
      if (await copyUnlessThere(path.join(from, file), to))
        brought.push({ name, file: to, size: (await stat(to)).size })
    }
  }
  const copied = brought.length
  if (found) await marker.save(userDataFolder, { version: EDITION, copied, files: brought })
  return copied
}

/**
 * The first versions brought them under English names, some of them longer, and listed none. What is no newer than their marker is as
 * it came.
 */
async function nameUnlisted(starterFolder: string, libraries: LibraryFolders, userDataFolder: string) {
  const { mtimeMs: cameBy } = await stat(path.join(userDataFolder, MARKER))
  const files: Brought[] = []
  for (const library of Object.values(libraries)) {
    for (const starter of await filesUnder(path.join(starterFolder, path.basename(library)))) {
      const { name, ext } = path.parse(starter)
      for (const old of [name, `${name} with Name`]) {
        const file = path.join(library, old + ext)
        const facts = await stat(file).catch(() => null)
        if (facts && facts.mtimeMs <= cameBy) files.push({ name, file, size: facts.size })
      }
    }
  }
  await marker.save(userDataFolder, { version: EDITION, copied: files.length, files })
  await renameStarters(userDataFolder)
}

/** After a change of language, those that are where and as they came get their names in it. */
export async function renameStarters(userDataFolder: string): Promise<void> {
  const known = await marker.load(userDataFolder)
  const files: Brought[] = []
  for (const { name, file, size } of known.files) {
    const isAsItCame = (await stat(file).catch(() => null))?.size === size
    const { dir, ext } = path.parse(file)
    const to = isAsItCame ? await moveToFreeName(file, dir, nameInUsersWords(name), ext, false) : file
    files.push({ name, file: to, size })
  }
  if (files.length) await marker.save(userDataFolder, { ...known, files })
}
