import type { autoTuneOperations } from '../../bridge/auto-tune'
import type { Handlers } from '../../bridge/operation'
import { onHeardChange, pushToWindow } from '../bridge'
import { sidecarErrorText } from '../engine'
import { mainT } from '../localisation'
import { log } from '../log'
import { busOf } from '../tabs/open-designs'
import { holdTabs } from '../tabs/tab-holds'
import { placeVersion } from './place-version'
import { runAutoTune } from './run-auto-tune'
import type { Version } from './version'

/** Of the run that is going. */
let halt: AbortController | null = null
/** The last run that came to its end, until the next one does. */
let last: { readonly imagePath: string; readonly versions: readonly Version[] } | null = null
let placed = 0

// A page that went away left nobody who could choose.
onHeardChange((name, heard) => {
  if (name === 'onAutoTuneProgress' && !heard) halt?.abort()
})

export const autoTuneHandlers: Handlers<typeof autoTuneOperations> = {
  async autoTuneStart(wish) {
    if (halt) return { ok: false, error: mainT('autoTune.alreadyRunning') }
    halt = new AbortController()
    const { signal } = halt
    const release = holdTabs('Auto-Tune')
    try {
      const target = busOf(wish.tabId).getState()
      const { versions, results } = await runAutoTune(wish, target, signal, (progress) =>
        pushToWindow('onAutoTuneProgress', progress),
      )
      last = { imagePath: wish.imagePath, versions }
      log.info(`[auto-tune] ${versions.length}/${wish.variants.length} variants for ${wish.imagePath}`)
      return { ok: true, results, cancelled: signal.aborted }
    } catch (error) {
      log.error('[auto-tune] Run failed:', error)
      return { ok: false, error: sidecarErrorText(error) }
    } finally {
      release()
      halt = null
    }
  },
  autoTuneCancel: () => halt?.abort(),
  async autoTunePlace(variantId, tabId) {
    const version = last?.versions.find(({ result }) => result.id === variantId)
    if (!last || !version) return { ok: false, error: mainT('autoTune.noLongerThere') }
    try {
      const shapeCount = await placeVersion(version, last.imagePath, busOf(tabId), `p${++placed}`)
      return { ok: true, shapeCount }
    } catch (error) {
      return { ok: false, error: sidecarErrorText(error) }
    }
  },
}
