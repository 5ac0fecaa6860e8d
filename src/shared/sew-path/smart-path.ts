// Auto-Path: the order of all objects and the way in which each is sewn that leave the fewest colour changes and trims, and
// then the shortest jumps.
import { haltSections } from '../document/halts'
import type { Shape } from '../document/shape'
import { coverageConstraints } from '../sewing-order/coverage'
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
const MOST_JOINS = 8_000_000
/** To search a cell for travels takes as long as to weigh so many joins. */
const JOINS_PER_CELL = 4

/** Plans each section between two halts; none where nothing is sewn. */
export const plannedBySection = <Task extends PathTask, Plan>(task: Task, plan: (section: Task) => Plan) =>
  haltSections(task.shapes).map((shapes) => {
    const ids = new Set(shapes.map(({ id }) => id))
    const objects = task.objects.filter(({ shape }) => ids.has(shape.id))
    return { ids: [...ids], plan: objects.length ? plan({ ...task, shapes, objects }) : null }
  })

export function planSmartPath(task: PathTask): SmartPath {
  const sections = plannedBySection(task, pathIn)
  return {
    order: sections.flatMap(({ ids, plan }) => plan?.order ?? ids),
    ends: Object.assign({}, ...sections.map(({ plan }) => plan?.ends)),
    colours: sections.flatMap(({ ids, plan }) => plan?.colours ?? ids),
  }
}

/** Begins with the order that sews each colour together. */
function pathIn({ shapes, objects, settings, endpoints }: PathTask): SmartPath {
  const colours = coloursTogether({ shapes, settings, endpoints })
  const byId = new Map(objects.map((object) => [object.shape.id, object]))
  const ordered = colours.flatMap(({ id }) => byId.get(id) ?? [])
  const costs = new PathCosts(ordered, settings)
  const units = unitsOf(ordered)
  const start = { units, ways: ordered.map((object, i) => wayNow(object, costs.ways[i])) }
  const limits = { precedes: precedenceOf(ordered, units, colours) }
  const isQuick = () => costs.joinCount + JOINS_PER_CELL * costs.cellCount < MOST_JOINS
  let best: { weight: number; units: readonly Unit[] } = { weight: Number.POSITIVE_INFINITY, units }
  for (let seed = 1; seed <= SEARCHES && (seed === 1 || isQuick()); seed++) {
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

/**
 * The ids of all objects, with those that sew something in the new order of theirs. What lies hidden under others, and sews
 * nothing, still comes before them: it would show.
 */
export function orderWith(shapes: readonly Shape[], sewn: readonly Shape[]): string[] {
  const ids = new Set(sewn.map(({ id }) => id))
  const finished = shapes.filter(({ closed }) => closed)
  const order = [...sewn]
  if (order.length < finished.length) {
    const uppersOf = finished.map((): number[] => [])
    const lowersOf = finished.map((): number[] => [])
    for (const { lower, upper } of coverageConstraints(finished)) {
      uppersOf[lower].push(upper)
      lowersOf[upper].push(lower)
    }
    const turns = order.map(({ id }) => id)
    for (const [place, shape] of [...finished.entries()].reverse()) {
      if (ids.has(shape.id)) continue
      const turnsOf = (places: readonly number[]) => places.map((other) => turns.indexOf(finished[other].id))
      const uppers = turnsOf(uppersOf[place]).filter((turn) => turn >= 0)
      const lowers = turnsOf(lowersOf[place])
      const last = Math.min(order.length, ...uppers)
      const first = Math.max(-1, ...lowers) + 1
      // One that covers others without a place yet leaves them all the room there is.
      const isFree = !lowers.includes(-1)
      const beside = isFree
        ? order.findIndex(({ color }, turn) => turn >= first && turn < last && color === shape.color)
        : -1
      const turn = beside >= 0 ? beside : last
      order.splice(turn, 0, shape)
      turns.splice(turn, 0, shape.id)
    }
  }
  const next = order.values()
  return shapes.map(({ id, closed }) => (closed ? next.next().value!.id : id))
}
