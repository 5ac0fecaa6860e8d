import { isBastingBox } from '../document/edits/smart-trace'
import type { Shape } from '../document/shape'
import { boxesMeet, pointsBox } from '../geometry/box'
import { type FlatPoints, flatPointsBox } from '../geometry/flat-points'

/**
 * What came to lie on a machine file since it was opened, and is sewn first of that. The file comes right before it, and after all that
 * it covered when it was opened. A basting box holds the cloth for both.
 */
export function firstOnFile(
  shapes: readonly Shape[],
  { openedOver, stitches }: { openedOver: readonly string[]; stitches: FlatPoints },
): Shape | undefined {
  const box = flatPointsBox([stitches])
  const near = shapes.filter(({ points }) => box && boxesMeet(box, pointsBox(points) ?? box))
  const covered = near.findLastIndex(({ id, textGroupId = id }) => openedOver.includes(textGroupId))
  return near.slice(covered + 1).find((shape) => !isBastingBox(shape))
}
