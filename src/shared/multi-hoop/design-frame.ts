// What a design is sewn in: its hoop, or all that its hoopings cover.
import type { DesignDocument } from '../document/design-document'
import { FIELD_ROUNDING, type HoopSize } from '../document/hoop-size'
import { type Box, boxCentre, boxContainsBox, boxExpanded, boxMoved } from '../geometry/box'
import type { Point } from '../geometry/point'
import { UNITS_PER_MM } from '../geometry/units'
import { type Vector, vectorBetween } from '../geometry/vector'
import type { HoopPlace } from '../machine-files/written-file'
import { layoutArea } from './layout'
import { layoutFrame } from './summary'

type HoopedDesign = Pick<DesignDocument, 'hoopSize' | 'multiHoop'>

/** Its name tells how many hoopings sew, where that is given. */
export const designFrame = ({ hoopSize, multiHoop }: HoopedDesign, sewn?: number): HoopSize =>
  multiHoop ? layoutFrame(multiHoop, sewn) : hoopSize

/** Where that lies: the hoop at the origin of the design, hoopings anywhere. */
export function hoopBox({ hoopSize, multiHoop }: HoopedDesign): Box {
  const { x, y, w, h } = multiHoop
    ? layoutArea(multiHoop)
    : { x: 0, y: 0, w: hoopSize.width * UNITS_PER_MM, h: hoopSize.height * UNITS_PER_MM }
  return { minX: x, minY: y, maxX: x + w, maxY: y + h }
}

/** For its machine file. */
export const hoopPlace = (design: HoopedDesign): HoopPlace => {
  const { width, height } = designFrame(design)
  return { origin: frameCentre(design), hoop: { width, height } }
}

export const frameCentre = (design: HoopedDesign): Point => boxCentre(hoopBox(design))

/**
 * How far objects are moved to bring their middle somewhere. Needle points are rounded to the machine's grid: moved by whole
 * steps of it, every stitch stays as long as it was.
 */
export const wayToMiddle = (from: Point, to: Point): Vector => ({
  x: Math.round(to.x - from.x),
  y: Math.round(to.y - from.y),
})

/**
 * Where the middle of its machine's hoop comes to lie for a stitch file that takes this room round it. A file keeps its place: a
 * cap is lined up by it. Only what would reach out there comes into the middle.
 */
export function fileOrigin(room: Box | null, design: HoopedDesign): Point {
  const middle = frameCentre(design)
  const field = boxExpanded(hoopBox(design), FIELD_ROUNDING)
  const keepsPlace = !room || boxContainsBox(field, boxMoved(room, middle))
  return keepsPlace ? middle : vectorBetween(boxCentre(room), middle)
}
