import { wornHole } from '../../src/shared/preflight/needle-holes'

/** How often the needle goes through the hole that it wears out most; 0 when that is less than `atLeast`. */
export function fullestHole(needles: Float64Array, atLeast = 1): number {
  const count = needles.length / 2
  const [x, y] = [0, 1].map((axis) => new Float64Array(count).map((_, i) => needles[2 * i + axis]))
  return wornHole({ count, x, y, starts: [0] }, atLeast)?.count ?? 0
}
