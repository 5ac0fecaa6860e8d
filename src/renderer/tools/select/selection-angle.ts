import { normalDeg } from '../../../shared/document/settings/angles'
import type { Shape } from '../../../shared/document/shape'
import type { TextObject } from '../../../shared/document/text-object'

/** Angles this near to one another are the same. */
const SAME_WITHIN_DEG = 0.05

/** The angle that all the objects have; a letter has that of its word. Null when they differ. */
export function selectionRotationDeg(
  shapes: readonly Pick<Shape, 'textGroupId' | 'rotationDeg'>[],
  textObjects: readonly TextObject[],
): number | null {
  const angles = shapes.map(({ textGroupId, rotationDeg }) => {
    const word = textGroupId && textObjects.find(({ id }) => id === textGroupId)
    return normalDeg((word ? word.rotateDeg : rotationDeg) ?? 0)
  })
  const [first = 0] = angles
  const isShared = angles.every((angle) => Math.abs(normalDeg(angle - first)) <= SAME_WITHIN_DEG)
  return isShared ? Math.round(first * 1e4) / 1e4 : null
}
