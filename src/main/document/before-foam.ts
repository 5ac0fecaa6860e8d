// Objects come to a design in many ways: drawn, typed, pasted, traced. Foam is laid once, and what lies flat on the cloth can only
// be sewn before.
import type { Shape } from '../../shared/document/shape'
import { isHidden } from '../../shared/overlap/hidden'
import { isPuffShape } from '../../shared/puff/eligibility'
import { flatBeforeFoam } from '../../shared/puff/order'

/**
 * The objects with those that came last where they can sew. `details` are the ones that lie on the foam; unless told, they are what
 * it would hide: nobody draws an eye to have it buried.
 */
export function beforeFoam(
  shapes: readonly Shape[],
  come: readonly Shape[],
  details?: readonly string[],
): readonly Shape[] {
  // What is still being drawn stays over everything else.
  const flat = come.filter((shape) => shape.closed && !isPuffShape(shape))
  const raised = flat.length ? shapes.filter(isPuffShape) : []
  if (!raised.length || (!details && flat.every((shape) => isHidden(shape, raised)))) return shapes
  const ids = new Set(flat.flatMap(({ id }) => (details?.includes(id) ? [] : id)))
  // Flat ones that were sewn beside the foam all the same would hide what came before them.
  const isBeside = (shape: Shape) =>
    shape.closed && !come.includes(shape) && !isPuffShape(shape) && !isHidden(shape, raised)
  return flatBeforeFoam(shapes, ids, shapes.findLastIndex(isBeside) + 1)
}
