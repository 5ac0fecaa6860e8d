// Looks for the best sewing path: the order of the objects and the way in which each is sewn, together. Small changes are
// tried again and again; at first also ones that make the path worse, so that it doesn't settle too early.
import { type Point, pointDistance } from '../geometry/point'
import { runsOf } from '../runs'
import type { PathCosts } from './path-cost'
import { seededChance } from './seeded-chance'

/** Objects that are sewn one after another whatever happens, by their numbers. */
export type Unit = readonly number[]

export interface SewingPath {
  readonly units: readonly Unit[]
  /** For each object the number of its way. */
  readonly ways: readonly number[]
}

export interface SearchStart extends SewingPath {
  /** The numbers of the units in the order to begin with, where that is another. */
  readonly sequence?: readonly number[]
}

export interface SearchLimits {
  /** Whether one unit has to be sewn before another, by their numbers. */
  precedes(a: number, b: number): boolean
  /** Each unit moves only among those of its group, which stand side by side. One without a group stays as it is. */
  groups?: readonly (number | undefined)[]
}

/** Units from a turn on, instead of those that are there; and other ways for some objects. */
interface Change {
  readonly first: number
  readonly units: readonly number[]
  readonly ways: readonly (readonly [object: number, way: number])[]
  /** A unit that comes to new neighbours, and may be sewn in the way that suits them. */
  readonly moved?: number
}

/** How great a loss is accepted at first, after a start that tells little, and how small a one in the end. */
const WARM = 500
const COLD = 5

/** Tries for each unit: first with all of them, and then round by round within each colour run. */
const FIRST_TRIES = 300
const TRIES = 600
const ROUNDS = 8
/**
 * The search takes no more effort than this, which is a few seconds. Where tries are dear there are fewer of them, and the
 * search cools sooner.
 */
const MOST_EFFORT = 18_000_000
/** The first tries are the dearest, since most travels are still unknown: they may take so many times their share. */
const EARLY_SHARE = 2

/** The nearest units of its colour that each may be brought next to. */
const NEIGHBOURS = 12
const LONGEST_TURN = 50
const LONGEST_MOVE = 200

export class PathSearch {
  readonly #units: readonly Unit[]
  readonly #movable: readonly number[]
  readonly #sequence: number[]
  /** The place of each unit in the sequence, and of each object in the order. */
  readonly #turns: Int32Array
  readonly #places: Int32Array
  readonly #ways: Uint16Array
  /** For each turn what it costs to get to its unit and to sew it. */
  readonly #weights: Float64Array
  readonly #neighbours: readonly (readonly number[])[]
  readonly #chance: () => number
  #warmth = WARM
  #triesLeft = 0
  /** The search is to end before the costs have taken more effort than this. */
  #lastEffort = 0

  constructor(
    private readonly costs: PathCosts,
    { units, ways, sequence = units.map((_, unit) => unit) }: SearchStart,
    private readonly limits: SearchLimits,
    seed = 1,
  ) {
    this.#units = units
    this.#movable = units.flatMap((_, unit) =>
      limits.groups && limits.groups[unit] === undefined ? [] : unit,
    )
    this.#sequence = [...sequence]
    this.#turns = new Int32Array(units.length)
    this.#places = new Int32Array(costs.objects.length)
    this.#ways = Uint16Array.from(ways)
    this.#number(0, units.length - 1)
    this.#weights = Float64Array.from(units, (_, turn) => this.#weigh(turn, false))
    const ends = units.map((members) => [this.#wayOf(members[0]).entry, this.#wayOf(members.at(-1)!).exit])
    this.#neighbours = units.map((_, unit) => this.#nearest(unit, ends))
    this.#chance = seededChance(seed)
  }

  get path(): SewingPath {
    return { units: this.#sequence.map((unit) => this.#units[unit]), ways: [...this.#ways] }
  }

  get weight(): number {
    return this.#weights.reduce((sum, weight) => sum + weight, 0)
  }

  /**
   * Improves the whole path, and then each colour run by itself: a short run soon finds its best order.
   * @param warmth how great a loss is accepted at first on the way to a better path
   */
  run(thoroughness = 1, warmth = WARM): SewingPath {
    this.#warmth = warmth
    this.#triesLeft = (FIRST_TRIES + ROUNDS * TRIES) * thoroughness * this.#movable.length
    this.#lastEffort = this.costs.effort + MOST_EFFORT * thoroughness
    this.#improve(this.#movable, FIRST_TRIES * thoroughness)
    const movable = new Set(this.#movable)
    for (let round = 0; round < ROUNDS; round++) {
      for (const run of runsOf(this.#sequence, (a, b) => this.#colourOf(a) === this.#colourOf(b))) {
        this.#improve(
          run.filter((unit) => movable.has(unit)),
          TRIES * thoroughness,
        )
      }
    }
    return this.path
  }

  #colourOf(unit: number): number {
    return this.costs.colours[this.#units[unit][0]]
  }

  /** Tries so many changes for each of the units, and keeps the best path that they lead to. */
  #improve(units: readonly number[], triesPerUnit: number): void {
    if (units.length === 0) return
    const tries = triesPerUnit * units.length
    const { effort } = this.costs
    const share = Math.min(1, (EARLY_SHARE * tries) / this.#triesLeft)
    const mostEffort = Math.max(1, (this.#lastEffort - effort) * share)
    this.#triesLeft -= tries
    const shareDone = (tried: number) => Math.max(tried / tries, (this.costs.effort - effort) / mostEffort)
    const state = () => ({
      sequence: this.#sequence.slice(),
      ways: this.#ways.slice(),
      weights: this.#weights.slice(),
    })
    let best = state()
    let gain = 0
    let mostGain = 0
    for (let tried = 0, done = 0; done < 1; done = shareDone(++tried)) {
      const warmth = this.#warmth * (COLD / this.#warmth) ** done
      const change = this.#changeNear(units[Math.floor(this.#chance() * units.length)])
      if (change) gain += this.#attempt(change, -Math.log(1 - this.#chance()) * warmth)
      if (gain > mostGain + 1e-6) {
        mostGain = gain
        best = state()
      }
    }
    this.#put(0, best.sequence)
    this.#ways.set(best.ways)
    this.#weights.set(best.weights)
  }

  #changeNear(unit: number): Change | null {
    const kind = this.#chance()
    const near = this.#neighbours[unit]
    if (kind < 0.3 || near.length === 0) return this.#otherWay(unit)
    const from = this.#turns[unit]
    const to = this.#turns[near[Math.floor(this.#chance() ** 2 * near.length)]]
    if (kind < 0.65) {
      const count = this.#chance() < 0.6 ? 1 : 2 + Math.floor(this.#chance() * 3)
      return this.#moved(from, count, this.#chance() < 0.5 ? to : to - 1)
    }
    return from < to ? this.#turnedRound(from + 1, to) : this.#turnedRound(to + 1, from)
  }

  #otherWay(unit: number): Change | null {
    const members = this.#units[unit]
    const object = members[Math.floor(this.#chance() * members.length)]
    const { length } = this.costs.ways[object]
    if (length < 2) return null
    const way = (this.#ways[object] + 1 + Math.floor(this.#chance() * (length - 1))) % length
    return { first: this.#turns[unit], units: [unit], ways: [[object, way]] }
  }

  /** Brings a few neighbours behind the unit at another turn. */
  #moved(from: number, wanted: number, to: number): Change | null {
    const sequence = this.#sequence
    const { groups } = this.limits
    let end = from + 1
    while (end < from + wanted && groups?.[sequence[end]] === groups?.[sequence[from]]) end++
    end = Math.min(end, sequence.length)
    if (to >= from - 1 && to < end) return null
    // The stretch from first to middle changes places with the one from there to last.
    const [first, middle, last] = to < from ? [to + 1, from, end] : [from, end, to + 1]
    if (last - first > LONGEST_MOVE) return null
    for (let a = first; a < middle; a++) {
      for (let b = middle; b < last; b++) if (this.limits.precedes(sequence[a], sequence[b])) return null
    }
    const units = [...sequence.slice(middle, last), ...sequence.slice(first, middle)]
    return { first, units, ways: [], ...(end - from === 1 && { moved: sequence[from] }) }
  }

  /** Sews a stretch from its end to its start, and each object of it the other way round where that is possible. */
  #turnedRound(first: number, last: number): Change | null {
    const sequence = this.#sequence
    if (last <= first || last - first > LONGEST_TURN) return null
    for (let a = first; a < last; a++) {
      for (let b = a + 1; b <= last; b++) if (this.limits.precedes(sequence[a], sequence[b])) return null
    }
    const units = sequence.slice(first, last + 1).reverse()
    return { first, units, ways: units.flatMap((unit) => this.#backwards(unit)) }
  }

  #backwards(unit: number): Change['ways'] {
    const [object, ...others] = this.#units[unit]
    if (others.length > 0) return []
    const { entry, exit } = this.#wayOf(object)
    const way = this.costs.ways[object].findIndex(
      (way) => pointDistance(way.entry, exit) < 1 && pointDistance(way.exit, entry) < 1,
    )
    return way >= 0 ? [[object, way]] : []
  }

  #wayOf(object: number) {
    return this.costs.ways[object][this.#ways[object]]
  }

  /** Makes a change unless it costs more than is allowed; answers what it gains. */
  #attempt({ first, units, ways, moved }: Change, allowed: number): number {
    const unitsBefore = this.#sequence.slice(first, first + units.length)
    const changed = moved === undefined ? ways.map(([object]) => object) : this.#units[moved]
    const waysBefore = changed.map((object) => this.#ways[object])
    // Nothing changes beyond the way from the last unit to the next one.
    const end = Math.min(first + units.length + 1, this.#sequence.length)
    const weightsBefore = this.#weights.slice(first, end)
    const old = weightsBefore.reduce((sum, weight) => sum + weight, 0)
    this.#put(first, units)
    for (const [object, way] of ways) this.#ways[object] = way
    if (moved !== undefined) this.#suit(moved)

    let sum = 0
    for (let turn = first; turn < end && sum <= old + allowed; turn++) {
      this.#weights[turn] = this.#weigh(turn, true)
      sum += this.#weights[turn]
    }
    for (let turn = first; turn < end && sum <= old + allowed; turn++) {
      const weight = this.#weigh(turn, false)
      sum += weight - this.#weights[turn]
      this.#weights[turn] = weight
    }
    if (sum <= old + allowed) return old - sum
    this.#put(first, unitsBefore)
    changed.forEach((object, i) => {
      this.#ways[object] = waysBefore[i]
    })
    this.#weights.set(weightsBefore, first)
    return 0
  }

  #suit(unit: number): void {
    const [object, ...others] = this.#units[unit]
    if (others.length > 0) return
    const turn = this.#turns[unit]
    let best = 0
    let least = Number.POSITIVE_INFINITY
    for (let way = 0; way < this.costs.ways[object].length; way++) {
      this.#ways[object] = way
      const weight =
        this.#weigh(turn, true) + (turn + 1 < this.#sequence.length ? this.#weigh(turn + 1, true) : 0)
      if (weight < least) [best, least] = [way, weight]
    }
    this.#ways[object] = best
  }

  #put(first: number, units: readonly number[]): void {
    if (units.length === 1) return
    for (let i = 0; i < units.length; i++) this.#sequence[first + i] = units[i]
    this.#number(first, first + units.length - 1)
  }

  #number(first: number, last: number): void {
    const before = this.#units[this.#sequence[first - 1]]
    let place = before ? this.#places[before[before.length - 1]] + 1 : 0
    for (let turn = first; turn <= last; turn++) {
      const unit = this.#sequence[turn]
      this.#turns[unit] = turn
      for (const object of this.#units[unit]) this.#places[object] = place++
    }
    this.costs.noteNewOrder()
  }

  #weigh(turn: number, atLeast: boolean): number {
    const { costs } = this
    const ways = this.#ways
    let previous = turn > 0 ? this.#units[this.#sequence[turn - 1]].at(-1)! : -1
    let weight = 0
    for (const object of this.#units[this.#sequence[turn]]) {
      weight += costs.own(object, ways[object])
      if (previous >= 0) {
        weight += atLeast
          ? costs.leastJoin(previous, ways[previous], object, ways[object], this.#places)
          : costs.join(previous, ways[previous], object, ways[object], this.#places)
      }
      previous = object
    }
    return weight
  }

  /** The units of the same colour, and group, that begin or end nearest to a unit. */
  #nearest(unit: number, ends: readonly (readonly Point[])[]): number[] {
    const { colours } = this.costs
    const { groups } = this.limits
    const [start, end] = ends[unit]
    const colour = colours[this.#units[unit][0]]
    /** The nearest so far, in their order. */
    const near: { other: number; away: number }[] = []
    for (let other = 0; other < this.#units.length; other++) {
      if (other === unit || groups?.[other] !== groups?.[unit]) continue
      if (colours[this.#units[other][0]] !== colour) continue
      const [entry, exit] = ends[other]
      const away = Math.min(
        pointDistance(start, entry),
        pointDistance(start, exit),
        pointDistance(end, entry),
        pointDistance(end, exit),
      )
      if (near.length === NEIGHBOURS && away >= near[NEIGHBOURS - 1].away) continue
      const place = near.findLastIndex((one) => one.away <= away) + 1
      near.splice(place, 0, { other, away })
      if (near.length > NEIGHBOURS) near.pop()
    }
    return near.map(({ other }) => other)
  }
}
