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
import { orderWith, type PathTask, type PlannedPath, plannedBySection } from './smart-path'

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

export function planBranches(task: BranchTask): PlannedBranches | null {
  const sections = plannedBySection(task, branchesIn)
  const plans = sections.flatMap(({ plan }) => plan ?? [])
  if (!plans.length) return null
  return {
    order: sections.flatMap(({ ids, plan }) => plan?.order ?? ids),
    ends: Object.assign({}, ...plans.map(({ ends }) => ends)),
    clusters: plans.flatMap(({ clusters }) => clusters),
    cuts: plans.reduce((sum, { cuts }) => sum + cuts, 0),
  }
}

function branchesIn({ shapes, objects, settings, eligible }: BranchTask): PlannedBranches | null {
  const costs = new PathCosts(objects, settings)
  const place = clusterPlacing(shapes)
  const clusters = placeable(
    shapes,
    joinsOf(costs, eligible, settings.travelThresholdMm * UNITS_PER_MM),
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
  const found = search.run(THOROUGHNESS, WARMTH).units.flat()
  const order = orderWith(
    placed,
    found.map((object) => objects[object].shape),
  )
  // Where many colours lie on one another, the fewest cuts cost changes of thread, which nobody asked for.
  const shapeOf = new Map(placed.map((shape) => [shape.id, shape]))
  const isCostly = changesIn(order.map((id) => shapeOf.get(id)!)) > changesIn(placed)
  const path = (isCostly ? ordered : found).map((object) => objects[object])
  const sewn = path.map(({ shape }) => shape)
  const groups = sewn.map(({ id }) => groupOf.get(id))
  const { ends, cuts } = endsAlong(path, settings, ({ shape }) => groupOf.has(shape.id))
  return {
    order: isCostly ? placed.map(({ id }) => id) : order,
    ends,
    clusters: clusters.map((_, group) => sewn.flatMap(({ id }) => (groupOf.get(id) === group ? id : []))),
    cuts: cuts.filter((isCut, i) => isCut && groups[i] !== undefined && groups[i] === groups[i - 1]).length,
  }
}

const changesIn = (order: readonly Shape[]): number => colourChangeCount(order.filter(({ closed }) => closed))

type Join = readonly [Shape, Shape]

/** The pairs of objects that touch, or that a hidden travel can join. */
function joinsOf(costs: PathCosts, eligible: ReadonlySet<string>, longestTravel: number): Join[] {
  const { objects, colours } = costs
  const joined = new Clusters<number>()
  const joins: Join[] = []
  const join = (a: number, b: number) => {
    joined.join(a, b)
    joins.push([objects[a].shape, objects[b].shape])
  }
  const mayJoin = objects.map(({ shape }) => eligible.has(shape.id))
  const gaps: { from: number; to: number; distance: number }[] = []
  for (let a = 0; a < objects.length; a++) {
    for (let b = a + 1; b < objects.length; b++) {
      if (!mayJoin[a] || !mayJoin[b] || colours[a] !== colours[b]) continue
      if (costs.touch(a, b)) join(a, b)
      else if (!joined.areOne(a, b)) {
        gaps.push({ from: a, to: b, distance: costs.shortestGap(a, b).distance })
        gaps.push({ from: b, to: a, distance: costs.shortestGap(b, a).distance })
      }
    }
  }
  // Those that would be sewn after the same object ask about the same ground.
  const near = gaps.filter(({ distance }) => distance <= longestTravel)
  near.sort((a, b) => Math.max(a.from, a.to) - Math.max(b.from, b.to) || a.distance - b.distance)
  for (const { from, to } of near) if (!joined.areOne(from, to) && costs.reaches(from, to)) join(from, to)
  return joins
}

/** Sets that become one when a member of each is joined. */
class Clusters<T> {
  readonly #up = new Map<T, T>()

  rootOf(member: T): T {
    let root = member
    for (let up = this.#up.get(root); up !== undefined; up = this.#up.get(root)) root = up
    return root
  }
  areOne = (a: T, b: T): boolean => this.rootOf(a) === this.rootOf(b)
  join(a: T, b: T): void {
    if (!this.areOne(a, b)) this.#up.set(this.rootOf(a), this.rootOf(b))
  }
}

/** So many joins are tried one by one. */
const MOST_TRIED = 600

/**
 * The clusters that can all be sewn in one piece without another change of colour, the largest first. Where other colours lie
 * between the objects of one, those parts of it that can be.
 */
function placeable(
  shapes: readonly Shape[],
  joins: readonly Join[],
  place: ReturnType<typeof clusterPlacing>,
): Shape[][] {
  const most = changesIn(shapes)
  const areGood = (some: readonly Shape[][]) => {
    const placed = place(some)
    return placed !== null && changesIn(placed) <= most
  }
  const turnOf = new Map(shapes.map((shape, turn) => [shape, turn]))
  const inTurn = (members: readonly Shape[]) => members.toSorted((a, b) => turnOf.get(a)! - turnOf.get(b)!)
  const all = clustersOf(joins).map(inTurn)
  const good = all.filter((cluster) => areGood([cluster])).sort((a, b) => b.length - a.length)
  while (good.length > 0 && !areGood(good)) good.pop()

  const whole = new Set(good.flat())
  const apart = ([a, b]: Join) => Math.abs(turnOf.get(a)! - turnOf.get(b)!)
  const left = joins.filter(([a]) => !whole.has(a)).sort((a, b) => apart(a) - apart(b))
  let parts: Shape[][] = []
  for (const [a, b] of left.slice(0, MOST_TRIED)) {
    const [own, other] = [a, b].map((shape) => parts.find((part) => part.includes(shape)) ?? [shape])
    if (own === other) continue
    const joined = [...parts.filter((part) => part !== own && part !== other), inTurn([...own, ...other])]
    if (areGood([...good, ...joined])) parts = joined
  }
  return [...good, ...parts]
}

function clustersOf(joins: readonly Join[]): Shape[][] {
  const joined = new Clusters<Shape>()
  for (const [a, b] of joins) joined.join(a, b)
  const clusters = new Map<Shape, Shape[]>()
  for (const shape of new Set(joins.flat())) {
    const root = joined.rootOf(shape)
    clusters.set(root, [...(clusters.get(root) ?? []), shape])
  }
  return [...clusters.values()]
}
