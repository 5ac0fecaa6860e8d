// What a file may be called on every system.

const STEM_MAX_CHARS = 120
/** Windows keeps these names for devices, whatever follows the full stop. */
const WINDOWS_RESERVED = /^(con|prn|aux|nul|com\d|lpt\d)$/i

/** A name as a file name without its extension; empty when nothing of it can stay. */
export function safeFileStem(name: string): string {
  const stem = name
    .replace(/[\\/:*?"<>|\u0000-\u001f]/g, ' ')
    .replace(/\s+/g, ' ')
    .trim()
    .replace(/[. ]+$/, '')
    .slice(0, STEM_MAX_CHARS)
    .trim()
  return WINDOWS_RESERVED.test(stem) ? `${stem}_` : stem
}
