// The stations of a column whose satin ran from side to side: where it lay on both sides, with few of them in between.
import { type Point, pointBetween, pointDistance } from '../../../src/shared/geometry/point'
import type { MachineDesign } from '../../../src/shared/machine-files/machine-design'
import type { Row } from '../recognition/rows'
import { drawnEnds } from './sewn-anew'

export interface Station {
  a: Point
  b: Point
}

/** A needle point on one side of the column, at its place among the rows. */
interface Side extends Point {
  at: number
}

/** On the inside of a bend some stitches stop short of the edge: by more than this, in tenths of a millimetre. */
const SHORT = 1.3
/** So many rows lie between two that reach the edge, at most. */
const MOST_SHORT = 8
/** A spiral that is simplified in one go takes its length squared. */
const STATIONS_AT_A_TIME = 1000
/** How far a side may lie beside the needle points, and how far a station may slip along it. */
const TOLERANCE = 1
const SLIP = 4

export function stationsOf(design: MachineDesign, rows: readonly Row[]): Station[] {
  const sides: [Side[], Side[]] = [[], []]
  for (const [i, row] of rows.entries()) {
    const [start, end] = drawnEnds(design, row)
    sides[i % 2].push({ at: i, ...start })
    sides[1 - (i % 2)].push({ at: i + 1, ...end })
  }
  const [a, b] = sides.map((side, i) => fullOnes(apart(side), sides[1 - i]))
  const stations = Array.from({ length: rows.length + 1 }, (_, at) => ({
    a: sideAt(a, at),
    b: sideAt(b, at),
  }))
  return fewStations(stations)
}

/** Two rows that meet on a side end in one point of it. */
const apart = (side: readonly Side[]): Side[] =>
  side.filter((point, i) => i === 0 || point.at !== side[i - 1].at)

/** The points without those of stitches that stopped short of the edge. */
function fullOnes(side: Side[], other: readonly Side[]): Side[] {
  let left = side
  for (;;) {
    const kept: Side[] = []
    for (const [i, point] of left.entries()) {
      const before = kept.at(-1)
      const after = left[i + 1]
      if (!before || !after || after.at - before.at > MOST_SHORT || !isShort(point, before, after, other))
        kept.push(point)
    }
    if (kept.length === left.length) return kept
    left = kept
  }
}

/** Whether a point lies further in than the ones on both sides of it. */
function isShort(point: Side, before: Side, after: Side, other: readonly Side[]): boolean {
  const across = sideAt(other, point.at)
  const width = pointDistance(point, across)
  const [inX, inY] = [(across.x - point.x) / width, (across.y - point.y) / width]
  return [before, after].every(({ x, y }) => (point.x - x) * inX + (point.y - y) * inY > SHORT)
}

function sideAt(side: readonly Side[], at: number): Point {
  let low = 0
  let high = side.length - 1
  while (low < high) {
    const middle = (low + high) >> 1
    if (side[middle].at < at) low = middle + 1
    else high = middle
  }
  const [before, after] = [side[low - 1], side[low]]
  return before && after.at > at
    ? pointBetween(before, after, (at - before.at) / (after.at - before.at))
    : after
}

function fewStations(stations: readonly Station[]): Station[] {
  const last = stations.length - 1
  const ends = Array.from({ length: Math.ceil(last / STATIONS_AT_A_TIME) }, (_, i) => i * STATIONS_AT_A_TIME)
  const kept = new Set([...ends, last])
  const open = ends.map((from) => [from, Math.min(last, from + STATIONS_AT_A_TIME)])
  for (let span = open.pop(); span; span = open.pop()) {
    const [from, to] = span
    let most = 1
    let worst = 0
    for (let i = from + 1; i < to; i++) {
      const off = missedBy(stations[i], stations[from], stations[to])
      if (off > most) [most, worst] = [off, i]
    }
    if (!worst) continue
    kept.add(worst)
    open.push([from, worst], [worst, to])
  }
  return [...kept].sort((a, b) => a - b).map((i) => stations[i])
}

/** How far a station lies from where two others would put it: 1 is as far as it may. */
function missedBy({ a, b }: Station, from: Station, to: Station): number {
  const way = [to.a.x - from.a.x, to.a.y - from.a.y, to.b.x - from.b.x, to.b.y - from.b.y]
  const gone = [a.x - from.a.x, a.y - from.a.y, b.x - from.b.x, b.y - from.b.y]
  const length = way.reduce((sum, part) => sum + part * part, 0)
  const share = length
    ? Math.min(1, Math.max(0, way.reduce((sum, part, i) => sum + part * gone[i], 0) / length))
    : 0
  const off = (sideFrom: Point, sideTo: Point, place: Point) => {
    const [dx, dy] = [sideTo.x - sideFrom.x, sideTo.y - sideFrom.y]
    const length = Math.hypot(dx, dy)
    const [x, y] = [place.x - sideFrom.x - dx * share, place.y - sideFrom.y - dy * share]
    if (!length) return Math.hypot(x, y) / TOLERANCE
    return Math.max(Math.abs(x * dy - y * dx) / length / TOLERANCE, Math.abs(x * dx + y * dy) / length / SLIP)
  }
  return Math.max(off(from.a, to.a, a), off(from.b, to.b, b))
}
