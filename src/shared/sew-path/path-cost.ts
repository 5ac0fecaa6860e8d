// What a sewing path costs: an order of objects, each sewn in one of its ways.
import { borderRuns } from '../connectors/border-cuts'
import { coverOwner } from '../connectors/cover-owner'
import type { DesignRaster } from '../connectors/hidden-ways/design-raster'
import { type Gap, HiddenWays } from '../connectors/hidden-ways/hidden-ways'
import { stitchStamp } from '../connectors/hidden-ways/travel-cover'
import { letterKeyOf } from '../connectors/letter-key'
import { bareUnitsBetween } from '../connectors/plan'
import { isForcedTrim } from '../connectors/sewn-block'
import type { ConnectorSettings } from '../document/settings/connector-settings'
import { flatPointsBox } from '../geometry/flat-points'
import { type Point, pointDistance } from '../geometry/point'
import { UNITS_PER_MM } from '../geometry/units'
import { colourKey } from '../threads/colour'
import { PairTable } from './pair-table'
import { type PathObject, type SewWay, waysToSew } from './path-object'

/** What a cut of the thread costs as much as, in document units of jumps, and a change of its colour. */
const TRIM = 500
export const COLOUR_CHANGE = 20_000
/**
 * Somebody changes the thread while the machine goes there. Were such a jump as dear as others, each colour would have to
 * begin where the last one ended, and the search would hardly find a better order.
 */
const COLOUR_JUMP = 0.1
/** Hidden travels cost thread and time, but less than a jump. */
const TRAVEL = 0.3

/** What is thought of a travel that nobody has looked for yet. */
type UnknownTravel = 'lookedFor' | 'there' | 'none'

/** The objects have the numbers that they have in the list. */
export class PathCosts {
  readonly ways: readonly (readonly SewWay[])[]
  /** Equal for objects that are sewn with one thread. */
  readonly colours: readonly number[]
  readonly #hidden: HiddenWays
  #joinCount = 0
  readonly #letters: readonly { letter?: string }[]
  readonly #forced: readonly boolean[]
  readonly #isManual: Uint8Array
  /** The place of each object as they were given. */
  readonly #asGiven: Int32Array
  /** By the place where the first object ends and the one where the second starts. */
  readonly #gaps: Map<number, Gap>[] = []
  /** Likewise the length of the travel that was found when somebody looked last; without end where there was none. */
  readonly #lastFound = new PairTable()
  /** The number of the first way of each object, and x and y of where each way begins and ends. */
  readonly #firstWays: Int32Array
  readonly #ends: Float64Array
  /** No travel leads farther; negative when there are none. */
  readonly #reach: number
  /** The numbers of these places for each way of an object: several ways may share one. */
  readonly #exits: readonly (readonly number[])[]
  readonly #entries: readonly (readonly number[])[]
  /** The same by the number of the way. */
  readonly #exitOf: Int32Array
  readonly #entryOf: Int32Array

  constructor(
    readonly objects: readonly PathObject[],
    private readonly settings: ConnectorSettings,
  ) {
    this.ways = objects.map((object) => waysToSew(object, settings))
    this.#firstWays = new Int32Array(objects.length)
    for (let i = 1; i < objects.length; i++)
      this.#firstWays[i] = this.#firstWays[i - 1] + this.ways[i - 1].length
    this.#ends = Float64Array.from(
      this.ways.flat().flatMap(({ entry, exit }) => [entry.x, entry.y, exit.x, exit.y]),
    )
    this.#exits = numbered(this.ways, ({ exit }) => exit)
    this.#entries = numbered(this.ways, ({ entry }) => entry)
    this.#exitOf = Int32Array.from(this.#exits.flat())
    this.#entryOf = Int32Array.from(this.#entries.flat())
    const keys = objects.map(({ shape }) => colourKey(shape.color))
    const names = [...new Set(keys)]
    this.colours = keys.map((key) => names.indexOf(key))
    this.#letters = objects.map(({ shape }) => ({ letter: letterKeyOf(shape) }))
    this.#asGiven = Int32Array.from(objects.keys())
    this.#reach = settings.travelRuns ? settings.travelThresholdMm * UNITS_PER_MM : -1
    this.#isManual = Uint8Array.from(objects, ({ shape }) => (shape.manualStitches ? 1 : 0))
    this.#forced = objects.map(({ shape }) => isForcedTrim(shape))
    const runs = objects.map(({ stitches: { stitches, runBreaks, borderStitches, borderBreaks } }) => [
      ...borderRuns(stitches, runBreaks),
      ...borderRuns(borderStitches, borderBreaks),
    ])
    const draw = (raster: DesignRaster) =>
      objects.map(({ shape }, i) => {
        const owner = coverOwner(shape, i)
        return { stamp: stitchStamp(raster, runs[i], owner.lane), owner }
      })
    this.#hidden = new HiddenWays(flatPointsBox(runs.flat()), draw, settings)
  }

  /** How many joins were weighed so far: the same on every machine, however busy it is. */
  get joinCount(): number {
    return this.#joinCount
  }

  /** How many cells were searched for travels so far, each of which takes as long as a few joins. */
  get cellCount(): number {
    return this.#hidden.cellCount
  }

  /** To be told when the places of the objects have changed. */
  noteNewOrder(): void {
    this.#hidden.noteNewOrder()
  }

  /** What it costs to go on from one object to the next, with all objects in the order that the places tell. */
  join(a: number, wayA: number, b: number, wayB: number, places: ArrayLike<number>): number {
    return this.#join(a, wayA, b, wayB, places, 'lookedFor')
  }

  /** The same, where only travels count that were found before: it may cost less, but not more. */
  knownJoin(a: number, wayA: number, b: number, wayB: number, places: ArrayLike<number>): number {
    return this.#join(a, wayA, b, wayB, places, 'none')
  }

  /**
   * What it most likely costs: what was found when somebody looked last, in whatever order the objects were then. Where
   * nobody has, a hidden travel is thought to be there, at `doubt` times the price of a straight one.
   */
  likelyJoin(a: number, wayA: number, b: number, wayB: number, doubt: number): number {
    this.#joinCount++
    const from = this.#firstWays[a] + wayA
    const to = this.#firstWays[b] + wayB
    const dx = this.#ends[from * 4 + 2] - this.#ends[to * 4]
    const dy = this.#ends[from * 4 + 3] - this.#ends[to * 4 + 1]
    const jump = Math.sqrt(dx * dx + dy * dy)
    if (this.colours[a] !== this.colours[b]) return COLOUR_CHANGE + TRIM + jump * COLOUR_JUMP
    if (this.#isManual[b] === 1 && this.#isManual[a] === 1) return this.#manualJoin(b, jump)
    if (this.#forced[b] || jump > this.#reach) return TRIM + jump
    const units = this.#lastFound.get(this.#exitOf[from], this.#entryOf[to])
    if (Number.isNaN(units)) return Math.min(TRIM + jump, jump * TRAVEL * doubt)
    return units === Number.POSITIVE_INFINITY ? TRIM + jump : units * TRAVEL
  }

  #manualJoin(next: number, jump: number): number {
    const { stitchLeadKind = 'trim' } = this.objects[next].shape
    return jump + (stitchLeadKind === 'trim' || stitchLeadKind === 'stop' ? TRIM : 0)
  }

  /** The same without looking for travels: it may cost more, but not less. */
  leastJoin(a: number, wayA: number, b: number, wayB: number, places: ArrayLike<number>): number {
    return this.#join(a, wayA, b, wayB, places, 'there')
  }

  #join(
    a: number,
    wayA: number,
    b: number,
    wayB: number,
    places: ArrayLike<number>,
    unknown: UnknownTravel,
  ): number {
    this.#joinCount++
    const jump = pointDistance(this.ways[a][wayA].exit, this.ways[b][wayB].entry)
    if (this.colours[a] !== this.colours[b]) return COLOUR_CHANGE + TRIM + jump * COLOUR_JUMP
    if (this.#isManual[b] === 1 && this.#isManual[a] === 1) return this.#manualJoin(b, jump)
    if (this.#forced[b] || jump > this.#reach) return TRIM + jump
    const units =
      unknown === 'lookedFor'
        ? this.#travelUnits(a, wayA, b, wayB, places, places[a])
        : this.#knownUnits(a, wayA, b, wayB, places)
    if (units === null || (units === undefined && unknown === 'none')) return TRIM + jump
    return (units ?? jump) * TRAVEL
  }

  /** Whether the thread has to be cut between two objects. */
  cuts(a: number, wayA: number, b: number, wayB: number, places: ArrayLike<number>): boolean {
    return this.join(a, wayA, b, wayB, places) >= TRIM
  }

  /** What the way of an object costs by itself. */
  own(object: number, way: number): number {
    const { innerJump } = this.ways[object][way]
    return innerJump > 0 ? TRIM + innerJump : 0
  }

  touch(a: number, b: number): boolean {
    return this.#hidden.touch(a, b)
  }

  /** Whether a hidden travel leads from one object to another once both are sewn as they stand. */
  reaches(from: number, to: number): boolean {
    const { wayA, wayB } = this.shortestGap(from, to)
    return this.#travelUnits(from, wayA, to, wayB, this.#asGiven, Math.max(from, to)) !== null
  }

  /** The ways that bring the end of an object nearest to the start of another. */
  shortestGap(from: number, to: number): { wayA: number; wayB: number; distance: number } {
    let shortest = { wayA: 0, wayB: 0, distance: Number.POSITIVE_INFINITY }
    this.ways[from].forEach(({ exit }, wayA) => {
      this.ways[to].forEach(({ entry }, wayB) => {
        const distance = pointDistance(exit, entry)
        if (distance < shortest.distance) shortest = { wayA, wayB, distance }
      })
    })
    return shortest
  }

  #travelUnits(
    a: number,
    wayA: number,
    b: number,
    wayB: number,
    places: ArrayLike<number>,
    after: number,
  ): number | null {
    const gap = this.#gap(a, wayA, b, wayB)
    const units = this.#hidden.units(gap, places, after)
    const last = gap.looks[gap.looks.length - 1].units
    this.#lastFound.set(this.#exits[a][wayA], this.#entries[b][wayB], last ?? Number.POSITIVE_INFINITY)
    return units
  }

  #knownUnits(
    a: number,
    wayA: number,
    b: number,
    wayB: number,
    places: ArrayLike<number>,
  ): number | null | undefined {
    const gap = this.#gapBefore(a, wayA, b, wayB)
    return gap && this.#hidden.known(gap, places, places[a])
  }

  /** The gap, if a travel over it was looked for. */
  #gapBefore(a: number, wayA: number, b: number, wayB: number): Gap | undefined {
    return this.#gaps[this.#exits[a][wayA]]?.get(this.#entries[b][wayB])
  }

  #gap(a: number, wayA: number, b: number, wayB: number): Gap {
    const from = this.#exits[a][wayA]
    const to = this.#entries[b][wayB]
    this.#gaps[from] ??= new Map()
    const gaps = this.#gaps[from]
    let gap = gaps.get(to)
    if (!gap) {
      const { exit } = this.ways[a][wayA]
      const { entry } = this.ways[b][wayB]
      const bare = bareUnitsBetween(this.#letters[a], this.#letters[b], this.settings)
      gap = this.#hidden.gap(exit, entry, this.objects[a].shape.color, bare)
      gaps.set(to, gap)
    }
    return gap
  }
}

/** Numbers for the places of all ways, equal within an object where the places are. */
function numbered(ways: readonly (readonly SewWay[])[], placeOf: (way: SewWay) => Point): number[][] {
  let count = 0
  return ways.map((own) => {
    const numbers = new Map<string, number>()
    return own.map((way) => {
      const { x, y } = placeOf(way)
      const key = `${x} ${y}`
      const number = numbers.get(key) ?? count++
      numbers.set(key, number)
      return number
    })
  })
}
