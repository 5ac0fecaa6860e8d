// Outlines and lines that are gathered click by click.
import type { Point } from '../../../shared/geometry/point'
import type { Pen } from '../../stage/pen/pen'
import type { DraftScene } from './DraftMarks'

type Points = readonly Point[]
type PaintPoints = (pen: Pen, draft: { readonly points: Points }, scene: DraftScene) => void

function paintPoints(pen: Pen, points: Points, line: Points, stroke: string, dash: readonly number[]): void {
  pen.line(line, { stroke, width: 2, dash })
  for (const point of points) pen.dot(point, 3, { fill: stroke })
}

/** An outline, shown closed from the first point on. */
export const paintRing =
  (stroke: string, dash: readonly number[]): PaintPoints =>
  (pen, { points }, { cursor }) => {
    const ring = points.length ? [...points, ...(cursor ? [cursor] : []), points[0]] : []
    paintPoints(pen, points, ring, stroke, dash)
  }

export const paintLine =
  (stroke: string, dash: readonly number[]): PaintPoints =>
  (pen, { points }, { cursor }) =>
    paintPoints(pen, points, points.length && cursor ? [...points, cursor] : points, stroke, dash)
