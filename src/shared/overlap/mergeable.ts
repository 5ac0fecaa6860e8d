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

/**
 * Merged objects are all sewn as the first of them: only those with the same text lose nothing by it. Fills and satins make one
 * area; a texture, an outline or a border would be lost.
 */
export function mergedSewing({ sewAttributes: { sewType }, borderAttributes: border }: Shape): string {
  const isPlain = sewType === 'fill' || sewType === 'satin'
  return `${isPlain ? 'plain' : sewType} ${border?.enabled ? JSON.stringify(border) : ''}`
}
