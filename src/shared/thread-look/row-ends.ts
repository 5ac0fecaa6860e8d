// How the outline of a fill runs at the ends of its rows, so that they can be cut along it.
import { PARALLEL, type StitchRow } from './row-plan'
import { needleDistance } from './thread-run'

/** The rows that end on the same side lie two apart, and no further away than this in document units. */
const REACH = 40
/** With more than a step between them, they belong to two parts of the fill. */
const NEXT_ROWS = 3
/** An end that lies straight ahead of the row tells nothing about the outline. */
const AHEAD = 0.985

/**
 * For each row, the slants of the outline at its start and its end: how far along the row the outline runs for each unit
 * to its right. 0 where it is not known.
 */
export function planOutline(needles: Float64Array, rows: readonly StitchRow[]): Float32Array {
  const slants = new Float32Array(rows.length * 2)
  const fill = [...rows.keys()].filter((i) => rows[i].isFill)
  const ways = new Float64Array(fill.length * 2)
  fill.forEach((row, k) => {
    const start = rows[row].first - 1
    const end = rows[row].last
    const x = needles[end * 2] - needles[start * 2]
    const y = needles[end * 2 + 1] - needles[start * 2 + 1]
    const length = needleDistance(needles, start, end) || 1
    ways[k * 2] = x / length
    ways[k * 2 + 1] = y / length
  })

  const pointAt = (k: number, isEnd: boolean) => (isEnd ? rows[fill[k]].last : rows[fill[k]].first - 1)
  const slant = (k: number, isEnd: boolean) => {
    const wayX = ways[k * 2]
    const wayY = ways[k * 2 + 1]
    const own = pointAt(k, isEnd)
    const neighbour = (j: number) => {
      if (j < 0 || j >= fill.length || Math.abs(fill[j] - fill[k]) > NEXT_ROWS) return own
      const sameWay = ways[j * 2] * wayX + ways[j * 2 + 1] * wayY
      if (Math.abs(sameWay) < PARALLEL) return own
      // After a step that counts as a row of its own, the row two further on runs the other way.
      const other = pointAt(j, sameWay > 0 ? isEnd : !isEnd)
      const x = needles[other * 2] - needles[own * 2]
      const y = needles[other * 2 + 1] - needles[own * 2 + 1]
      const distance = needleDistance(needles, own, other)
      const isBeside =
        distance >= 1e-6 && distance <= REACH && Math.abs(x * wayX + y * wayY) <= AHEAD * distance
      return isBeside ? other : own
    }
    const from = neighbour(k - 2)
    const to = neighbour(k + 2)
    const x = needles[to * 2] - needles[from * 2]
    const y = needles[to * 2 + 1] - needles[from * 2 + 1]
    const across = y * wayX - x * wayY
    return Math.abs(across) < 1e-9 ? 0 : (x * wayX + y * wayY) / across
  }
  fill.forEach((row, k) => {
    slants[row * 2] = slant(k, false)
    slants[row * 2 + 1] = slant(k, true)
  })
  return slants
}
