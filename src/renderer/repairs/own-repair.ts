import type { ShapeStitchRuns } from '../../bridge/repairs'
import type { CommandPayload } from '../../shared/document/commands'
import type { DesignDocument } from '../../shared/document/design-document'
import type { Shape } from '../../shared/document/shape'
import type { RepairAnswer } from '../../shared/repairs/change'

/** What a repair that the window works out may look at. */
export interface OwnRepairTask {
  /** In sewing order, never none. */
  readonly targets: readonly Shape[]
  readonly design: DesignDocument
  readonly tabId: string
  /** By object, when the tool asks for stitches; one that could not be measured is absent. */
  readonly runs: Readonly<Record<string, ShapeStitchRuns>>
}

export interface OwnRepairAnswer extends RepairAnswer {
  /** Steps after the changes that no change can tell of. */
  readonly steps?: CommandPayload<'CompositeEdit'>['commands']
  /** The objects that the steps change. */
  readonly touched?: readonly string[]
}

export type OwnRepair = (task: OwnRepairTask) => OwnRepairAnswer | Promise<OwnRepairAnswer>
