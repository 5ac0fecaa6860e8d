import { push, request } from './operation'

export const engineOperations = {
  /** Starts the engine again after a crash. */
  restartSidecar: request<() => void>(),
  onSidecarCrashed: push<() => void>(),
  /** By the user, or by work that needs it. */
  onSidecarRestarted: push<() => void>(),
}
