import { PEN, type RunGaps, type Visit } from './run-gaps'

/**
 * The cheapest order of a short run. To look for a travel takes long: where nobody has looked, a straight one is thought to
 * be there, and only those on the cheapest path are looked for, until it has none left that is unknown.
 */
export function exactRun(gaps: RunGaps): number[] {
  const costs = new PairCosts(gaps)
  for (;;) {
    const path = cheapestPath(gaps, costs)
    if (!costs.lookAlong(path)) return path.map((visit) => visit >> 1)
  }
}

/** What it costs at least to go from one visit to another: the trims and the gap of each pair. */
class PairCosts {
  readonly trims: Uint8Array
  readonly gap: Float64Array
  readonly #isKnown: Uint8Array

  constructor(private readonly gaps: RunGaps) {
    const count = 2 * gaps.count
    this.trims = new Uint8Array(count * count)
    this.gap = new Float64Array(count * count)
    this.#isKnown = new Uint8Array(count * count)
    for (let from = 0; from < count; from++) {
      for (let to = 0; to < count; to++) {
        if (from >> 1 === to >> 1) continue
        const distance = gaps.distance(from, to)
        if (distance > gaps.reach) this.#look(from, to)
        else this.gap[from * count + to] = distance
      }
    }
  }

  /** Whether a path had pairs that were not known yet. */
  lookAlong(path: readonly Visit[]): boolean {
    let isNew = false
    for (let i = 1; i < path.length; i++) {
      if (this.#isKnown[path[i - 1] * 2 * this.gaps.count + path[i]]) continue
      this.#look(path[i - 1], path[i])
      isNew = true
    }
    return isNew
  }

  #look(from: Visit, to: Visit): void {
    const pair = from * 2 * this.gaps.count + to
    const { trims, gap } = this.gaps.cost(from, to)
    this.trims[pair] = trims
    this.gap[pair] = gap
    this.#isKnown[pair] = 1
  }
}

const NOWHERE = 255

/**
 * Tries every order: the best path for each set of objects and last visit follows from those of the smaller sets. Of equals
 * the first found stays.
 */
function cheapestPath(gaps: RunGaps, costs: PairCosts): Visit[] {
  const { count } = gaps
  const visits = Array.from({ length: count }, (_, object) => gaps.visits(object))
  const ends = 2 * count
  const trims = new Uint8Array(2 ** count * ends).fill(NOWHERE)
  const gap = new Float64Array(2 ** count * ends)
  const before = new Int8Array(2 ** count * ends).fill(PEN)
  for (const visit of visits.flat()) {
    const place = (1 << (visit >> 1)) * ends + visit
    trims[place] = 0
    gap[place] = gaps.distance(PEN, visit)
  }

  const all = 2 ** count - 1
  for (let set = 1; set < all; set++) {
    for (let last = 0; last < ends; last++) {
      const from = set * ends + last
      if (trims[from] === NOWHERE) continue
      for (let object = 0; object < count; object++) {
        if (set & (1 << object)) continue
        for (const visit of visits[object]) {
          const place = (set | (1 << object)) * ends + visit
          const newTrims = trims[from] + costs.trims[last * ends + visit]
          const newGap = gap[from] + costs.gap[last * ends + visit]
          if (newTrims > trims[place] || (newTrims === trims[place] && newGap >= gap[place])) continue
          trims[place] = newTrims
          gap[place] = newGap
          before[place] = last
        }
      }
    }
  }

  let best = all * ends
  for (let place = best; place < trims.length; place++) {
    if (trims[place] < trims[best] || (trims[place] === trims[best] && gap[place] < gap[best])) best = place
  }
  const path: Visit[] = []
  for (let set = all, visit = best - all * ends; visit !== PEN; ) {
    path.unshift(visit)
    const earlier = before[set * ends + visit]
    set &= ~(1 << (visit >> 1))
    visit = earlier
  }
  return path
}
