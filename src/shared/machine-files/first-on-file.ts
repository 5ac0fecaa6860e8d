import { isBastingBox } from '../document/edits/smart-trace'
import type { Shape } from '../document/shape'
import { type Box, boxesMeet, pointsBox } from '../geometry/box'

/**
 * What came to lie on a machine file since it was opened, and is sewn first of that. The file comes right before it, and after all that
 * it covered when it was opened. The box tells where it lies now: a larger hoop moves it. A basting box holds the cloth for both.
 */
export function firstOnFile(shapes: readonly Shape[], openedOver: readonly string[], box: Box | null) {
  const near = shapes.filter(({ points }) => box && boxesMeet(box, pointsBox(points) ?? box))
  const covered = near.findLastIndex(({ id, textGroupId = id }) => openedOver.includes(textGroupId))
  return near.slice(covered + 1).find((shape) => !isBastingBox(shape))
}
