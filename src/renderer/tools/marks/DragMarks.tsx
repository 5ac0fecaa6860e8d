import { useStore } from 'zustand'
import { boxCentre, boxHeight, boxWidth, pointsBox } from '../../../shared/geometry/box'
import { UNITS_PER_MM } from '../../../shared/geometry/units'
import { Painted } from '../../stage/pen/Painted'
import { useCanvasTheme } from '../../stage/theme'
import { formatSize } from '../../units/lengths'
import { useUnitSystem } from '../../units/unit-system'
import { getTool } from '..'
import { clickPreview } from '../click-object/click-preview'
import { measure } from '../measure/measuring'
import { ghost } from '../place-shape/dragging-out'
import { sketch } from '../sketch/drawing-stroke'
import { MEASURE } from './inks'

const DASH = [6, 4]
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
        const ink = { stroke: accent, width: 1.5, dash: DASH }
        for (const { points, isOpen } of outlines) {
          if (isOpen) pen.line(points, ink)
          else if (points.length >= 3) pen.rings([points], ink)
        }
        if (!isSized) return
        const size = formatSize(boxWidth(box) / UNITS_PER_MM, boxHeight(box) / UNITS_PER_MM, unit)
        pen.badge(size, pen.beside({ x: boxCentre(box).x, y: box.maxY }, 0, 8), 'under')
      }}
    />
  )
}

const CLICKED = '#facc15'

/** What a click would make an object of. Its pixels stay sharp. */
export function ClickPreviewMarks() {
  const { preview } = useStore(clickPreview)
  if (!preview) return null
  const { area, rings } = preview
  return (
    <Painted
      name="click-object-preview"
      paint={(pen) => {
        const { context } = pen
        context.imageSmoothingEnabled = false
        if (area) context.drawImage(area.picture, area.x, area.y, area.width, area.height)
        context.imageSmoothingEnabled = true
        for (const ring of rings) pen.rings([ring], { stroke: CLICKED, width: 2 })
      }}
    />
  )
}

export function SketchStroke() {
  const { stroke } = useStore(sketch)
  const { accent, halo } = useCanvasTheme()
  if (stroke.length < 2) return null
  return (
    <Painted
      name="sketch"
      halo={halo}
      paint={(pen) => {
        const ink = { stroke: accent, width: 1.5, dash: DASH }
        if (getTool() === 'freehandShape') pen.rings([stroke], ink)
        else pen.line(stroke, ink)
      }}
    />
  )
}

export function MeasureLine() {
  const { line } = useStore(measure)
  if (!line) return null
  const { from, to } = line
  return (
    <Painted
      name="measure"
      paint={(pen) => {
        pen.line([from, to], { stroke: MEASURE, width: 1.5, dash: [8, 4] })
        for (const end of [from, to]) pen.dot(end, 3, { fill: MEASURE })
      }}
    />
  )
}
