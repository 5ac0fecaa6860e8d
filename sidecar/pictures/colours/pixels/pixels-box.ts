import type { Box } from '../../../../src/shared/geometry/box'

/** The first and the last column and row that some pixels of a picture lie in. */
export function pixelsBox(pixels: readonly number[], width: number): Box {
  const box = { minX: Infinity, minY: Infinity, maxX: -Infinity, maxY: -Infinity }
  for (const pixel of pixels) {
    const x = pixel % width
    const y = (pixel - x) / width
    box.minX = Math.min(box.minX, x)
    box.maxX = Math.max(box.maxX, x)
    box.minY = Math.min(box.minY, y)
    box.maxY = Math.max(box.maxY, y)
  }
  return box
}
