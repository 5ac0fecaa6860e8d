// Words and their letters: a word is a lettering object, its letters are the objects that carry its id.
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
  const given = ids && new Set(ids)
  const counted = given ? shapes.filter(({ id }) => given.has(id)) : shapes
  return new Set(counted.map((shape) => shape.textGroupId ?? shape)).size
}
