/*
 * Draws the outlines held in the `ghost` store while a shape is dragged out, with their joint size
 * on a badge below them. A move of the drag fills the store and its end empties it, so the ghost
 * comes and goes with the store alone.
 */
import { useStore } from 'zustand'
import { boxCentre, boxHeight, boxWidth, pointsBox } from '../../../shared/geometry/box'
import { UNITS_PER_MM } from '../../../shared/geometry/units'
import { Painted } from '../../stage/pen/Painted'
import { useCanvasTheme } from '../../stage/theme'
import { formatSize } from '../../units/lengths'
import { useUnitSystem } from '../../units/unit-system'
import { ghost } from './dragging-out'

/** Document units: a smaller shape is not worth a size. */
const SMALLEST_SIZED = 2

/** A shape in the size that it is being dragged out to. */
export function GhostOutlines() {
  const { outlines } = useStore(ghost)
  const { accent, halo } = useCanvasTheme()
  const unit = useUnitSystem()
  if (!outlines.length) return null
  const box = pointsBox(outlines.flatMap(({ points }) => points))
  const isSized = box && boxWidth(box) >= SMALLEST_SIZED && boxHeight(box) >= SMALLEST_SIZED
  return (
    <Painted
      name="ghost"
      halo={halo}
      paint={(pen) => {
        const ink = { stroke: accent, width: 1.5, dash: [6, 4] }
        // A closed outline of fewer than three points is passed over, though its points still
        // count in the box.
        for (const { points, isOpen } of outlines) {
          if (isOpen) pen.line(points, ink)
          else if (points.length >= 3) pen.rings([points], ink)
        }
        // Without a box `isSized` is falsy too, so the badge can rely on one.
        if (!isSized) return
        const size = formatSize(boxWidth(box) / UNITS_PER_MM, boxHeight(box) / UNITS_PER_MM, unit)
        pen.badge(size, pen.beside({ x: boxCentre(box).x, y: box.maxY }, 0, 8), 'under')
      }}
    />
  )
}
