import type { ParamsOf } from '../../src/shared/engine-methods'
import { writeOutput } from '../protocol/files'
import { numberParam, textParam } from '../protocol/params'
import { readStitches } from './stitch-file'
import { stitchPicture } from './stitch-picture'

const SIZES = { least: 16, most: 1024 }

/** Draws a machine file as thread on a transparent square. */
export async function renderStitchThumbnail(params: ParamsOf<'renderStitchThumbnail'>) {
  const size = Math.round(numberParam(params, 'size_px', 256))
  const design = await readStitches(textParam(params, 'file_path'))
  const side = Math.min(SIZES.most, Math.max(SIZES.least, size))
  await writeOutput(textParam(params, 'out_path'), await stitchPicture(design, side))
  return null
}
