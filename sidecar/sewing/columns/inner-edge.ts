// On the inside of a bend the needle points of a satin crowd together. Some of its stitches stop short there, so that each
// finds a hole of its own.
import type { RowStyle } from '../rows/back-and-forth'
import type { Rows } from '../rows/rows'
import { NeedleRoom } from './needle-room'

/** With short stitches: inner points nearer together than this share of the outer ones alternate. */
const CROWDED = 0.6
/** Needle points of an edge that lie nearer together than this, in document units, are spread over several depths … */
const OWN_HOLE = 2.2
/** … and the more they crowd, the further apart do those stand that reach the edge, up to this. Thread still covers it. */
const ROOMY = 3.6
/** Rows that lie nearer together than this want their needle points to do so as well. */
const USUAL_PITCH = 2
/** There are so many depths, at least so far apart, down to the middle of a wide satin. */
const DEPTHS = 16
const DEPTH = 3
/** Where so many needle points stand in a circle 1 mm wide, the next stitch stops shorter, in steps of this length. */
const FULL = 8
const SHORTER = 2
/** Where the one beside it did so already, it may be one of so many. */
const FULLEST = 10
/** No stitch stops shorter than this share of its row. */
const SHORTEST = 0.3
/** So many rows before and behind a crowded one may stand in its way. */
const ROWS_AROUND = 32

/** How far the stitches of each row stop short of the edges; nothing when they have room everywhere. */
export function innerEdgeReach(rows: Rows, shortStitches: boolean): RowStyle['reach'] {
  const { space, v, from, to } = rows
  const low = new SatinEdge(rows, from)
  const high = new SatinEdge(rows, to)
  const dense = Math.min(1, (v[1] - v[0]) / USUAL_PITCH)
  const ownHole = OWN_HOLE * dense
  const roomy = ROOMY * dense
  const crowded = (row: number) =>
    Math.min(low.gaps[row], high.gaps[row]) <
    (shortStitches ? CROWDED * Math.max(low.gaps[row], high.gaps[row]) : ownHole)
  const nearCrowded = new Uint8Array(v.length)
  let last = -Infinity
  for (let row = 0; row < v.length; row++) {
    if (!crowded(row)) continue
    nearCrowded.fill(1, Math.max(last, row - ROWS_AROUND, 0), row + ROWS_AROUND)
    last = row
  }
  if (last < 0) return undefined

  const room = new NeedleRoom()
  let sewn = -1
  let short = 0
  // One span a row.
  return (turn, isLow, row) => {
    // The end of one row and the beginning of the next are one needle point.
    if (turn === sewn) return -short
    sewn = turn
    short = 0
    if (!nearCrowded[row]) return 0
    const [edge, other] = isLow ? [low, high] : [high, low]
    const width = to[row] - from[row]
    const gap = edge.gaps[row]
    if (gap >= other.gaps[row] || !crowded(row)) {
      edge.leave()
    } else if (shortStitches && gap > ownHole / 2) {
      short = (turn >> 1) % 2 ? width / 3 : 0
    } else {
      const widens = (other.gaps[row] - gap) / Math.max(1, width)
      const apart = Math.max(gap, roomy - gap * (roomy / ownHole - 1))
      short = Math.min(width / 2, edge.nextDepth(gap, widens, apart, width / 2))
    }

    const fullest = () => {
      space.place(isLow ? from[row] + short : to[row] - short, v[row])
      return room.fullestWith(space.x, space.y)
    }
    const limit = edge.isPushed ? FULLEST : FULL
    edge.isPushed = false
    while (fullest() > limit && short + SHORTER < (1 - SHORTEST) * width) {
      edge.isPushed = true
      short += SHORTER
    }
    room.take()
    return -short
  }
}

/** One of the two edges, with what has been sewn along it. */
class SatinEdge {
  /** How far apart the needle points lie at each row. They belong to every other one. */
  readonly gaps: Float64Array
  /** Whether the last stitch found no room where it was to end. */
  isPushed = false
  /** For each depth, how far back the last stitch lies that reaches it. */
  readonly #since = new Float64Array(DEPTHS)

  constructor({ space, v }: Rows, ends: Float64Array) {
    const last = v.length - 1
    const x = new Float64Array(v.length)
    const y = new Float64Array(v.length)
    for (let row = 0; row <= last; row++) {
      space.place(ends[row], v[row])
      x[row] = space.x
      y[row] = space.y
    }
    this.gaps = new Float64Array(v.length)
    for (let row = 0; row <= last; row++) {
      const before = Math.max(0, row - 1)
      const after = Math.min(last, row + 1)
      const dx = x[after] - x[before]
      const dy = y[after] - y[before]
      this.gaps[row] = (Math.sqrt(dx * dx + dy * dy) * 2) / Math.max(1, after - before)
    }
  }

  /** The needle points have room again. */
  leave(): void {
    this.#since.fill(0)
  }

  /**
   * How deep the next stitch ends: where the last one that came so far lies far enough back.
   * @param gap how far back the last stitch lies at the edge, and how much more than that further in
   */
  nextDepth(gap: number, widens: number, apart: number, deepest: number): number {
    const since = this.#since
    const step = Math.max(DEPTH, deepest / DEPTHS)
    let found = -1
    for (let i = 0; i < DEPTHS; i++) {
      since[i] += gap + widens * i * step
      if (found < 0 && (since[i] >= apart || (i + 1) * step > deepest)) found = i
      if (found >= 0) since[i] = 0
    }
    return (found < 0 ? DEPTHS : found) * step
  }
}
