import { PEN, type RunGaps, type Visit } from './run-gaps'
import { isCheaper, type TrimCost } from './sew-objects'

/** The cheapest way to sew some of the objects of a run and end with a certain one. */
interface Path extends TrimCost {
  readonly visit: Visit
  readonly before: Path | null
}

/**
 * The cheapest order of a short run, by trying every one: the best path for each set of objects and last visit follows
 * from those of the smaller sets. Of equals the first found stays.
 */
export function exactRun(gaps: RunGaps): number[] {
  const { count } = gaps
  const visits = Array.from({ length: count }, (_, object) => gaps.visits(object))
  const paths: (Path | undefined)[] = new Array(2 ** count * 2 * count)
  const offer = (set: number, path: Path) => {
    const place = set * 2 * count + path.visit
    const held = paths[place]
    if (!held || isCheaper(path, held)) paths[place] = path
  }
  for (const visit of visits.flat()) {
    offer(1 << (visit >> 1), { visit, before: null, trims: 0, gap: gaps.distance(PEN, visit) })
  }

  const all = 2 ** count - 1
  for (let set = 1; set < all; set++) {
    for (let last = 0; last < 2 * count; last++) {
      const path = paths[set * 2 * count + last]
      if (!path) continue
      for (let object = 0; object < count; object++) {
        if (set & (1 << object)) continue
        for (const visit of visits[object]) {
          const { trims, gap } = gaps.cost(last, visit)
          offer(set | (1 << object), { visit, before: path, trims: path.trims + trims, gap: path.gap + gap })
        }
      }
    }
  }

  let best: Path | null = null
  for (const path of paths.slice(all * 2 * count)) if (path && (!best || isCheaper(path, best))) best = path
  const order: number[] = []
  for (let path = best; path; path = path.before) order.push(path.visit >> 1)
  return order.reverse()
}
