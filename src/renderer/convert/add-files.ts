// The ways by which files come into the list, and what the user is told of each.
import { type ConvertFile, type FoundFiles, MOST_FILES_FOUND } from '../../bridge/convert'
import { appBridge } from '../bridge'
import { t } from '../localisation'
import { conversion } from './conversion'
import { convertPreferences } from './convert-preferences'

/** The files with those of the others that aren't among them yet. Only Linux tells "Rose.pes" from "rose.pes". */
export function withNewFiles(
  files: readonly ConvertFile[],
  found: readonly ConvertFile[],
  platform: string | undefined,
): readonly ConvertFile[] {
  // Elsewhere "C:\A\Rose.PES" and "c:/a/rose.pes" both become "c:/a/rose.pes" and count as one
  // file.
  const keyOf = ({ filePath }: ConvertFile) =>
    platform === 'linux' ? filePath : filePath.replaceAll('\\', '/').toLowerCase()
  const known = new Set(files.map(keyOf))
  const added = found.filter((file) => {
    const key = keyOf(file)
    // Set.add returns the set, which is truthy, so a new file is kept and remembered in one step.
    // That also drops duplicates within what was found.
    return !known.has(key) && known.add(key)
  })
  // With nothing new the same array goes back, so views that select the files see no change.
  return added.length ? [...files, ...added] : files
}

/** Answers how many were new. */
function addToList(found: readonly ConvertFile[]): number {
  const { files } = conversion.getState()
  const all = withNewFiles(files, found, window.desktop?.platform)
  // The summary goes even if nothing was new; statuses of earlier files stay.
  conversion.setState({ files: all, summary: null })
  return all.length - files.length
}

/**
 * Replaces the previous note. When each part is false the note becomes null and disappears.
 */
const say = (...sentences: readonly (string | false)[]) =>
  conversion.setState({ scanNote: sentences.filter(Boolean).join(' ') || null })

const alreadyThere = (count: number) => count > 0 && t('app.convertScreen.alreadyInList', { count })

const stoppedShort = (isTruncated: boolean) =>
  isTruncated && t('app.convertScreen.stopped5000FilesAdd', { most: MOST_FILES_FOUND })

const leftOut = (unread: FoundFiles['unread']) =>
  unread !== undefined && t('app.convertScreen.folderNotRead', unread)

export async function chooseFiles(): Promise<void> {
  const files = await appBridge.convertPickFiles()
  // With 5 picked and 3 new, the note tells of 2 already there; if all were new, it is cleared. An
  // empty pick changes nothing.
  if (files.length) say(alreadyThere(files.length - addToList(files)))
}

export async function chooseFolder(): Promise<void> {
  const found = await appBridge.convertPickFolder(convertPreferences.get().recursive)
  if (!found) return
  const { folder, files, truncated, unread } = found
  if (!files.length) {
    // A folder that couldn't be read explains the empty result better, so that text goes first.
    return say(leftOut(unread) || t('app.convertScreen.noEmbroideryFilesFoundFolder', { folder }))
  }
  const count = addToList(files)
  say(
    t('app.convertScreen.addedFromFolder', { count, folder }),
    alreadyThere(files.length - count),
    stoppedShort(truncated),
    leftOut(unread),
  )
}

/** Files and folders that were dropped on the list. */
export async function addDropped(dropped: readonly unknown[]): Promise<void> {
  // Entries without a path are dropped, and if none is left the list and the note stay as they
  // are.
  const paths = (await window.desktop!.filePaths(dropped)).filter(Boolean)
  if (!paths.length) return
  const { files, skipped, truncated, unread } = await appBridge.convertAddPaths(
    paths,
    convertPreferences.get().recursive,
  )
  const count = addToList(files)
  // Skipped or unread items have sentences of their own, so "nothing found" is said only without
  // them, naming the first path dropped.
  const isNothing = !files.length && !skipped && !unread
  say(
    isNothing && t('app.convertScreen.noEmbroideryFilesFoundFolder', { folder: paths[0] }),
    count > 0 && t('app.convertScreen.added', { count }),
    alreadyThere(files.length - count),
    skipped > 0 && t('app.convertScreen.itemsSkipped', { count: skipped }),
    stoppedShort(truncated),
    leftOut(unread),
  )
}
