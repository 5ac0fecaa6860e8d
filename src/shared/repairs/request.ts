import type { HoopSize } from '../document/hoop-size'
import type { Shape } from '../document/shape'
import type { Point } from '../geometry/point'
import type { EngineRepairId } from './tool-ids'

/** What is sewn of one object. */
export interface MeasuredStitches {
  readonly body: readonly Point[]
  readonly border: readonly Point[]
  readonly borderBreaks?: readonly number[]
  /** How many needle points of the body are under-sew. */
  readonly underlayCount?: number
}

/** What a repair may look at besides the objects that it is to mend; each part comes only when it was worked out. */
export interface RepairContext {
  /** Every object of the design, in sewing order. */
  readonly shapes?: readonly Shape[]
  /** The hoop, where the design is sewn in one. */
  readonly hoop?: HoopSize
  /** Needle points by object. One without a count was not measured: that is not none. */
  readonly stitchCounts?: Readonly<Record<string, number>>
  readonly stitchRuns?: Readonly<Record<string, MeasuredStitches>>
}

export interface RepairRequest {
  readonly tool: EngineRepairId
  /** In sewing order. */
  readonly shapes: readonly Shape[]
  readonly context?: RepairContext
  readonly options?: { readonly growMm?: Readonly<Record<string, number>> }
}
