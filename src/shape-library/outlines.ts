// The outlines of ready shapes that the application also cuts as holes.
import type { Point } from '../shared/geometry/point'
import { disc, heart, ngon, rect, rhomb, roundedRect, star } from './drawing'
import type { PlacedBox } from './model'

const LEAST_ROUNDING = 0.02
export const DEFAULT_ROUNDING = 0.32

/** The radius is a share of the shorter half side, so that the corners stay round in any box. */
export function roundedBox({ centre, halfWidth, halfHeight }: PlacedBox, share: number): Point[] {
  const radius = Math.min(halfWidth, halfHeight) * Math.min(1, Math.max(LEAST_ROUNDING, share))
  return [...roundedRect(halfWidth, halfHeight, radius, 5).at(centre.x, centre.y)]
}

export const OUTLINES = {
  circle: disc(1, 36).nodes,
  square: rect(1).nodes,
  roundedRect: roundedRect(1, 1, DEFAULT_ROUNDING, 5).nodes,
  triangle: ngon(3, 1).nodes,
  diamond: rhomb(1).nodes,
  star: star(5, 1, 0.45).nodes,
  heart: heart().nodes,
}
