import { showsItsLie } from '../document/settings/sew-types'
import type { Shape } from '../document/shape'
import { boxIsUpright, pointsBox } from '../geometry/box'
import { autoSatinDirectionDeg } from './satin-direction'

type Area = Pick<Shape, 'points' | 'sewAttributes'>

/** The direction that an area sews in while it has none of its own: what a user starts from who sets one. */
export const autoDirectionDeg = (area: Area): number =>
  area.sewAttributes.sewType === 'satin'
    ? Math.round(autoSatinDirectionDeg(area.points)) % 180
    : autoRowDirectionDeg(area)

/** Rows run along the longer side, but across where one sees how they lie: so all parts of a drawing are alike. */
export function autoRowDirectionDeg({ points, sewAttributes }: Area): number {
  const box = showsItsLie(sewAttributes.sewType) ? null : pointsBox(points)
  return box && boxIsUpright(box) ? 90 : 0
}
