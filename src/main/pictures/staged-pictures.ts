// Pictures at work as files of our own, for the engine. They live until the application ends.
import { createHash } from 'node:crypto'
import { existsSync } from 'node:fs'
import { mkdtemp, rm } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import path from 'node:path'
import { writeWholeFile } from '../../node/write-file'
import { photoType, pictureBytes } from '../design-file/embedded-picture'

let folder: Promise<string> | null = null

/** A photo of a design. */
export const stagePhoto = (image: string): Promise<string> =>
  stagePicture(pictureBytes(image), `.${photoType(image)}`)

/** The same picture is always the same file, so that the engine decodes it once. */
export async function stagePicture(picture: Uint8Array, extension: string): Promise<string> {
  folder ??= mkdtemp(path.join(tmpdir(), 'quendle-photos-'))
  const name = createHash('sha256').update(picture).digest('hex').slice(0, 24)
  const file = path.join(await folder, name + extension)
  if (!existsSync(file)) await writeWholeFile(file, picture)
  return file
}

export async function removeStagedPictures(): Promise<void> {
  if (folder) await rm(await folder, { recursive: true, force: true })
}
