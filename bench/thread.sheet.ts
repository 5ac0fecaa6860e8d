// `npm run sheet thread`: draws satins, fills, borders, lines, small letters and foam as thread on cloth, from afar and
// close to, so that the light can be judged by eye.
import { createCanvas, ImageData } from '@napi-rs/canvas'
import { sewObject } from '../sidecar/sewing/sew-object'
import type { Shape } from '../src/shared/document/shape'
import { clothLight, weaveSeen } from '../src/shared/thread-look/cloth'
import { layThread } from '../src/shared/thread-look/laid-thread'
import { type PicturePart, paintThread } from '../src/shared/thread-look/thread-picture'
import { threadRuns } from '../src/shared/thread-look/thread-run'
import { writePicture } from './contact-sheet'
import { sampleBlock, sampleBorder, sampleColumn, sampleLine } from './sewing/sample-shapes'
import { sampleColumns, sampleLines, sampleOutlines } from './sewing/samples'

const WIDTH = 1400
const HEIGHT = 900
const CLOTH = [226, 219, 204]
/** Pixels to a document unit, and the place in the upper left corner. */
const VIEWS = [
  { scale: 0.35, left: -1200, top: -900 },
  { scale: 1.2, left: -30, top: -30 },
  { scale: 4, left: 330, top: 60 },
  { scale: 4, left: 760, top: 330 },
  { scale: 4, left: 1080, top: 330 },
  { scale: 12, left: 90, top: 60 },
]

const SAMPLES: [shape: Shape, colour: string, x: number, y: number, foamMm?: number][] = [
  [sampleBlock(sampleOutlines.circle, 'fill'), '#b22234', 0, 0],
  [sampleColumn(sampleColumns.arc), '#f2c14e', 0, 0],
  [sampleBorder(sampleOutlines.leaf, 'satin'), '#2e7d4f', 360, -10],
  [sampleColumn(sampleColumns.wave), '#1f4e8c', 720, -10],
  [sampleColumn(sampleColumns.tapered), '#f5f3ee', 0, 330],
  [sampleColumn(sampleColumns.arc), '#c95f9a', 360, 280, 3],
  [sampleColumn(sampleColumns.letterStroke), '#20202a', 720, 330],
  [sampleLine(sampleLines.curve, 'running'), '#b22234', 760, 330],
  [sampleLine(sampleLines.spiral, 'triple'), '#2e7d4f', 780, 350],
  [sampleBlock(sampleOutlines.circle, 'fill'), '#f5f3ee', 1080, 0],
  [sampleLine(sampleLines.spiral, 'running'), '#20202a', 1100, 20],
  [sampleBlock(sampleOutlines.circle, 'fill'), '#1f4e8c', 1080, 330],
  [sampleLine(sampleLines.spiral, 'running'), '#f5f3ee', 1100, 350],
]

function sewn([shape, colour, x, y, foamMm]: (typeof SAMPLES)[number]): PicturePart {
  const moved = { ...shape, points: shape.points.map((point) => ({ x: point.x + x, y: point.y + y })) }
  const { body, underSewn, border } = sewObject(moved)
  const isLine = shape.sewAttributes.sewType === 'running' || shape.sewAttributes.sewType === 'triple'
  const runs = threadRuns(
    {
      stitches: body,
      underlayCount: underSewn,
      borderStitches: border?.needles ?? new Float64Array(0),
      borderBreaks: border?.breaks,
    },
    { foamMm, laid: isLine ? 'line' : undefined },
  )
  return { colour, thread: layThread(runs) }
}

function picture(pixels: Uint8ClampedArray) {
  const canvas = createCanvas(WIDTH, HEIGHT)
  canvas.getContext('2d').putImageData(new ImageData(pixels, WIDTH, HEIGHT), 0, 0)
  return canvas
}

function cloth({ scale, left, top }: (typeof VIEWS)[number]): Uint8ClampedArray {
  const pixels = new Uint8ClampedArray(WIDTH * HEIGHT * 4).fill(255)
  const seen = weaveSeen(scale)
  for (let at = 0; at < pixels.length; at += 4) {
    const pixel = at / 4
    const light = clothLight(left + (pixel % WIDTH) / scale, top + Math.floor(pixel / WIDTH) / scale, seen)
    for (let channel = 0; channel < 3; channel++) pixels[at + channel] = CLOTH[channel] * light
  }
  return pixels
}

const parts = SAMPLES.map(sewn)
for (const view of VIEWS) {
  const sheet = picture(cloth(view))
  const thread = paintThread(parts, { ...view, width: WIDTH, height: HEIGHT })
  sheet.getContext('2d').drawImage(picture(thread), 0, 0)
  writePicture(`thread-${view.scale}-${view.left}`, sheet)
}
