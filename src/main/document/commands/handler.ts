// What a command does to a design. A handler answers the changed design and leaves the old one as it is; what it can't do
// it leaves undone. Optional fields are removed by setting them to undefined.
import type { CheckedPayload, CommandType } from '../../../shared/document/commands'
import type { DesignDocument } from '../../../shared/document/design-document'
import type { Shape } from '../../../shared/document/shape'
import { beforeFoam } from '../before-foam'

export type CommandHandlers<T extends CommandType = CommandType> = {
  readonly [K in T]: (doc: DesignDocument, payload: CheckedPayload<K>) => DesignDocument
}

/** The design with one object changed; without an object of that id it stays as it is. */
export function withShape(doc: DesignDocument, id: string, change: (shape: Shape) => Shape): DesignDocument {
  const index = doc.shapes.findIndex((shape) => shape.id === id)
  return index < 0 ? doc : { ...doc, shapes: doc.shapes.with(index, change(doc.shapes[index])) }
}

export function withShapes(
  doc: DesignDocument,
  ids: Iterable<string>,
  change: (shape: Shape) => Shape,
): DesignDocument {
  const listed = new Set(ids)
  return { ...doc, shapes: doc.shapes.map((shape) => (listed.has(shape.id) ? change(shape) : shape)) }
}

/** The design with new objects, which sew last but for foam. `details` are those of them that lie on it. */
export const withShapesAdded = (
  doc: DesignDocument,
  shapes: readonly Shape[],
  details?: readonly string[],
): DesignDocument => ({ ...doc, shapes: beforeFoam([...doc.shapes, ...shapes], shapes, details) })
