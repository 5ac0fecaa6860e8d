import { push, request } from './operation'

export const engineOperations = {
  /** Starts the engine anew: after a crash, or in place of one that keeps the user waiting. */
  restartSidecar: request<() => void>(),
  onSidecarCrashed: push<() => void>(),
  /** By the user, or by work that needs it. */
  onSidecarRestarted: push<() => void>(),
}
