// The ground on which an object is sewn that several hoopings share: whose it is, what lies beneath and above, and how far
// each hooping reaches.
import { radians } from '../../../src/shared/geometry/angle'
import type { Box } from '../../../src/shared/geometry/box'
import type { Joins } from '../joins/join'
import type { Parts } from '../layering/parts'
import { territoryAt } from '../territories'
import { NO_HOOPING, type ThreadMap } from '../thread-map'
import { sharedWay } from './shared-way'

/** What it costs to sew a stitch out of reach. That is done only when there is no other way. */
const OUT_OF_REACH = 1000
/**
 * For every step of the map on which a stitch lies above what should cover it, or beneath what it should cover; the latter
 * is hardly seen where something else covers both.
 */
const OUT_OF_ORDER = 3
const HIDDEN = 0.3
/**
 * For every document unit that the stitching goes on over the ground of another hooping. Where it goes far, as in the rows of
 * a fill, it is cut on the join; where it only strays over it, it is not.
 */
const ASTRAY = 0.05

/** The sine of the angle from which on two stitches in one place of the map lie on one another, and not side by side. */
const CROSSING = Math.sin(radians(20))

/** For each hooping that shares an object the territories that it sews of it. */
export type Territories = ReadonlyMap<number, readonly number[]>

/** Stitches by their ends, x, y, x, y for each. */
export interface StitchesToShare {
  ends: Float64Array
  /** Whether the thread is cut before a stitch in any case. */
  isCut?(stitch: number): boolean
  /** Of a border: it lies on the body of its own object. */
  onBody?: boolean
  /** Some may lie on others that are sewn long before them. */
  isLayered?: boolean
  /** By how much they are sewn longer at both ends. */
  widened?: number
}

export class Ground {
  territories: Territories = new Map()
  /** The hooping of each territory. */
  private homes = new Int32Array()
  /** The entry of the object in the map at each place; entries of others are left over from them. */
  private readonly entries: Int32Array
  /** The first hooping that sews each place of the map. */
  readonly sewnFirst: Int32Array
  /** The last hooping that sews each entry of the map. */
  private readonly sewnLast: Int32Array
  private first = 0
  private end = 0

  constructor(
    private readonly map: ThreadMap,
    private readonly joins: Joins,
    private readonly parts: Parts,
    private readonly sewnBy: Int32Array,
    private readonly ownHooping: Int32Array,
    private readonly usable: readonly Box[],
  ) {
    this.entries = new Int32Array(map.columns * map.rows).fill(-1)
    this.sewnFirst = new Int32Array(map.columns * map.rows).fill(NO_HOOPING)
    this.sewnLast = parts.partOf.map((part) => sewnBy[part])
    for (const [entry, hooping] of this.sewnLast.entries()) this.noteSewn(entry, hooping)
  }

  /** Turns to the object that is to be cut. */
  turnTo(object: number): void {
    const { places, starts } = this.map
    this.first = starts[object]
    this.end = starts[object + 1]
    for (let i = this.first; i < this.end; i++) this.entries[places[i]] = i

    const territories = new Map<number, number[]>()
    this.homes = Int32Array.from(this.ownHooping)
    for (const part of this.parts.ofObject[object]) {
      const { territory } = this.parts.parts[part]
      const hooping = this.sewnBy[part]
      this.homes[territory] = hooping
      const own = territories.get(hooping)
      if (own) own.push(territory)
      else territories.set(hooping, [territory])
    }
    this.territories = territories
  }

  /** The hooping that sews each stitch, so that few threads are cut and the layering holds. */
  share(stitches: StitchesToShare): Int32Array {
    const hoopings = [...this.territories.keys()]
    const costs = this.costs(stitches, hoopings)
    const way = sharedWay(costs, hoopings.length, stitches.isCut)
    if (stitches.isLayered) {
      this.keepBeneath(stitches, hoopings, way, costs)
      way.set(sharedWay(costs, hoopings.length, stitches.isCut))
    }
    const shared = Int32Array.from(way, (hooping) => hoopings[hooping])
    this.noteShared(stitches, shared)
    return shared
  }

  /** Cuts don't lie quite on the joins: the objects above are cut by what was truly sewn. */
  private noteShared({ ends, onBody }: StitchesToShare, hoopings: Int32Array): void {
    const latest = new Int32Array(this.end - this.first).fill(-1)
    hoopings.forEach((hooping, stitch) => {
      this.eachEntry(ends, stitch, (entry) => {
        latest[entry - this.first] = Math.max(latest[entry - this.first], hooping)
        this.noteSewn(entry, hooping)
      })
    })
    latest.forEach((hooping, i) => {
      if (hooping < 0) return
      const entry = this.first + i
      this.sewnLast[entry] = onBody ? Math.max(hooping, this.sewnLast[entry]) : hooping
    })
  }

  private noteSewn(entry: number, hooping: number): void {
    const place = this.map.places[entry]
    if (hooping < this.sewnFirst[place]) this.sewnFirst[place] = hooping
  }

  /** An under-sew must not come later than the stitches above it: adds what that would cost. */
  private keepBeneath(
    { ends }: StitchesToShare,
    hoopings: readonly number[],
    way: Uint8Array,
    costs: Float32Array,
  ) {
    const uppermost = new Int32Array(this.end - this.first)
    for (let i = 0; i < way.length; i++) {
      this.eachEntry(ends, i, (entry) => {
        uppermost[entry - this.first] = i
      })
    }
    for (let i = 0; i < way.length; i++) {
      this.eachEntry(ends, i, (entry) => {
        const cover = uppermost[entry - this.first]
        if (!stitchesCross(ends, i, cover)) return
        for (let k = 0; k < hoopings.length; k++) {
          if (hoopings[k] > hoopings[way[cover]]) costs[i * hoopings.length + k] += OUT_OF_ORDER
        }
      })
    }
  }

  /** Tells the entries of the object in the map that a stitch passes. */
  private eachEntry(ends: Float64Array, stitch: number, tell: (entry: number) => void): void {
    const ax = ends[stitch * 4]
    const ay = ends[stitch * 4 + 1]
    const dx = ends[stitch * 4 + 2] - ax
    const dy = ends[stitch * 4 + 3] - ay
    const samples = Math.ceil(Math.sqrt(dx * dx + dy * dy) / this.map.step) + 1
    for (let sample = 0; sample < samples; sample++) {
      const share = (sample + 0.5) / samples
      const entry = this.entryAt(ax + dx * share, ay + dy * share)
      if (entry >= 0) tell(entry)
    }
  }

  /** Whether the object has thread there. */
  isCovered(x: number, y: number): boolean {
    return this.entryAt(x, y) >= 0
  }

  /** Whether a hooping can sew there. */
  isInReach(hooping: number, x: number, y: number, widened = 0): boolean {
    const { minX, minY, maxX, maxY } = this.usable[hooping]
    return x >= minX + widened && y >= minY + widened && x <= maxX - widened && y <= maxY - widened
  }

  private costs({ ends, onBody = false, widened = 0 }: StitchesToShare, hoopings: readonly number[]) {
    const costs = new Float32Array((ends.length / 4) * hoopings.length)
    let lastX = ends[0]
    let lastY = ends[1]
    for (let i = 0, at = 0; i < ends.length; i += 4, at += hoopings.length) {
      const ax = ends[i]
      const ay = ends[i + 1]
      const dx = ends[i + 2] - ax
      const dy = ends[i + 3] - ay
      const length = Math.sqrt(dx * dx + dy * dy)
      const x = ax + dx / 2
      const y = ay + dy / 2
      const gone = Math.min(length, Math.sqrt((x - lastX) ** 2 + (y - lastY) ** 2))
      lastX = x
      lastY = y
      const home = this.homes[territoryAt(this.joins, x, y)]
      for (let k = 0; k < hoopings.length; k++) {
        const reached =
          this.isInReach(hoopings[k], ax, ay, widened) &&
          this.isInReach(hoopings[k], ax + dx, ay + dy, widened)
        costs[at + k] = (reached ? 0 : OUT_OF_REACH) + (hoopings[k] === home ? 0 : ASTRAY * gone)
      }
      this.eachEntry(ends, i / 4, (entry) => {
        const earliest = this.hoopingAt(onBody ? entry : this.parts.beneath[entry]) ?? -1
        const latest = this.hoopingAt(this.parts.over[entry])
        for (let k = 0; k < hoopings.length; k++) {
          if (latest !== undefined && hoopings[k] > latest) costs[at + k] += OUT_OF_ORDER
          else if (hoopings[k] < earliest) costs[at + k] += latest === undefined ? OUT_OF_ORDER : HIDDEN
        }
      })
    }
    return costs
  }

  private hoopingAt(entry: number): number | undefined {
    return entry < 0 ? undefined : this.sewnLast[entry]
  }

  private entryAt(x: number, y: number): number {
    const { box, step, columns, rows } = this.map
    const column = Math.floor((x - box.minX) / step)
    const row = Math.floor((y - box.minY) / step)
    if (column < 0 || row < 0 || column >= columns || row >= rows) return -1
    const entry = this.entries[row * columns + column]
    return entry >= this.first && entry < this.end ? entry : -1
  }
}

function stitchesCross(ends: Float64Array, a: number, b: number): boolean {
  const ax = ends[a * 4 + 2] - ends[a * 4]
  const ay = ends[a * 4 + 3] - ends[a * 4 + 1]
  const bx = ends[b * 4 + 2] - ends[b * 4]
  const by = ends[b * 4 + 3] - ends[b * 4 + 1]
  return (ax * by - ay * bx) ** 2 > CROSSING ** 2 * (ax * ax + ay * ay) * (bx * bx + by * by)
}
