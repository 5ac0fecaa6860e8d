// Stitches as pictures: as thread for people, and in flat colours to be measured.
import { createCanvas, ImageData } from '@napi-rs/canvas'
import { type Box, boxCentre, boxHeight, boxWidth } from '../../../src/shared/geometry/box'
import { flatPoints } from '../../../src/shared/geometry/flat-points'
import { layThread } from '../../../src/shared/thread-look/laid-thread'
import { paintThread } from '../../../src/shared/thread-look/thread-picture'
import { threadRuns } from '../../../src/shared/thread-look/thread-run'
import { THREAD_WIDTH_BODY } from '../../../src/shared/threads/thread-width'
import type { MatchRequest } from '../../../src/shared/tracing/traced/artwork-match'

type Blocks = MatchRequest['generated_stitch_blocks']

/** Pixels. */
export const SIDE = 400
/** Room round the design, as a share of the picture. */
const MARGIN = 0.04
/** Rows of a fill lie a little apart, and are a closed area to the eye. */
const FLAT_THREAD_WIDTH = THREAD_WIDTH_BODY * 1.3

/** Where a picture begins, in document units, and its pixels for each of them. */
export interface SquareViewport {
  readonly left: number
  readonly top: number
  readonly scale: number
}

export function squareRound(box: Box): SquareViewport {
  const side = Math.max(boxWidth(box), boxHeight(box), 1) / (1 - 2 * MARGIN)
  const { x, y } = boxCentre(box)
  return { left: x - side / 2, top: y - side / 2, scale: SIDE / side }
}

export async function threadPicture(blocks: Blocks, viewport: SquareViewport): Promise<string> {
  const parts = blocks.map(({ stitches, border_stitches, color }) => ({
    colour: color,
    thread: layThread(
      threadRuns({
        stitches: flatPoints(stitches),
        underlayCount: 0,
        borderStitches: flatPoints(border_stitches),
      }),
    ),
  }))
  const pixels = paintThread(parts, { ...viewport, width: SIDE, height: SIDE })
  const canvas = createCanvas(SIDE, SIDE)
  const context = canvas.getContext('2d')
  context.putImageData(new ImageData(pixels, SIDE, SIDE), 0, 0)
  context.globalCompositeOperation = 'destination-over'
  context.fillStyle = '#ffffff'
  context.fillRect(0, 0, SIDE, SIDE)
  return `data:image/png;base64,${(await canvas.encode('png')).toString('base64')}`
}

/** Red, green, blue and opacity of each pixel. */
export function flatPicture(blocks: Blocks, { left, top, scale }: SquareViewport): Uint8ClampedArray {
  const context = createCanvas(SIDE, SIDE).getContext('2d')
  context.setTransform(scale, 0, 0, scale, -left * scale, -top * scale)
  context.lineWidth = FLAT_THREAD_WIDTH
  context.lineCap = 'round'
  context.lineJoin = 'round'
  for (const { stitches, border_stitches, color } of blocks) {
    context.strokeStyle = color
    for (const needles of [stitches, border_stitches]) {
      context.beginPath()
      for (const { x, y } of needles) context.lineTo(x, y)
      context.stroke()
    }
  }
  return context.getImageData(0, 0, SIDE, SIDE).data
}
