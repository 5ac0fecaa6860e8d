// What is at work as files of our own, for the engine: others may change theirs, or take away the stick that they lie on. What
// nobody has taken away by then goes when the application ends.
import { createHash } from 'node:crypto'
import { existsSync, mkdtempSync } from 'node:fs'
import { lstat, readdir, rm } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import path from 'node:path'
import { writeWholeFile } from '../../node/write-file'

/** With the process that works in it. */
const FOLDER = /^quendle-work-(\d+)-/

let folder = ''

/** Systems clear away temporary files that nobody has used for days, and laptops sleep with the application open. */
function ownFolder(): string {
  if (!existsSync(folder)) {
    folder = mkdtempSync(path.join(tmpdir(), `quendle-work-${process.pid}-`))
    void clearLeftFolders()
  }
  return folder
}

/** The same content is always the same file, so that the engine decodes a picture once. */
export async function stageFile(content: Uint8Array, extension: string): Promise<string> {
  const name = createHash('sha256').update(content).digest('hex').slice(0, 24)
  const file = path.join(ownFolder(), name + extension)
  if (!existsSync(file)) await writeWholeFile(file, content)
  return file
}

export async function removeStagedFiles(): Promise<void> {
  if (folder) await rm(folder, { recursive: true, force: true, maxRetries: 3 })
}

/**
 * Who is killed can't take away its folder, with copies of the user's files in it. Another user could put links into theirs, to have
 * more than that taken away.
 */
async function clearLeftFolders(): Promise<void> {
  const place = tmpdir()
  for (const name of await readdir(place).catch(() => [])) {
    const owner = FOLDER.exec(name)?.[1]
    if (!owner || isRunning(Number(owner))) continue
    const left = path.join(place, name)
    const user = await lstat(left).then(
      ({ uid }) => uid,
      () => null,
    )
    if (process.getuid && user !== process.getuid()) continue
    await rm(left, { recursive: true, force: true }).catch(() => {})
  }
}

function isRunning(processId: number): boolean {
  try {
    return process.kill(processId, 0)
  } catch (error) {
    return (error as NodeJS.ErrnoException).code !== 'ESRCH'
  }
}
