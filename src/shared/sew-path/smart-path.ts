// Auto-Path: the order of all objects and the way in which each is sewn that leave the fewest colour changes and trims, and
// then the shortest jumps.
import type { Shape } from '../document/shape'
import { type ColourTask, coloursTogether } from './colours-together'
import { endsAlong } from './ends-along'
import { PathCosts } from './path-cost'
import { type EndPins, type PathObject, wayNow } from './path-object'
import { PathSearch, type Unit } from './path-search'
import { precedenceOf, unitsOf } from './sewing-units'

export interface PathTask extends ColourTask {
  /** The shapes that sew something, in the same order. */
  readonly objects: readonly PathObject[]
}

/** The order of all objects, and the ends of those that are to be sewn in another way. */
export interface PlannedPath {
  readonly order: readonly string[]
  readonly ends?: Readonly<Record<string, EndPins>>
}

export interface SmartPath extends PlannedPath {
  /** The order with which the search began: `coloursOrder`. */
  readonly colours: readonly string[]
}

/** A search may end on a path from which no small change leads to a better one. Where it is soon done, others follow. */
const SEARCHES = 4
const EFFORT_FOR_MORE = 5_000_000

/** Begins with the order that sews each colour together. */
export function planSmartPath({ shapes, objects, settings, endpoints }: PathTask): SmartPath {
  const colours = coloursTogether({ shapes, settings, endpoints })
  const byId = new Map(objects.map((object) => [object.shape.id, object]))
  const ordered = colours.flatMap(({ id }) => byId.get(id) ?? [])
  const costs = new PathCosts(ordered, settings)
  const units = unitsOf(ordered)
  const start = { units, ways: ordered.map((object, i) => wayNow(object, costs.ways[i])) }
  const limits = { precedes: precedenceOf(ordered, units) }
  let best: { weight: number; units: readonly Unit[] } = { weight: Number.POSITIVE_INFINITY, units }
  for (let seed = 1; seed <= SEARCHES && (seed === 1 || costs.effort < EFFORT_FOR_MORE); seed++) {
    const search = new PathSearch(costs, start, limits, seed)
    const found = search.run()
    if (search.weight < best.weight) best = { weight: search.weight, units: found.units }
  }
  const path = best.units.flat().map((object) => ordered[object])
  return {
    order: orderWith(
      colours,
      path.map(({ shape }) => shape),
    ),
    ends: endsAlong(path, settings).ends,
    colours: colours.map(({ id }) => id),
  }
}

/** The ids of all objects, those that sew something in the new order of theirs and the others where they were. */
export function orderWith(shapes: readonly Shape[], sewn: readonly Shape[]): string[] {
  const ids = new Set(sewn.map(({ id }) => id))
  const next = sewn.values()
  return shapes.map(({ id }) => (ids.has(id) ? next.next().value!.id : id))
}
