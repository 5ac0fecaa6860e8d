import { nodesBox } from '../document/nodes-box'
import type { Shape } from '../document/shape'
import { type Box, boxHeight, boxUnion, boxWidth } from '../geometry/box'
import { UNITS_PER_MM } from '../geometry/units'
import type { DesignFigures } from '../machine-files/figures'

export const finishedBox = (shapes: readonly Shape[]): Box | null =>
  boxUnion(shapes.filter(({ closed }) => closed).map(nodesBox))

/**
 * The longer side of a design, which a size of an export set is for; null without extent. Borders reach beyond their outlines:
 * what is sewn counts, as soon as it is known.
 */
export function longerSideMm(shapes: readonly Shape[], figures: DesignFigures | null): number | null {
  const box = figures?.extents ?? finishedBox(shapes)
  return (box && Math.max(boxWidth(box), boxHeight(box)) / UNITS_PER_MM) || null
}
