// How an object comes to be sewn like another one.
import type { CommandPayload } from '../document/commands'
import { isAppliqueShape, type Shape } from '../document/shape'
import { isBlockType } from '../document/shape-types'
import { withSewingOf } from './sew-type-change'

/** An appliqué is copied as one, with the cover that it has for a border. Threads and fabrics keep their colours. */
export function copiedSewing(
  source: Shape,
  shape: Shape,
  withBorder: boolean,
): CommandPayload<'CompositeEdit'>['commands'] {
  const { id: shapeId } = shape
  const sewAttributes = withSewingOf(shape, source)
  const body = { type: 'SetSewAttributes', payload: { shapeId, sewAttributes } } as const
  if (isAppliqueShape(source)) {
    if (!isBlockType(shape.type)) return [body]
    const { fabricColor: _, ...sewn } = source.appliqueAttributes!
    const appliqueAttributes = { trimStop: false, traceHoles: false, ...sewn }
    return [body, { type: 'SetAppliqueAttributes', payload: { shapeId, appliqueAttributes } }]
  }
  const { borderAttributes } = source
  return withBorder ? [body, { type: 'SetBorderAttributes', payload: { shapeId, borderAttributes } }] : [body]
}
