// Words and their letters: a word is a lettering object, its letters are the objects that carry its id.
import { remembered } from '../../remembered'
import type { Shape } from '../shape'

/** The words all of whose letters are among the given objects, in the order of their first letters. */
export function wholeWordIds(shapes: readonly Shape[], ids: Iterable<string>): string[] {
  const given = new Set(ids)
  const whole = new Map<string, boolean>()
  for (const { id, textGroupId } of shapes) {
    if (textGroupId !== undefined) whole.set(textGroupId, (whole.get(textGroupId) ?? true) && given.has(id))
  }
  return [...whole].filter(([, all]) => all).map(([word]) => word)
}

/** How many objects people count: all letters of a word are one. With `ids`, of those. */
export function objectCount(shapes: readonly Shape[], ids?: Iterable<string>): number {
  if (!ids) return countOf(shapes)
  const given = new Set(ids)
  return given.size ? countOf(shapes.filter(({ id }) => given.has(id))) : 0
}

const countOf = remembered((shapes: readonly Shape[]): number => {
  const words = new Set<string>()
  let others = 0
  for (const { textGroupId } of shapes) {
    if (textGroupId !== undefined) words.add(textGroupId)
    else others++
  }
  return words.size + others
})
