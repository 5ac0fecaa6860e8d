import { readFileSync } from 'node:fs'
import path from 'node:path'
import { writeWholeFile } from '../../node/write-file'

/** Remembers the folder of the user's last choice, over the end of the application. */
export function lastFolder(userDataFolder: string) {
  const file = path.join(userDataFolder, 'last-folder.json')
  let chosen: string | null = null
  return {
    read(): string | null {
      if (chosen) return chosen
      try {
        const { folder } = JSON.parse(readFileSync(file, 'utf8'))
        return typeof folder === 'string' ? folder : null
      } catch {
        return null
      }
    },
    remember(folder: string) {
      chosen = folder
      // Otherwise the next dialog opens where the user's documents are.
      void writeWholeFile(file, JSON.stringify({ folder })).catch(() => {})
    },
  }
}
