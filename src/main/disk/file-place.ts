import { realpath, stat } from 'node:fs/promises'
import path from 'node:path'
import { unlessSilent } from '../../node/unless-silent'

/** Where the file system takes "Rose.qndl" and "rose.qndl" for one file. */
const IGNORES_CASE = process.platform === 'win32' || process.platform === 'darwin'

/** Where a file truly lies, or will lie, whatever links lead there: two paths of one file have the same place. */
export const placeOf = async (file: string): Promise<string> =>
  writtenPlace(await unlessSilent(file, () => followed(path.resolve(file))))

/** Tells the disk that holds a folder's files from every other; null for a folder that isn't there. */
export const diskOf = (folder: string): Promise<number | null> =>
  unlessSilent(folder, () =>
    stat(folder).then(
      ({ dev }) => dev,
      () => null,
    ),
  )

/** The same as far as the path tells. */
export function writtenPlace(file: string): string {
  const whole = path.resolve(file).normalize('NFC')
  return IGNORES_CASE ? whole.toLowerCase() : whole
}

async function followed(file: string): Promise<string> {
  try {
    return await realpath(file)
  } catch {
    const folder = path.dirname(file)
    return folder === file ? file : path.join(await followed(folder), path.basename(file))
  }
}
