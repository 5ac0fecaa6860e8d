import type { geometryOperations } from '../../bridge/geometry'
import type { Handlers } from '../../bridge/operation'
import { compute } from '.'

export const geometryHandlers: Handlers<typeof geometryOperations> = {
  booleanShapes: (...values) => compute('booleanShapes', ...values),
  mergeShapesOutline: (...values) => compute('mergeShapesOutline', ...values),
  occlusionHoles: (...values) => compute('occlusionHoles', ...values),
  sliceShapes: (...values) => compute('sliceShapes', ...values),
  tracePerimeter: (...values) => compute('tracePerimeter', ...values),
}
