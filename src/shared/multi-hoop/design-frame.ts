// What a design is sewn in: its hoop, or all that its hoopings cover.
import type { DesignDocument } from '../document/design-document'
import { type HoopSize, hoopCentre } from '../document/hoop-size'
import type { Point } from '../geometry/point'
import { layoutArea } from './layout'
import { layoutFrame } from './summary'

type HoopedDesign = Pick<DesignDocument, 'hoopSize' | 'multiHoop'>

export const designFrame = ({ hoopSize, multiHoop }: HoopedDesign): HoopSize =>
  multiHoop ? layoutFrame(multiHoop) : hoopSize

/** The hoop of a design lies at its origin; hoopings lie anywhere. */
export function frameCentre({ hoopSize, multiHoop }: HoopedDesign): Point {
  if (!multiHoop) return hoopCentre(hoopSize)
  const { x, y, w, h } = layoutArea(multiHoop)
  return { x: x + w / 2, y: y + h / 2 }
}
