import { setTimeout as wait } from 'node:timers/promises'
import type { DispatchAnswer, documentOperations } from '../../bridge/document'
import type { Handlers } from '../../bridge/operation'
import { COMMAND_REGISTRY, type Command } from '../../shared/document/commands'
import { refusalReason } from '../../shared/document/commands/issue-texts'
import type { CommandBus } from '../document/command-bus'
import { inTurn, turnsDone } from '../document/in-turn'
import { takeBackWord, wordsToCome } from '../lettering/words-to-come'
import { mainT } from '../localisation'
import { busOf, designTabs } from '../tabs/open-designs'
import { wholeTabState } from '../tabs/window-copy'
import { letteringAwareCommand } from './aware-command'
import { editsHandedIn } from './edits-in-hand'
import { settleSewing } from './late-sewing'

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

/** An engine that is at other work keeps nobody from undoing for longer. */
const LETTERS_WAIT_MS = 2000

/** A word that is being edited waits for its letters: what is undone is that edit, not what came before it. */
async function inHistory(
  tabId: string | null,
  step: (bus: CommandBus) => void,
  isBack = false,
): Promise<void> {
  const tab = tabOf(tabId)
  if (!tab) return
  const { bus } = tab
  // The order of new artwork is sought for minutes, and is no step.
  const edits = turnsDone(bus, 'commands', 'order')
  const words = wordsToCome(bus)
  return inTurn(bus, 'commands', async () => {
    await Promise.race([edits, wait(LETTERS_WAIT_MS)])
    if (isBack && takeBackWord(bus, words)) return
    if (!wordsToCome(bus).length) await edits
    step(bus)
  })
}

export const documentHandlers: Handlers<typeof documentOperations> = {
  async dispatch(command, tabId) {
    const tab = tabOf(tabId)
    if (!tab) return { ok: false, error: mainT('errors.designClosed') }
    return inTurn(tab.bus, 'commands', () => dispatchAware(tab.bus, command))
  },
  settleSewing: (found, others, tabId) => settleSewing(busOf(tabId), found, others),
  undo: (tabId) => inHistory(tabId, (bus) => bus.undo(), true),
  redo: (tabId) => inHistory(tabId, (bus) => bus.redo()),
  editsHandedIn,
  getState(tabId) {
    const tab = tabOf(tabId)
    if (!tab) throw new Error(mainT('errors.designClosed'))
    return wholeTabState(tab)
  },
}
