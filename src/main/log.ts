// The main log: one text file that keeps what the application did and what went wrong, run after run. Every message
// starts with a tag that names its area, such as "[app]" or "[autosave]".
import { appendFileSync, mkdirSync, renameSync, statSync } from 'node:fs'
import path from 'node:path'
import { stackInSources } from './stack-in-sources'

type Level = 'INFO' | 'WARN' | 'ERROR'

/** From this size on, the first entry of a run moves the log aside and begins a new one. */
export const LOG_MAX_BYTES = 5 * 1024 * 1024

const consoleCopy = { INFO: console.log, WARN: console.warn, ERROR: console.error }

export function createLog() {
  let userDataFolder: string | null = null
  let file: string | null = null
  let begun = false

  function makeFolder(): string | null {
    if (file || !userDataFolder) return file
    try {
      const folder = path.join(userDataFolder, 'logs')
      mkdirSync(folder, { recursive: true })
      file = path.join(folder, 'main.log')
    } catch {
      // Without its folder the log goes to the console only.
    }
    return file
  }

  function begin() {
    begun = true
    if (!makeFolder() || !file) return
    if ((statSync(file, { throwIfNoEntry: false })?.size ?? 0) >= LOG_MAX_BYTES)
      renameSync(file, `${file}.old`)
    const banner = `[INFO] ${new Date().toISOString()}. Session started (PID ${process.pid})`
    appendFileSync(file, `\n${'─'.repeat(72)}\n${banner}\n`, { mode: 0o600 })
  }

  // The file is written before the call returns, so that every entry before a crash is in it.
  function write(level: Level, values: unknown[]) {
    if (!begun && userDataFolder) quietly(begin)
    const line = `[${level}] ${new Date().toISOString()} ${values.map(textOf).join(' ')}`
    consoleCopy[level](`[logger]${line}`)
    quietly(() => file && appendFileSync(file, `${line}\n`))
  }

  return {
    /** From here on, entries also reach the file. */
    keepIn(folder: string) {
      userDataFolder = folder
    },
    info: (...values: unknown[]) => write('INFO', values),
    warn: (...values: unknown[]) => write('WARN', values),
    error: (...values: unknown[]) => write('ERROR', values),
    getPath: makeFolder,
  }
}

export const log = createLog()

function textOf(value: unknown): string {
  if (value instanceof Error) return `${value.message}\n${stackInSources(value.stack ?? '')}`
  try {
    return String(value)
  } catch {
    return Object.prototype.toString.call(value)
  }
}

/** The log never disturbs its callers, whatever happens to its file. */
function quietly(task: () => void) {
  try {
    task()
  } catch {
    // Nobody could be told.
  }
}
