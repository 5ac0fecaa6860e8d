// What is aligned as one piece: a group, a word, or an object of its own.
import type { Shape } from '../shape'
import { withoutShadows } from './shadows'

const alignUnitKey = ({ id, groupId, textGroupId }: Shape): string => {
  if (groupId !== undefined) return `g:${groupId}`
  return textGroupId === undefined ? `s:${id}` : `t:${textGroupId}`
}

/** The listed objects that have points, by unit, in sewing order. */
export function alignUnits(shapes: readonly Shape[], ids: Iterable<string>): Shape[][] {
  const listed = new Set(ids)
  const units = new Map<string, Shape[]>()
  for (const shape of withoutShadows(shapes.filter(({ id }) => listed.has(id)))) {
    if (shape.points.length === 0) continue
    const key = alignUnitKey(shape)
    const unit = units.get(key)
    if (unit) unit.push(shape)
    else units.set(key, [shape])
  }
  return [...units.values()]
}
