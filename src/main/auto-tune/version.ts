import type { AutoTuneResult } from '../../bridge/auto-tune'
import type { Command } from '../../shared/document/commands'

/** A version that was made, with the commands that make it again in any design. */
export interface Version {
  readonly result: Extract<AutoTuneResult, { ok: true }>
  readonly commands: readonly Command[]
  /** How much it looks like the picture, 0 to 1. */
  readonly likeness: number
}
