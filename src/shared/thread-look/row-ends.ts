// How the outline of a fill runs at the ends of its rows, so that they can be cut along it.
import { PARALLEL, type StitchRow } from './row-plan'

/** The rows that end on the same side lie two apart, and no further away than this in document units. */
const REACH = 40
/** An end that lies straight ahead of the row tells nothing about the outline. */
const AHEAD = 0.985

/** The direction of the outline where a row ends, and its slant: how far along the row it runs for each unit across. */
export interface RowEnds {
  start: number
  end: number
}

/**
 * For each row, the slants of the outline at its start and its end, measured along the row for each unit to its right;
 * 0 where the outline is not known.
 */
export function planOutline(needles: Float64Array, rows: readonly StitchRow[]): Map<StitchRow, RowEnds> {
  const fill = rows.filter((row) => row.isFill)
  const points = (row: StitchRow) => ({ start: row.first - 1, end: row.last })
  const ways = fill.map((row) => {
    const { start, end } = points(row)
    const [x, y] = [needles[end * 2] - needles[start * 2], needles[end * 2 + 1] - needles[start * 2 + 1]]
    const length = Math.hypot(x, y) || 1
    return { x: x / length, y: y / length }
  })

  const slant = (k: number, side: 'start' | 'end') => {
    const way = ways[k]
    const own = points(fill[k])[side]
    const neighbour = (j: number) => {
      if (!fill[j] || Math.abs(ways[j].x * way.x + ways[j].y * way.y) < PARALLEL) return own
      const other = points(fill[j])[side]
      const [x, y] = [needles[other * 2] - needles[own * 2], needles[other * 2 + 1] - needles[own * 2 + 1]]
      const distance = Math.hypot(x, y)
      const isBeside =
        distance >= 1e-6 && distance <= REACH && Math.abs(x * way.x + y * way.y) <= AHEAD * distance
      return isBeside ? other : own
    }
    const from = neighbour(k - 2)
    const to = neighbour(k + 2)
    const [x, y] = [needles[to * 2] - needles[from * 2], needles[to * 2 + 1] - needles[from * 2 + 1]]
    const across = y * way.x - x * way.y
    return Math.abs(across) < 1e-9 ? 0 : (x * way.x + y * way.y) / across
  }
  return new Map(fill.map((row, k) => [row, { start: slant(k, 'start'), end: slant(k, 'end') }]))
}
