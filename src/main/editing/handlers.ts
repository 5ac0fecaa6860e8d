import type { DispatchAnswer, documentOperations } from '../../bridge/document'
import type { Handlers } from '../../bridge/operation'
import { COMMAND_REGISTRY, type Command } from '../../shared/document/commands'
import { refusalReason } from '../../shared/document/commands/issue-texts'
import type { CommandBus } from '../document/command-bus'
import { queued, workDone } from '../document/queued-work'
import { mainT } from '../localisation'
import { designTabs } from '../tabs/open-designs'
import { wholeTabState } from '../tabs/window-copy'
import { letteringAwareCommand } from './aware-command'
import { editsHandedIn } from './wanted-edits'

/** A request that names no design means the one in front; one that names a closed design goes to no other. */
const tabOf = (id: string | null | undefined) => (id == null ? designTabs.active : designTabs.get(id))

async function dispatchAware(bus: CommandBus, command: Command): Promise<DispatchAnswer> {
  const aware = await letteringAwareCommand(bus, command)
  if ('refused' in aware) return { ok: false, error: aware.refused }
  const result = bus.dispatch(aware.command)
  const note = aware.note ?? (result.ok && result.note)
  if (result.ok) return { ok: true, ...(note && { note }) }
  // The bus speaks of commands and payloads, the window to people.
  const reason = refusalReason(COMMAND_REGISTRY[command.type]?.payloadSchema, command.payload)
  return { ok: false, error: reason ?? result.error }
}

/** What is undone is what the user did last, be it a word that still gets its letters. */
async function inHistory(tabId: string | null, step: (bus: CommandBus) => void): Promise<void> {
  const tab = tabOf(tabId)
  if (!tab) return
  const { bus } = tab
  const edits = workDone(bus, 'commands', 'order')
  return queued(bus, 'commands', async () => {
    await edits
    step(bus)
  })
}

export const documentHandlers: Handlers<typeof documentOperations> = {
  async dispatch(command, tabId) {
    const tab = tabOf(tabId)
    if (!tab) return { ok: false, error: mainT('errors.designClosed') }
    return queued(tab.bus, 'commands', () => dispatchAware(tab.bus, command))
  },
  undo: (tabId) => inHistory(tabId, (bus) => bus.undo()),
  redo: (tabId) => inHistory(tabId, (bus) => bus.redo()),
  editsHandedIn,
  getState(tabId) {
    const tab = tabOf(tabId)
    if (!tab) throw new Error(mainT('errors.designClosed'))
    return wholeTabState(tab)
  },
}
