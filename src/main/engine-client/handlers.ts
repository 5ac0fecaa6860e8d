import type { engineOperations } from '../../bridge/engine'
import type { Handlers } from '../../bridge/operation'
import { engineStitchSlots, startSidecar } from '.'

export const engineHandlers: Handlers<typeof engineOperations> = {
  engineStitchSlots,
  restartSidecar: startSidecar,
}
