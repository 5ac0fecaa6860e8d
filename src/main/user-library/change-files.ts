import { lstat } from 'node:fs/promises'
import path from 'node:path'
import { safeFileStem } from '../../shared/document/file-stem'
import { libraryFileName, moveToFreeName, newFolder } from './free-names'
import { isInside, placeIn } from './inside'

const factsOf = (target: string) => lstat(target).catch(() => null)

/** A new folder, under the first free name. */
export async function createLibraryFolder(
  root: string,
  place: string,
  typed: string,
): Promise<{ rel: string; name: string }> {
  const name = safeFileStem(typed)
  const within = placeIn(root, place)
  if (!name || within === null) throw new Error()
  const folder = await newFolder(path.join(root, within), name)
  return { rel: path.relative(root, folder), name: path.basename(folder) }
}

/** Only files are moved. One that can't be stops none of the others. */
export async function moveLibraryFiles(
  root: string,
  files: readonly string[],
  place: string,
): Promise<{ moved: number; skipped: number }> {
  const within = placeIn(root, place)
  const folder = within === null ? null : path.join(root, within)
  if (!folder || !(await factsOf(folder))?.isDirectory()) return { moved: 0, skipped: files.length }
  let moved = 0
  for (const given of files) {
    const file = path.resolve(given)
    if (!isInside(root, file) || !(await factsOf(file))?.isFile()) continue
    const { dir, name, ext } = path.parse(file)
    if (dir !== folder) {
      const target = await moveToFreeName(file, folder, name, ext, false).catch(() => null)
      if (!target) continue
    }
    moved++
  }
  return { moved, skipped: files.length - moved }
}

/** Answers the new path of a file or folder. A file keeps its extension. */
export async function renameLibraryEntry(root: string, given: string, typed: string): Promise<string> {
  const target = path.resolve(given)
  const facts = await factsOf(target)
  const isFolder = !!facts?.isDirectory()
  const name = isFolder ? safeFileStem(typed) : libraryFileName(typed)
  if (!name || !isInside(root, target) || !(isFolder || facts?.isFile())) throw new Error()
  const { dir, ext } = path.parse(target)
  return moveToFreeName(target, dir, name, isFolder ? '' : ext, isFolder)
}
