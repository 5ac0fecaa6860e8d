// Where the objects of a path start and end, once their order is settled.
import type { ConnectorSettings } from '../document/settings/connector-settings'
import { withNearWays } from './near-ways'
import { PathCosts } from './path-cost'
import { type EndPins, type PathObject, wayNow } from './path-object'
import { waysAlong } from './ways-along'

export interface PathEnds {
  /** Those that have to be pinned, or set free again. */
  readonly ends: Readonly<Record<string, EndPins>>
  /** For each object whether the thread is cut before it. */
  readonly cuts: readonly boolean[]
}

/** Only the objects that `mayChange` are sewn in another way. */
export function endsAlong(
  path: readonly PathObject[],
  settings: ConnectorSettings,
  mayChange: (object: PathObject) => boolean = () => true,
): PathEnds {
  const costs = new PathCosts(withNearWays(path, settings), settings)
  const fixed = path.map((object, i) => (mayChange(object) ? undefined : wayNow(object, costs.ways[i])))
  const ways = waysAlong(costs, fixed)
  const places = Int32Array.from(path.keys())
  const ends: Record<string, EndPins> = {}
  path.forEach((object, i) => {
    const { shape, isFree } = object
    const { pins } = costs.ways[i][ways[i]]
    const { entryPointIndex = null, exitPointIndex = null } = shape
    const isNew = pins.entryPointIndex !== entryPointIndex || pins.exitPointIndex !== exitPointIndex
    if (isFree && isNew && mayChange(object)) ends[shape.id] = pins
  })
  return { ends, cuts: path.map((_, i) => i > 0 && costs.cuts(i - 1, ways[i - 1], i, ways[i], places)) }
}
