import type { Shape } from '../document/shape'
import { isPuffShape } from '../puff/eligibility'
import { coverageConstraints } from '../sewing-order/coverage'
import type { PathObject } from './path-object'
import type { Unit } from './path-search'

/** The letters of a word and the objects of a branch are sewn one after another as they stand. */
export function unitsOf(objects: readonly Pick<PathObject, 'shape'>[]): Unit[] {
  const units: number[][] = []
  objects.forEach(({ shape }, i) => {
    const name = unitName(shape)
    if (name !== undefined && i > 0 && unitName(objects[i - 1].shape) === name)
      units[units.length - 1].push(i)
    else units.push([i])
  })
  return units
}

const unitName = ({ textGroupId, branch, groupId }: Shape): string | undefined =>
  textGroupId ? `word ${textGroupId}` : branch && groupId ? `branch ${groupId}` : undefined

/** Whether one unit has to be sewn before another: what covers something comes after it, and puff after all else. */
export function precedenceOf(
  objects: readonly Pick<PathObject, 'shape'>[],
  units: readonly Unit[],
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
  for (const { lower, upper } of coverageConstraints(objects.map(({ shape }) => shape))) {
    if (unitOf[lower] !== unitOf[upper]) put(unitOf[lower], unitOf[upper])
  }
  const isPuff = units.map((members) => members.some((object) => isPuffShape(objects[object].shape)))
  for (const [b] of units.entries()) {
    if (isPuff[b]) for (const [a] of units.entries()) if (!isPuff[a]) put(a, b)
  }
  return (a, b) => ((pairs[a * words + (b >> 5)] >> (b & 31)) & 1) === 1
}
