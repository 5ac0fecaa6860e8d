import { NearestPoints } from '../geometry/nearest-points'
import type { Point } from '../geometry/point'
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
  /** The x and the y of the start of each visit. */
  readonly #starts: Float64Array
  readonly #visits: readonly (readonly Visit[])[]
  /** Every longer gap needs a trim; negative when all do. */
  readonly reach: number

  constructor(
    private readonly ends: readonly ObjectEnds[],
    private readonly pen: Point,
    private readonly test: TravelTest | null,
    reach = Number.POSITIVE_INFINITY,
  ) {
    this.#visits = ends.map(({ reversible }, i) => (reversible ? [i * 2, i * 2 + 1] : [i * 2]))
    this.#starts = Float64Array.from(ends.flatMap(({ entry, exit }) => [entry.x, entry.y, exit.x, exit.y]))
    this.reach = test ? reach : -1
  }

  get count(): number {
    return this.ends.length
  }

  /** The ways to sew an object, forward first. */
  visits(object: number): readonly Visit[] {
    return this.#visits[object]
  }

  start(visit: Visit): Point {
    const { entry, exit } = this.ends[visit >> 1]
    return visit & 1 ? exit : entry
  }

  end(visit: Visit): Point {
    return visit === PEN ? this.pen : this.start(visit ^ 1)
  }

  distance(from: Visit, to: Visit): number {
    const starts = this.#starts
    const end = (from ^ 1) * 2
    const x = from === PEN ? this.pen.x : starts[end]
    const y = from === PEN ? this.pen.y : starts[end + 1]
    return Math.sqrt((starts[to * 2] - x) ** 2 + (starts[to * 2 + 1] - y) ** 2)
  }

  /** Where the visits start, by their numbers. */
  starts(): NearestPoints {
    const starts = new NearestPoints(this.ends.flatMap(({ entry, exit }) => [entry, exit]))
    for (const visit of this.#visits.flat()) starts.add(visit)
    return starts
  }

  /** Whether the thread has to be cut between two visits. Of a long run, most lie too far from one another. */
  isCut(from: Visit, to: Visit): boolean {
    return this.distance(from, to) > this.reach || this.cost(from, to).trims > 0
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
