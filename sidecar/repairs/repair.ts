import type { HoopSize } from '../../src/shared/document/hoop-size'
import type { Shape } from '../../src/shared/document/shape'
import type { MeasuredStitches } from '../../src/shared/repairs/request'
import type { Outcome } from './say'

/** What a repair works with: the objects to mend, and what is known of the design around them. */
export interface RepairTask {
  /** In sewing order. They are not chosen for the tool: it takes what it is for and leaves the rest. */
  readonly targets: readonly Shape[]
  /** Every object of the design, in sewing order. */
  readonly shapes: readonly Shape[]
  /** Absent where the design is sewn in several hoopings, or the caller doesn't tell. */
  readonly hoop?: HoopSize
  readonly stitchCounts: Readonly<Record<string, number>>
  /** An object that could not be measured is absent. */
  readonly stitchRuns: Readonly<Record<string, MeasuredStitches>>
  readonly growMm: Readonly<Record<string, number>>
}

/** Refuses in words when there is nothing to mend. */
export type Repair = (task: RepairTask) => Outcome
