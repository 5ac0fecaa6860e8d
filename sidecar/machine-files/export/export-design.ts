import type { Point } from '../../../src/shared/geometry/point'
import { layBlocks, OutsideEveryHoop } from '../../../src/shared/machine-files/lay-blocks'
import { colourCount, type MachineDesign } from '../../../src/shared/machine-files/machine-design'
import type { ExportStitchBlock } from '../../../src/shared/machine-files/stitch-block'
import type { ExportAnswer, ExportRequest, WrittenFile } from '../../../src/shared/machine-files/written-file'
import { failureOf } from '../../protocol/answer'
import { EngineError } from '../../protocol/engine-error'
import { listParam, recordParam, textParam } from '../../protocol/params'
import { asWarnings, surprisesOf } from '../losses'
import { writeStitches, writingFormat } from '../stitch-file'

/**
 * Writes a design as a machine file, in the format that the file's name tells. With `file_paths` it writes several and answers
 * `files`, one record for each: a large design takes longer to hand over than to write.
 */
export async function exportDesign(params: ExportRequest): Promise<ExportAnswer> {
  if (params.file_paths === undefined) {
    const file = textParam(params, 'file_path')
    // A name that tells no format is refused before the stitches are looked at.
    writingFormat(file)
    return writtenFile(file, laidDesign(params), params)
  }
  const paths = listParam(params, 'file_paths')
  const design = laidDesign(params)
  const files = []
  for (const file of paths) {
    files.push(await writtenFile(file, design, params).catch((failure) => ({ error: failureOf(failure) })))
  }
  return { files }
}

async function writtenFile(
  file: string,
  design: MachineDesign,
  { hoop }: ExportRequest,
): Promise<WrittenFile> {
  const format = writingFormat(file)
  await writeStitches(file, design, format)
  const surprises = surprisesOf(design, format, { hoop })
  return {
    stitch_count: design.count,
    color_count: colourCount(design.threads),
    ...(surprises.length && asWarnings(surprises)),
  }
}

function laidDesign(params: ExportRequest): MachineDesign {
  const blocks = listParam(params, 'stitch_blocks')
  const design = laid(blocks, recordParam(params, 'origin', { x: 0, y: 0 }))
  if (!design.count) throw new EngineError('designEmpty')
  return design
}

function laid(blocks: readonly ExportStitchBlock[], origin: Point) {
  try {
    return layBlocks(blocks, origin)
  } catch (error) {
    throw error instanceof OutsideEveryHoop ? new EngineError('outsideEveryHoop') : error
  }
}
