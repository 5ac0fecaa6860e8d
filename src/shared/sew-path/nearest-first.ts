// A sewing path to begin a search with: from the end of each object on to the nearest start that is left.
import { pointDistance } from '../geometry/point'
import type { PathCosts } from './path-cost'
import type { SearchLimits, SearchStart, SewingPath } from './path-search'

/** Units move only within the stretches of their groups; objects that are not alone in their unit keep their way. */
export function nearestFirst(
  costs: PathCosts,
  { units, ways }: SewingPath,
  { precedes, groups }: SearchLimits,
): SearchStart {
  const sequence: number[] = []
  const chosen = [...ways]
  for (let first = 0; first < units.length; ) {
    const left = new Set([first++])
    const isOfGroup = (unit: number) =>
      !groups || (groups[unit] !== undefined && groups[unit] === groups[unit - 1])
    while (first < units.length && isOfGroup(first)) left.add(first++)

    while (left.size > 0) {
      const last = units[sequence.at(-1) ?? -1]?.at(-1)
      const place = last === undefined ? null : costs.ways[last][chosen[last]].exit
      // the first in order is free to come next, unless the limits contradict one another
      const [inOrder] = left
      let nearest = { unit: inOrder, way: chosen[units[inOrder][0]], away: Number.POSITIVE_INFINITY }
      for (const unit of left) {
        const [object, ...others] = units[unit]
        const wayCount = others.length > 0 ? 1 : costs.ways[object].length
        for (let i = 0; i < wayCount; i++) {
          const way = others.length > 0 ? chosen[object] : i
          const away =
            (place ? pointDistance(place, costs.ways[object][way].entry) : 0) + costs.own(object, way)
          if (away >= nearest.away || [...left].some((other) => precedes(other, unit))) continue
          nearest = { unit, way, away }
        }
      }
      left.delete(nearest.unit)
      sequence.push(nearest.unit)
      chosen[units[nearest.unit][0]] = nearest.way
    }
  }
  return { units, ways: chosen, sequence }
}
