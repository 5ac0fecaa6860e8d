import { type HoopSize, isRoundHoop } from '../../../shared/document/hoop-size'
import type { Point } from '../../../shared/geometry/point'
import { UNITS_PER_MM } from '../../../shared/geometry/units'
import { hexToLab } from '../../../shared/threads/colour'
import { formatHoop } from '../../units/lengths'
import { useUnitSystem } from '../../units/unit-system'
import { Painted } from '../pen/Painted'
import { Pen } from '../pen/pen'
import { useCanvasTheme } from '../theme'

const KEPT = {
  line: '#3b82f6',
  tint: 'rgba(59,130,246,0.04)',
  name: { onLight: '#1d5fd0', onDark: '#6ba6fb' },
}
const EXCEEDED = {
  line: '#f97316',
  tint: 'rgba(249,115,22,0.04)',
  name: { onLight: '#b4450b', onDark: '#fb923c' },
}
const DARK_GROUND = 50
/** In print the longer side has so many pixels to which its marks are drawn, however large the window is. */
const PRINTED_SIDE = 420

const ORIGIN: Point = { x: 0, y: 0 }

interface HoopProps {
  hoop: HoopSize
  /** Its top left corner, where that isn't the document's own. */
  at?: Point
  /** The design reaches beyond it. */
  isExceeded: boolean
  isPrinted: boolean
}

/** The field that can be sewn, its middle and its name. */
export function Hoop({ hoop, at = ORIGIN, isExceeded, isPrinted }: HoopProps) {
  const { background } = useCanvasTheme()
  const unit = useUnitSystem()
  return (
    <Painted
      name="hoop"
      paint={(pen) => {
        pen.context.translate(at.x, at.y)
        const printed = PRINTED_SIDE / (Math.max(hoop.width, hoop.height) * UNITS_PER_MM)
        const isDark = hexToLab(background).L < DARK_GROUND
        paintHoop(
          isPrinted ? new Pen(pen.context, printed) : pen,
          hoop,
          hoop.name || formatHoop(hoop, unit),
          isExceeded ? EXCEEDED : KEPT,
          isDark ? 'onDark' : 'onLight',
        )
      }}
    />
  )
}

function paintHoop(
  pen: Pen,
  hoop: HoopSize,
  label: string,
  { line, tint, name }: typeof KEPT,
  ground: keyof typeof KEPT.name,
): void {
  const { context } = pen
  const width = hoop.width * UNITS_PER_MM
  const height = hoop.height * UNITS_PER_MM
  const middle = { x: width / 2, y: height / 2 }

  const field = new Path2D()
  if (isRoundHoop(hoop)) field.ellipse(middle.x, middle.y, middle.x, middle.y, 0, 0, 2 * Math.PI)
  else field.rect(0, 0, width, height)
  context.fillStyle = tint
  context.fill(field)
  context.strokeStyle = line
  context.globalAlpha = 0.7
  context.lineWidth = pen.length(2)
  context.setLineDash([pen.length(12), pen.length(6)])
  context.stroke(field)
  context.setLineDash([])

  const mark = { stroke: line, opacity: 0.55 }
  pen.line([pen.beside(middle, -9, 0), pen.beside(middle, 9, 0)], mark)
  pen.line([pen.beside(middle, 0, -9), pen.beside(middle, 0, 9)], mark)
  pen.dot(middle, 3, mark)

  context.globalAlpha = 1
  pen.text(label, pen.beside({ x: middle.x, y: height }, 0, 14), { fill: name[ground], size: 11 })
}
