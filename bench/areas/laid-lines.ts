// Direction lines or angle guides as somebody lays them over an object: across its longer side, one behind the other, each
// turned against the one before.
import type { Shape } from '../../src/shared/document/shape'
import { angleVector } from '../../src/shared/geometry/angle'
import { boxCentre, boxHeight, boxWidth, pointsBox } from '../../src/shared/geometry/box'
import type { Point } from '../../src/shared/geometry/point'
import { vectorScaled, vectorSum } from '../../src/shared/geometry/vector'
import type { Chance } from './rough-outlines'

/** Degrees by which they lean to either side in turn, and by so many more by chance. */
const LEAN = 15
const MORE = 25

export function laidLines(
  shape: Shape,
  count: number,
  { areGuides = false, chance }: { areGuides?: boolean; chance?: Chance } = {},
): Shape {
  const box = pointsBox(shape.points)!
  const [width, height] = [boxWidth(box), boxHeight(box)]
  const isUpright = height > width
  const reach = 0.6 * Math.min(width, height) + 1
  const middle = boxCentre(box)
  const lines = Array.from({ length: count }, (_, i): [Point, Point] => {
    const aside = chance ? 0.8 * (chance() - 0.5) : 0
    const along = ((i + 0.5 + aside) / count - 0.5) * Math.max(width, height)
    const at = { x: middle.x + (isUpright ? 0 : along), y: middle.y + (isUpright ? along : 0) }
    const lean = (i % 2 ? -LEAN : LEAN) + (chance ? 2 * MORE * (chance() - 0.5) : 0)
    const way = angleVector((isUpright ? 0 : 90) + lean)
    return [vectorSum(at, vectorScaled(way, -reach)), vectorSum(at, vectorScaled(way, reach))]
  })
  return {
    ...shape,
    ...(areGuides ? { angleGuides: lines } : { directionLines: lines.map(([a, b]) => ({ a, b })) }),
  }
}
