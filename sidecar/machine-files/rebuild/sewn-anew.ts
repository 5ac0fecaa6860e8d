// How rebuilt objects are sewn.
import type { Point } from '../../../src/shared/geometry/point'
import type { MachineDesign } from '../../../src/shared/machine-files/machine-design'
import type { Row } from '../recognition/rows'

/** They come out wider than they are drawn, on each side by this many tenths of a millimetre. */
const WIDENED = 1

/** Where an object has to end that sews the row again. */
export function drawnEnds(
  { x, y }: MachineDesign,
  { from, to, length, alongX, alongY }: Row,
): [start: Point, end: Point] {
  const inward = length > 4 * WIDENED ? WIDENED : 0
  return [
    { x: x[from] + alongX * inward, y: y[from] + alongY * inward },
    { x: x[to] - alongX * inward, y: y[to] - alongY * inward },
  ]
}

/** The density of an object has limits. */
export const heldDensity = (density: number) => Math.min(20, Math.max(0.2, density))
