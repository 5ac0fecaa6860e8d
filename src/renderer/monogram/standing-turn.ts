import type { Command } from '../../shared/document/commands'
import type { DesignDocument } from '../../shared/document/design-document'
import { isBlockType } from '../../shared/document/shape-types'
import type { Point } from '../../shared/geometry/point'
import { ringIsClockwise } from '../../shared/geometry/ring'
import { selectionRotationDeg } from '../tools/select/selection-angle'

/** How a placed monogram was turned in the design. */
export interface MonogramTurn {
  /** Clockwise, after it was mirrored. */
  readonly degrees: number
  /** Left for right. */
  readonly isMirrored: boolean
}

export const NOT_TURNED: MonogramTurn = { degrees: 0, isMirrored: false }

export function standingTurn(
  groupId: string,
  { shapes, textObjects }: Pick<DesignDocument, 'shapes' | 'textObjects'>,
): MonogramTurn {
  const standing = shapes.filter((shape) => shape.groupId === groupId)
  const words = new Set(standing.map(({ textGroupId }) => textGroupId))
  const areas = standing.filter(({ type, textGroupId }) => !textGroupId && isBlockType(type))
  return {
    degrees: selectionRotationDeg(standing, textObjects) ?? 0,
    // The areas of a new monogram run clockwise.
    isMirrored: areas.length
      ? !areas.some(({ points }) => ringIsClockwise(points))
      : textObjects.some(({ id, mirrored }) => mirrored && words.has(id)),
  }
}

/** Lay a new monogram down as the one before it lay. */
export function turnCommands(
  { degrees, isMirrored }: MonogramTurn,
  shapeIds: string[],
  { x: pivotX, y: pivotY }: Point,
): Command[] {
  const payload = { shapeIds, pivotX, pivotY }
  return [
    ...(isMirrored ? [{ type: 'FlipShapes', payload: { ...payload, axis: 'horizontal' } } as const] : []),
    ...(degrees ? [{ type: 'RotateShapes', payload: { ...payload, degrees } } as const] : []),
  ]
}
