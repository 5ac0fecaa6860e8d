import { mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs'
import path from 'node:path'

/** Remembers the folder of the user's last choice, over the end of the application. */
export function lastFolder(userDataFolder: string) {
  const file = path.join(userDataFolder, 'last-folder.json')
  return {
    read(): string | null {
      try {
        const { folder } = JSON.parse(readFileSync(file, 'utf8'))
        return typeof folder === 'string' ? folder : null
      } catch {
        return null
      }
    },
    remember(folder: string) {
      try {
        mkdirSync(userDataFolder, { recursive: true })
        writeFileSync(`${file}.tmp`, JSON.stringify({ folder }))
        renameSync(`${file}.tmp`, file)
      } catch {
        // The next dialog then opens where the user's documents are.
      }
    },
  }
}
