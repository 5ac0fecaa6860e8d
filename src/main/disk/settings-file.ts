import { mkdirSync } from 'node:fs'
import { readFile } from 'node:fs/promises'
import path from 'node:path'
import { unlessHeld, writeWholeFile } from '../../node/write-file'
import { log } from '../log'
import { putAside } from './put-aside'
import { noteUnwritten, noteWritten } from './unwritten'

/** Settings that the main process keeps as JSON in the user-data folder. */
export interface SettingsFile<T> {
  load(userDataFolder: string): Promise<T>
  save(userDataFolder: string, settings: T): Promise<void>
}

/** Under which names damaged files of the user's settings were put aside. */
const damaged: string[] = []

/** Those of them that nobody was told of yet. */
export const untoldDamage = (): string[] => damaged.splice(0)

/**
 * `sanitise` makes valid settings of whatever stands in the file: it keeps what it knows and puts the default in
 * place of everything else. It gets undefined when there is no file, or none that can be read. `holds` tells whose they are.
 */
export function settingsFile<T>(
  name: string,
  sanitise: (stored: unknown) => T,
  holds: 'choices' | 'notes' = 'choices',
): SettingsFile<T> {
  let latest: T
  async function save(userDataFolder: string, settings: T) {
    latest = settings
    const file = path.join(userDataFolder, name)
    try {
      // Not waited for: a later state could be written first.
      mkdirSync(userDataFolder, { recursive: true })
      await writeWholeFile(file, `${JSON.stringify(settings, null, 2)}\n`)
      noteWritten(file)
    } catch (error) {
      noteUnwritten(file, 'settings', error, () => save(userDataFolder, latest))
      throw error
    }
  }
  return {
    async load(userDataFolder) {
      const { stored, aside } = await readStored(path.join(userDataFolder, name))
      if (aside && holds === 'choices') damaged.push(aside)
      return sanitise(stored)
    },
    save,
  }
}

async function readStored(file: string): Promise<{ stored?: unknown; aside?: string }> {
  try {
    return { stored: JSON.parse(await unlessHeld(() => readFile(file, 'utf8'))) }
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code === 'ENOENT') return {}
    // The next change writes the file anew.
    const name = path.basename(file)
    const aside = await putAside(file).catch(() => name)
    log.warn(`[app] ${name} can't be read, and is kept as ${aside}:`, (error as Error).message)
    return { aside }
  }
}
