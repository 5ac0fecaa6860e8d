// The finished objects of a design as the ordering sees them: numbered in the order in which they were painted, with
// everything that stays the same while orders are compared. An order is a list of these numbers.
import type { SewEnds } from '../connectors/sewn-block'
import { resolveShapeEndpoints } from '../connectors/shape-ends'
import type { SewEndpoints } from '../document/commands/document-payloads'
import type { ConnectorSettings } from '../document/settings/connector-settings'
import { isAppliqueShape, type Shape } from '../document/shape'
import { pointDistance } from '../geometry/point'
import { once } from '../remembered'
import { runsOf } from '../runs'
import { colourChangeCount } from './colour-runs'
import { type CoverConstraint, coverageConstraints, type Seam, seamsBetween } from './coverage'
import { Travels } from './travels'

/** Where the thread enters and leaves an object that is sewn forward. */
export interface ObjectEnds extends SewEnds {
  /** It may be sewn the other way round. */
  readonly reversible: boolean
}

/** Fewer trims are better, and then less travel. */
export interface TrimCost {
  readonly trims: number
  readonly gap: number
}

export const isCheaper = (a: TrimCost, b: TrimCost): boolean =>
  a.trims < b.trims || (a.trims === b.trims && a.gap < b.gap)

export class SewObjects {
  readonly covers: readonly CoverConstraint[]
  /** For each object those that are sewn after it. */
  readonly uppers: readonly (readonly number[])[]
  readonly ends: readonly ObjectEnds[]
  readonly travels: Travels
  readonly seams: () => readonly Seam[]
  readonly #costs = new Map<string, TrimCost>()
  /** All 0 but while an order is walked through. */
  readonly #sewn: Uint8Array

  constructor(
    readonly shapes: readonly Shape[],
    settings: ConnectorSettings,
    endpoints: SewEndpoints | undefined,
  ) {
    this.covers = coverageConstraints(shapes)
    const uppers = shapes.map((): number[] => [])
    for (const { lower, upper } of this.covers) uppers[lower].push(upper)
    this.uppers = uppers
    this.#sewn = new Uint8Array(shapes.length)
    this.ends = shapes.map((shape) => objectEnds(shape, endpoints))
    this.travels = new Travels(shapes, settings)
    this.seams = once(() => seamsBetween(shapes, this.covers))
  }

  shapesOf(order: readonly number[]): Shape[] {
    return order.map((object) => this.shapes[object])
  }

  /** The runs of exactly one colour text. */
  colourRuns(order: readonly number[]): number[][] {
    return runsOf(order, (a, b) => this.shapes[a].color === this.shapes[b].color)
  }

  /** Whether every object is sewn after those that it covers, as far as they are in the order. */
  keepsCovers(order: readonly number[]): boolean {
    const sewn = this.#sewn
    const isKept = order.every((object) => {
      sewn[object] = 1
      return this.uppers[object].every((upper) => sewn[upper] === 0)
    })
    for (const object of order) sewn[object] = 0
    return isKept
  }

  /** The first and the last gap between the others where a block comes after all that it covers, and before what covers it. */
  roomFor(others: readonly number[], block: readonly number[]): [first: number, last: number] {
    const places = new Int32Array(this.shapes.length).fill(-1)
    others.forEach((object, place) => {
      places[object] = place
    })
    const isInBlock = new Uint8Array(this.shapes.length)
    for (const object of block) isInBlock[object] = 1
    let [first, last] = [0, others.length]
    for (const { lower, upper } of this.covers) {
      if (isInBlock[upper] && places[lower] >= first) first = places[lower] + 1
      if (isInBlock[lower] && places[upper] >= 0 && places[upper] < last) last = places[upper]
    }
    return [first, last]
  }

  /** Every change of colour counts as a trim. */
  trimCost(order: readonly number[]): TrimCost {
    const key = order.join()
    let cost = this.#costs.get(key)
    if (!cost) {
      cost = this.#trimCost(order)
      this.#costs.set(key, cost)
    }
    return cost
  }

  #trimCost(order: readonly number[]): TrimCost {
    const testOf = this.travels.testsIn(order)
    let trims = colourChangeCount(this.shapesOf(order))
    let gap = 0
    for (const run of this.colourRuns(order)) {
      const test = testOf(run)
      for (let i = 1; i < run.length; i++) {
        const { exit } = this.ends[run[i - 1]]
        const { entry } = this.ends[run[i]]
        if (test && test(exit, entry) !== null) continue
        trims++
        gap += pointDistance(exit, entry)
      }
    }
    return { trims, gap }
  }
}

/** The stitch engine knows best where an object starts and ends; without it its nodes have to do. */
function objectEnds(shape: Shape, endpoints: SewEndpoints | undefined): ObjectEnds {
  const { id, entryPointIndex, exitPointIndex, borderAttributes } = shape
  const known = endpoints?.[id] ?? resolveShapeEndpoints(shape)
  const isPinned = entryPointIndex !== undefined || exitPointIndex !== undefined
  return { ...known, reversible: !isPinned && !borderAttributes?.enabled && !isAppliqueShape(shape) }
}
