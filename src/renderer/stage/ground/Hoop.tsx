import { type HoopSize, isRoundHoop } from '../../../shared/document/hoop-size'
import type { Point } from '../../../shared/geometry/point'
import { UNITS_PER_MM } from '../../../shared/geometry/units'
import { Painted } from '../pen/Painted'
import type { Pen } from '../pen/pen'

const KEPT = { line: '#3b82f6', tint: 'rgba(59,130,246,0.04)' }
const EXCEEDED = { line: '#f97316', tint: 'rgba(249,115,22,0.04)' }

const ORIGIN: Point = { x: 0, y: 0 }

const hoopName = ({ name, width, height }: HoopSize) => name || `${width} × ${height} mm`

interface HoopProps {
  hoop: HoopSize
  /** Its top left corner, where that isn't the document's own. */
  at?: Point
  /** The design reaches beyond it. */
  isExceeded: boolean
}

/** The field that can be sewn, its middle and its name. */
export const Hoop = ({ hoop, at = ORIGIN, isExceeded }: HoopProps) => (
  <Painted
    name="hoop"
    paint={(pen) => {
      pen.context.translate(at.x, at.y)
      paintHoop(pen, hoop, isExceeded ? EXCEEDED : KEPT)
    }}
  />
)

function paintHoop(pen: Pen, hoop: HoopSize, { line, tint }: typeof KEPT): void {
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

  context.globalAlpha = 0.75
  pen.text(hoopName(hoop), pen.beside({ x: middle.x, y: height }, 0, 14), { fill: line, size: 11 })
  context.globalAlpha = 1
}
