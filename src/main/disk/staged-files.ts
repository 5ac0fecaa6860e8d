// What is at work as files of our own, for the engine: others may change theirs, or take away the stick that they lie on. They
// live until the application ends.
import { createHash } from 'node:crypto'
import { existsSync } from 'node:fs'
import { mkdtemp, rm } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import path from 'node:path'
import { writeWholeFile } from '../../node/write-file'

let folder: Promise<string> | null = null

/** The same content is always the same file, so that the engine decodes a picture once. */
export async function stageFile(content: Uint8Array, extension: string): Promise<string> {
  folder ??= mkdtemp(path.join(tmpdir(), 'quendle-work-'))
  const name = createHash('sha256').update(content).digest('hex').slice(0, 24)
  const file = path.join(await folder, name + extension)
  if (!existsSync(file)) await writeWholeFile(file, content)
  return file
}

export async function removeStagedFiles(): Promise<void> {
  if (folder) await rm(await folder, { recursive: true, force: true })
}
