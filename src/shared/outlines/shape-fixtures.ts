import type { Shape } from '../document/shape'
import type { Point } from '../geometry/point'

/** Test shape: a finished straight block with the given fields. */
export const testShape = (points: readonly Point[], fields: Partial<Shape> = {}): Shape => ({
  id: 'shape-1',
  type: 'straightBlock',
  points,
  closed: true,
  color: '#336699',
  sewAttributes: {
    sewType: 'fill',
    density: 4.5,
    direction: null,
    pullCompensation: 0.2,
    underSew: true,
    underSewPattern: 'zigzag',
  },
  borderAttributes: null,
  provenance: 'user',
  ...fields,
})
