// Rows that are lines of their own: each may lie at another angle.
import type { Point } from '../../../src/shared/geometry/point'
import { type Vector, vectorBetween, vectorCross, vectorDot } from '../../../src/shared/geometry/vector'
import type { FlatRegion, FlatRing } from '../flat-region'
import type { RowSpace } from './row-space'
import { isInside, type Rows } from './rows'

/** One row; u is measured from its middle. */
export interface RowLine {
  v: number
  middle: Point
  way: Vector
  /** The row lies in this part of the region, if not in any, and so far from its middle on either side. */
  part?: FlatRing
  reach: number
}

/** The region cut along such rows. */
export function rowsOnLines(lines: readonly RowLine[], region: FlatRegion): Rows {
  const first = new Int32Array(lines.length + 1)
  const from: number[] = []
  const to: number[] = []
  const atHole: number[] = []
  lines.forEach(({ middle, way, part, reach }, row) => {
    const crossings: Crossing[] = []
    const cross = (ring: FlatRing, of: Crossing[1]) => {
      let x = ring[ring.length - 2] - middle.x
      let y = ring[ring.length - 1] - middle.y
      let before = way.x * y - way.y * x
      for (let i = 0; i < ring.length; i += 2) {
        const nextX = ring[i] - middle.x
        const nextY = ring[i + 1] - middle.y
        const next = way.x * nextY - way.y * nextX
        if (before <= 0 !== next <= 0) {
          const share = before / (before - next)
          const u = (x + (nextX - x) * share) * way.x + (y + (nextY - y) * share) * way.y
          crossings.push([u, of, next > before ? 1 : -1])
        }
        x = nextX
        y = nextY
        before = next
      }
    }
    if (part) cross(part, 'part')
    for (const ring of region.outlines) cross(ring, 'outline')
    for (const ring of region.holes) cross(ring, 'hole')
    crossings.sort((a, b) => a[0] - b[0])
    insideSpans(crossings, !part, (begin, end, holes) => {
      const low = Math.max(begin, -reach)
      const high = Math.min(end, reach)
      if (high - low < 1) return
      from.push(low)
      to.push(high)
      atHole.push(holes)
    })
    first[row + 1] = from.length
  })
  return {
    space: new LinedRows(lines),
    v: Float64Array.from(lines, ({ v }) => v),
    first,
    from: Float64Array.from(from),
    to: Float64Array.from(to),
    atHole: Uint8Array.from(atHole),
  }
}

/** Where a row crosses a contour, what that is, and which way it runs there. */
type Crossing = readonly [u: number, of: 'part' | 'outline' | 'hole', sign: number]

/**
 * The spans of a row that lie inside, from its crossings in order. The last value tells which ends lie at a hole, as in
 * `Rows`.
 */
function insideSpans(
  crossings: readonly Crossing[],
  inAnyPart: boolean,
  tell: (from: number, to: number, atHole: number) => void,
): void {
  const rounds = { part: 0, outline: 0, hole: 0 }
  let begin: Crossing | null = null
  for (const crossing of crossings) {
    const [u, of, sign] = crossing
    rounds[of] += sign
    const inside = (inAnyPart || rounds.part !== 0) && isInside(rounds.outline, rounds.hole)
    if (inside === (begin !== null)) continue
    if (begin) tell(begin[0], u, (begin[1] === 'hole' ? 1 : 0) | (of === 'hole' ? 2 : 0))
    begin = inside ? crossing : null
  }
}

/** Row space of rows that are lines of their own; between two rows it leads from one to the other. */
class LinedRows implements RowSpace {
  x = 0
  y = 0
  #near = 0

  constructor(private readonly lines: readonly RowLine[]) {}

  place(u: number, v: number): void {
    const { lines } = this
    let i = this.#near
    while (i > 0 && lines[i].v > v) i--
    while (i < lines.length - 2 && lines[i + 1].v < v) i++
    this.#near = i
    const one = lines[i]
    const other = lines[Math.min(i + 1, lines.length - 1)]
    const share = other.v > one.v ? Math.min(1, Math.max(0, (v - one.v) / (other.v - one.v))) : 0
    const x = one.middle.x + one.way.x * u
    const y = one.middle.y + one.way.y * u
    this.x = x + (other.middle.x + other.way.x * u - x) * share
    this.y = y + (other.middle.y + other.way.y * u - y) * share
  }

  /** For single places: on the nearest row. */
  ringInRows(ring: FlatRing): FlatRing {
    const places = new Float64Array(ring.length)
    for (let i = 0; i < ring.length; i += 2) {
      let least = Infinity
      for (const { middle, way, reach, v } of this.lines) {
        const offset = vectorBetween(middle, { x: ring[i], y: ring[i + 1] })
        const u = vectorDot(offset, way)
        const distance = Math.abs(vectorCross(way, offset)) + Math.max(0, Math.abs(u) - reach)
        if (distance >= least) continue
        least = distance
        places[i] = u
        places[i + 1] = v
      }
    }
    return places
  }
}
