// Rows that turn through a region: each is a straight line of its own, laid out by the lines that the user drew.
import { type Point, pointDistance, pointMiddle } from '../../../src/shared/geometry/point'
import {
  type Vector,
  vectorBetween,
  vectorCross,
  vectorDot,
  vectorScaled,
  vectorSum,
  vectorUnit,
} from '../../../src/shared/geometry/vector'
import { type FlatRegion, type FlatRing, flatRing } from '../flat-region'
import { seededNoise } from '../seeded-noise'
import type { RowStyle } from './back-and-forth'
import { capOutward, type LineColumn } from './direction-lines'
import { Ladder, pairedRungs } from './ladder'
import type { RowSpace } from './row-space'
import { isInside, type Rows } from './rows'
import { smoothedRail } from './smoothed-rail'

/** One row; u is measured from its middle. */
interface RowLine {
  v: number
  middle: Point
  way: Vector
  /** What the row is cut by, and how far from the middle on either side. */
  region: FlatRegion
  reach: number
}

/** Rails are smoothed over this share of the column's width to either side. */
const SMOOTHED = 0.25

/** The ladder on which such rows lie, and how far an edge lies beside its rails. */
export function turningLadder(
  { railA, railB, nodes }: LineColumn,
  steepest?: number,
): { ladder: Ladder; beside: number } {
  const widths = nodes.map(([a, b]) => pointDistance(railA[a], railB[b]))
  const around = (SMOOTHED * widths.reduce((sum, width) => sum + width, 0)) / widths.length
  const [sideA, sideB] = [railA, railB].map((rail, side) =>
    smoothedRail(
      rail,
      nodes.map((node) => node[side]),
      around,
    ),
  )
  const rungs = pairedRungs(
    sideA.points,
    sideB.points,
    sideA.nodes.map((node, i) => [node, sideB.nodes[i]]),
  )
  return { ladder: new Ladder(rungs, 0, steepest), beside: Math.max(sideA.beside, sideB.beside) }
}

/**
 * The rows of a column of direction lines; beyond its first and last line they run on side by side.
 * @param steepest so many times as dense they may lie at an edge that they meet at a slant; absent, they keep their distance there
 */
export function turningRows(region: FlatRegion, column: LineColumn, pitch: number, steepest?: number): Rows {
  const { ladder, beside } = turningLadder(column, steepest)
  const count = Math.max(2, Math.round(ladder.length / pitch))
  const lines = Array.from({ length: count }, (_, row): RowLine => {
    const v = (ladder.length * (row + 0.5)) / count
    const { a, b, width } = ladder.rungAt(v)
    return {
      v,
      middle: pointMiddle(a, b),
      way: vectorUnit(vectorBetween(a, b)),
      region,
      reach: width / 2 + beside + 0.5,
    }
  })
  const { caps } = column
  if (caps) {
    const capRows = (which: 0 | 1, end: number, step: number): RowLine[] => {
      const cap = caps[which]
      const { a, b } = ladder.rungAt(end)
      const way = vectorUnit(vectorBetween(a, b))
      const middle = pointMiddle(a, b)
      const depth = (point: Point, out: Vector) => vectorDot(vectorBetween(middle, point), out)
      const out = capOutward(cap, which, way)
      const deepest = cap.reduce((most, point) => Math.max(most, depth(point, out)), 0)
      // All of the cap, and nothing that lies beside it.
      const reach = cap.reduce((most, point) => Math.max(most, Math.abs(depth(point, way))), 0) + 0.5
      const capRegion: FlatRegion = { outlines: [flatRing(cap)], holes: region.holes }
      return Array.from({ length: Math.floor(deepest / pitch) }, (_, row) => {
        const away = (row + 0.5) * pitch
        return {
          v: end + step * away,
          middle: vectorSum(middle, vectorScaled(out, away)),
          way,
          region: capRegion,
          reach,
        }
      })
    }
    lines.unshift(...capRows(0, 0, -1).reverse())
    lines.push(...capRows(1, ladder.length, 1))
  }
  return rowsOnLines(lines)
}

function rowsOnLines(lines: readonly RowLine[]): Rows {
  const first = new Int32Array(lines.length + 1)
  const from: number[] = []
  const to: number[] = []
  const atHole: number[] = []
  lines.forEach(({ middle, way, region, reach }, row) => {
    const crossings: [u: number, hole: boolean, sign: number][] = []
    const cross = (ring: FlatRing, hole: boolean) => {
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
          crossings.push([u, hole, next > before ? 1 : -1])
        }
        x = nextX
        y = nextY
        before = next
      }
    }
    for (const ring of region.outlines) cross(ring, false)
    for (const ring of region.holes) cross(ring, true)
    crossings.sort((a, b) => a[0] - b[0])
    insideSpans(crossings, (begin, end, holes) => {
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

/**
 * The spans of a row that lie inside, from its crossings in order: where it crosses, whether a hole, and which way that
 * contour runs there. The last value tells which ends lie at a hole, as in `Rows`.
 */
function insideSpans(
  crossings: readonly (readonly [u: number, hole: boolean, sign: number])[],
  tell: (from: number, to: number, atHole: number) => void,
): void {
  let outline = 0
  let holes = 0
  let begin: readonly [number, boolean, number] | null = null
  for (const crossing of crossings) {
    const [u, hole, sign] = crossing
    if (hole) holes += sign
    else outline += sign
    const inside = isInside(outline, holes)
    if (inside === (begin !== null)) continue
    if (begin) tell(begin[0], u, (begin[1] ? 1 : 0) | (hole ? 2 : 0))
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

/** Where rows crowd together on the inside of a turn, some of them stop short: closer than this share of the pitch. */
const CROWDED = 0.38

/**
 * On the inside of a turn every other turn of the rows lies further out, of those left over every other again, and so on:
 * the rows keep their distance.
 */
export function turningReach({ space, v, first, from, to }: Rows, pitch: number): RowStyle['reach'] {
  const rowOf = new Int32Array(from.length)
  for (let row = 0; row < v.length; row++) rowOf.fill(row, first[row], first[row + 1])
  const noise = seededNoise(from.length)
  /** Measured across the next row: the ends of rows that meet at a slant lie further apart than the rows do. */
  const gapAt = (row: number, u: number): number => {
    const other = row + 1 < v.length ? row + 1 : row - 1
    if (other < 0) return pitch
    space.place(u, v[other])
    const on = { x: space.x, y: space.y }
    space.place(u + 1, v[other])
    const along = vectorUnit(vectorBetween(on, space))
    space.place(u, v[row])
    return Math.abs(vectorCross(along, vectorBetween(on, space)))
  }
  return (turn, low, span) => {
    const point = turn >> 1
    if (point === 0) return 0
    const row = rowOf[span]
    const own = gapAt(row, low ? from[span] : to[span])
    const other = gapAt(row, low ? to[span] : from[span])
    // How often the number of the turn can be halved tells how far in it reaches.
    const halvings = 31 - Math.clz32(point & -point)
    const wanted = (CROWDED * pitch) / 2 ** halvings
    if (own >= wanted || other <= own) return 0
    // A little more or less, so that the ends form no line.
    const share = ((wanted - own) / (other - own)) * (0.75 + 0.5 * noise(turn))
    return -(to[span] - from[span]) * Math.min(0.9, share)
  }
}
