import type { EngineFailure } from '../../shared/engine/messages'

/** An error that the engine answered. Its message is for the log; `sidecarErrorText` words it for the user. */
export class EngineAnswerError extends Error {
  constructor(readonly failure: EngineFailure | null) {
    super(`RPC error ${failure?.code}: ${failure?.message}`)
  }
}
