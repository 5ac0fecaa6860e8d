// What the file of a design may be called, on every system.
import { givenDesignName } from './design-name'

const STEM_MAX_CHARS = 120
/** Linux counts bytes, and letters beyond the English ones take up to four. What is left of its 255 is for endings. */
const STEM_MAX_BYTES = 200
/** Windows keeps these names for devices, whatever follows the full stop. */
const WINDOWS_DEVICE = /^(con|prn|aux|nul|com\d|lpt\d)(?=\.|$)/i

/** The beginning of a name, with no character cut in two. */
function shortened(name: string): string {
  const { read } = new TextEncoder().encodeInto(name, new Uint8Array(STEM_MAX_BYTES))
  return Array.from(name.slice(0, read)).slice(0, STEM_MAX_CHARS).join('')
}

/**
 * A name as a file name without its extension; empty when nothing of it can stay. With a full stop at its beginning, the file
 * would be hidden.
 */
export const safeFileStem = (name: string): string =>
  shortened(
    name
      .replace(/[\\/:*?"<>|\u0000-\u001f]/g, ' ')
      .replace(/\s+/g, ' ')
      .replace(/^[. ]+/, ''),
  )
    .replace(/[. ]+$/, '')
    .replace(WINDOWS_DEVICE, '$1_')

/** "rose.old" for "/designs/rose.old.qndl", from a path of any system. */
export function fileStem(path: string): string {
  const name = path.slice(Math.max(path.lastIndexOf('/'), path.lastIndexOf('\\')) + 1)
  const dot = name.lastIndexOf('.')
  return dot > 0 ? name.slice(0, dot) : name
}

/** What a design is called: by its name, else by its file; null when it has neither. */
export const designDisplayName = (name: string | null, filePath: string | null): string | null =>
  givenDesignName(name) ?? (filePath ? fileStem(filePath) : null)

/** What a file made of a design is called unless the user says otherwise. */
export const suggestedFileStem = (
  name: string | null,
  filePath: string | null,
  fallback = 'design',
): string => safeFileStem(designDisplayName(name, filePath) ?? '') || fallback
