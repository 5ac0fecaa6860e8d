import { realpathSync } from 'node:fs'
import path from 'node:path'

/** Where the file system takes "Rose.qndl" and "rose.qndl" for one file. */
const IGNORES_CASE = process.platform === 'win32' || process.platform === 'darwin'

const comparable = (file: string) => {
  const whole = placeOf(file)
  return IGNORES_CASE ? whole.toLowerCase() : whole
}

/** Whether two paths name the same file. */
export const samePath = (a: string, b: string): boolean => comparable(a) === comparable(b)

/** Where a file truly lies, or will lie, whatever links lead there. */
export const placeOf = (file: string): string => followed(path.resolve(file)).normalize('NFC')

function followed(file: string): string {
  try {
    return realpathSync.native(file)
  } catch {
    const folder = path.dirname(file)
    return folder === file ? file : path.join(followed(folder), path.basename(file))
  }
}
