// Where a hoop can sew.
import type { DesignDocument } from '../document/design-document'
import { FIELD_ROUNDING, type HoopSize, isRoundHoop } from '../document/hoop-size'
import { nodesBox } from '../document/nodes-box'
import type { Shape } from '../document/shape'
import { isRegionShape } from '../document/shape-types'
import { boxCentre, boxHeight, boxRing, boxUnion, boxWidth } from '../geometry/box'
import type { Point } from '../geometry/point'
import { UNITS_PER_MM } from '../geometry/units'
import type { LaidDesign } from '../machine-files/lay-blocks'
import { frameCentre, wayToMiddle } from '../multi-hoop/design-frame'
import { hoopingsField } from '../multi-hoop/layout'
import { sewnOutline, sewnPath } from '../outlines/shape-outline'
import { remembered } from '../remembered'

type HoopedDesign = Pick<DesignDocument, 'hoopSize' | 'multiHoop'>
export type Field = (x: number, y: number) => boolean

/** Stitches may reach this far beyond the field, in document units: thread pulls in by more. */
export const NEEDLE_SLACK = 5

function hoopField(hoop: HoopSize, slack: number): Field {
  const width = hoop.width * UNITS_PER_MM
  const height = hoop.height * UNITS_PER_MM
  if (!isRoundHoop(hoop)) {
    return (x, y) => x >= -slack && x <= width + slack && y >= -slack && y <= height + slack
  }
  return (x, y) => {
    const across = (x - width / 2) / (width / 2 + slack)
    const down = (y - height / 2) / (height / 2 + slack)
    return across * across + down * down <= 1
  }
}

/** Whether a needle can reach a place in the hoop, or in one of the hoopings of a design that has several. */
export const sewingField = ({ hoopSize, multiHoop }: HoopedDesign, slack = FIELD_ROUNDING): Field =>
  multiHoop ? hoopingsField(multiHoop, slack) : hoopField(hoopSize, slack)

/** The way along which an object is sewn, curves as curves. */
const sewnWay = remembered((shape: Shape): readonly Point[] =>
  isRegionShape(shape.type) ? sewnOutline(shape) : sewnPath(shape),
)

export const leavesField = (shape: Shape, field: Field): boolean =>
  shape.closed && sewnWay(shape).some(({ x, y }) => !field(x, y))

/** No curve reaches farther beyond the box of its nodes than this share of its sides. */
const CURVE_REACH = 1 / 6

/** Room in which a whole object lies, told without its curves. */
const roomOf = remembered((shape: Shape): readonly Point[] => {
  const box = nodesBox(shape)
  if (!box) return []
  const [x, y] = [boxWidth(box) * CURVE_REACH, boxHeight(box) * CURVE_REACH]
  return boxRing({ minX: box.minX - x, maxX: box.maxX + x, minY: box.minY - y, maxY: box.maxY + y })
})

/** Whether some object leaves the hoop, or all hoopings. */
export function leavesHoop({ shapes, ...design }: HoopedDesign & Pick<DesignDocument, 'shapes'>): boolean {
  const isHeld = heldBy(design)
  return shapes.some((shape) => shape.closed && !isHeld(shape))
}

/**
 * Whether a needle would reach every object, were the design moved to the middle of its hoop or its hoopings; and all needle
 * points, where they are known: borders reach beyond their outlines.
 */
export function fitsWhenCentred(
  design: HoopedDesign,
  shapes: readonly Shape[],
  sewn?: Pick<LaidDesign, 'count' | 'x' | 'y'> | null,
): boolean {
  const box = boxUnion(shapes.map(nodesBox))
  if (!box) return true
  const way = wayToMiddle(boxCentre(box), frameCentre(design))
  if (!shapes.every(heldBy(design, way))) return false
  const field = sewingField(design, NEEDLE_SLACK)
  for (let i = 0; i < (sewn?.count ?? 0); i++) {
    if (!field(sewn!.x[i] + way.x, sewn!.y[i] + way.y)) return false
  }
  return true
}

/** Of thousands of objects that lie well within a hoop, no curve is worked out. */
function heldBy(design: HoopedDesign, way: Point = { x: 0, y: 0 }): (shape: Shape) => boolean {
  const field = sewingField(design)
  const isInside = ({ x, y }: Point) => field(x + way.x, y + way.y)
  return (shape) => (!design.multiHoop && roomOf(shape).every(isInside)) || sewnWay(shape).every(isInside)
}
