import { coverOwner } from '../../shared/connectors/cover-owner'
import type { CoverQuery } from '../../shared/connectors/cover-query'
import { regionCovers } from '../../shared/connectors/region-cover'
import { travelWay } from '../../shared/connectors/travel'
import type { ConnectorSettings } from '../../shared/document/connector-settings'
import { hidesTravels } from '../../shared/document/sew-types'
import type { Shape } from '../../shared/document/shape'
import { isRegionShape } from '../../shared/document/shape-types'
import type { Point } from '../../shared/geometry/point'
import { UNITS_PER_MM } from '../../shared/geometry/units'
import { sewnHoles, sewnOutline } from '../../shared/outlines/shape-outline'

/** The length of the travel between two places; null when the thread has to be cut. */
export type TravelTest = (from: Point, to: Point) => number | null

/** Tells which travels are hidden when objects are sewn in a certain order, by their outlines. */
export class Travels {
  #coverOf: ((order: readonly number[]) => CoverQuery) | null = null

  constructor(
    private readonly shapes: readonly Shape[],
    private readonly settings: ConnectorSettings,
  ) {}

  /** For each run of an order the travels that are possible once everything before the run is sewn. */
  testsIn(order: readonly number[]): (run: readonly number[]) => TravelTest | null {
    let cover: CoverQuery | null = null
    const places = placesIn(order)
    return (run) => {
      if (!this.settings.travelRuns || run.length < 2) return null
      const before = Math.min(...run.map((object) => places[object])) - 1
      const { color } = this.shapes[run[0]]
      return (from, to) => {
        this.#coverOf ??= this.#covers()
        cover ??= this.#coverOf(order)
        return travelWay(from, to, before, color, this.settings, cover)?.units ?? null
      }
    }
  }

  /** The outlines are drawn once, and laid over one another in each order. */
  #covers(): (order: readonly number[]) => CoverQuery {
    const covers = regionCovers(
      this.shapes.map((shape) => ({
        outer: sewnOutline(shape),
        holes: sewnHoles(shape),
        area: isRegionShape(shape.type) && hidesTravels(shape.sewAttributes.sewType),
      })),
      this.settings.travelStitchLengthMm * UNITS_PER_MM,
    )
    return (order) => {
      const places = placesIn(order)
      return covers(this.shapes.map((shape, object) => coverOwner(shape, places[object])))
    }
  }
}

function placesIn(order: readonly number[]): Int32Array {
  const places = new Int32Array(order.length)
  order.forEach((object, place) => {
    places[object] = place
  })
  return places
}
