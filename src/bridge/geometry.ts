import type { booleanShapes, mergeShapesOutline } from '../shared/outlines/areas/boolean-shapes'
import type { occlusionHoles } from '../shared/outlines/areas/occlusion'
import type { tracePerimeter } from '../shared/outlines/areas/perimeter'
import type { sliceShapes } from '../shared/outlines/slicing/slice-shapes'
import { request } from './operation'

/** Region geometry that would hold up the window: the main process has a thread for it. */
export const geometryOperations = {
  booleanShapes: request<typeof booleanShapes>(),
  mergeShapesOutline: request<typeof mergeShapesOutline>(),
  occlusionHoles: request<typeof occlusionHoles>(),
  sliceShapes: request<typeof sliceShapes>(),
  tracePerimeter: request<typeof tracePerimeter>(),
}
