import type { Point } from '../../../../src/shared/geometry/point'
import type { Parts } from './parts'
import { UNSEWN } from './pixel-threads'

/** In pixels. What blur and compression leave is smaller. */
export const LARGEST_SLIVER = 64
const SLIVER_WIDTH = 2.4

export const isThin = (area: number, edges: number): boolean => (2 * area) / edges < SLIVER_WIDTH

/**
 * The middle of each drawn part that another thread sews over, or none, because it is too small. Thin ones and specks
 * don't count: nobody may have drawn them.
 */
export function leftOutParts(
  { width, height, pixels, threads }: Parts,
  owner: ArrayLike<number>,
  lines: ReadonlySet<number>,
): ReadonlyMap<number, Point> {
  const found = new Map<number, { area: number; edges: number; x: number; y: number }>()
  for (let part = 1; part < threads.length; part++) {
    if (threads[part] !== UNSEWN && threads[owner[part]] !== threads[part] && !lines.has(part))
      found.set(part, { area: 0, edges: 0, x: 0, y: 0 })
  }
  for (let y = 0, pixel = 0; y < height; y++) {
    for (let x = 0; x < width; x++, pixel++) {
      const part = pixels[pixel]
      if (owner[part] === part) continue
      const sums = found.get(part)
      if (!sums) continue
      sums.area++
      sums.x += x + 0.5
      sums.y += y + 0.5
      if (x === 0 || pixels[pixel - 1] !== part) sums.edges++
      if (x + 1 === width || pixels[pixel + 1] !== part) sums.edges++
      if (y === 0 || pixels[pixel - width] !== part) sums.edges++
      if (y + 1 === height || pixels[pixel + width] !== part) sums.edges++
    }
  }
  const seen = [...found].filter(([, { area, edges }]) => area >= LARGEST_SLIVER && !isThin(area, edges))
  return new Map(seen.map(([part, { area, x, y }]) => [part, { x: x / area, y: y / area }]))
}
