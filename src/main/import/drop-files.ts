import path from 'node:path'
import type { DropAnswer } from '../../bridge/import'
import { holdKeys } from '../desktop'
import { fileKindOf, isOtherArtwork, type PickKind } from '../dialogs/pick-file'
import { doImportTemplate } from '../files/templates'
import { mainT } from '../localisation'
import { log } from '../log'
import { doOpenStitchFile } from '../machine-files/open-stitch-file'
import { doImportImage } from './chosen-picture'
import { doImportSvg } from './svg-drawing'

/** What becomes of a dropped file of each kind. Each tells the user of its failures itself. */
const OPENERS: Readonly<Record<PickKind, (filePath: string) => Promise<void>>> = {
  image: doImportImage,
  svg: doImportSvg,
  qndl: doImportTemplate,
  stitchFile: doOpenStitchFile,
}

/** Opens the first of the files that can be used. The answer doesn't wait for it. */
export function dropFiles(dropped: readonly string[]): DropAnswer {
  const files = dropped.filter(Boolean)
  for (const filePath of files) {
    const kind = fileKindOf(filePath)
    if (!kind) continue
    const ignored = files.filter((other) => other !== filePath).map((other) => path.basename(other))
    log.info(`[drop] ${kind}: ${filePath}${ignored.length ? ` (skipped ${ignored.length})` : ''}`)
    holdKeys(OPENERS[kind](filePath)).catch((error) =>
      log.error(`[drop] ${kind} failed (${filePath}):`, error),
    )
    return { handled: true, name: path.basename(filePath), ignored }
  }
  if (files.length) log.info(`[drop] nothing usable in ${files.length} dropped file(s)`)
  const error = files.some(isOtherArtwork) ? mainT('files.otherFiles.otherArtwork') : undefined
  return { handled: false, ignored: files.map((file) => path.basename(file)), error }
}
