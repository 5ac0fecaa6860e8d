import { stat } from 'node:fs/promises'
import path from 'node:path'
import { boxCentre } from '../../src/shared/geometry/box'
import { fileFormatOf } from '../../src/shared/machine-files/formats'
import { colourCount, designBox } from '../../src/shared/machine-files/machine-design'
import type {
  ConvertAnswer,
  ConvertedFile,
  ConvertRequest,
} from '../../src/shared/machine-files/written-file'
import { EngineError } from '../protocol/engine-error'
import { writeOutput } from '../protocol/files'
import { listParam, textParam } from '../protocol/params'
import { asWarnings, lossesOf } from './losses'
import type { RecordedDesign } from './needle'
import { hasHoop, readAllStitches, writeStitches, writingFormat } from './stitch-file'
import { stitchPicture } from './stitch-picture'
import { threadDrawing } from './thread-drawing'

/** Pixels along each side of a picture. */
const PICTURE_SIZE = 1024

/** Writes the stitches of a machine file in other formats. One that can't be written doesn't stop the others. */
export async function convertStitchFile(params: ConvertRequest): Promise<ConvertAnswer> {
  const outputs = listParam(params, 'outputs')
  // An output may take the place of the source, so that is read to its end first.
  const source = textParam(params, 'input_path')
  const design = await readAllStitches(source)
  const inHoop = hasHoop(source) ? design : inMiddleOfHoop(design)
  const results = []
  for (const output of outputs) results.push({ ...output, ...(await convertTo(design, inHoop, output)) })
  return {
    source: { stitch_count: design.count, color_count: colourCount(design.threads) },
    results,
  }
}

/**
 * A file for machines without a hoop of their own that begins with its first stitch says nothing of where in a hoop it lies. On
 * machines with one it would reach out on two sides. One that only goes down there, and moves on to its first stitch, does say it.
 */
function inMiddleOfHoop(design: RecordedDesign): RecordedDesign {
  if (design.x[0] || design.y[0] || design.leads[1]) return design
  const { x, y } = boxCentre(designBox(design))
  return {
    ...design,
    x: design.x.map((place) => place - Math.round(x)),
    y: design.y.map((place) => place - Math.round(y)),
  }
}

async function convertTo(
  read: RecordedDesign,
  inHoop: RecordedDesign,
  { format, path: file }: ConvertRequest['outputs'][number],
): Promise<Omit<ConvertedFile, 'format' | 'path'>> {
  try {
    if (fileFormatOf(`.${format}`)?.machine !== false) {
      const writing = writingFormat(`design.${format}`)
      const design = writing.hasHoop ? inHoop : read
      const bytes = await writeStitches(file, design, writing)
      const doubts = design.mayLackStitches ? [new EngineError('mayLackStitches')] : []
      const losses = asWarnings([...doubts, ...lossesOf(design, writing)])
      return { ok: true, bytes, stitch_count: design.count, verified: true, ...losses }
    }
    const name = path.parse(file).name
    await writeOutput(
      file,
      format === 'png' ? await stitchPicture(read, PICTURE_SIZE) : threadDrawing(read, name),
    )
    const { size } = await stat(file)
    return { ok: true, bytes: size, stitch_count: read.count, verified: false, warnings: [] }
  } catch (error) {
    const { problem, values } = error instanceof EngineError ? error : {}
    return {
      ok: false,
      bytes: 0,
      stitch_count: null,
      verified: false,
      warnings: [],
      error: error instanceof Error ? error.message : String(error),
      problem,
      values,
    }
  }
}
