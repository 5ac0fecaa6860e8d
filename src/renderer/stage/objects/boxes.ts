// The room that a design and its objects take, in document units.
import type { DesignDocument } from '../../../shared/document/design-document'
import type { Shape } from '../../../shared/document/shape'
import { type Box, boxUnion, pointsBox } from '../../../shared/geometry/box'
import { UNITS_PER_MM } from '../../../shared/geometry/units'
import { remembered } from '../../../shared/remembered'

/** Round the nodes of an object; a curve may reach a little farther. */
export const shapeBox = remembered((shape: Shape): Box | null => pointsBox(shape.points))

export const shapesBox = (shapes: readonly Shape[]): Box | null => boxUnion(shapes.map(shapeBox))

/** The hoop, and with it every hooping of a design that is sewn in several. */
export function hoopBox({ hoopSize, multiHoop }: DesignDocument): Box {
  const field = (x: number, y: number, width: number, height: number): Box => ({
    minX: x,
    minY: y,
    maxX: x + width * UNITS_PER_MM,
    maxY: y + height * UNITS_PER_MM,
  })
  const hoopings = multiHoop?.hoopings.map(({ x, y }) => {
    const { width, height } = multiHoop.hoop
    return multiHoop.turned ? field(x, y, height, width) : field(x, y, width, height)
  })
  return boxUnion([field(0, 0, hoopSize.width, hoopSize.height), ...(hoopings ?? [])])!
}
