import type { Point } from '../../../../src/shared/geometry/point'
import { smoothLine } from '../../../../src/shared/tracing/lines/smooth-line'
import type { Parts } from '../parts/parts'
import type { BorderPiece } from './border-pieces'
import { junctionPlaces } from './junctions'
import { withoutStairs } from './stairs'
import { strokeWidening } from './stroke-widening'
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
  const { pixelSize, smoothing, nearestNodes, strokeFloor } = limits
  const junctions = junctionPlaces(pieces, parts.width + 1, nearestNodes)
  const drawn = pieces.map(({ from, to, places }) => {
    if (from === null || to === null)
      return smoothLine(withoutStairs(places, true, pixelSize), true, smoothing)
    const [start, end] = [junctions.get(from) as Point, junctions.get(to) as Point]
    if (start === end && places.length <= 2 * nearestNodes + 2) return [start]
    const between = withoutStairs(places, false, pixelSize).slice(1, -1)
    return smoothLine([start, ...between, end], false, smoothing)
  })
  if (strokeFloor <= 0) return drawn
  const widening = strokeWidening(parts, limits)
  return pieces.map(({ from, left, right }, i) =>
    drawn[i].length > 1 ? widening(drawn[i], from === null, left, right) : drawn[i],
  )
}
