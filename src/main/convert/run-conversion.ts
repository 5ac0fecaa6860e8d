import os from 'node:os'
import path from 'node:path'
import type {
  ConvertFile,
  ConvertFileStatus,
  ConvertJob,
  ConvertOutput,
  ConvertProgress,
} from '../../bridge/convert'
import { makeFolder } from '../../node/make-folder'
import { safeBaseName } from '../../shared/export/file-names'
import { inOrder } from '../../shared/in-order'
import { formatOfExtension } from '../../shared/machine-files/formats'
import type { ConvertedFile } from '../../shared/machine-files/written-file'
import { type RunNames, runNames, whileWritten } from '../disk/free-file'
import { callSidecar, sidecarErrorText } from '../engine'
import { EngineAnswerError } from '../engine/engine-answer-error'
import { makeOutputFolder } from '../export/make-output-folder'
import { mainT } from '../localisation'
import { warningTexts } from '../machine-files/machine-file'
import type { Halts } from './halts'

/** The engine converts as many at once. */
const FILES_AT_ONCE = os.availableParallelism()

type Tell = (progress: ConvertProgress) => void

/** Converts every file of the job, whatever becomes of the others. */
export async function runConversion(
  job: ConvertJob,
  halts: Halts,
  tell: Tell,
): Promise<{ ok: true } | { ok: false; error: string }> {
  const problem = jobProblem(job)
  if (problem) return { ok: false, error: problem }
  const files = distinct(job.files)
  try {
    await makeOutputFolder(job.outputFolder)
  } catch (error) {
    return { ok: false, error: (error as Error).message }
  }
  const names = runNames(
    files.map(({ filePath }) => filePath),
    job.overwrite,
  )
  const counts = { succeeded: 0, doubtful: 0, failed: 0, skipped: 0, filesWritten: 0 }

  await inOrder(files, FILES_AT_ONCE, async (file) => {
    const isDone = await halts.work(async () => {
      tell({ type: 'file-status', filePath: file.filePath, status: 'converting' })
      const result = await convert(file, job, names)
      counts[result.status === 'done' ? 'succeeded' : 'failed']++
      if (result.status === 'done' && result.error) counts.doubtful++
      counts.filesWritten += result.outputs?.filter(({ ok }) => ok).length ?? 0
      tell({ type: 'file-status', filePath: file.filePath, ...result })
    })
    if (!isDone) counts.skipped++
  })
  tell({ type: 'summary', ...counts, total: files.length, canceled: halts.isCancelled() })
  return { ok: true }
}

function jobProblem({ files, formats, outputFolder }: ConvertJob): string | null {
  if (!files.length) return mainT('convert.noFiles')
  if (!formats.length) return mainT('convert.noFormats')
  if (!outputFolder) return mainT('convert.noFolder')
  const unknown = formats.filter((format) => !formatOfExtension(format)?.written)
  return unknown.length ? mainT('convert.unknownFormats', { formats: unknown.join(', ') }) : null
}

const distinct = (files: readonly ConvertFile[]): ConvertFile[] => [
  ...new Map(files.map((file) => [path.resolve(file.filePath), file])).values(),
]

/** Where an output goes, seen from the output folder. */
function outputSubFolder({ filePath, root }: ConvertFile, job: ConvertJob, format: string): string {
  const place = job.preserveStructure && root ? path.relative(root, path.dirname(filePath)) : ''
  const isBelow = !path.isAbsolute(place) && place.split(path.sep)[0] !== '..'
  const folders = isBelow && place ? place.split(path.sep).map(safeBaseName) : []
  return path.join(job.folderPerFormat ? format : '', ...folders)
}

async function convert(
  file: ConvertFile,
  job: ConvertJob,
  names: RunNames,
): Promise<ConvertFileStatus & { status: 'done' | 'failed' }> {
  try {
    const outputs = await Promise.all(
      job.formats.map(async (format) => {
        const folder = path.join(job.outputFolder, outputSubFolder(file, job, format))
        const output = await names(folder, path.parse(file.filePath).name, `.${format}`)
        await makeFolder(folder)
        return { format, path: output }
      }),
    )
    const { source, results } = await whileWritten(
      outputs.map((output) => output.path),
      () => callSidecar('convertStitchFile', { input_path: file.filePath, outputs }),
    )
    const written = results.map(outputOf)
    const facts = {
      outputs: written,
      sourceStitches: source.stitch_count,
      sourceColors: source.color_count,
    }
    const [doubt] = warningTexts(source)
    if (written.some(({ ok }) => ok)) return { status: 'done', ...(doubt && { error: doubt }), ...facts }
    const error = written.find((output) => output.error)?.error ?? mainT('convert.nothingWritten')
    return { status: 'failed', error, ...facts }
  } catch (error) {
    return { status: 'failed', error: sidecarErrorText(error) }
  }
}

function outputOf({
  stitch_count,
  error,
  problem,
  values,
  warnings,
  warning_problems,
  ...file
}: ConvertedFile): ConvertOutput {
  return {
    ...file,
    stitchCount: stitch_count,
    warnings: warningTexts({ warnings, warning_problems }),
    ...(error !== undefined && {
      error: sidecarErrorText(new EngineAnswerError({ code: 0, message: error, problem, values })),
    }),
  }
}
