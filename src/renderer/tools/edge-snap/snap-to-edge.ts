import type { Point } from '../../../shared/geometry/point'
import type { PixelMap } from '../backdrop/picture-edges'

/** A weaker edge is none. */
const LEAST_EDGE = 0.3
/** How much of an edge's strength the distance takes away at the end of the reach. */
const DISTANCE_COST = 0.25

/** The strongest edge near a place of the picture, found more finely than to the pixel; null where there is none. */
export function nearestPictureEdge(
  { width, height, values }: PixelMap,
  { x, y }: Point,
  reach: number,
): Point | null {
  const centreX = Math.floor(x)
  const centreY = Math.floor(y)
  const span = Math.max(1, Math.ceil(reach))
  let best = 0
  let at: [number, number] | null = null
  for (let row = Math.max(0, centreY - span); row <= Math.min(height - 1, centreY + span); row++) {
    for (let column = Math.max(0, centreX - span); column <= Math.min(width - 1, centreX + span); column++) {
      const distance = Math.hypot(column - centreX, row - centreY)
      const edge = values[row * width + column]
      if (distance > reach || edge < LEAST_EDGE) continue
      const score = edge - (DISTANCE_COST * distance) / reach
      if (at && score <= best) continue
      best = score
      at = [column, row]
    }
  }
  if (!at) return null

  // between its neighbours the edge runs where their strengths balance
  let sum = 0
  let sumX = 0
  let sumY = 0
  for (let row = Math.max(0, at[1] - 1); row <= Math.min(height - 1, at[1] + 1); row++) {
    for (let column = Math.max(0, at[0] - 1); column <= Math.min(width - 1, at[0] + 1); column++) {
      const edge = values[row * width + column]
      if (edge < LEAST_EDGE) continue
      const weight = edge * edge
      sum += weight
      sumX += weight * (column + 0.5)
      sumY += weight * (row + 0.5)
    }
  }
  return { x: sumX / sum, y: sumY / sum }
}
