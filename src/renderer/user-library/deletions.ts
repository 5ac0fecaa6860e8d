import type { LibraryFile, LibraryFolder, LibraryKind } from '../../bridge/user-library'
import { appBridge } from '../bridge'
import { t } from '../localisation'

/** What goes to the bin when the user agrees. */
export interface Deletion {
  readonly name: string
  readonly paths: readonly string[]
  /** What goes with it. */
  readonly text: string
}

/** Of several files, or of files and folders. */
export function deletionOfMany(
  root: string,
  files: readonly LibraryFile[],
  folders: readonly LibraryFolder[],
): Deletion {
  const counts = [
    ...(folders.length ? [t('library.nFolders', { count: folders.length })] : []),
    ...(files.length ? [t('library.folderFiles', { count: files.length })] : []),
  ]
  const name = counts.join(', ')
  const paths = [...folders.map(({ rel }) => `${root}/${rel}`), ...files.map(({ path }) => path)]
  return { name, paths, text: t('library.delMultiple', { name }) }
}

export function deletionOfFile({ name: stem, ext, path }: LibraryFile): Deletion {
  const name = `${stem}.${ext}`
  return { name, paths: [path], text: t('library.delFile', { name }) }
}

export async function deletionOfFolders(
  kind: LibraryKind,
  root: string,
  folders: readonly LibraryFolder[],
): Promise<Deletion> {
  if (folders.length > 1) return deletionOfMany(root, [], folders)
  const [{ name, rel }] = folders
  const contents = await appBridge.userLibraryFolderStats(kind, rel)
  const { files: count, folders: inner } = contents ?? { files: 0, folders: 0 }
  const text = inner
    ? t('library.delDirInFolders', { name, count, folders: inner })
    : t(count ? 'library.delDir' : 'library.delDirEmpty', { name, count })
  return { name, paths: [`${root}/${rel}`], text }
}
