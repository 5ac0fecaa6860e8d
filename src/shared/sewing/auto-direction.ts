import type { Shape } from '../document/shape'
import { boxIsUpright, pointsBox } from '../geometry/box'
import { autoSatinDirectionDeg } from './satin-direction'

/** The direction that an area sews in while it has none of its own: what a user starts from who sets one. */
export function autoDirectionDeg({ points, sewAttributes }: Pick<Shape, 'points' | 'sewAttributes'>): number {
  if (sewAttributes.sewType === 'satin') return Math.round(autoSatinDirectionDeg(points)) % 180
  const box = pointsBox(points)
  return box && boxIsUpright(box) ? 90 : 0
}
