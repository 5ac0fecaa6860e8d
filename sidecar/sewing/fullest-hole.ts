import { UNITS_PER_MM } from '../../src/shared/geometry/units'
import { CLUSTER_RADIUS_MM } from '../../src/shared/preflight/limits'
import { NeedleCells } from '../../src/shared/preflight/needle-cells'
import { wornHole } from '../../src/shared/preflight/needle-holes'

/** How often the needle goes through the hole that it wears out most; 0 when that is less than `atLeast`. */
export function fullestHole(needles: Float64Array, atLeast = 1): number {
  const { count, x, y } = placesOf(needles)
  return wornHole({ count, x, y, starts: [0] }, atLeast)?.count ?? 0
}

/** The most needle points in a circle 1 mm wide, edges among them; 0 when that is less than `atLeast`. */
export function fullestSpot(needles: Float64Array, atLeast = 1): number {
  const { count, x, y } = placesOf(needles)
  const cells = new NeedleCells(x, y, count, CLUSTER_RADIUS_MM * UNITS_PER_MM)
  let fullest = 0
  for (let i = 0; i < count; i++)
    if (cells.crowd(i) >= Math.max(atLeast, fullest + 1)) fullest = Math.max(fullest, cells.near(i).length)
  return fullest >= atLeast ? fullest : 0
}

function placesOf(needles: Float64Array) {
  const count = needles.length / 2
  const x = new Float64Array(count)
  const y = new Float64Array(count)
  for (let i = 0; i < count; i++) {
    x[i] = needles[2 * i]
    y[i] = needles[2 * i + 1]
  }
  return { count, x, y }
}
