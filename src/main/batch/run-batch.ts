import { readdir } from 'node:fs/promises'
import path from 'node:path'
import type { BatchFileStatus, BatchProgress, BatchRequest } from '../../bridge/batch'
import { isHiddenFile } from '../../node/hidden-files'
import { lookAt } from '../../node/look-at'
import { makeFolder } from '../../node/make-folder'
import { writeWholeFile } from '../../node/write-file'
import { inOrder } from '../../shared/in-order'
import { hoopPlace } from '../../shared/multi-hoop/design-frame'
import { machineBlocks } from '../../shared/stitches/machine-blocks'
import type { Halts } from '../convert/halts'
import { readQndlThumbnail, saveQndl } from '../design-file/design-file'
import { type RunNames, runNames, whileWritten } from '../disk/free-file'
import { engineStitchSlots, sidecarErrorText } from '../engine'
import { despiteCrashes } from '../engine/despite-crashes'
import { makeOutputFolder } from '../export/make-output-folder'
import { mainT } from '../localisation'
import { log } from '../log'
import { extensionOf, nothingSewn, writeMachineFile } from '../machine-files/machine-file'
import { sewDesign } from '../stitches/sewn-design'
import { readArtwork } from './artwork'
import { digitizeArtwork } from './digitize-artwork'

/** What the screen says that it digitizes. */
const ARTWORK = /\.(png|jpe?g|bmp|svg)$/i

/** A line of the log. */
type LogEntry = { filename: string; timestamp: string } & (
  | { status: 'done'; qndlPath: string; exportPath: string; note?: string }
  | { status: 'failed'; error: string }
)

interface BatchDesign {
  qndlPath: string
  exportPath: string
  note?: string
}

/** Makes a design and a machine file of every picture and drawing in a folder, whatever becomes of the others. */
export async function runBatch(
  batch: BatchRequest,
  halts: Halts,
  tell: (progress: BatchProgress) => void,
  logPath: string,
): Promise<void> {
  const files = await artworkFiles(batch.inputFolder)
  await makeOutputFolder(batch.outputFolder)
  const names = runNames()
  const entries: LogEntry[] = []
  const tellFile = (status: BatchFileStatus) => tell({ type: 'file-status', ...status })
  for (const filename of files) tellFile({ filename, status: 'queued' })

  const atOnce = engineStitchSlots()
  log.info(`[batch] Building ${atOnce} design${atOnce === 1 ? '' : 's'} at once`)
  await inOrder(files, atOnce, (filename, i) =>
    halts.work(async () => {
      tellFile({ filename, status: 'processing' })
      const timestamp = () => new Date().toISOString()
      try {
        const design = await makeDesign(filename, batch, names)
        const thumbnail = (await readQndlThumbnail(design.qndlPath)) ?? undefined
        entries[i] = { filename, status: 'done', ...design, timestamp: timestamp() }
        tellFile({ filename, status: 'done', thumbnail, note: design.note })
      } catch (failure) {
        const error = sidecarErrorText(failure)
        entries[i] = { filename, status: 'failed', error, timestamp: timestamp() }
        tellFile({ filename, status: 'failed', error })
      }
    }),
  )
  const worked = entries.filter(Boolean)
  const succeeded = worked.filter(({ status }) => status === 'done').length
  tell({
    type: 'summary',
    succeeded,
    failed: worked.length - succeeded,
    total: files.length,
    logPath: (await isLogWritten(logPath, worked)) ? logPath : '',
  })
}

async function artworkFiles(folder: string): Promise<string[]> {
  const entries = await lookAt(folder, () => readdir(folder, { withFileTypes: true })).catch((error) => {
    throw new Error(mainT('batch.cannotReadFolder', { detail: sidecarErrorText(error) }))
  })
  const files = entries
    .filter((entry) => !entry.isDirectory() && !isHiddenFile(entry.name) && ARTWORK.test(entry.name))
    .map(({ name }) => name)
    .sort()
  if (!files.length) throw new Error(mainT('batch.noInputFiles'))
  return files
}

/** Files of one name get their numbers in the order of the folder, whichever is done first. */
async function makeDesign(
  filename: string,
  { inputFolder, outputFolder, exportFormat, targetSizeMm }: BatchRequest,
  names: RunNames,
): Promise<BatchDesign> {
  const { name } = path.parse(filename)
  const [qndlPath, exportPath] = await Promise.all(
    ['.qndl', extensionOf(exportFormat)].map((extension) => names(outputFolder, name, extension)),
  )
  const make = async () => {
    const artwork = await readArtwork(path.join(inputFolder, filename), targetSizeMm)
    const design = await digitizeArtwork(artwork, targetSizeMm)
    if (!design.shapes.length) {
      throw new Error(mainT(artwork.sourceImage ? 'batch.noUsableShapes' : 'batch.svgNoObjects'))
    }
    await saveQndl(qndlPath, design)
    const { objects, planned, failed } = await sewDesign(design)
    if (!objects.length) throw new Error(failed.length ? nothingSewn(failed) : mainT('batch.nothingToExport'))
    const { warnings } = await writeMachineFile(
      exportPath,
      machineBlocks(objects, planned),
      hoopPlace(design),
    )
    const missing = { count: failed.length, format: exportFormat.toUpperCase() }
    const notes = [
      ...artwork.notes,
      ...(failed.length ? [mainT('batch.unstitched', missing)] : []),
      ...warnings,
    ]
    return { qndlPath, exportPath, ...(notes.length && { note: notes.join(' ') }) }
  }
  return whileWritten([qndlPath, exportPath], () => despiteCrashes(make))
}

async function isLogWritten(file: string, entries: readonly LogEntry[]): Promise<boolean> {
  try {
    await makeFolder(path.dirname(file))
    await writeWholeFile(file, `${entries.map((entry) => JSON.stringify(entry)).join('\n')}\n`)
    log.info(`[batch] Run complete — log: ${file}`)
    return true
  } catch (error) {
    log.warn('[batch] The log could not be written:', error)
    return false
  }
}
