import { sampleShape } from '../document/design-fixtures'
import type { Shape } from '../document/shape'
import type { Point } from '../geometry/point'

/** Test shape: a finished straight block with the given fields, without a border unless they name one. */
export const testShape = (points: readonly Point[], fields: Partial<Shape> = {}): Shape =>
  sampleShape({ points, borderAttributes: null, ...fields })
