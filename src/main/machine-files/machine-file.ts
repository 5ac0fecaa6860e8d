import { formatOfExtension } from '../../shared/machine-files/formats'
import type { ExportStitchBlock } from '../../shared/machine-files/stitch-block'
import type {
  ExportRequest,
  FileWarnings,
  HoopPlace,
  WrittenFile,
} from '../../shared/machine-files/written-file'
import { untilWritten } from '../disk/under-way'
import { callSidecar, sidecarErrorText } from '../engine'
import { EngineAnswerError } from '../engine/engine-answer-error'
import { mainT, problemText } from '../localisation'
import type { UnstitchedShape } from '../stitches/stitched-objects'

export interface WrittenMachineFile {
  stitchCount: number
  colorCount: number
  /** What will be other at the machine than the user may expect, in sentences. */
  warnings: string[]
}

/** Why a design gives no machine file: nothing in it is there to be sewn, or what is there can't be. */
export const nothingSewn = (failed: readonly UnstitchedShape[]): string =>
  failed[0]?.message ?? mainT('export.noExportableShapes')

/** The extension of a format that the window names. Whatever else it sends is refused: it would become a part of a path. */
export function extensionOf(format: string): string {
  if (!formatOfExtension(format)?.machine) throw new Error(mainT('export.cannotWrite', { format }))
  return `.${format.toLowerCase()}`
}

/** Writes a machine file, in the format that its name tells. */
export async function writeMachineFile(
  file: string,
  blocks: readonly ExportStitchBlock[],
  place: HoopPlace,
): Promise<WrittenMachineFile> {
  const [written] = await exportedFiles({ stitch_blocks: blocks, file_path: file, ...place })
  if ('error' in written) throw new EngineAnswerError(written.error)
  return writtenFile(written)
}

/** The same in several formats at once. A file that can't be written stops none of the others. */
export async function writeMachineFiles(
  paths: readonly string[],
  blocks: readonly ExportStitchBlock[],
  place: HoopPlace,
): Promise<(WrittenMachineFile | { error: string })[]> {
  const files = await exportedFiles({ stitch_blocks: blocks, file_paths: paths, ...place })
  return files.map((file) =>
    'error' in file ? { error: sidecarErrorText(new EngineAnswerError(file.error)) } : writtenFile(file),
  )
}

async function exportedFiles(request: ExportRequest) {
  const answer = await untilWritten(callSidecar('exportDesign', request))
  return 'files' in answer ? answer.files : [answer]
}

const writtenFile = (answer: WrittenFile): WrittenMachineFile => ({
  stitchCount: answer.stitch_count,
  colorCount: answer.color_count,
  warnings: warningTexts(answer),
})

export const warningTexts = ({ warnings = [], warning_problems = [] }: FileWarnings): string[] =>
  warnings.map((english, i) => {
    const { problem, values } = warning_problems[i] ?? {}
    return (problem && problemText(problem, values)) ?? english
  })
