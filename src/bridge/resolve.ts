import type { FindingCode } from '../shared/preflight/checks'
import { push, request } from './operation'

/** What became of the findings of one kind, in sentences. */
export interface ResolveOutcome {
  readonly code: FindingCode
  readonly before: number
  readonly after: number
  readonly done: readonly string[]
  /** Why some are still there. */
  readonly left: readonly string[]
}

export type ResolveAnswer =
  | {
      readonly ok: true
      readonly outcomes: readonly ResolveOutcome[]
      /** None when the design stays as it is. */
      readonly changedIds: readonly string[]
      readonly isChanged: boolean
    }
  | { readonly ok: false; readonly error: string; readonly isStopped?: true }

export const resolveOperations = {
  /** Mends what the checks found, in one step that can be undone. Nothing is changed that would raise a new finding. */
  resolveFindings: request<(codes: readonly FindingCode[], tabId: string) => ResolveAnswer>(),
  stopResolve: request<(tabId: string) => void>(),
  /** The share of the work that is done, 0 to 1. */
  onResolveProgress: push<(tabId: string, share: number) => void>(),
}
