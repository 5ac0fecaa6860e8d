// Auto-Branch: objects of one colour that touch, or that a hidden travel can join, are sewn in one run where that is
// possible, each started and ended so that the thread goes on under what is still to come.
import type { Shape } from '../document/shape'
import { UNITS_PER_MM } from '../geometry/units'
import { colourChangeCount } from '../sewing-order/colour-runs'
import { endsAlong } from './ends-along'
import { nearestFirst } from './nearest-first'
import { PathCosts } from './path-cost'
import { wayNow } from './path-object'
import { PathSearch, type Unit } from './path-search'
import { clusterPlacing } from './placed-together'
import { precedenceOf, unitsOf } from './sewing-units'
import { orderWith, type PathTask, type PlannedPath } from './smart-path'

/**
 * The search begins with a path that leads from neighbour to neighbour: little is to be gained by long ways round, and a short
 * search ends well.
 */
const WARMTH = 50
const THOROUGHNESS = 0.1

export interface BranchTask extends PathTask {
  /** The objects that may be joined. */
  readonly eligible: ReadonlySet<string>
}

export interface PlannedBranches extends PlannedPath {
  /** The ids of the objects that are sewn side by side now, run by run. */
  readonly clusters: readonly (readonly string[])[]
  /** How often the thread will have to be cut inside them. */
  readonly cuts: number
}

export function planBranches({ shapes, objects, settings, eligible }: BranchTask): PlannedBranches | null {
  const costs = new PathCosts(objects, settings)
  const place = clusterPlacing(shapes)
  const clusters = placeable(
    shapes,
    clustersOf(costs, eligible, settings.travelThresholdMm * UNITS_PER_MM),
    place,
  )
  if (clusters.length === 0) return null

  const placed = place(clusters)!
  const numberOf = new Map(objects.map(({ shape }, object) => [shape.id, object]))
  const ordered = placed.flatMap(({ id }) => numberOf.get(id) ?? [])
  const groupOf = new Map(clusters.flatMap((members, group) => members.map(({ id }) => [id, group] as const)))
  const groupOfObject = (object: number) => groupOf.get(objects[object].shape.id)
  // Members of an earlier branch may be joined anew, each by itself.
  const units = unitsOf(ordered.map((object) => objects[object])).flatMap((unit): Unit[] => {
    const members = unit.map((place) => ordered[place])
    return members.some((object) => groupOfObject(object) !== undefined)
      ? members.map((object) => [object])
      : [members]
  })
  const start = { units, ways: objects.map((object, i) => wayNow(object, costs.ways[i])) }
  const limits = {
    precedes: precedenceOf(objects, units, shapes),
    groups: units.map(([object]) => groupOfObject(object)),
  }
  const search = new PathSearch(costs, nearestFirst(costs, start, limits), limits)
  const order = search.run(THOROUGHNESS, WARMTH).units.flat()
  const path = order.map((object) => objects[object])
  const sewn = path.map(({ shape }) => shape)
  const groups = sewn.map(({ id }) => groupOf.get(id))
  const { ends, cuts } = endsAlong(path, settings, ({ shape }) => groupOf.has(shape.id))
  return {
    order: orderWith(placed, sewn),
    ends,
    clusters: clusters.map((_, group) => sewn.flatMap(({ id }) => (groupOf.get(id) === group ? id : []))),
    cuts: cuts.filter((isCut, i) => isCut && groups[i] !== undefined && groups[i] === groups[i - 1]).length,
  }
}

/** The objects that touch, or that a hidden travel can join, directly or by way of others. */
function clustersOf(costs: PathCosts, eligible: ReadonlySet<string>, longestTravel: number): Shape[][] {
  const { objects, colours } = costs
  const clusterOf = objects.map((_, object) => object)
  const rootOf = (object: number): number => {
    while (clusterOf[object] !== object) object = clusterOf[object]
    return object
  }
  const join = (a: number, b: number) => {
    clusterOf[rootOf(a)] = rootOf(b)
  }
  const mayJoin = objects.map(({ shape }) => eligible.has(shape.id))
  const gaps: { from: number; to: number; distance: number }[] = []
  for (let a = 0; a < objects.length; a++) {
    for (let b = a + 1; b < objects.length; b++) {
      if (!mayJoin[a] || !mayJoin[b] || colours[a] !== colours[b]) continue
      if (costs.touch(a, b)) join(a, b)
      else if (rootOf(a) !== rootOf(b)) {
        gaps.push({ from: a, to: b, distance: costs.shortestGap(a, b).distance })
        gaps.push({ from: b, to: a, distance: costs.shortestGap(b, a).distance })
      }
    }
  }
  // Those that would be sewn after the same object ask about the same ground.
  const near = gaps.filter(({ distance }) => distance <= longestTravel)
  near.sort((a, b) => Math.max(a.from, a.to) - Math.max(b.from, b.to) || a.distance - b.distance)
  for (const { from, to } of near) {
    if (rootOf(from) !== rootOf(to) && costs.reaches(from, to)) join(from, to)
  }

  const clusters = new Map<number, Shape[]>()
  objects.forEach(({ shape }, object) => {
    if (mayJoin[object]) clusters.set(rootOf(object), [...(clusters.get(rootOf(object)) ?? []), shape])
  })
  return [...clusters.values()].filter(({ length }) => length > 1)
}

/** The clusters that can all be sewn in one piece without another change of colour, the largest first. */
function placeable(
  shapes: readonly Shape[],
  clusters: readonly Shape[][],
  place: ReturnType<typeof clusterPlacing>,
): Shape[][] {
  const most = colourChangeCount(shapes.filter(({ closed }) => closed))
  const areGood = (some: readonly Shape[][]) => {
    const placed = place(some)
    return placed !== null && colourChangeCount(placed.filter(({ closed }) => closed)) <= most
  }
  const good = clusters.filter((cluster) => areGood([cluster])).sort((a, b) => b.length - a.length)
  while (good.length > 0 && !areGood(good)) good.pop()
  return good
}
