// What belongs together as one word: the letters of a lettering object, or a group, which is how people mark letters that
// they drew themselves.
import type { Shape } from '../document/shape'
import { isRebuiltGroup } from '../machine-files/rebuilt-group'

type Member = Partial<Pick<Shape, 'groupId' | 'textGroupId' | 'branch'>>

/** The same for all shapes of one group or lettering object; null for a shape that is in none. */
const setKey = ({ groupId, textGroupId }: Omit<Member, 'branch'>): string | null => {
  if (groupId) return `group:${groupId}`
  return textGroupId ? `text:${textGroupId}` : null
}

/** The same for all shapes of one word; null for a shape that is in none. A group that no user made is none. */
export const letteringSetKey = ({ groupId, textGroupId, branch }: Member): string | null =>
  setKey({ groupId: branch || isRebuiltGroup(groupId ?? '') ? undefined : groupId, textGroupId })

export const inLetteringSet = (shape: Member): boolean => letteringSetKey(shape) !== null

/** By key, in the order of their first shapes. */
export function letteringSets(shapes: readonly Shape[]): Map<string, Shape[]> {
  const sets = new Map<string, Shape[]>()
  for (const shape of shapes) {
    const key = letteringSetKey(shape)
    if (key === null) continue
    const set = sets.get(key)
    if (set) set.push(shape)
    else sets.set(key, [shape])
  }
  return sets
}

/** The selected shapes with the rest of their groups and words, in sewing order. */
export function expandSelection(selected: readonly string[], shapes: readonly Shape[]): Shape[] {
  const ids = new Set(selected)
  const keys = new Set(shapes.flatMap((shape) => (ids.has(shape.id) ? (setKey(shape) ?? []) : [])))
  return shapes.filter((shape) => ids.has(shape.id) || keys.has(setKey(shape) ?? ''))
}
