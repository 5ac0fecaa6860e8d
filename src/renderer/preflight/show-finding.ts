import { shapesNamed } from '../../shared/document/named-shapes'
import { boxContainsBox, boxExpanded } from '../../shared/geometry/box'
import { UNITS_PER_MM } from '../../shared/geometry/units'
import type { FindingGroup } from '../../shared/preflight/findings'
import { highlightObjects } from '../canvas/selection/highlight'
import { getDesign } from '../document/open-designs'
import { selectObjects } from '../editing/select'
import { shapesBox } from '../stage/objects/boxes'
import { canvasInsets, canvasView } from '../view/canvas-view'

/** What is shown round a place. */
const AROUND = 12 * UNITS_PER_MM
const GAP_PX = 24

/**
 * Selects the objects that a finding is about and brings the place where it is worst into view, beside the panel that covers
 * the right of the canvas. A view that shows the objects already stays.
 */
export function showFinding({ shapeIds, first: { place } }: FindingGroup, coveredPx: number): void {
  selectObjects(shapeIds)
  highlightObjects(shapeIds)
  const box = place
    ? { minX: place.x, minY: place.y, maxX: place.x, maxY: place.y }
    : shapesBox(shapesNamed(getDesign().shapes, shapeIds))
  if (!box) return
  const { visible, transform } = canvasView
  const free = { ...visible, maxX: visible.maxX - coveredPx / transform.scale }
  if (!place && boxContainsBox(free, box)) return
  const { top, right, bottom, left } = canvasInsets.getState()
  canvasView.fit(boxExpanded(box, AROUND), {
    top: top + GAP_PX,
    right: Math.max(right, coveredPx) + GAP_PX,
    bottom: bottom + GAP_PX,
    left: left + GAP_PX,
  })
}
