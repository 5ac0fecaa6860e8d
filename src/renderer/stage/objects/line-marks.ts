// What tells lines apart: a running line has a start and an end, a feed line a cross at every node.
import { nodesBox } from '../../../shared/document/nodes-box'
import type { Shape } from '../../../shared/document/shape'
import { boxHeight, boxWidth } from '../../../shared/geometry/box'
import { isCapturing } from '../pan-and-zoom/pictures'
import type { Pen } from '../pen/pen'

const START = 3
const END = 4
const CROSS = 4
/** On the strokes of small letters, the marks would be all that is seen. In pixels. */
const SHORTEST_MARKED = 64

/** They help whoever edits: pictures go without them. */
export function paintLineMarks(pen: Pen, shape: Shape, opacity: number): void {
  const { type, points, color } = shape
  if (isCapturing() || !hasRoom(pen, shape)) return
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

function hasRoom({ scale }: Pen, line: Shape): boolean {
  const box = nodesBox(line)
  return !!box && Math.max(boxWidth(box), boxHeight(box)) * scale >= SHORTEST_MARKED
}
