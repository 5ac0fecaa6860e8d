// Colours that are sewn as lines. The application sews such a line from node to node, without a curve.
import { type Box, pointsBox } from '../../../../src/shared/geometry/box'
import { type Point, pointMiddle } from '../../../../src/shared/geometry/point'
import { polylineLength } from '../../../../src/shared/geometry/polyline'
import { ringSimplified } from '../../../../src/shared/geometry/polyline-simplified'
import { ringArea, ringLength, ringSignedArea } from '../../../../src/shared/geometry/ring'
import { centreLine } from '../../../../src/shared/tracing/lines/centre-line'
import type { TracedRegion } from '../../../../src/shared/tracing/traced/traced-picture'
import type { Parts } from '../parts/parts'
import type { Walk } from '../pieces/border-pieces'
import type { TraceLimits } from '../pieces/trace-limits'
import { partMask } from './part-mask'

/** In widths. What is shorter is a dot: a line round its edge shows it better than one along its middle. */
const STROKE_LENGTH = 3

export function partLines(
  parts: Parts,
  part: number,
  rings: readonly (readonly Walk[])[],
  lines: readonly (readonly Point[])[],
  { lineTolerance, widestLine }: TraceLimits,
  hex: string,
): TracedRegion[] {
  const borders = rings.map((walks) => walkedLine(walks, lines)).filter((ring) => ring.length > 2)
  const area = Math.abs(borders.reduce((sum, ring) => sum + ringSignedArea(ring), 0))
  const width = (2 * area) / borders.reduce((sum, ring) => sum + ringLength(ring), 0)
  if (width <= widestLine) {
    const box = pointsBox(borders.flat()) as Box
    const points = centreLine(partMask(parts, part, box), { spur: width, tolerance: lineTolerance })
    if (polylineLength(points) > STROKE_LENGTH * width)
      return [{ points: threeOrMore(points), role: 'outline', hex, area }]
  }
  return borders.flatMap((ring) => {
    const points = ringSimplified(ring, lineTolerance)
    return points.length < 3 ? [] : [{ points, role: 'outline' as const, hex, area: ringArea(ring) }]
  })
}

const walkedLine = (walks: readonly Walk[], lines: readonly (readonly Point[])[]): Point[] =>
  walks.flatMap(({ piece, backward }) => {
    const line = backward ? lines[piece].toReversed() : lines[piece]
    return walks.length > 1 ? line.slice(0, -1) : line
  })

/** A straight line there and back has only its two ends. */
export const threeOrMore = (points: readonly Point[]): readonly Point[] =>
  points.length === 2 ? [points[0], pointMiddle(points[0], points[1]), points[1]] : points
