// The lines that the stitches of an object run along, from A to B.
import type { DirectionLine } from '../../../shared/document/shape'
import type { Point } from '../../../shared/geometry/point'
import { vectorBetween, vectorUnit } from '../../../shared/geometry/vector'
import { isParting } from '../../../shared/sewing/direction-lines'
import type { Pen } from '../../stage/pen/pen'
import { DraftMarks, type DraftScene } from '../../tool-kit/marks/DraftMarks'
import { DIRECTION, PICKED_DIRECTION, WHITE } from '../../tool-kit/marks/inks'
import type { DirectionDraft } from './laying-lines'

const LABEL_AWAY_PX = 14
const END_RADIUS_PX = 5

function paintDirectionLines(
  pen: Pen,
  { shapeId, lineStart, selectedLine }: DirectionDraft,
  { cursor, shapes }: DraftScene,
): void {
  // While no object is chosen, shapeId is null, no shape matches and the list is empty.
  const lines = shapes.find(({ id }) => id === shapeId)?.directionLines ?? []
  lines.forEach((line, i) => {
    if (!isParting(line)) paintDirectionLine(pen, line, i === selectedLine ? PICKED_DIRECTION : DIRECTION)
  })
  if (!lineStart) return
  // The arrow to the cursor previews the line that the next click would add. Without a cursor, the
  // start still gets its dot.
  if (cursor) pen.arrow(lineStart, cursor, { stroke: DIRECTION, width: 1.5, dash: [6, 4], opacity: 0.75 })
  pen.dot(lineStart, END_RADIUS_PX, { fill: DIRECTION })
}

function paintDirectionLine(pen: Pen, { a, b }: DirectionLine, stroke: string): void {
  const along = vectorUnit(vectorBetween(a, b))
  // The tip stops short of B by the radius of the dot painted there afterwards, which would
  // otherwise cover the arrowhead.
  pen.arrow(a, pen.beside(b, -along.x * END_RADIUS_PX, -along.y * END_RADIUS_PX), { stroke, width: 2 })
  // Labels stand beyond the ends, in line with the arrow: on a line that runs to the right, A is
  // 14 pixels left of its start and B 14 pixels right of its end.
  const label = (text: string, end: Point, way: 1 | -1) => {
    const at = pen.beside(end, along.x * way * LABEL_AWAY_PX, along.y * way * LABEL_AWAY_PX)
    pen.text(text, at, { fill: DIRECTION, size: 11, bold: true })
  }
  label('A', a, -1)
  label('B', b, 1)
  // A is filled and B is white, so the direction can be told from the dots too.
  pen.dot(a, END_RADIUS_PX, { fill: stroke, stroke, width: 1.5 })
  pen.dot(b, END_RADIUS_PX, { fill: WHITE, stroke, width: 1.5 })
}

export const DirectionMarks = () => (
  <DraftMarks<DirectionDraft> kind="stitchDirection" paint={paintDirectionLines} />
)
