import type { Hooping, MultiHoopLayout } from '../../../shared/document/multi-hoop-layout'
import type { Point } from '../../../shared/geometry/point'
import { UNITS_PER_MM } from '../../../shared/geometry/units'
import { rectSpan, usableRect } from '../../../shared/multi-hoop/layout'

export const CROSS_UNITS = 10 * UNITS_PER_MM
/** From the ends of the fabric that two positions share. */
const INSET = 15 * UNITS_PER_MM

/** Where two neighbouring positions both sew a cross: far apart on the fabric that they share, if there is room. */
export function sharedCrosses(layout: MultiHoopLayout, a: Hooping, b: Hooping): Point[] {
  const [x, y] = (['x', 'y'] as const).map((axis) => {
    const [spanA, spanB] = [a, b].map((hooping) => rectSpan(usableRect(layout, hooping), axis))
    return [Math.max(spanA[0], spanB[0]), Math.min(spanA[1], spanB[1])] as const
  })
  if (x[1] - x[0] < CROSS_UNITS || y[1] - y[0] < CROSS_UNITS) return []
  const middle = { x: (x[0] + x[1]) / 2, y: (y[0] + y[1]) / 2 }
  const across = layout.positions?.axis === 'horizontal' ? 'y' : 'x'
  const [start, end] = across === 'x' ? x : y
  if (end - start <= 2 * INSET) return [middle]
  return [start + INSET, end - INSET].map((place) => ({ ...middle, [across]: place }))
}
