import { degrees } from '../../../src/shared/geometry/angle'
import { type Point, pointDistance } from '../../../src/shared/geometry/point'
import { vectorCross, vectorDot } from '../../../src/shared/geometry/vector'
import { lineFitter, linesCrossing } from './line-direction'

/** A true corner keeps this share of its turn when it is judged over half the length; a small arc doesn't. */
const KEPT_TURN = 0.6
const SHORTEST = 3
/** A corner lies no further from the line than this, in pixels: the line cuts it. */
const CUT = 3

export interface LineCorner {
  readonly index: number
  readonly place: Point
}

/** The corners of a line whose points lie a pixel apart: where it turns by `turn` degrees or more within `length` pixels. */
export function lineCorners(
  line: readonly Point[],
  closed: boolean,
  turn: number,
  length: number,
): LineCorner[] {
  const count = line.length
  const reach = Math.max(SHORTEST, Math.min(Math.round(length), Math.floor(count / (closed ? 4 : 2))))
  if (count < 2 * SHORTEST + 1) return []

  // a closed line goes on at both ends
  const margin = closed ? reach + 1 : 0
  const points = closed ? [...line.slice(-margin), ...line, ...line.slice(0, margin)] : line
  const stretch = lineFitter(points)
  const beside = (i: number, over: number) => {
    const before = Math.min(over, i)
    const after = Math.min(over, points.length - 1 - i)
    if (before < SHORTEST || after < SHORTEST) return null
    return { before: stretch(i - before, i - 1), after: stretch(i + 1, i + after) }
  }
  const turnAt = (i: number, over: number): number => {
    const lines = beside(i, over)
    if (!lines) return 0
    const { before, after } = lines
    return Math.abs(
      degrees(
        Math.atan2(
          vectorCross(before.direction, after.direction),
          vectorDot(before.direction, after.direction),
        ),
      ),
    )
  }

  const turns = Float64Array.from(points, (_, i) => turnAt(i, reach))
  const corners: LineCorner[] = []
  for (let i = 0; i < count; i++) {
    const at = i + margin
    const sharpest = turns[at]
    if (sharpest < turn) continue
    let isSharpest = true
    for (let off = 1; off <= reach && isSharpest; off++) {
      if ((turns[at - off] ?? 0) > sharpest || (turns[at + off] ?? 0) >= sharpest) isSharpest = false
    }
    if (!isSharpest || turnAt(at, Math.max(SHORTEST, (reach / 2) | 0)) < KEPT_TURN * sharpest) continue
    const lines = beside(at, reach)
    const crossing = lines && linesCrossing(lines.before, lines.after)
    const place = crossing && pointDistance(crossing, points[at]) <= CUT ? crossing : points[at]
    corners.push({ index: i, place })
  }
  return corners
}
