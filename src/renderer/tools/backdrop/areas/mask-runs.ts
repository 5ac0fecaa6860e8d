import type { MaskRuns } from '../../../../shared/tracing/traced/clicked-area'
import { OUTSIDE, type PictureArea } from './flood-area'

/** The area as the stitch engine takes it: how many pixels of its box lie outside, inside, outside … in a row. */
export function maskRuns({ width, mask, minX, minY, maxX, maxY }: PictureArea): MaskRuns {
  const runs: number[] = []
  let isInside = false
  let run = 0
  for (let y = minY; y <= maxY; y++) {
    for (let pixel = y * width + minX, end = y * width + maxX; pixel <= end; pixel++) {
      if ((mask[pixel] !== OUTSIDE) === isInside) run++
      else {
        runs.push(run)
        run = 1
        isInside = !isInside
      }
    }
  }
  runs.push(run)
  return { x: minX, y: minY, w: maxX - minX + 1, h: maxY - minY + 1, runs }
}
