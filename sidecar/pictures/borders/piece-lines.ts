import type { Point } from '../../../src/shared/geometry/point'
import type { BorderPiece } from './border-pieces'
import { junctionPlaces } from './junctions'
import type { Parts } from './parts'
import { smoothLine } from './smooth-line'
import { withoutStairs } from './stairs'
import { strokeWidening, type Widening } from './stroke-widening'
import type { TraceLimits } from './trace-limits'

/**
 * The smooth line of every border piece, its points about a pixel apart. Pieces that meet share their end; one that is too short
 * to be drawn is only that point.
 */
export function pieceLines(
  pieces: readonly BorderPiece[],
  parts: Parts,
  limits: TraceLimits,
): (readonly Point[])[] {
  const { pixelSize, smoothing, nearestNodes, strokeFloor, cutOutFloor } = limits
  const junctions = junctionPlaces(pieces, parts.width + 1, nearestNodes)
  const widened: Widening = strokeFloor > 0 ? strokeWidening(parts, strokeFloor, cutOutFloor) : (line) => line
  return pieces.map(({ from, to, left, right, places }) => {
    if (from === null || to === null)
      return widened(smoothLine(withoutStairs(places, true, pixelSize), true, smoothing), true, left, right)
    const [start, end] = [junctions.get(from) as Point, junctions.get(to) as Point]
    if (start === end && places.length <= 2 * nearestNodes + 2) return [start]
    const between = withoutStairs(places, false, pixelSize).slice(1, -1)
    return widened(smoothLine([start, ...between, end], false, smoothing), false, left, right)
  })
}
