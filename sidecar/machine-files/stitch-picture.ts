import { createCanvas, ImageData } from '@napi-rs/canvas'
import {
  designBox,
  lead,
  type MachineDesign,
  type ThreadSpan,
  threadSteps,
} from '../../src/shared/machine-files/machine-design'
import { layThread } from '../../src/shared/thread-look/laid-thread'
import { paintThread } from '../../src/shared/thread-look/thread-picture'
import type { ThreadRun } from '../../src/shared/thread-look/thread-run'
import { THREAD_WIDTH_BODY } from '../../src/shared/threads/thread-width'

/** Room round the design, as a share of the picture. */
const MARGIN = 0.04
/** Thread that is sewn for longer without a break is laid in several runs: each is planned as a whole. */
const LONGEST_RUN = 5000
/** Designs of more stitches, or of many times the thread that covers the picture, leave out some. */
const MOST_STITCHES = 500_000
const MOST_PIXELS = 5_000_000

/** The design as large as it fits into a square picture, as PNG. */
export async function stitchPicture(design: MachineDesign, side: number): Promise<Uint8Array> {
  const { minX, minY, maxX, maxY } = designBox(design)
  // A few stitches are shown at their size, not as ropes.
  const extent = Math.max(maxX - minX, maxY - minY, 50)
  const scale = (side * (1 - 2 * MARGIN)) / (extent + THREAD_WIDTH_BODY)
  const every = drawnOf(design, scale)
  const parts = threadSteps(design).map((step) => ({
    colour: step.thread.color,
    thread: layThread(runsOf(design, step, every)),
  }))
  const pixels = paintThread(parts, {
    width: side,
    height: side,
    scale,
    left: (minX + maxX) / 2 - side / 2 / scale,
    top: (minY + maxY) / 2 - side / 2 / scale,
  })
  const canvas = createCanvas(side, side)
  canvas.getContext('2d').putImageData(new ImageData(pixels, side, side), 0, 0)
  return canvas.encode('png')
}

/** Of how many needle points one is drawn. An odd number leaves the stitches of a satin on both its sides. */
function drawnOf({ count, x, y, leads }: MachineDesign, scale: number): number {
  const width = THREAD_WIDTH_BODY * scale + 1
  let pixels = 0
  for (let i = 1; i < count; i++) {
    if (leads[i] === lead.sewn)
      pixels += (Math.hypot(x[i] - x[i - 1], y[i] - y[i - 1]) * scale + width) * width
  }
  const tooMany = Math.max(count / MOST_STITCHES, pixels / MOST_PIXELS, 1)
  return 2 * Math.ceil((tooMany - 1) / 2) + 1
}

function runsOf(design: MachineDesign, { from, to }: ThreadSpan, every: number): ThreadRun[] {
  const { leads } = design
  const runs: ThreadRun[] = []
  for (let first = from; first < to; ) {
    let end = first + 1
    while (end < to && leads[end] === lead.sewn && end - first < LONGEST_RUN) end++
    const needles = needlePoints(design, first, end, every)
    runs.push({ needles, first, width: THREAD_WIDTH_BODY, foamMm: 0 })
    first = end < to && leads[end] === lead.sewn ? end - 1 : end
  }
  return runs
}

function needlePoints({ x, y }: MachineDesign, from: number, to: number, every: number): Float64Array {
  const points: number[] = []
  let isKnot = true
  for (let i = from; i < to; i += every) {
    points.push(x[i], y[i])
    isKnot &&= x[i] === x[from] && y[i] === y[from]
  }
  // Thread that goes nowhere is still seen.
  if (isKnot) points.push(x[from] + 1, y[from])
  return Float64Array.from(points)
}
