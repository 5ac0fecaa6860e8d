import { push, request } from './operation'

export const engineOperations = {
  /** How many stitch requests are worth running at once. */
  engineStitchSlots: request<() => number>(),
  /** Starts the engine again after a crash. */
  restartSidecar: request<() => void>(),
  onSidecarCrashed: push<() => void>(),
}
