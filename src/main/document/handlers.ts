import type { documentOperations } from '../../bridge/document'
import type { Handlers } from '../../bridge/operation'
import { COMMAND_REGISTRY } from '../../shared/document/commands'
import { refusalReason } from '../../shared/document/commands/issue-texts'
import { mainT } from '../localisation'
import { designTabs } from '../tabs/open-designs'
import { wholeTabState } from '../tabs/window-copy'

/** A request that names no design means the one in front; one that names a closed design goes to no other. */
const tabOf = (id: string | null | undefined) => (id == null ? designTabs.active : designTabs.get(id))

export const documentHandlers: Handlers<typeof documentOperations> = {
  dispatch(command, tabId) {
    const tab = tabOf(tabId)
    if (!tab) return { ok: false, error: mainT('errors.designClosed') }
    const result = tab.bus.dispatch(command)
    if (result.ok) return { ok: true, ...(result.note && { note: result.note }) }
    // The bus speaks of commands and payloads, the window to people.
    const reason = refusalReason(COMMAND_REGISTRY[command.type]?.payloadSchema, command.payload)
    return { ok: false, error: reason ?? result.error }
  },
  undo: () => void designTabs.active.bus.undo(),
  redo: () => void designTabs.active.bus.redo(),
  getState(tabId) {
    const tab = tabOf(tabId)
    if (!tab) throw new Error(mainT('errors.designClosed'))
    return wholeTabState(tab)
  },
}
