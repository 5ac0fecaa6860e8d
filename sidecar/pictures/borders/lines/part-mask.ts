import type { Box } from '../../../../src/shared/geometry/box'
import type { PlacedMask } from '../../../../src/shared/tracing/lines/centre-line'
import type { Parts } from '../parts/parts'

/** A part by itself. */
export function partMask({ width, height, pixels }: Parts, part: number, box: Box): PlacedMask {
  // borders may lie a pixel beside those of the pixels
  const left = Math.max(0, Math.floor(box.minX) - 1)
  const right = Math.min(width - 1, Math.ceil(box.maxX))
  const top = Math.max(0, Math.floor(box.minY) - 1)
  const bottom = Math.min(height - 1, Math.ceil(box.maxY))
  const maskWidth = right - left + 3
  const inside = new Uint8Array(maskWidth * (bottom - top + 3))
  for (let y = top; y <= bottom; y++) {
    for (let x = left; x <= right; x++) {
      if (pixels[y * width + x] === part) inside[(y - top + 1) * maskWidth + x - left + 1] = 1
    }
  }
  return { width: maskWidth, inside, left: left - 1, top: top - 1, scale: 1 }
}
