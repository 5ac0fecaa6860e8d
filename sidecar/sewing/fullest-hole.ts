import { NeedleCells } from '../../src/shared/preflight/needle-cells'

/** A needle that comes down so near goes through the same hole. In document units. */
export const HOLE = 1.5
const CELL = 5

/** How often the needle goes through the hole that it wears out most. */
export function fullestHole(needles: Float64Array): number {
  const count = needles.length / 2
  const [x, y] = [0, 1].map((axis) => Float64Array.from({ length: count }, (_, i) => needles[2 * i + axis]))
  const cells = new NeedleCells(x, y, count, CELL)
  let fullest = 0
  for (let i = 0; i < count; i++)
    if (cells.crowd(i) > fullest) fullest = Math.max(fullest, cells.near(i, HOLE).length)
  return fullest
}
