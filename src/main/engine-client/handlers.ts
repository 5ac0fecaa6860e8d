import type { engineOperations } from '../../bridge/engine'
import type { Handlers } from '../../bridge/operation'
import { sewAgain } from '../stitches/window-stitches'
import { startSidecar } from '.'

export const engineHandlers: Handlers<typeof engineOperations> = {
  restartSidecar() {
    startSidecar()
    sewAgain()
  },
}
