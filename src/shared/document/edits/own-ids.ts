import type { Shape } from '../shape'
import { highestShapeNumber } from './paste'

/** Commands find objects by their ids: of two with the same one, the second gets another. */
export function withIdsOfTheirOwn(shapes: readonly Shape[]): readonly Shape[] {
  if (new Set(shapes.map(({ id }) => id)).size === shapes.length) return shapes
  const taken = new Set<string>()
  let highest = highestShapeNumber(shapes)
  return shapes.map((shape) => {
    const id = taken.has(shape.id) ? `shape-${++highest}` : shape.id
    taken.add(id)
    return id === shape.id ? shape : { ...shape, id }
  })
}
