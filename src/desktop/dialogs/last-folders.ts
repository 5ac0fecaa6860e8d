import { readFileSync } from 'node:fs'
import path from 'node:path'
import { writeWholeFile } from '../../node/write-file'
import { isRecord } from '../../shared/document/is-record'

/** Remembers the folder of the user's last choice for each subject, over the end of the application. */
export function lastFolders(userDataFolder: string) {
  const file = path.join(userDataFolder, 'last-folders.json')
  let known: Record<string, unknown> | null = null
  const folders = () => {
    known ??= stored(file)
    return known
  }
  return {
    of(subject: string): string | null {
      const folder = folders()[subject]
      return typeof folder === 'string' ? folder : null
    },
    remember(subject: string, folder: string) {
      known = { ...folders(), [subject]: folder }
      // Otherwise the next dialog opens where such files usually are.
      void writeWholeFile(file, JSON.stringify(known, null, 2)).catch(() => {})
    },
  }
}

function stored(file: string): Record<string, unknown> {
  try {
    const folders = JSON.parse(readFileSync(file, 'utf8'))
    return isRecord(folders) ? folders : {}
  } catch {
    return {}
  }
}
