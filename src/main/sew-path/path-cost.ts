// What a sewing path costs: an order of objects, each sewn in one of its ways.

import { borderRuns } from '../../shared/connectors/border-cuts'
import type { CoverFrame } from '../../shared/connectors/cover-frame'
import { coverOwner } from '../../shared/connectors/cover-owner'
import { type Gap, HiddenWays } from '../../shared/connectors/hidden-ways'
import { letterKeyOf } from '../../shared/connectors/letter-key'
import { letterBareUnits, sameColor } from '../../shared/connectors/plan'
import { isForcedTrim } from '../../shared/connectors/sewn-block'
import { stitchStamp } from '../../shared/connectors/travel-cover'
import type { ConnectorSettings } from '../../shared/document/connector-settings'
import { flatPointsBox } from '../../shared/geometry/flat-points'
import { pointDistance } from '../../shared/geometry/point'
import type { PathObject, SewWay } from './path-object'
import { waysToSew } from './path-object'

/** Lengths in document units. */
export interface PathCost {
  colourChanges: number
  trims: number
  jump: number
  travel: number
  /** Travels that nobody has looked for yet are taken for straight ones: it may cost more, but not less. */
  isRough?: boolean
}

export class PathCosts {
  readonly ways: readonly (readonly SewWay[])[]
  readonly #hidden: HiddenWays
  readonly #letters: readonly { letter?: string; manual?: true }[]
  readonly #forced: readonly boolean[]
  readonly #gaps = new Map<number, Gap>()
  /** The number of the first way of each object, among those of all. */
  readonly #firstWay: readonly number[]
  readonly #wayCount: number
  readonly #asGiven: Int32Array

  constructor(
    readonly objects: readonly PathObject[],
    settings: ConnectorSettings,
  ) {
    this.ways = objects.map((object) => waysToSew(object, settings))
    let count = 0
    this.#firstWay = this.ways.map((ways) => {
      count += ways.length
      return count - ways.length
    })
    this.#wayCount = count
    this.#asGiven = Int32Array.from(objects.keys())
    this.#letters = objects.map(({ shape }) => ({
      letter: letterKeyOf(shape),
      ...(shape.manualStitches && { manual: true }),
    }))
    this.#forced = objects.map(({ shape }) => isForcedTrim(shape))
    const runs = objects.map(({ stitches: { stitches, runBreaks, borderStitches, borderBreaks } }) => [
      ...borderRuns(stitches, runBreaks),
      ...borderRuns(borderStitches, borderBreaks),
    ])
    const draw = (frame: CoverFrame) =>
      objects.map(({ shape }, i) => {
        const owner = coverOwner(shape, i)
        return { stamp: stitchStamp(frame, runs[i], owner.lane), owner }
      })
    this.#hidden = new HiddenWays(flatPointsBox(runs.flat()), draw, settings)
  }

  /** To be told when the places of the objects have changed. */
  noteNewOrder(): void {
    this.#hidden.noteNewOrder()
  }

  /**
   * Adds what it costs to go on from one object to the next, in the order that the places tell. A rough cost is told
   * without looking for travels.
   */
  addJoin(
    cost: PathCost,
    a: number,
    wayA: number,
    b: number,
    wayB: number,
    places: ArrayLike<number>,
    mayBeRough = false,
  ): void {
    const { shape: previous } = this.objects[a]
    const { shape: next } = this.objects[b]
    const { exit } = this.ways[a][wayA]
    const { entry } = this.ways[b][wayB]
    let units: number | null | undefined = null
    if (!sameColor(previous.color, next.color)) cost.colourChanges++
    else if (previous.manualStitches && next.manualStitches) {
      const { stitchLeadKind = 'trim' } = next
      if (stitchLeadKind !== 'trim' && stitchLeadKind !== 'stop') units = pointDistance(exit, entry)
    } else if (!this.#forced[b]) {
      const gap = this.#gap(a, wayA, b, wayB)
      units = mayBeRough
        ? this.#hidden.known(gap, places, places[a])
        : this.#hidden.units(gap, places, places[a])
      if (units === undefined) {
        cost.isRough = true
        units = pointDistance(exit, entry)
      }
    }
    if (units === null) {
      cost.trims++
      cost.jump += pointDistance(exit, entry)
    } else cost.travel += units
  }

  /** Whether two objects touch, or a hidden travel leads from one to the other once both are sewn as they stand. */
  canJoin(a: number, b: number): boolean {
    return this.#hidden.touch(a, b) || this.#reaches(a, b) || this.#reaches(b, a)
  }

  #reaches(from: number, to: number): boolean {
    let nearest = { wayA: 0, wayB: 0, distance: Number.POSITIVE_INFINITY }
    this.ways[from].forEach(({ exit }, wayA) => {
      this.ways[to].forEach(({ entry }, wayB) => {
        const distance = pointDistance(exit, entry)
        if (distance < nearest.distance) nearest = { wayA, wayB, distance }
      })
    })
    const gap = this.#gap(from, nearest.wayA, to, nearest.wayB)
    return this.#hidden.units(gap, this.#asGiven, Math.max(from, to)) !== null
  }

  /** Adds what the way of an object costs by itself. */
  addOwn(cost: PathCost, object: number, way: number): void {
    const { innerJump } = this.ways[object][way]
    if (innerJump > 0) cost.trims++
    cost.jump += innerJump
  }

  #gap(a: number, wayA: number, b: number, wayB: number): Gap {
    const key = (this.#firstWay[a] + wayA) * this.#wayCount + this.#firstWay[b] + wayB
    let gap = this.#gaps.get(key)
    if (!gap) {
      const { exit } = this.ways[a][wayA]
      const { entry } = this.ways[b][wayB]
      const bare = letterBareUnits(this.#letters[a], this.#letters[b])
      gap = this.#hidden.gap(exit, entry, this.objects[a].shape.color, bare)
      this.#gaps.set(key, gap)
    }
    return gap
  }
}
