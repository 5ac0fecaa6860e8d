import { isSmartTraceShape } from '../document/edits/smart-trace'
import { isAppliqueShape, type Shape } from '../document/shape'
import { isBlockType } from '../document/shape-types'

/** Whether the object may become one with others, or be cut by them. */
export const isMergeable = (shape: Shape): boolean =>
  isBlockType(shape.type) &&
  shape.closed &&
  shape.points.length >= 3 &&
  !shape.textGroupId &&
  !isAppliqueShape(shape) &&
  !isSmartTraceShape(shape)
