// Files that were copied in the system's file manager are pasted as though they were dropped. The system keeps them until something
// else is copied there, and knows nothing of objects: whatever was copied last is meant.
import { canPaste, followCopies, paste } from '../editing/clipboard'
import { openDroppedFiles } from './dropped-files'

/** Since objects were copied, another window was in front, where files may have been. */
let wasElsewhere = true
let lastPasted = ''
/** They were pasted before objects were copied. */
let old = ''

export function followCopiedFiles(): () => void {
  const leave = () => {
    wasElsewhere = true
  }
  const unfollow = followCopies(() => {
    wasElsewhere = false
    old = lastPasted
  })
  window.addEventListener('blur', leave)
  return () => {
    window.removeEventListener('blur', leave)
    unfollow()
  }
}

/** Pastes the files that the system holds, or the objects that were copied after them. */
export async function pasteLatest(files: readonly File[]): Promise<void> {
  const mark = files.map(({ name, size, lastModified }) => `${name} ${size} ${lastModified}`).join('/')
  if (!files.length || (canPaste() && (!wasElsewhere || mark === old))) return paste()
  // What was copied in a browser or a table is a picture without a file.
  const paths = await window.desktop!.filePaths(files)
  if (canPaste() && !paths.some(Boolean)) return paste()
  lastPasted = mark
  await openDroppedFiles(files)
}
