// A ladder: two rails and the rungs between them. Stitches of columns and bands lie on its rungs.
import type { Point } from '../../../src/shared/geometry/point'
import type { RowSpace } from './row-space'
import type { Rows } from './rows'

export interface Rung {
  a: Point
  b: Point
}

/** Where the rungs turn, their outer ends count for this share, so that the outside of a bend stays covered. */
const OUTER_SHARE = 0.9

/** Where a ladder widens suddenly, as at a serif, its edges count for so many times the way forward at most. */
const STEEPEST = 2

/** Row space of a ladder: u runs from rail A towards rail B, v along the ladder. */
export class Ladder implements RowSpace {
  x = 0
  y = 0
  /** The place of each rung along the ladder. */
  readonly #v: Float64Array
  /** The rung before the place that was asked for last: places are asked for in order. */
  #near = 0

  /**
   * @param pivotShare how much more the outer ends count where the rungs turn about their inner ones
   * @param steepest how many times the way forward the edges count at most; absent, rungs may lean along them as well
   */
  constructor(
    readonly rungs: readonly Rung[],
    pivotShare = 0,
    steepest?: number,
  ) {
    this.#v = new Float64Array(rungs.length)
    for (let i = 1; i < rungs.length; i++) {
      this.#v[i] = this.#v[i - 1] + rungAdvance(rungs[i - 1], rungs[i], pivotShare, steepest)
    }
  }

  get length(): number {
    return this.#v[this.#v.length - 1]
  }

  /** The mean width along the whole ladder. */
  get meanWidth(): number {
    let sum = 0
    for (let i = 1; i < this.rungs.length; i++) {
      const widths = rungWidth(this.rungs[i - 1]) + rungWidth(this.rungs[i])
      sum += (widths / 2) * (this.#v[i] - this.#v[i - 1])
    }
    return this.length > 0 ? sum / this.length : rungWidth(this.rungs[0])
  }

  place(u: number, v: number): void {
    const share = this.#find(v)
    const from = this.rungs[this.#near]
    const to = this.rungs[this.#near + 1] ?? from
    const aX = from.a.x + (to.a.x - from.a.x) * share
    const aY = from.a.y + (to.a.y - from.a.y) * share
    const dx = from.b.x + (to.b.x - from.b.x) * share - aX
    const dy = from.b.y + (to.b.y - from.b.y) * share - aY
    const width = Math.sqrt(dx * dx + dy * dy)
    const across = width > 1e-6 ? u / width : 0.5
    this.x = aX + dx * across
    this.y = aY + dy * across
  }

  /** The rung at a place along the ladder. */
  rungAt(v: number): Rung & { width: number } {
    const share = this.#find(v)
    const from = this.rungs[this.#near]
    const to = this.rungs[this.#near + 1] ?? from
    const a = { x: from.a.x + (to.a.x - from.a.x) * share, y: from.a.y + (to.a.y - from.a.y) * share }
    const b = { x: from.b.x + (to.b.x - from.b.x) * share, y: from.b.y + (to.b.y - from.b.y) * share }
    return { a, b, width: Math.hypot(b.x - a.x, b.y - a.y) }
  }

  /** Finds the rung before a place, and answers how much of the way to the next one lies behind it. */
  #find(v: number): number {
    const stations = this.#v
    let i = this.#near
    // Where a ladder widens at once, two rungs lie at one place: which of them is found must not depend on what was asked before.
    while (i > 0 && stations[i] >= v) i--
    while (i < stations.length - 2 && stations[i + 1] < v) i++
    this.#near = i
    const way = stations[i + 1] - stations[i]
    return way > 0 ? Math.min(1, Math.max(0, (v - stations[i]) / way)) : 0
  }

  /** The place of a point on the ladder, by the nearest rung. */
  ringInRows(ring: Float64Array): Float64Array {
    const places = new Float64Array(ring.length)
    for (let i = 0; i < ring.length; i += 2) {
      let least = Infinity
      for (let k = 0; k < this.rungs.length; k++) {
        const { a, b } = this.rungs[k]
        const width = Math.hypot(b.x - a.x, b.y - a.y)
        const along =
          width > 0 ? ((ring[i] - a.x) * (b.x - a.x) + (ring[i + 1] - a.y) * (b.y - a.y)) / width : 0
        const u = Math.min(width, Math.max(0, along))
        const share = width > 0 ? u / width : 0
        const distance = Math.hypot(
          a.x + (b.x - a.x) * share - ring[i],
          a.y + (b.y - a.y) * share - ring[i + 1],
        )
        if (distance < least) {
          least = distance
          places[i] = u
          places[i + 1] = this.#v[k]
        }
      }
    }
    return places
  }
}

/** How far on a rung lies from the one before. */
function rungAdvance(before: Rung, rung: Rung, pivotShare: number, steepest?: number): number {
  const aX = rung.a.x - before.a.x
  const aY = rung.a.y - before.a.y
  const bX = rung.b.x - before.b.x
  const bY = rung.b.y - before.b.y
  const acrossX = rung.b.x - rung.a.x + before.b.x - before.a.x
  const acrossY = rung.b.y - rung.a.y + before.b.y - before.a.y
  const across = Math.sqrt(acrossX * acrossX + acrossY * acrossY)
  if (across < 1e-6) return Math.sqrt(aX * aX + aY * aY)
  // What both ends share of their way along the rungs is lean; the rest only makes the ladder wider or narrower.
  const alongA = (aX * acrossX + aY * acrossY) / across
  const alongB = (bX * acrossX + bY * acrossY) / across
  const lean =
    steepest === undefined && alongA * alongB > 0 ? Math.min(Math.abs(alongA), Math.abs(alongB)) : 0
  const advance = (x: number, y: number) => {
    const forward = Math.abs(x * acrossY - y * acrossX) / across
    return Math.min(Math.sqrt(x * x + y * y), lean + (steepest ?? STEEPEST) * forward)
  }
  const onA = advance(aX, aY)
  const onB = advance(bX, bY)
  const outer = Math.max(onA, onB)
  const turn = outer > 0 ? 1 - Math.min(onA, onB) / outer : 0
  return Math.max(advance((aX + bX) / 2, (aY + bY) / 2), (OUTER_SHARE + pivotShare * turn * turn) * outer)
}

const rungWidth = ({ a, b }: Rung) => Math.hypot(b.x - a.x, b.y - a.y)

/** Rows on a ladder, one at each of its ends and the others evenly between, about `pitch` apart. */
export function ladderRows(ladder: Ladder, pitch: number): Rows {
  const count = Math.max(2, Math.round(ladder.length / pitch) + 1)
  const v = new Float64Array(count)
  const to = new Float64Array(count)
  const first = new Int32Array(count + 1)
  for (let row = 0; row < count; row++) {
    v[row] = (ladder.length * row) / (count - 1)
    to[row] = ladder.rungAt(v[row]).width
    first[row + 1] = row + 1
  }
  return { space: ladder, v, first, from: new Float64Array(count), to, atHole: new Uint8Array(count) }
}

/**
 * Pairs two rails. `nodes` lists the points that face each other, as indices of both rails; between two such pairs equal
 * shares of both rails do.
 */
export function pairedRungs(
  railA: readonly Point[],
  railB: readonly Point[],
  nodes: readonly (readonly [number, number])[],
): Rung[] {
  const rungs: Rung[] = [{ a: railA[nodes[0][0]], b: railB[nodes[0][1]] }]
  for (let i = 1; i < nodes.length; i++) {
    const [fromA, fromB] = nodes[i - 1]
    const [toA, toB] = nodes[i]
    if (toA - fromA > 1 || toB - fromB > 1) {
      const partA = new RailPart(railA, fromA, toA)
      const partB = new RailPart(railB, fromB, toB)
      const shares = [...partA.shares, ...partB.shares].sort((a, b) => a - b)
      let last = 0
      for (const share of shares) {
        if (share - last < 1e-6 || 1 - share < 1e-6) continue
        rungs.push({ a: partA.at(share), b: partB.at(share) })
        last = share
      }
    }
    rungs.push({ a: railA[toA], b: railB[toB] })
  }
  return rungs
}

/** A stretch of a rail, walked by shares of its length. */
class RailPart {
  readonly shares: number[] = []
  readonly #points: readonly Point[]
  #near = 1

  constructor(rail: readonly Point[], from: number, to: number) {
    this.#points = rail.slice(from, to + 1)
    const stations = [0]
    for (let i = 1; i < this.#points.length; i++) {
      const before = this.#points[i - 1]
      const point = this.#points[i]
      stations.push(stations[i - 1] + Math.hypot(point.x - before.x, point.y - before.y))
    }
    const length = stations[stations.length - 1]
    this.shares = stations.map((station, i) =>
      length > 0 ? station / length : i / Math.max(1, stations.length - 1),
    )
  }

  /** Shares are asked for in ascending order. */
  at(share: number): Point {
    const points = this.#points
    if (points.length === 1) return points[0]
    while (this.#near < points.length - 1 && this.shares[this.#near] < share) this.#near++
    const i = this.#near
    const way = this.shares[i] - this.shares[i - 1]
    const rest = way > 0 ? Math.min(1, (share - this.shares[i - 1]) / way) : 0
    return {
      x: points[i - 1].x + (points[i].x - points[i - 1].x) * rest,
      y: points[i - 1].y + (points[i].y - points[i - 1].y) * rest,
    }
  }
}
