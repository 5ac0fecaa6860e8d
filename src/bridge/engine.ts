import { push, request } from './operation'

export const engineOperations = {
  /** Starts the engine again after a crash. */
  restartSidecar: request<() => void>(),
  onSidecarCrashed: push<() => void>(),
}
