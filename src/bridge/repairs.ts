import type { FlatPoints } from '../shared/geometry/flat-points'
import type { RepairAnswer } from '../shared/repairs/change'
import type { RepairRequest } from '../shared/repairs/request'
import { request } from './operation'

/** What is sewn of one object. */
export interface ShapeStitchRuns {
  readonly body: FlatPoints
  readonly border: FlatPoints
  /** Needle points before which the border is cut. */
  readonly borderBreaks?: readonly number[]
  /** How many needle points of the body are under-sew. */
  readonly underlayCount: number
}

/** What the main process measures of the objects before the engine is asked. */
export type RepairMeasure = 'stitches' | 'stitchCounts'

export interface EngineRepair extends Pick<RepairRequest, 'tool' | 'options'> {
  readonly shapeIds: readonly string[]
  readonly measure?: RepairMeasure
}

export const repairOperations = {
  /** Has the stitch engine work out a repair of some objects. The design stays as it is. */
  autoFix: request<(repair: EngineRepair, tabId: string) => RepairAnswer>(),
  /** What is sewn of objects, by their ids. One that can't be sewn is absent. */
  stitchRuns: request<(shapeIds: readonly string[], tabId: string) => Record<string, ShapeStitchRuns>>(),
}
