// The room that objects take, in document units.
import type { Shape } from '../../../shared/document/shape'
import { type Box, boxUnion, pointsBox } from '../../../shared/geometry/box'
import { remembered, rememberedEach } from '../../../shared/remembered'

/** Round the nodes of an object; a curve may reach a little farther. */
export const shapeBox = remembered((shape: Shape): Box | null => pointsBox(shape.points))

export const shapeBoxes = rememberedEach(shapeBox)

export const shapesBox = remembered((shapes: readonly Shape[]): Box | null => boxUnion(shapeBoxes(shapes)))
