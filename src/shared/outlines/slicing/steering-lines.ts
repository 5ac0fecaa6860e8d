// Direction lines and angle guides of a cut block: its pieces are still sewn in their directions.
import type { SlicePiece } from '../../document/commands/geometry-payloads'
import type { Shape } from '../../document/shape'
import { type Point, pointBetween, pointDistance } from '../../geometry/point'
import { polylineAtPlace, polylineCrossings, polylineLength, polylineNearest } from '../../geometry/polyline'
import { ringContains } from '../../geometry/ring'

/** Less of a line inside a piece, in document units, only touches it. */
const CROSSES_BY = 1
/** How many guides a fill can follow. */
const MOST_GUIDES = 2

/** The lines that cross a piece, parted at the cut. A piece that none crosses keeps the nearest, and with it its angle. */
export function steeringOfPiece(
  shape: Pick<Shape, 'directionLines' | 'angleGuides'>,
  piece: readonly Point[],
  cut: readonly Point[],
): Pick<SlicePiece, 'directionLines' | 'angleGuides'> {
  const directions = linesOfPiece(
    (shape.directionLines ?? []).map(({ a, b }) => [a, b]),
    piece,
    cut,
  )
  const guides = linesOfPiece(shape.angleGuides ?? [], piece, cut).slice(0, MOST_GUIDES)
  return {
    ...(directions.length > 0 && { directionLines: directions.map(([a, b]) => ({ a, b })) }),
    ...(guides.length > 0 && { angleGuides: guides }),
  }
}

function linesOfPiece(
  lines: readonly (readonly Point[])[],
  piece: readonly Point[],
  cut: readonly Point[],
): Point[][] {
  const parts = lines.flatMap((line) => partedLine(line, cut))
  const crosses = (part: readonly Point[]) => lengthInside(part, piece) > CROSSES_BY
  // Those without length part the directions of two strokes.
  if (parts.some(crosses) || lines.length === 0)
    return parts.filter((part) => crosses(part) || polylineLength(part) === 0)
  const middle = (line: readonly Point[]) => pointBetween(line[0], line[line.length - 1], 0.5)
  const distance = (line: readonly Point[]) => polylineNearest(piece, middle(line), true)?.distance ?? 0
  const nearest = lines.reduce((best, line) => (distance(line) < distance(best) ? line : best))
  return [nearest.map(({ x, y }) => ({ x, y }))]
}

function partedLine(line: readonly Point[], cut: readonly Point[]): Point[][] {
  const places = polylineCrossings(line, cut).map(({ alongLine }) => alongLine)
  const ends = [0, ...places, line.length - 1]
  return ends
    .slice(1)
    .map((to, i) => [
      polylineAtPlace(line, ends[i]),
      ...line.slice(Math.floor(ends[i]) + 1, Math.ceil(to)),
      polylineAtPlace(line, to),
    ])
}

function lengthInside(line: readonly Point[], ring: readonly Point[]): number {
  const places = polylineCrossings(line, ring, true).map(({ alongLine }) => alongLine)
  const ends = [0, ...places, line.length - 1]
  return ends.slice(1).reduce((length, to, i) => {
    const inside = ringContains(ring, polylineAtPlace(line, (ends[i] + to) / 2))
    return inside ? length + pointDistance(polylineAtPlace(line, ends[i]), polylineAtPlace(line, to)) : length
  }, 0)
}
