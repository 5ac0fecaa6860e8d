// The design files that were open when the application ended, so that its next start can open them again.
import { existsSync, mkdirSync, readFileSync } from 'node:fs'
import path from 'node:path'
import { writeWholeFileSync } from '../../node/write-file'
import { isRecord } from '../../shared/document/is-record'
import { designTabs } from '../tabs/open-designs'
import { activateTab } from '../tabs/tab-operations'
import { doOpen } from './open'

interface Session {
  /** In the order of their tabs. */
  files: string[]
  /** The one in front, when it had a file. */
  active: string | null
}

const sessionFile = (userDataFolder: string) => path.join(userDataFolder, 'session.json')

/** Notes the files of the open designs, in the last moments of the process. */
export function writeSessionSync(userDataFolder: string, files: string[], active: string | null) {
  mkdirSync(userDataFolder, { recursive: true })
  writeWholeFileSync(
    sessionFile(userDataFolder),
    JSON.stringify({ files, active } satisfies Session, null, 2),
  )
}

/** What of the last session can be opened again. */
export function readSession(userDataFolder: string, exists = existsSync): Session {
  const { files, active } = storedSession(userDataFolder)
  const listed: unknown[] = Array.isArray(files) ? files : []
  const designs = listed.filter((file) => typeof file === 'string' && /\.qndl$/i.test(file)) as string[]
  const kept = [...new Set(designs)].filter((file) => exists(file))
  return { files: kept, active: kept.find((file) => file === active) ?? null }
}

function storedSession(userDataFolder: string): Record<string, unknown> {
  try {
    const stored = JSON.parse(readFileSync(sessionFile(userDataFolder), 'utf8'))
    return isRecord(stored) ? stored : {}
  } catch {
    return {}
  }
}

/** Opens the designs again that were open when the application last ended, one after another. */
export async function restoreSession(userDataFolder: string): Promise<void> {
  const { files, active } = readSession(userDataFolder)
  for (const file of files) await doOpen(file)
  const front = active && designTabs.findByPath(active)
  if (front) activateTab(front.id)
}
