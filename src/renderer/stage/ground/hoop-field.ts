// Whether a design keeps to its hoop.
import type { DesignDocument } from '../../../shared/document/design-document'
import type { HoopSize } from '../../../shared/document/hoop-size'
import type { Point } from '../../../shared/geometry/point'
import { UNITS_PER_MM } from '../../../shared/geometry/units'
import { remembered } from '../../../shared/remembered'
import { drawnOutline } from '../objects/outline'

export const fieldSize = ({ width, height }: Pick<HoopSize, 'width' | 'height'>) => ({
  width: width * UNITS_PER_MM,
  height: height * UNITS_PER_MM,
})

export const isRoundHoop = ({ shape }: HoopSize): boolean => shape === 'circle' || shape === 'oval'

type Field = (point: Point) => boolean

const rectangle =
  (left: number, top: number, width: number, height: number): Field =>
  ({ x, y }) =>
    x >= left && x <= left + width && y >= top && y <= top + height

function hoopField(hoop: HoopSize): Field {
  const { width, height } = fieldSize(hoop)
  if (!isRoundHoop(hoop)) return rectangle(0, 0, width, height)
  return ({ x, y }) => ((2 * x) / width - 1) ** 2 + ((2 * y) / height - 1) ** 2 <= 1 + 1e-9
}

function fieldsOf({ hoopSize, multiHoop }: DesignDocument): Field[] {
  if (!multiHoop) return [hoopField(hoopSize)]
  const { hoop, turned, marginMm, hoopings } = multiHoop
  const { width, height } = fieldSize(turned ? { width: hoop.height, height: hoop.width } : hoop)
  const margin = marginMm * UNITS_PER_MM
  return hoopings.map(({ x, y }) =>
    rectangle(x + margin, y + margin, width - 2 * margin, height - 2 * margin),
  )
}

/** Whether the outline of a finished object runs where no hooping can sew. */
export const exceedsHoop = remembered((design: DesignDocument): boolean => {
  const fields = fieldsOf(design)
  const isOutside = (point: Point) => !fields.some((holds) => holds(point))
  return design.shapes.some((shape) => shape.closed && drawnOutline(shape).some(isOutside))
})
