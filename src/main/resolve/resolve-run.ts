import type { Shape } from '../../shared/document/shape'
import type { FindingCode } from '../../shared/preflight/checks'
import type { PreflightFinding } from '../../shared/preflight/findings'
import type { RepairAnswer } from '../../shared/repairs/change'
import type { RepairRequest } from '../../shared/repairs/request'
import type { ResolveDraft } from './draft'

/** What a repair of one kind of finding works with. */
export interface ResolveRun<Code extends FindingCode = FindingCode> {
  readonly code: Code
  readonly findings: readonly PreflightFinding[]
  readonly draft: ResolveDraft
  /** The objects that the findings name, as they are by now, without those that must stay as they are. */
  readonly targets: readonly Shape[]
  readonly signal: AbortSignal
  /** Asks the engine; a refusal changes nothing. */
  repair(request: RepairRequest): Promise<RepairAnswer>
}

export type ResolveStep = (run: ResolveRun) => void | Promise<void>
