/** What systems keep among the user's files, beside those whose name begins with a full stop. */
const SYSTEM_FILES = new Set([
  'desktop.ini',
  'thumbs.db',
  '$recycle.bin',
  'system volume information',
  'lost+found',
])

/**
 * Whether users don't see the file or folder: what they have thrown away on a stick, or what a Mac notes beside each file there,
 * under that file's name with "._" before it.
 */
export const isHiddenFile = (name: string): boolean =>
  name.startsWith('.') || SYSTEM_FILES.has(name.toLowerCase())
