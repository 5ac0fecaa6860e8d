import { threadPicture } from '../pictures/thread'
import { numberParam, textParam } from '../protocol/params'
import { designBox, type MachineDesign } from './machine-design'
import { threadRuns } from './read-stitch-file'
import { readStitches } from './stitch-file'
import { writeWholeFile } from './whole-file'

/** Room round the design, as a share of the picture. */
const MARGIN = 0.04
const SIZES = { least: 16, most: 4096 }

/** Draws a machine file as thread on a transparent square. */
export async function renderStitchThumbnail(params: Readonly<Record<string, unknown>>) {
  const size = Math.round(numberParam(params, 'size_px', 256))
  const design = await readStitches(textParam(params, 'file_path'))
  const side = Math.min(SIZES.most, Math.max(SIZES.least, size))
  await writeWholeFile(textParam(params, 'out_path'), await stitchPicture(design, side))
  return null
}

/** The design as large as it fits into a square picture, as PNG. */
export async function stitchPicture(design: MachineDesign, side: number): Promise<Uint8Array> {
  const { minX, minY, maxX, maxY } = designBox(design)
  // A few stitches are shown at their size, not as ropes.
  const extent = Math.max(maxX - minX, maxY - minY, 50)
  const scale = (side * (1 - 2 * MARGIN)) / (extent + 4)
  const picture = threadPicture(threadRuns(design), {
    width: side,
    height: side,
    scale,
    left: (minX + maxX) / 2 - side / 2 / scale,
    top: (minY + maxY) / 2 - side / 2 / scale,
  })
  return picture.encode('png')
}
