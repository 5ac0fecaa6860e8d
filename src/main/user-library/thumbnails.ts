// The picture of a machine file is drawn by the engine, as thread, and kept until the file changes. A template mostly
// carries its own.
import { createHash } from 'node:crypto'
import { mkdir, readdir, readFile, rm, stat } from 'node:fs/promises'
import path from 'node:path'
import { inTurns } from '../../node/look-at'
import { unlessSilent } from '../../node/unless-silent'
import { loadQndl, readQndlThumbnail, thumbnailDataUrl } from '../design-file/design-file'
import { buildThumbnailSvg } from '../design-file/design-thumbnail'
import { callSidecar } from '../engine'
import { folders } from '../folders'
import { libraryKindOf } from './library-kind'

const SIZE_PX = 320
/** With more pictures than this, all but the newest are thrown away. */
const MOST_KEPT = 6000
const KEPT_OF_THEM = 5000

const cacheFolder = () => path.join(folders.userData, 'library-thumbs')

/** The window asks for all that it shows at once. */
const inTurn = inTurns()

/** A data URL; null for what isn't in the library, and for a file without a picture. */
export const libraryThumbnail = (file: string): Promise<string | null> => inTurn(() => thumbnailOf(file))

async function thumbnailOf(file: string): Promise<string | null> {
  const kind = libraryKindOf(file)
  if (!kind) return null
  try {
    if (kind === 'templates') return (await readQndlThumbnail(file)) ?? (await drawnAsShapes(file))
    return `data:image/png;base64,${(await drawnAsThread(file)).toString('base64')}`
  } catch {
    return null
  }
}

async function drawnAsShapes(file: string): Promise<string | null> {
  const svg = buildThumbnailSvg((await loadQndl(file)).design)
  return svg && thumbnailDataUrl(svg)
}

async function drawnAsThread(file: string): Promise<Buffer> {
  const { size, mtimeMs } = await unlessSilent(path.dirname(file), () => stat(file))
  const name = createHash('sha256').update(`${file}|${size}|${mtimeMs}`).digest('hex').slice(0, 32)
  const picture = path.join(cacheFolder(), `${name}.png`)
  try {
    return await readFile(picture)
  } catch {
    await mkdir(cacheFolder(), { recursive: true })
    // The engine puts the picture in its place only when it is whole.
    await callSidecar('renderStitchThumbnail', { file_path: file, out_path: picture, size_px: SIZE_PX })
    void trimThumbnails(cacheFolder())
    return readFile(picture)
  }
}

export async function trimThumbnails(folder: string, most = MOST_KEPT, kept = KEPT_OF_THEM): Promise<void> {
  const names = (await readdir(folder).catch(() => [])).filter((name) => name.endsWith('.png'))
  if (names.length <= most) return
  const pictures = await Promise.all(
    names.map(async (name) => {
      const file = path.join(folder, name)
      const drawn = await stat(file).catch(() => null)
      return { file, drawnAt: drawn?.mtimeMs ?? 0 }
    }),
  )
  pictures.sort((a, b) => b.drawnAt - a.drawnAt)
  for (const { file } of pictures.slice(kept)) await rm(file, { force: true }).catch(() => {})
}
