import type { Handlers } from '../../bridge/operation'
import type { SewPathAnswer, sewPathOperations } from '../../bridge/sew-path'
import { unlessStopped } from '../../shared/unless-stopped'
import type { CommandBus } from '../document/command-bus'
import { mainT } from '../localisation'
import { log } from '../log'
import { busOf } from '../tabs/open-designs'
import { orderAndFinish } from './order-and-finish'
import { runSewPathTool } from './run-tool'

/** The tool that works on each design. */
const running = new Map<CommandBus, AbortController>()

export const sewPathHandlers: Handlers<typeof sewPathOperations> = {
  async sewPath(tool, selection, tabId): Promise<SewPathAnswer> {
    const bus = busOf(tabId)
    const design = bus.getState()
    running.get(bus)?.abort()
    const stop = new AbortController()
    running.set(bus, stop)
    try {
      const groups = groupNames(design.shapes.map(({ groupId }) => groupId))
      const newGroupId = () => groups.next().value
      const run = runSewPathTool(tool, { design, selection, signal: stop.signal, newGroupId })
      const { payload, report } = await unlessStopped(stop.signal, run)
      if (!payload) return { ok: true, report }
      if (bus.getState().shapes !== design.shapes) return { ok: false, error: mainT('errors.designChanged') }
      const result = bus.dispatch({ type: 'ApplySewPath', payload })
      return result.ok ? { ok: true, report } : { ok: false, error: result.error }
    } catch (error) {
      if (stop.signal.aborted) return { ok: false, error: '', isStopped: true }
      log.error(`[sew-path] ${tool} failed:`, error)
      return { ok: false, error: (error as Error).message }
    } finally {
      if (running.get(bus) === stop) running.delete(bus)
    }
  },

  finishArtwork: (artwork, tabId) => orderAndFinish(busOf(tabId), artwork),

  stopSewPath: (tabId) => running.get(busOf(tabId))?.abort(),
}

/** Names that no group of the design has. */
function* groupNames(taken: readonly (string | undefined)[]): Generator<string, never> {
  for (let number = 1; ; number++) if (!taken.includes(`branch-${number}`)) yield `branch-${number}`
}
