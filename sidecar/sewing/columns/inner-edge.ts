// On the inside of a bend the needle points of a satin crowd together. Some of its stitches stop short there, so that each
// finds a hole of its own.
import type { RowStyle } from '../rows/back-and-forth'
import type { Rows } from '../rows/rows'

/** With short stitches: inner points nearer together than this share of the outer ones alternate. */
const CROWDED = 0.6
/** Without them: the least distance between two needle points of one edge. In document units. */
const OWN_HOLE = 2.2

/** How far the stitches of each row stop short of the edges; nothing when they have room everywhere. */
export function innerEdgeReach({ space, v, from, to }: Rows, shortStitches: boolean): RowStyle['reach'] {
  const count = v.length
  const gaps = { low: new Float64Array(count), high: new Float64Array(count) }
  for (const [ends, gap] of [
    [from, gaps.low],
    [to, gaps.high],
  ]) {
    // Needle points of one edge belong to every other row.
    for (let row = 0; row < count; row++) {
      const before = Math.max(0, row - 1)
      const after = Math.min(count - 1, row + 1)
      space.place(ends[before], v[before])
      const { x, y } = space
      space.place(ends[after], v[after])
      gap[row] = (Math.hypot(space.x - x, space.y - y) * 2) / Math.max(1, after - before)
    }
  }
  const crowded = (row: number) =>
    Math.min(gaps.low[row], gaps.high[row]) <
    (shortStitches ? CROWDED * Math.max(gaps.low[row], gaps.high[row]) : OWN_HOLE)
  if (!v.some((_, row) => crowded(row))) return undefined

  // One span a row.
  return (turn, low, row) => {
    const own = low ? gaps.low[row] : gaps.high[row]
    const other = low ? gaps.high[row] : gaps.low[row]
    if (own >= other || !crowded(row)) return 0
    const width = to[row] - from[row]
    const point = turn >> 1
    if (shortStitches && own > OWN_HOLE / 2) return point % 2 ? -width / 3 : 0
    // The tighter the bend, the more depths the points are spread over. Their number is odd, so that steps of two
    // reach them all.
    const depths = Math.min(7, Math.ceil(OWN_HOLE / Math.max(0.2, own)) | 1)
    const step = Math.min(shortStitches ? width / 6 : 2, width / 2 / depths)
    return -((point * 2) % depths) * step
  }
}
