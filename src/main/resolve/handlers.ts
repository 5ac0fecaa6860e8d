/*
 * Runs and stops the Resolve of a design at the window's request. A run checks the design as it
 * stands, has the repairs drafted and tried, and sends the resulting command to the bus only if
 * the design is still the same. The controllers are kept by bus, which lets a new run or a stop
 * request abort the one under way.
 */
import type { Handlers } from '../../bridge/operation'
import type { resolveOperations } from '../../bridge/resolve'
import { pushToWindow } from '../bridge'
import type { CommandBus } from '../document/command-bus'
import { sidecarErrorText } from '../engine'
import { mainT } from '../localisation'
import { log } from '../log'
import { checkDesign } from '../preflight/check-design'
import { askRepair } from '../repairs/ask-repair'
import { busOf } from '../tabs/open-designs'
import { resolveFindings } from './resolve'

const text = (key: string, error: string) => mainT(`app.designInfoBar.${key}`, { error })

/** The Resolve that works on each design. */
const running = new Map<CommandBus, AbortController>()

export const resolveHandlers: Handlers<typeof resolveOperations> = {
  async resolveFindings(codes, tabId) {
    const bus = busOf(tabId)
    const design = bus.getState()
    // A new run replaces the former one, which must be aborted while its controller can still be
    // reached.
    running.get(bus)?.abort()
    const stop = new AbortController()
    running.set(bus, stop)
    try {
      const { command, changedIds, outcomes } = await resolveFindings({
        design,
        before: await checkDesign(design),
        codes,
        signal: stop.signal,
        check: (tried) => checkDesign(tried),
        repair: askRepair,
        onProgress: (share) => pushToWindow('onResolveProgress', tabId, share),
      })
      if (!command) return { ok: true, outcomes, changedIds: [], isChanged: false }
      // Compared by identity: the command was worked out for that very state and may not suit an
      // edited one.
      if (bus.getState() !== design)
        return { ok: false, error: mainT('app.designInfoBar.designChangedWhileResolveWas') }
      const result = bus.dispatch(command)
      return result.ok
        ? { ok: true, outcomes, changedIds, isChanged: true }
        : { ok: false, error: text('resolveCouldNotApplyChanges', result.error) }
    } catch (error) {
      // After a stop, whatever was thrown counts as the stop and is not logged.
      if (stop.signal.aborted) return { ok: false, error: '', isStopped: true }
      log.error('[resolve] The findings could not be resolved:', error)
      return { ok: false, error: text('resolveCouldNotCheckChanges', sidecarErrorText(error)) }
    } finally {
      // By now a newer run may have its controller here; deleting that would make it unstoppable.
      if (running.get(bus) === stop) running.delete(bus)
    }
  },

  stopResolve: (tabId) => running.get(busOf(tabId))?.abort(),
}
