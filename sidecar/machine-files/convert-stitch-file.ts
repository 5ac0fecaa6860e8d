/*
 * Reads one machine file and writes it in each requested format, one after another, with a result
 * for each in the order asked. The stitches are read once and kept both as they lie and as placed
 * in a hoop; each output takes one of the two. Formats of machines are written as stitches, the
 * others as a picture or a drawing. A source that can't be read fails the whole call, while a
 * failing output only becomes a result with `ok: false`.
 */
import { stat } from 'node:fs/promises'
import path from 'node:path'
import { fileFormatOf } from '../../src/shared/machine-files/formats'
import { colourCount } from '../../src/shared/machine-files/machine-design'
import type {
  ConvertAnswer,
  ConvertedFile,
  ConvertRequest,
} from '../../src/shared/machine-files/written-file'
import { EngineError } from '../protocol/engine-error'
import { writeOutput } from '../protocol/files'
import { listParam, textParam } from '../protocol/params'
import { inHoop } from './in-hoop'
import { asWarnings, lossesOf } from './losses'
import type { RecordedDesign } from './needle'
import { readAllStitches, writeStitches, writingFormat } from './stitch-file'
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
  const placed = inHoop(source, design)
  const results = []
  for (const output of outputs) results.push({ ...output, ...(await convertTo(design, placed, output)) })
  return {
    source: {
      stitch_count: design.count,
      color_count: colourCount(design.threads),
      ...(design.mayBeDamaged && asWarnings([new EngineError('mayBeDamaged')])),
    },
    results,
  }
}

async function convertTo(
  read: RecordedDesign,
  placed: RecordedDesign,
  { format, path: file }: ConvertRequest['outputs'][number],
): Promise<Omit<ConvertedFile, 'format' | 'path'>> {
  try {
    // A format that isn't known gives undefined here and goes this way too, so that writingFormat
    // has to deal with it. Only a known one with `machine: false` is drawn.
    if (fileFormatOf(`.${format}`)?.machine !== false) {
      const writing = writingFormat(`design.${format}`)
      // The losses and the count below must be taken from this same design, as moving it can
      // change whether it fits a hoop.
      const design = writing.hasHoop ? placed : read
      const bytes = await writeStitches(file, design, writing)
      const losses = asWarnings(lossesOf(design, writing))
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
    // Other errors have neither a problem nor values: both stay undefined, and only the message
    // tells what happened.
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
