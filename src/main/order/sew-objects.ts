// The finished objects of a design as the ordering sees them: numbered in the order in which they were painted, with
// everything that stays the same while orders are compared. An order is a list of these numbers.
import { coverOwner } from '../../shared/connectors/cover-owner'
import type { CoverQuery } from '../../shared/connectors/cover-query'
import { regionCovers } from '../../shared/connectors/region-cover'
import type { SewEnds } from '../../shared/connectors/sewn-block'
import { resolveShapeEndpoints } from '../../shared/connectors/shape-ends'
import { travelWay } from '../../shared/connectors/travel'
import type { SewEndpoints } from '../../shared/document/commands/document-payloads'
import type { ConnectorSettings } from '../../shared/document/connector-settings'
import { UNITS_PER_MM } from '../../shared/document/point'
import type { SewType } from '../../shared/document/sew-types'
import { isAppliqueShape, type Shape } from '../../shared/document/shape'
import { isRegionShape } from '../../shared/document/shape-types'
import { type Point, pointDistance } from '../../shared/geometry/point'
import { sewnHoles, sewnOutline } from '../../shared/geometry/shape-outline'
import { colourChangeCount, runsOf } from './colour-runs'
import { type CoverConstraint, coverageConstraints } from './coverage'

/** Sew types whose stitches hide what runs under them. */
const AREA_COVER_SEW_TYPES: readonly SewType[] = [
  'fill',
  'programmableFill',
  'satin',
  'concentricCircle',
  'radial',
  'spiral',
  'waveFill',
  'herringbone',
  'corduroy',
  'longShort',
  'basketWeave',
]

/** Where the thread enters and leaves an object that is sewn forward. */
export interface ObjectEnds extends SewEnds {
  /** It may be sewn the other way round. */
  readonly reversible: boolean
}

/** The length of the travel between two places; null when the thread has to be cut. */
export type TravelTest = (from: Point, to: Point) => number | null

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
  #coverOf: ((order: readonly number[]) => CoverQuery) | null = null
  readonly #costs = new Map<string, TrimCost>()

  constructor(
    readonly shapes: readonly Shape[],
    readonly settings: ConnectorSettings,
    endpoints: SewEndpoints | undefined,
  ) {
    this.covers = coverageConstraints(shapes)
    const uppers = shapes.map((): number[] => [])
    for (const { lower, upper } of this.covers) uppers[lower].push(upper)
    this.uppers = uppers
    this.ends = shapes.map((shape) => objectEnds(shape, endpoints))
  }

  shapesOf(order: readonly number[]): Shape[] {
    return order.map((object) => this.shapes[object])
  }

  /** The runs of exactly one colour text. */
  colourRuns(order: readonly number[]): number[][] {
    return runsOf(order, (a, b) => this.shapes[a].color === this.shapes[b].color)
  }

  /** Whether every object is sewn after those that it covers. */
  keepsCovers(order: readonly number[]): boolean {
    const places = new Map(order.map((object, place) => [object, place]))
    return this.covers.every(({ lower, upper }) => {
      const [before, after] = [places.get(lower), places.get(upper)]
      return before === undefined || after === undefined || before < after
    })
  }

  /** For each run of an order, the travels that are possible once everything before the run is sewn. */
  travelTests(order: readonly number[]): (run: readonly number[]) => TravelTest | null {
    let cover: CoverQuery | null = null
    const places = new Map(order.map((object, place) => [object, place]))
    return (run) => {
      if (!this.settings.travelRuns || run.length < 2) return null
      const before = Math.min(...run.map((object) => places.get(object) ?? 0)) - 1
      const { color } = this.shapes[run[0]]
      return (from, to) => {
        cover ??= this.#cover(order)
        const way = travelWay(from, to, before, color, this.settings, cover)
        return way?.units ?? null
      }
    }
  }

  #cover(order: readonly number[]): CoverQuery {
    if (!this.#coverOf) {
      const { shapes, settings } = this
      const covers = regionCovers(
        shapes.map((shape) => ({
          outer: sewnOutline(shape),
          holes: sewnHoles(shape),
          area: isRegionShape(shape.type) && AREA_COVER_SEW_TYPES.includes(shape.sewAttributes.sewType),
        })),
        settings.travelStitchLengthMm * UNITS_PER_MM,
      )
      this.#coverOf = (order) => {
        const places = new Map(order.map((object, place) => [object, place]))
        return covers(shapes.map((shape, object) => coverOwner(shape, places.get(object)!)))
      }
    }
    return this.#coverOf(order)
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
    const testOf = this.travelTests(order)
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
  const known = endpoints && Object.hasOwn(endpoints, id) ? endpoints[id] : resolveShapeEndpoints(shape)
  const isPinned = entryPointIndex !== undefined || exitPointIndex !== undefined
  return { ...known, reversible: !isPinned && !borderAttributes?.enabled && !isAppliqueShape(shape) }
}
