// The room that a design and its objects take, in document units.
import type { DesignDocument } from '../../../shared/document/design-document'
import type { Shape } from '../../../shared/document/shape'
import { type Box, boxUnion, pointsBox } from '../../../shared/geometry/box'
import { UNITS_PER_MM } from '../../../shared/geometry/units'
import { layoutArea } from '../../../shared/multi-hoop/layout'
import { remembered } from '../../../shared/remembered'

/** Round the nodes of an object; a curve may reach a little farther. */
export const shapeBox = remembered((shape: Shape): Box | null => pointsBox(shape.points))

export const shapesBox = (shapes: readonly Shape[]): Box | null => boxUnion(shapes.map(shapeBox))

/** The hoop, or all that the hoopings of a design cover that is sewn in several. */
export function hoopBox({ hoopSize, multiHoop }: DesignDocument): Box {
  const { x, y, w, h } = multiHoop
    ? layoutArea(multiHoop)
    : { x: 0, y: 0, w: hoopSize.width * UNITS_PER_MM, h: hoopSize.height * UNITS_PER_MM }
  return { minX: x, minY: y, maxX: x + w, maxY: y + h }
}
