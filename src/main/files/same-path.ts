import { realpathSync } from 'node:fs'
import path from 'node:path'

/** Where the file system takes "Rose.qndl" and "rose.qndl" for one file. */
const IGNORES_CASE = process.platform === 'win32' || process.platform === 'darwin'

const comparable = (file: string) => {
  const whole = followed(path.resolve(file)).normalize('NFC')
  return IGNORES_CASE ? whole.toLowerCase() : whole
}

/** Whether two paths name the same file. */
export const samePath = (a: string, b: string): boolean => comparable(a) === comparable(b)

/** The file that a link leads to. */
function followed(file: string): string {
  try {
    return realpathSync.native(file)
  } catch {
    return file
  }
}
