// What tells lines apart: a running line has a start and an end, a feed line a cross at every node.
import type { Shape } from '../../../shared/document/shape'
import type { Pen } from '../pen/pen'

const START = 3
const END = 4
const CROSS = 4

export function paintLineMarks(pen: Pen, { type, points, color }: Shape, opacity: number): void {
  if (type === 'feedPattern') {
    const ink = { stroke: color, width: 1.5, opacity }
    for (const node of points) {
      pen.line([pen.beside(node, -CROSS, 0), pen.beside(node, CROSS, 0)], ink)
      pen.line([pen.beside(node, 0, -CROSS), pen.beside(node, 0, CROSS)], ink)
    }
  } else if (type === 'runningPattern' && points.length) {
    const ink = { fill: color, opacity }
    pen.dot(points[0], START, ink)
    const end = points[points.length - 1]
    const half = END * 0.87
    const corners = [
      pen.beside(end, END, 0),
      pen.beside(end, -END / 2, half),
      pen.beside(end, -END / 2, -half),
    ]
    if (points.length > 1) pen.rings([corners], ink)
  }
}
