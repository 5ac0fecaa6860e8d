// The design files that were open when the application ended, so that its next start can open them again.
import { mkdirSync, readFileSync } from 'node:fs'
import { access } from 'node:fs/promises'
import path from 'node:path'
import { DiskSilent, unlessSilent } from '../../node/unless-silent'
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

/** What of the last session is still to be opened again. */
let unopened: Session = { files: [], active: null }

/** Notes the files of the open designs, in the last moments of the process. */
export function writeSessionSync(userDataFolder: string, open: string[], front: string | null) {
  const files = [...new Set([...open, ...unopened.files])]
  const session: Session = { files, active: unopened.active ?? front }
  mkdirSync(userDataFolder, { recursive: true })
  writeWholeFileSync(sessionFile(userDataFolder), JSON.stringify(session, null, 2))
}

/** What of the last session can be opened again. */
export async function readSession(userDataFolder: string, exists = isThere): Promise<Session> {
  const { files, active } = storedSession(userDataFolder)
  const listed: unknown[] = Array.isArray(files) ? files : []
  const designs = listed.filter((file) => typeof file === 'string' && /\.qndl$/i.test(file)) as string[]
  const distinct = [...new Set(designs)]
  const found = await Promise.all(distinct.map(exists))
  const kept = distinct.filter((_, i) => found[i])
  return { files: kept, active: kept.find((file) => file === active) ?? null }
}

/** Where the disk doesn't answer, opening the file tells so. */
const isThere = (file: string): Promise<boolean> =>
  unlessSilent(file, () => access(file)).then(
    () => true,
    (error) => error instanceof DiskSilent,
  )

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
  const { files, active } = await readSession(userDataFolder)
  for (const [i, file] of files.entries()) {
    unopened = { files: files.slice(i), active }
    await doOpen(file)
  }
  unopened = { files: [], active: null }
  const front = designTabs.all().find(({ filePath }) => filePath && filePath === active)
  if (front) activateTab(front.id)
}
