// Outlines and lines that are gathered click by click.
import type { Point } from '../../../shared/geometry/point'
import type { Pen } from '../../stage/pen/pen'
import type { DraftScene } from './draft-scene'
import { APPLIQUE, GUIDE, HOLE } from './inks'

type Points = readonly Point[]

function paintPoints(pen: Pen, points: Points, line: Points, stroke: string, dash: readonly number[]): void {
  pen.line(line, { stroke, width: 2, dash })
  for (const point of points) pen.dot(point, 3, { fill: stroke })
}

/** Shown closed from the first point on. */
const closedLine = (points: Points, cursor: Point | null): Points =>
  points.length ? [...points, ...(cursor ? [cursor] : []), points[0]] : []

type PaintPoints = (pen: Pen, draft: { readonly points: Points }, scene: DraftScene) => void

export const paintHole: PaintPoints = (pen, { points }, { cursor }) =>
  paintPoints(pen, points, closedLine(points, cursor), HOLE, [6, 4])

export const paintBoundary: PaintPoints = (pen, { points }, { cursor }) =>
  paintPoints(pen, points, closedLine(points, cursor), APPLIQUE, [8, 4])

export const paintGuide: PaintPoints = (pen, { points }, { cursor }) =>
  paintPoints(pen, points, points.length && cursor ? [...points, cursor] : points, GUIDE, [6, 4])
