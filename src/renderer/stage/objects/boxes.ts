// The room that objects take, in document units.
import { nodesBox } from '../../../shared/document/nodes-box'
import type { Shape } from '../../../shared/document/shape'
import { type Box, boxUnion } from '../../../shared/geometry/box'
import { boxTransformed } from '../../../shared/geometry/transform'
import { remembered, rememberedEach } from '../../../shared/remembered'
import type { LiveEdit } from './live-path'

export { nodesBox as shapeBox }

export const shapeBoxes = rememberedEach(nodesBox)

export const shapesBox = remembered((shapes: readonly Shape[]): Box | null => boxUnion(shapeBoxes(shapes)))

/** The same while they are moved, scaled or turned. */
export function liveBox(shapes: readonly Shape[], edit: LiveEdit | null): Box | null {
  const transform = edit?.transform
  if (!transform) return shapesBox(shapes)
  // A turned box is larger than what lies in it.
  const isTurned = transform.b !== 0 || transform.c !== 0
  return boxUnion(
    shapeBoxes(shapes).map((box, i) => {
      if (!box || !edit.shapes.has(shapes[i])) return box
      return isTurned ? nodesBox(edit.change(shapes[i])) : boxTransformed(box, transform)
    }),
  )
}
