/*
 * Checks that edges reaching a little beneath a neighbour are drawn back until no order is forced
 * between the stripes, while a mark on one of them still has to come later. The steps are applied
 * by hand, and the coverage constraints compared before and after.
 */
import { expect, it } from 'vitest'
import { sampleShape } from '../../document/design-fixtures'
import { boxRing } from '../../geometry/box'
import { coverageConstraints } from '../../sewing-order/coverage'
import { edgesDrawnBack } from './taking-turns'

const area = (id: string, color: string, minX: number, maxX: number, maxY = 400) =>
  sampleShape({ id, color, points: boxRing({ minX, minY: 0, maxX, maxY }) })

it('lets stripes that reach beneath one another be sewn in any order, and leaves what lies on them', () => {
  // Neighbours share strips 8 units wide (100 to 108, 200 to 208), which vanish when shrunk by 5
  // from each side. The 40 by 40 mark doesn't.
  const stripes = [
    area('red', '#d01020', 0, 108),
    area('white', '#ffffff', 100, 208),
    area('blue', '#1030a0', 200, 300),
  ]
  const mark = area('mark', '#1030a0', 20, 60, 40)
  const shapes = [...stripes, mark]
  expect(coverageConstraints(shapes)).toHaveLength(3)
  const drawnBack = new Map(
    edgesDrawnBack(shapes).flatMap(({ type, payload }) => {
      const { shapeId, points } = payload as { shapeId: string; points: typeof mark.points }
      return type === 'ReplaceShapeGeometry' ? [[shapeId, points]] : []
    }),
  )
  const after = shapes.map((shape) => ({ ...shape, points: drawnBack.get(shape.id) ?? shape.points }))
  expect(coverageConstraints(after)).toEqual([{ lower: 0, upper: 3 }])
})
