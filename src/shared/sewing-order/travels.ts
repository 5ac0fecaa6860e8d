import { coverOwner } from '../connectors/cover-owner'
import { type Gap, HiddenWays } from '../connectors/hidden-ways/hidden-ways'
import { regionStamp } from '../connectors/hidden-ways/region-stamp'
import type { ConnectorSettings } from '../document/settings/connector-settings'
import { hidesTravels } from '../document/settings/sew-types'
import type { Shape } from '../document/shape'
import { isRegionShape } from '../document/shape-types'
import { pointsBox } from '../geometry/box'
import { type Point, pointIsFinite } from '../geometry/point'
import { UNITS_PER_MM } from '../geometry/units'
import { sewnHoles, sewnOutline } from '../outlines/shape-outline'
import { once } from '../remembered'

/** The length of the travel between two places; null when the thread has to be cut. */
export type TravelTest = (from: Point, to: Point) => number | null

/** Tells which travels are hidden when objects are sewn in a certain order, by their outlines. */
export class Travels {
  readonly #hidden = once(() => this.#draw())
  /** By the colour of the thread, and by the places themselves: texts of them would take longer than the rest. */
  readonly #gaps = new Map<string, Map<Point, Map<Point, Gap>>>()
  /** Of the order that was looked at last. */
  #places: Int32Array | null = null

  constructor(
    private readonly shapes: readonly Shape[],
    private readonly settings: ConnectorSettings,
  ) {}

  /** No travel is longer, in document units. */
  get longest(): number {
    return this.settings.travelThresholdMm * UNITS_PER_MM
  }

  /** For each run of an order the travels that are possible once everything before the run is sewn. */
  testsIn(order: readonly number[]): (run: readonly number[]) => TravelTest | null {
    const places = placesIn(order)
    return (run) => {
      if (!this.settings.travelRuns || run.length < 2) return null
      const before = Math.min(...run.map((object) => places[object])) - 1
      const { color } = this.shapes[run[0]]
      return (from, to) => {
        const hidden = this.#hidden()
        if (this.#places !== places) hidden.noteNewOrder()
        this.#places = places
        return hidden.units(this.#gap(from, to, color), places, before)
      }
    }
  }

  #gap(from: Point, to: Point, color: string): Gap {
    const fromHere = heldIn(heldIn(this.#gaps, color), from)
    const gap = fromHere.get(to) ?? this.#hidden().gap(from, to, color)
    fromHere.set(to, gap)
    return gap
  }

  #draw(): HiddenWays {
    const outlines = this.shapes.map(sewnOutline)
    const points = outlines.flat()
    return new HiddenWays(
      points.every(pointIsFinite) ? pointsBox(points) : null,
      (frame) =>
        this.shapes.map((shape, i) => {
          const area = isRegionShape(shape.type) && hidesTravels(shape.sewAttributes.sewType)
          return {
            stamp: regionStamp(frame, { outer: outlines[i], holes: sewnHoles(shape), area }),
            owner: coverOwner(shape, 0),
          }
        }),
      this.settings,
    )
  }
}

function heldIn<Key, HeldKey, Value>(all: Map<Key, Map<HeldKey, Value>>, key: Key): Map<HeldKey, Value> {
  const held = all.get(key) ?? new Map<HeldKey, Value>()
  all.set(key, held)
  return held
}

function placesIn(order: readonly number[]): Int32Array {
  const places = new Int32Array(order.length)
  order.forEach((object, place) => {
    places[object] = place
  })
  return places
}
