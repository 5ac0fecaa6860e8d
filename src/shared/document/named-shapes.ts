import type { Shape } from './shape'

/** Those of the objects that have one of the ids, in their order. Both lists may be long. */
export function shapesNamed<T extends Pick<Shape, 'id'>>(shapes: readonly T[], ids: readonly string[]): T[] {
  const named = new Set(ids)
  return shapes.filter(({ id }) => named.has(id))
}
