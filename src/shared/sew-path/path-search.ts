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

/** How great a loss is accepted at first, after a start that tells little, and how small a one in the end. */
const WARM = 500
const COLD = 5
/** What is accepted is worked out anew after so many tries. */
const SAME_WARMTH = 32
/** With so great a one the last round begins. */
const LAST_WARM = 200

/** Tries for each unit: first with all of them, and then round by round within each colour run. */
const FIRST_TRIES = 300
const TRIES = 600
const ROUNDS = 8
/** The search weighs no more joins than this, which takes about a second. Of large designs it cools sooner. */
const MOST_JOINS = 8_000_000
/** To look for travels takes the longest. Once so many cells were searched, the path is made of those that are known. */
const MOST_CELLS = 2_000_000
/** The first tries are the dearest, since most travels are still unknown: they may take so many times their share. */
const EARLY_SHARE = 2

/** A travel that nobody has looked for is thought to be so much dearer than a straight one: most looks would be in vain. */
const MOST_DOUBT = 3.3
const LEAST_DOUBT = 1.6
/** Nothing is sewn over a gap for which nobody may look any more. */
const NO_HOPE = 1e9

/** The nearest units of its colour that each may be brought next to. */
const NEIGHBOURS = 12
const LONGEST_TURN = 50
const LONGEST_MOVE = 200

/** The stretch from `first` to `last` is turned round, or its two parts change places and `last` comes after them. */
interface Change {
  first: number
  /** Where the second part begins; negative when the stretch is turned round. */
  middle: number
  last: number
  /** An object that is sewn in another way; negative for none. */
  object: number
  way: number
}

interface State {
  readonly sequence: Int32Array
  readonly ways: Uint16Array
  readonly weights: Float64Array
}

export class PathSearch {
  readonly #units: readonly Unit[]
  /** The first and the last object of each unit. */
  readonly #firsts: Int32Array
  readonly #lasts: Int32Array
  readonly #movable: readonly number[]
  readonly #sequence: Int32Array
  /** The place of each unit in the sequence, and of each object in the order. */
  readonly #turns: Int32Array
  readonly #places: Int32Array
  readonly #ways: Uint16Array
  /** For each turn what it costs to get to its unit and to sew it. */
  readonly #weights: Float64Array
  /** For each turn what `#gainBack` found; not a number while nobody has asked. */
  readonly #backGains: Float64Array
  readonly #neighbours: readonly (readonly number[])[]
  /** For each way of an object that of the same stitches backwards. */
  readonly #backwards: readonly (readonly number[])[]
  readonly #chance: () => number
  readonly #change: Change = { first: 0, middle: 0, last: 0, object: -1, way: 0 }
  readonly #now: State
  /** What a change replaces, with the way of the first object of each unit. */
  readonly #before: State
  readonly #best: State
  #warmth = WARM
  #triesLeft = 0
  /** The search is to end before the costs have weighed more joins than this. */
  #lastJoin = 0
  /** No travel is looked for after so many cells. */
  #lastCell = 0
  #mayLook = true
  #doubt = MOST_DOUBT

  constructor(
    private readonly costs: PathCosts,
    { units, ways, sequence = units.map((_, unit) => unit) }: SearchStart,
    private readonly limits: SearchLimits,
    seed = 1,
  ) {
    this.#units = units
    this.#firsts = Int32Array.from(units, (members) => members[0])
    this.#lasts = Int32Array.from(units, (members) => members[members.length - 1])
    this.#movable = units.flatMap((_, unit) =>
      limits.groups && limits.groups[unit] === undefined ? [] : unit,
    )
    this.#sequence = Int32Array.from(sequence)
    this.#turns = new Int32Array(units.length)
    this.#places = new Int32Array(costs.objects.length)
    this.#ways = Uint16Array.from(ways)
    this.#number(0, units.length - 1)
    this.#weights = Float64Array.from(units, (_, turn) => this.#weigh(turn))
    this.#backGains = new Float64Array(units.length).fill(Number.NaN)
    this.#now = { sequence: this.#sequence, ways: this.#ways, weights: this.#weights }
    this.#before = copied(this.#now)
    this.#best = copied(this.#now)
    const ends = units.map((members) => [this.#wayOf(members[0]).entry, this.#wayOf(members.at(-1)!).exit])
    this.#neighbours = units.map((_, unit) => this.#nearest(unit, ends))
    this.#backwards = costs.ways.map((own) =>
      own.map(({ entry, exit }, way) => {
        const back = own.findIndex(
          (other) => pointDistance(other.entry, exit) < 1 && pointDistance(other.exit, entry) < 1,
        )
        return back >= 0 ? back : way
      }),
    )
    this.#chance = seededChance(seed)
  }

  get path(): SewingPath {
    return { units: Array.from(this.#sequence, (unit) => this.#units[unit]), ways: [...this.#ways] }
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
    this.#lastJoin = this.costs.joinCount + MOST_JOINS * thoroughness
    // Also a short search has to know the travels that matter.
    this.#lastCell = this.costs.cellCount + MOST_CELLS * Math.sqrt(thoroughness)
    this.#doubt = MOST_DOUBT
    this.#improve(this.#movable, FIRST_TRIES * thoroughness)
    const movable = new Set(this.#movable)
    for (let round = 0; round < ROUNDS; round++) {
      const done = (round + 1) / ROUNDS
      this.#doubt = MOST_DOUBT + (LEAST_DOUBT - MOST_DOUBT) * done
      this.#warmth = warmth * (Math.min(warmth, LAST_WARM) / warmth) ** done
      for (const run of runsOf([...this.#sequence], (a, b) => this.#colourOf(a) === this.#colourOf(b))) {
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
    const { joinCount, cellCount } = this.costs
    const share = Math.min(1, (EARLY_SHARE * tries) / this.#triesLeft)
    const mostJoins = Math.max(1, (this.#lastJoin - joinCount) * share)
    this.#triesLeft -= tries
    const mostCells = (this.#lastCell - cellCount) * share
    const shareDone = (tried: number) =>
      Math.max(tried / tries, (this.costs.joinCount - joinCount) / mostJoins)
    copyState(this.#now, this.#best)
    let gain = 0
    let mostGain = 0
    let warmth = this.#warmth
    for (let tried = 0, done = 0; done < 1; done = shareDone(++tried)) {
      if (tried % SAME_WARMTH === 0) warmth = this.#warmth * (COLD / this.#warmth) ** done
      this.#mayLook = this.costs.cellCount - cellCount < mostCells * done
      const unit = units[Math.floor(this.#chance() * units.length)]
      const allowed = -Math.log(1 - this.#chance()) * warmth
      if (this.#findChange(unit, allowed)) gain += this.#attempt(allowed)
      if (gain > mostGain + 1e-6) {
        mostGain = gain
        copyState(this.#now, this.#best)
      }
    }
    copyState(this.#best, this.#now)
    this.#backGains.fill(Number.NaN)
    this.#number(0, this.#sequence.length - 1)
  }

  /** Whether there is a change near a unit that is legal and most likely costs no more than is allowed. */
  #findChange(unit: number, allowed: number): boolean {
    const kind = this.#chance()
    const near = this.#neighbours[unit]
    if (kind < 0.3 || near.length === 0) return this.#otherWay(unit, allowed)
    const from = this.#turns[unit]
    const to = this.#turns[near[Math.floor(this.#chance() ** 2 * near.length)]]
    if (kind < 0.65) {
      const count = this.#chance() < 0.6 ? 1 : 2 + Math.floor(this.#chance() * 3)
      return this.#moved(from, count, this.#chance() < 0.5 ? to : to - 1, allowed)
    }
    return from < to ? this.#turnedRound(from + 1, to, allowed) : this.#turnedRound(to + 1, from, allowed)
  }

  #otherWay(unit: number, allowed: number): boolean {
    const members = this.#units[unit]
    const { costs } = this
    const ways = this.#ways
    const at = members.length > 1 ? Math.floor(this.#chance() * members.length) : 0
    const object = members[at]
    const { length } = costs.ways[object]
    if (length < 2) return false
    const now = ways[object]
    const way = (now + 1 + Math.floor(this.#chance() * (length - 1))) % length
    const turn = this.#turns[unit]
    const before = at > 0 ? members[at - 1] : this.#lastAt(turn - 1)
    const after = at + 1 < members.length ? members[at + 1] : this.#firstAt(turn + 1)
    let gain = costs.own(object, now) - costs.own(object, way)
    if (before >= 0)
      gain += this.#likely(before, object) - this.#likelyJoin(before, ways[before], object, way)
    if (after >= 0) gain += this.#likely(object, after) - this.#likelyJoin(object, way, after, ways[after])
    return this.#propose(turn, turn, turn, gain, allowed, object, way)
  }

  /** Brings a few neighbours behind the unit at another turn. */
  #moved(from: number, wanted: number, to: number, allowed: number): boolean {
    const sequence = this.#sequence
    const { groups } = this.limits
    let end = from + 1
    while (
      end < from + wanted &&
      end < sequence.length &&
      groups?.[sequence[end]] === groups?.[sequence[from]]
    )
      end++
    if (to >= from - 1 && to < end) return false
    // The stretch from first to middle changes places with the one from there to last.
    const isEarlier = to < from
    const first = isEarlier ? to + 1 : from
    const middle = isEarlier ? from : end
    const last = isEarlier ? end : to + 1
    if (last - first > LONGEST_MOVE) return false

    const { costs } = this
    const ways = this.#ways
    const object = this.#firsts[sequence[from]]
    const tail = this.#lasts[sequence[end - 1]]
    const before = this.#lastAt(from - 1)
    const after = this.#firstAt(end)
    const newBefore = this.#lastAt(to)
    const newAfter = this.#firstAt(to + 1)
    let gain = this.#likely(before, object) + this.#likely(tail, after) - this.#likely(before, after)
    gain += this.#likely(newBefore, newAfter)
    if (gain < -allowed) return false
    if (end - from > 1 || this.#units[sequence[from]].length > 1) {
      gain -= this.#likely(newBefore, object) + this.#likely(tail, newAfter)
      return this.#propose(first, middle, last, gain, allowed, -1, 0) && this.#mayChangePlaces()
    }
    // It may be sewn in the way that suits its new neighbours.
    let least = Number.POSITIVE_INFINITY
    let best = 0
    for (let way = 0; way < costs.ways[object].length; way++) {
      let weight = costs.own(object, way)
      if (newBefore >= 0) weight += this.#likelyJoin(newBefore, ways[newBefore], object, way)
      if (weight >= least) continue
      if (newAfter >= 0) weight += this.#likelyJoin(object, way, newAfter, ways[newAfter])
      if (weight >= least) continue
      least = weight
      best = way
    }
    gain += costs.own(object, ways[object]) - least
    return this.#propose(first, middle, last, gain, allowed, object, best) && this.#mayChangePlaces()
  }

  #mayChangePlaces(): boolean {
    const { first, middle, last } = this.#change
    const sequence = this.#sequence
    for (let a = first; a < middle; a++) {
      for (let b = middle; b < last; b++) if (this.limits.precedes(sequence[a], sequence[b])) return false
    }
    return true
  }

  /** Sews a stretch from its end to its start, and each object of it the other way round where that is possible. */
  #turnedRound(first: number, last: number, allowed: number): boolean {
    if (last <= first || last - first > LONGEST_TURN) return false
    const sequence = this.#sequence
    const ways = this.#ways
    const before = this.#lastAt(first - 1)
    const after = this.#firstAt(last + 1)
    let gain = this.#likely(before, this.#firsts[sequence[first]])
    gain += this.#likely(this.#lasts[sequence[last]], after)
    const start = this.#firsts[sequence[last]]
    const end = this.#lasts[sequence[first]]
    if (before >= 0)
      gain -= this.#likelyJoin(before, ways[before], start, this.#backWay(sequence[last], start))
    if (after >= 0) gain -= this.#likelyJoin(end, this.#backWay(sequence[first], end), after, ways[after])
    for (let turn = first + 1; turn <= last; turn++) gain += this.#gainBack(turn)
    if (!this.#propose(first, -1, last, gain, allowed, -1, 0)) return false
    for (let a = first; a < last; a++) {
      for (let b = a + 1; b <= last; b++) if (this.limits.precedes(sequence[a], sequence[b])) return false
    }
    return true
  }

  /** What is gained when the units at a turn and before it are sewn backwards, and in the other order. */
  #gainBack(turn: number): number {
    const known = this.#backGains[turn]
    if (!Number.isNaN(known)) return known
    const sequence = this.#sequence
    const a = this.#firsts[sequence[turn]]
    const b = this.#lasts[sequence[turn - 1]]
    const from = this.#lasts[sequence[turn]]
    const to = this.#firsts[sequence[turn - 1]]
    const back = this.#likelyJoin(
      from,
      this.#backWay(sequence[turn], from),
      to,
      this.#backWay(sequence[turn - 1], to),
    )
    const gain = this.#likely(b, a) - back
    this.#backGains[turn] = gain
    return gain
  }

  /** The way of an object when its unit is sewn backwards, which only one by itself can be. */
  #backWay(unit: number, object: number): number {
    const way = this.#ways[object]
    return this.#units[unit].length > 1 ? way : this.#backwards[object][way]
  }

  #propose(
    first: number,
    middle: number,
    last: number,
    gain: number,
    allowed: number,
    object: number,
    way: number,
  ): boolean {
    if (!(gain >= -allowed)) return false
    const change = this.#change
    change.first = first
    change.middle = middle
    change.last = last
    change.object = object
    change.way = way
    return true
  }

  /** The last object of the unit at a turn, and the first one; negative beyond the ends of the path. */
  #lastAt(turn: number): number {
    return turn >= 0 ? this.#lasts[this.#sequence[turn]] : -1
  }

  #firstAt(turn: number): number {
    return turn < this.#sequence.length ? this.#firsts[this.#sequence[turn]] : -1
  }

  #likelyJoin(a: number, wayA: number, b: number, wayB: number): number {
    return this.costs.likelyJoin(a, wayA, b, wayB, this.#mayLook ? this.#doubt : NO_HOPE)
  }

  /** What the join of one object to another most likely costs; nothing beyond the ends of the path. */
  #likely(a: number, b: number): number {
    return a < 0 || b < 0 ? 0 : this.#likelyJoin(a, this.#ways[a], b, this.#ways[b])
  }

  #wayOf(object: number) {
    return this.costs.ways[object][this.#ways[object]]
  }

  /** Makes the change that was found unless it costs more than is allowed; answers what it gains. */
  #attempt(allowed: number): number {
    const { first, middle, object, way } = this.#change
    const sequence = this.#sequence
    const ways = this.#ways
    const weights = this.#weights
    const before = this.#before
    const last = middle < 0 || middle === first ? this.#change.last : this.#change.last - 1
    // Nothing changes beyond the join of the last unit to the next one.
    const end = Math.min(last + 2, sequence.length)
    let old = 0
    for (let turn = first; turn < end; turn++) {
      const unit = sequence[turn]
      before.sequence[turn] = unit
      before.weights[turn] = weights[turn]
      before.ways[turn] = ways[this.#firsts[unit]]
      old += weights[turn]
    }
    const objectWay = object >= 0 ? ways[object] : 0
    if (middle < 0) {
      for (let turn = first; turn <= last; turn++) {
        const unit = before.sequence[last + first - turn]
        sequence[turn] = unit
        ways[this.#firsts[unit]] = this.#backWay(unit, this.#firsts[unit])
      }
    } else if (middle > first) {
      let turn = first
      for (let from = middle; from <= last; from++) sequence[turn++] = before.sequence[from]
      for (let from = first; from < middle; from++) sequence[turn++] = before.sequence[from]
    }
    if (object >= 0) ways[object] = way
    if (last > first) this.#number(first, last)

    const most = old + allowed
    let sum = 0
    if (middle > first) {
      // Only three joins are new: they tell most.
      const second = first + last + 1 - middle
      let rest = old
      rest -= before.weights[first] + before.weights[middle] + (end > last + 1 ? before.weights[last + 1] : 0)
      sum = rest + this.#weigh(first)
      if (sum <= most) sum += this.#weigh(second)
      if (sum <= most && end > last + 1) sum += this.#weigh(last + 1)
    }
    if (sum <= most) {
      sum = 0
      for (let turn = first; turn < end && sum <= most; turn++) {
        weights[turn] = this.#weigh(turn)
        sum += weights[turn]
      }
    }
    for (let turn = first; turn < end; turn++) this.#backGains[turn] = Number.NaN
    if (sum <= most) return old - sum

    for (let turn = first; turn < end; turn++) {
      const unit = before.sequence[turn]
      sequence[turn] = unit
      weights[turn] = before.weights[turn]
      ways[this.#firsts[unit]] = before.ways[turn]
    }
    if (object >= 0) ways[object] = objectWay
    if (last > first) this.#number(first, last)
    return 0
  }

  #number(first: number, last: number): void {
    let place = first > 0 ? this.#places[this.#lastAt(first - 1)] + 1 : 0
    for (let turn = first; turn <= last; turn++) {
      const unit = this.#sequence[turn]
      this.#turns[unit] = turn
      const members = this.#units[unit]
      for (let i = 0; i < members.length; i++) this.#places[members[i]] = place++
    }
    this.costs.noteNewOrder()
  }

  #weigh(turn: number): number {
    const { costs } = this
    const ways = this.#ways
    let previous = this.#lastAt(turn - 1)
    let weight = 0
    for (const object of this.#units[this.#sequence[turn]]) {
      weight += costs.own(object, ways[object])
      if (previous >= 0)
        weight += this.#mayLook
          ? costs.join(previous, ways[previous], object, ways[object], this.#places)
          : costs.knownJoin(previous, ways[previous], object, ways[object], this.#places)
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

const copied = ({ sequence, ways, weights }: State): State => ({
  sequence: sequence.slice(),
  ways: Uint16Array.from({ length: Math.max(ways.length, sequence.length) }, (_, i) => ways[i] ?? 0),
  weights: weights.slice(),
})

function copyState(from: State, to: State): void {
  to.sequence.set(from.sequence)
  to.ways.set(from.ways)
  to.weights.set(from.weights)
}
