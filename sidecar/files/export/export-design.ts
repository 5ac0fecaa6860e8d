import type { Point } from '../../../src/shared/geometry/point'
import { layBlocks, OutsideEveryHoop } from '../../../src/shared/machine-files/lay-blocks'
import type { ExportStitchBlock } from '../../../src/shared/machine-files/stitch-block'
import { EngineError } from '../../protocol/engine-error'
import { listParam, recordParam, textParam } from '../../protocol/params'
import { asWarnings, surprisesOf } from '../losses'
import { writeStitches, writingFormat } from '../stitch-file'

/** Writes a design as a machine file, in the format that the file's name tells. */
export async function exportDesign(params: Readonly<Record<string, unknown>>) {
  const blocks = listParam<ExportStitchBlock>(params, 'stitch_blocks')
  const file = textParam(params, 'file_path')
  const origin = recordParam<Point>(params, 'origin', { x: 0, y: 0 })
  const format = writingFormat(file)
  const design = laid(blocks, origin)
  if (!design.count) throw new EngineError('designEmpty')
  await writeStitches(file, design, format)
  const surprises = surprisesOf(design, format)
  return {
    stitch_count: design.count,
    color_count: new Set(design.threads.map(({ color }) => color)).size,
    ...(surprises.length && asWarnings(surprises)),
  }
}

function laid(blocks: readonly ExportStitchBlock[], origin: Point) {
  try {
    return layBlocks(blocks, origin)
  } catch (error) {
    throw error instanceof OutsideEveryHoop ? new EngineError('outsideEveryHoop') : error
  }
}
