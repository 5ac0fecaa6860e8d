// Colours that are sewn as lines. The application sews such a line from node to node, without a curve.
import { type Box, pointsBox } from '../../../../src/shared/geometry/box'
import type { Point } from '../../../../src/shared/geometry/point'
import { pointMiddle } from '../../../../src/shared/geometry/point'
import { polylineLength } from '../../../../src/shared/geometry/polyline'
import { ringSimplified } from '../../../../src/shared/geometry/polyline-simplified'
import { ringArea, ringLength, ringSignedArea } from '../../../../src/shared/geometry/ring'
import type { TracedRegion } from '../../../../src/shared/tracing/traced/traced-picture'
import type { FoundParts, Parts } from '../parts/parts'
import type { Thread } from '../parts/pixel-threads'
import type { Walk } from '../pieces/border-pieces'
import type { TraceLimits } from '../pieces/trace-limits'
import { centreLine } from './centre-line'

/** A stroke is this much longer than wide. */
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
    const points = centreLine(parts, part, pointsBox(borders.flat()) as Box, width, lineTolerance)
    if (polylineLength(points) > STROKE_LENGTH * width)
      return [{ points: threeOrMore(points), role: 'outline', hex, area }]
  }
  return borders.flatMap((ring) => {
    const points = ringSimplified(ring, lineTolerance)
    return points.length < 3 ? [] : [{ points, role: 'outline' as const, hex, area: ringArea(ring) }]
  })
}

/** How far the lines of small letters may stray: every curve counts there. */
const FINE_TOLERANCE_MM = 0.05

/** In widths of the stroke. The bar of a small t stands out farther than its corners. */
const SPUR = 0.85
/** There and back on less the thread makes no stitch. */
const SHORTEST_END_MM = 0.58

/** What is walked there and back on shorter lines holds no stitch. */
const SHORTEST_WALK_MM = 2.5

/** Small letters, each as one line along the middle of its strokes, by their parts. */
export function fineLines(
  parts: FoundParts,
  letters: ReadonlySet<number>,
  edges: ArrayLike<number>,
  perMm: number,
  threads: readonly Thread[],
): ReadonlyMap<number, TracedRegion> {
  const boxes = new Map(
    [...letters].map((part) => [part, { minX: Infinity, minY: Infinity, maxX: 0, maxY: 0 }]),
  )
  for (let pixel = 0; letters.size && pixel < parts.pixels.length; pixel++) {
    const box = boxes.get(parts.pixels[pixel])
    if (!box) continue
    const x = pixel % parts.width
    const y = (pixel - x) / parts.width
    box.minX = Math.min(box.minX, x)
    box.maxX = Math.max(box.maxX, x + 1)
    box.minY = Math.min(box.minY, y)
    box.maxY = Math.max(box.maxY, y + 1)
  }
  const lines = new Map<number, TracedRegion>()
  for (const [part, box] of boxes) {
    const points = letterLine(parts, part, box, edges[part], perMm)
    if (points.length < 2 || ringLength(points) < SHORTEST_WALK_MM * perMm) continue
    const { hex } = threads[parts.threads[part] - 1]
    lines.set(part, { points: threeOrMore(points), role: 'outline', hex, area: parts.areas[part] })
  }
  return lines
}

/** The middle of the strokes of a small letter, whose border has so many `edges`, there and back. */
export function letterLine(parts: FoundParts, part: number, box: Box, edges: number, perMm: number): Point[] {
  const spur = Math.min(perMm / 2, (SPUR * 2 * parts.areas[part]) / edges)
  return centreLine(parts, part, box, spur, FINE_TOLERANCE_MM * perMm, SHORTEST_END_MM * perMm)
}

const walkedLine = (walks: readonly Walk[], lines: readonly (readonly Point[])[]): Point[] =>
  walks.flatMap(({ piece, backward }) => {
    const line = backward ? lines[piece].toReversed() : lines[piece]
    return walks.length > 1 ? line.slice(0, -1) : line
  })

/** A straight line there and back has only its two ends. */
export const threeOrMore = (points: readonly Point[]): readonly Point[] =>
  points.length === 2 ? [points[0], pointMiddle(points[0], points[1]), points[1]] : points
