// Looks for the best sewing path: the order of the objects and the way in which each is sewn, together. Small changes are
// tried again and again; at first also ones that make the path worse, so that it doesn't settle too early.
import { pointDistance } from '../../shared/geometry/point'
import type { PathCost, PathCosts } from './path-cost'

/** Objects that are sewn one after another whatever happens, by their numbers. */
export type Unit = readonly number[]

export interface SewingPath {
  readonly units: readonly Unit[]
  /** For each object the number of its way. */
  readonly ways: readonly number[]
}

export interface SearchLimits {
  /** Whether one unit has to be sewn before another, by their numbers in the path that the search begins with. */
  precedes(a: number, b: number): boolean
  /** Each unit moves only among those of its group, which stand side by side. One without a group stays as it is. */
  groups?: readonly (number | undefined)[]
}

/** What a cut of the thread is worth in document units of jumps, and a change of its colour. */
const TRIM = 500
const COLOUR_CHANGE = 20_000
/** Hidden travels cost thread and time, but less than a jump. */
const TRAVEL = 0.3

/** From how great a loss on the way to a better path the search begins, and with how small a one it ends. */
const WARM = 300
const COLD = 2

/** The nearest units of its colour that each may be brought next to. */
const NEIGHBOURS = 12
const LONGEST_STRETCH = 50

const weightOf = ({ colourChanges, trims, jump, travel }: PathCost): number =>
  colourChanges * COLOUR_CHANGE + trims * TRIM + jump + travel * TRAVEL

export class PathSearch {
  private readonly units: readonly Unit[]
  readonly #movable: readonly number[]
  readonly #sequence: number[]
  /** The place of each unit in the sequence, and of each object in the order. */
  readonly #turns: Int32Array
  readonly #places: Int32Array
  readonly #ways: Uint16Array
  readonly #neighbours: readonly (readonly number[])[]
  #seed: number

  constructor(
    private readonly costs: PathCosts,
    { units, ways }: SewingPath,
    private readonly limits: SearchLimits,
    seed = 1,
  ) {
    this.units = units
    this.#movable = units.flatMap((_, unit) =>
      limits.groups && limits.groups[unit] === undefined ? [] : unit,
    )
    this.#sequence = units.map((_, unit) => unit)
    this.#turns = new Int32Array(units.length)
    this.#places = new Int32Array(costs.objects.length)
    this.#ways = Uint16Array.from(ways)
    this.#neighbours = units.map((_, unit) => this.#nearest(unit))
    this.#seed = seed
    this.#number(0, units.length - 1)
  }

  get path(): SewingPath {
    return { units: this.#sequence.map((unit) => this.units[unit]), ways: [...this.#ways] }
  }

  cost(): PathCost {
    return this.#costOf(0, this.units.length - 1)
  }

  /** The best path that so many tries lead to. */
  run(tries: number): SewingPath {
    const { length } = this.#movable
    let best = this.path
    let bestWeight = weightOf(this.cost())
    let weight = bestWeight
    for (let k = 0; k < tries && length > 0; k++) {
      const warmth = WARM * (COLD / WARM) ** (k / tries)
      const allowed = -Math.log(1 - this.#random()) * warmth
      weight += this.#try(this.#movable[Math.floor(this.#random() * length)], allowed)
      if (weight < bestWeight - 1e-6) {
        bestWeight = weight
        best = this.path
      }
    }
    return best
  }

  /** Changes the path near a unit, unless it would get worse by more than is allowed; answers what that cost. */
  #try(unit: number, allowed: number): number {
    const kind = this.#random()
    if (kind < 0.3) return this.#changeWay(unit, allowed)
    const near = this.#neighbours[unit]
    if (near.length === 0) return this.#changeWay(unit, allowed)
    const other = near[Math.floor(this.#random() ** 2 * near.length)]
    const from = this.#turns[unit]
    const to = this.#turns[other]
    if (kind < 0.65) {
      const count = this.#random() < 0.6 ? 1 : 2 + Math.floor(this.#random() * 3)
      return this.#move(from, count, to, allowed)
    }
    return from < to ? this.#turnRound(from + 1, to, allowed) : this.#turnRound(to + 1, from, allowed)
  }

  #changeWay(unit: number, allowed: number): number {
    const members = this.units[unit]
    const object = members[Math.floor(this.#random() * members.length)]
    const { length } = this.costs.ways[object]
    if (length < 2) return 0
    const turn = this.#turns[unit]
    const before = this.#ways[object]
    const old = this.#weigh(turn, turn)
    this.#ways[object] = (before + 1 + Math.floor(this.#random() * (length - 1))) % length
    const change = this.#weighWithin(turn, turn, old + allowed) - old
    if (change <= allowed) return change
    this.#ways[object] = before
    return 0
  }

  /** Brings a few neighbours behind the unit at another turn. */
  #move(from: number, wanted: number, to: number, allowed: number): number {
    const sequence = this.#sequence
    const count = Math.min(wanted, sequence.length - from)
    if (to >= from - 1 && to < from + count) return 0
    const [first, middle, last] = to < from ? [to + 1, from, from + count] : [from, from + count, to + 1]
    // The stretch from first to middle changes places with the one from there to last.
    if (last - first > 4 * LONGEST_STRETCH) return 0
    for (let a = first; a < middle; a++) {
      for (let b = middle; b < last; b++) if (this.limits.precedes(sequence[a], sequence[b])) return 0
    }
    const before = sequence.slice(first, last)
    return this.#replace(
      first,
      [...sequence.slice(middle, last), ...sequence.slice(first, middle)],
      before,
      allowed,
      undefined,
      count === 1 && this.units[before[from - first]].length === 1 ? before[from - first] : undefined,
    )
  }

  /** Sews a unit of one object in the way that suits its neighbours best, as far as that can be told at once. */
  #suitWay(unit: number): void {
    const [object] = this.units[unit]
    const turn = this.#turns[unit]
    const { length } = this.costs.ways[object]
    let best = this.#ways[object]
    let least = Number.POSITIVE_INFINITY
    for (let k = 0; k < length; k++) {
      this.#ways[object] = k
      const weight = weightOf(this.#costOf(turn, turn, true))
      if (weight < least) [best, least] = [k, weight]
    }
    this.#ways[object] = best
  }

  /** Sews a stretch from its end to its start, and each object of it the other way round where that is possible. */
  #turnRound(first: number, last: number, allowed: number): number {
    const sequence = this.#sequence
    if (last <= first || last - first > LONGEST_STRETCH) return 0
    for (let a = first; a < last; a++) {
      for (let b = a + 1; b <= last; b++) if (this.limits.precedes(sequence[a], sequence[b])) return 0
    }
    const before = sequence.slice(first, last + 1)
    const old = this.#weigh(first, last)
    const ways = before.flatMap((unit) => this.units[unit].map((object) => this.#ways[object]))
    for (const unit of before) {
      if (this.units[unit].length === 1) this.#turnObject(this.units[unit][0])
    }
    const change = this.#replace(first, before.toReversed(), before, allowed, old)
    if (this.#sequence[first] === before[0]) {
      let at = 0
      for (const unit of before) for (const object of this.units[unit]) this.#ways[object] = ways[at++]
      return 0
    }
    return change
  }

  #turnObject(object: number): void {
    const ways = this.costs.ways[object]
    const { entry, exit } = ways[this.#ways[object]]
    const back = ways.findIndex(
      (way) => pointDistance(way.entry, exit) < 1 && pointDistance(way.exit, entry) < 1,
    )
    if (back >= 0) this.#ways[object] = back
  }

  #replace(
    first: number,
    after: readonly number[],
    before: readonly number[],
    allowed: number,
    old = this.#weigh(first, first + before.length - 1),
    moved?: number,
  ): number {
    const last = first + before.length - 1
    this.#put(first, after)
    const [object] = moved === undefined ? [] : this.units[moved]
    const way = this.#ways[object]
    if (moved !== undefined) this.#suitWay(moved)
    const change = this.#weighWithin(first, last, old + allowed) - old
    if (change <= allowed) return change
    if (moved !== undefined) this.#ways[object] = way
    this.#put(first, before)
    return 0
  }

  #put(first: number, units: readonly number[]): void {
    for (let i = 0; i < units.length; i++) this.#sequence[first + i] = units[i]
    this.#number(first, first + units.length - 1)
  }

  #number(first: number, last: number): void {
    const before = this.units[this.#sequence[first - 1]]
    let place = before ? this.#places[before[before.length - 1]] + 1 : 0
    for (let turn = first; turn <= last; turn++) {
      const unit = this.#sequence[turn]
      this.#turns[unit] = turn
      for (const object of this.units[unit]) this.#places[object] = place++
    }
    this.costs.noteNewOrder()
  }

  #weigh(first: number, last: number): number {
    return weightOf(this.#costOf(first, last))
  }

  /** The same, but only roughly when it is more than the limit. */
  #weighWithin(first: number, last: number, limit: number): number {
    const rough = this.#costOf(first, last, true)
    const weight = weightOf(rough)
    return rough.isRough && weight <= limit ? this.#weigh(first, last) : weight
  }

  /** Of the units of a stretch and what joins them to those beside them. Nothing else changes when they do. */
  #costOf(first: number, last: number, mayBeRough = false): PathCost {
    const cost: PathCost = { colourChanges: 0, trims: 0, jump: 0, travel: 0 }
    const { units } = this
    const before = units[this.#sequence[first - 1]]
    let previous = before ? before[before.length - 1] : -1
    for (let turn = first; turn <= last + 1 && turn < units.length; turn++) {
      for (const object of units[this.#sequence[turn]]) {
        if (previous >= 0) {
          const [a, b] = [this.#ways[previous], this.#ways[object]]
          this.costs.addJoin(cost, previous, a, object, b, this.#places, mayBeRough)
        }
        if (turn > last) break
        this.costs.addOwn(cost, object, this.#ways[object])
        previous = object
      }
    }
    return cost
  }

  #nearest(unit: number): number[] {
    const { objects, ways } = this.costs
    const { groups } = this.limits
    const [first] = this.units[unit]
    const distance = (other: number) => {
      const [entry] = this.units[other]
      const exits = ways[first]
      return Math.min(
        ...exits.flatMap(({ exit }) => ways[entry].map((way) => pointDistance(exit, way.entry))),
      )
    }
    return this.units
      .flatMap((members, other) =>
        other !== unit &&
        groups?.[other] === groups?.[unit] &&
        objects[members[0]].shape.color === objects[first].shape.color
          ? { other, away: distance(other) }
          : [],
      )
      .sort((a, b) => a.away - b.away)
      .slice(0, NEIGHBOURS)
      .map(({ other }) => other)
  }

  /** The same row of numbers in every run. */
  #random(): number {
    this.#seed = (this.#seed + 0x6d2b79f5) | 0
    let t = Math.imul(this.#seed ^ (this.#seed >>> 15), 1 | this.#seed)
    t = (t + Math.imul(t ^ (t >>> 7), 61 | t)) ^ t
    return ((t ^ (t >>> 14)) >>> 0) / 4294967296
  }
}
