import type { Shape } from '../document/shape'
import { isPuffShape } from '../puff/eligibility'
import { runsOf } from '../runs'
import { coverageConstraints } from '../sewing-order/coverage'
import { colourKey } from '../threads/colour'
import type { PathObject } from './path-object'
import type { Unit } from './path-search'

/**
 * The letters of a word and the objects of a branch are sewn one after another as they stand. One that was given another
 * colour has left its branch: the thread can't run on to it.
 */
export function unitsOf(objects: readonly Pick<PathObject, 'shape'>[]): Unit[] {
  const names = objects.map(({ shape }) => unitName(shape))
  return runsOf([...names.keys()], (a, b) => names[a] !== undefined && names[a] === names[b])
}

function unitName({ textGroupId, branch, groupId, color }: Shape): string | undefined {
  if (textGroupId) return `word ${textGroupId}`
  return branch && groupId ? `branch ${groupId} ${colourKey(color)}` : undefined
}

/**
 * Whether one unit has to be sewn before another: what covers something comes after it, and puff after all else.
 * @param shapes the objects in their order, with those that sew nothing since others hide them
 */
export function precedenceOf(
  objects: readonly Pick<PathObject, 'shape'>[],
  units: readonly Unit[],
  shapes: readonly Shape[],
): (a: number, b: number) => boolean {
  const unitOf = new Int32Array(objects.length)
  units.forEach((members, unit) => {
    for (const object of members) unitOf[object] = unit
  })
  /** A bit for each pair of units: a search asks for them millions of times. */
  const words = Math.ceil(units.length / 32)
  const pairs = new Int32Array(units.length * words)
  const put = (a: number, b: number) => {
    pairs[a * words + (b >> 5)] |= 1 << (b & 31)
  }
  uppersOf(objects, shapes).forEach((uppers, lower) => {
    for (const upper of uppers) if (unitOf[lower] !== unitOf[upper]) put(unitOf[lower], unitOf[upper])
  })
  const isPuff = units.map((members) => members.some((object) => isPuffShape(objects[object].shape)))
  for (const [b] of units.entries()) {
    if (isPuff[b]) for (const [a] of units.entries()) if (!isPuff[a]) put(a, b)
  }
  return (a, b) => ((pairs[a * words + (b >> 5)] >> (b & 31)) & 1) === 1
}

/** For each object those that cover it, or cover a hidden one that does: else that would have no place between them. */
function uppersOf(
  objects: readonly Pick<PathObject, 'shape'>[],
  shapes: readonly Shape[],
): ReadonlySet<number>[] {
  const finished = shapes.filter(({ closed }) => closed)
  const objectOf = new Map(objects.map(({ shape }, object) => [shape.id, object]))
  const direct = finished.map((): number[] => [])
  for (const { lower, upper } of coverageConstraints(finished)) direct[lower].push(upper)
  const uppers = finished.map(() => new Set<number>())
  for (let place = finished.length - 1; place >= 0; place--) {
    for (const upper of direct[place]) {
      const object = objectOf.get(finished[upper].id)
      for (const one of object === undefined ? uppers[upper] : [object]) uppers[place].add(one)
    }
  }
  const places = new Map(finished.map(({ id }, place) => [id, place]))
  return objects.map(({ shape }) => uppers[places.get(shape.id)!])
}
