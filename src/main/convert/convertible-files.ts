import { stat } from 'node:fs/promises'
import path from 'node:path'
import { type ConvertFile, type FoundFiles, MOST_FILES_FOUND } from '../../bridge/convert'
import { entriesIn } from '../../node/folder-entries'
import { isHiddenFile } from '../../node/hidden-files'
import { type AskDisk, inTurns, lookAt } from '../../node/look-at'
import { unlessSilent } from '../../node/unless-silent'
import { fileFormatOf } from '../../shared/machine-files/formats'
import { fileErrorText } from '../disk/file-error'

const isConvertible = (file: string) => fileFormatOf(file)?.read === true

/** A user may choose thousands of files. */
const inTurn = inTurns()

const factsOf = (file: string) =>
  inTurn(() => unlessSilent(path.dirname(file), () => stat(file)).catch(() => null))

export async function convertFile(filePath: string, root?: string): Promise<ConvertFile> {
  const fileName = path.basename(filePath)
  const bytes = (await factsOf(filePath))?.size ?? 0
  const ext = fileName.slice(fileName.lastIndexOf('.') + 1).toLowerCase()
  return { filePath, fileName, ext, bytes, ...(root !== undefined && { root }) }
}

/** The machine files of a folder, those nearest to its top first when there are too many. */
export const findConvertFiles = (
  root: string,
  recursive: boolean,
  most = MOST_FILES_FOUND,
): Promise<FoundFiles> => lookAt(root, (ask) => filesFound(ask, root, recursive, most))

async function filesFound(ask: AskDisk, root: string, recursive: boolean, most: number): Promise<FoundFiles> {
  const files: ConvertFile[] = []
  const folders = [root]
  let unread: FoundFiles['unread']
  // The list grows while it is gone through.
  for (const folder of folders) {
    const leaveOut = (error: unknown): [] => {
      unread ??= { folder, reason: fileErrorText(error) }
      return []
    }
    for (const entry of await entriesIn(ask, folder, leaveOut)) {
      if (isHiddenFile(entry.name)) continue
      const place = path.join(folder, entry.name)
      if (entry.isDirectory() && recursive) folders.push(place)
      if (!entry.isFile() || !isConvertible(entry.name)) continue
      if (files.length === most) return { files, truncated: true, unread }
      files.push(await ask(() => convertFile(place, root)))
    }
  }
  files.sort((a, b) => a.filePath.localeCompare(b.filePath, undefined, { numeric: true }))
  return { files, truncated: false, unread }
}

/** What was dropped: folders with the files in them, and files. */
export async function droppedConvertFiles(
  paths: readonly string[],
  recursive: boolean,
): Promise<FoundFiles & { skipped: number }> {
  const found: FoundFiles & { skipped: number } = { files: [], truncated: false, skipped: 0 }
  for (const dropped of paths) {
    const stats = await factsOf(dropped)
    if (stats?.isDirectory()) {
      const { files, truncated, unread } = await findConvertFiles(dropped, recursive)
      found.files.push(...files)
      found.truncated ||= truncated
      found.unread ??= unread
    } else if (stats?.isFile() && isConvertible(dropped)) found.files.push(await convertFile(dropped))
    else found.skipped++
  }
  return found
}
