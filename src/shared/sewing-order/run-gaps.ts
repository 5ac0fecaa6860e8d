import { type Point, pointDistance } from '../geometry/point'
import type { ObjectEnds, TrimCost } from './sew-objects'
import type { TravelTest } from './travels'

/**
 * A place in a run: the object times two, plus one when it is sewn from its exit to its entry. The run begins at the
 * pen, which stands for no object.
 */
export type Visit = number
export const PEN: Visit = -1

/** What the gaps between the objects of one run cost, whichever way round each is sewn. */
export class RunGaps {
  readonly #costs = new Map<number, TrimCost>()

  constructor(
    private readonly ends: readonly ObjectEnds[],
    private readonly pen: Point,
    private readonly test: TravelTest | null,
  ) {}

  get count(): number {
    return this.ends.length
  }

  /** The ways to sew an object, forward first. */
  visits(object: number): readonly Visit[] {
    return this.ends[object].reversible ? [object * 2, object * 2 + 1] : [object * 2]
  }

  start(visit: Visit): Point {
    const { entry, exit } = this.ends[visit >> 1]
    return visit & 1 ? exit : entry
  }

  end(visit: Visit): Point {
    return visit === PEN ? this.pen : this.start(visit ^ 1)
  }

  distance(from: Visit, to: Visit): number {
    return pointDistance(this.end(from), this.start(to))
  }

  cost(from: Visit, to: Visit): TrimCost {
    const key = (from + 1) * (2 * this.count) + to
    let cost = this.#costs.get(key)
    if (!cost) {
      const length = this.test?.(this.end(from), this.start(to)) ?? null
      cost =
        length === null
          ? { trims: 1, gap: this.test ? this.distance(from, to) : 0 }
          : { trims: 0, gap: length }
      this.#costs.set(key, cost)
    }
    return cost
  }
}
