// Changes to a word that come from the canvas and the ribbon: what is refused is told like any other refused edit.
import type { TextChanges } from '../../shared/lettering/text-request'
import { appBridge } from '../bridge'
import { t } from '../localisation'
import { editOutcome } from './edits'
import { inTurn } from './edits-in-turn'
import { shownTabId } from './open-designs'

/** `failure` is the text for a rebuild that went wrong; it is given the reason as `v`. */
export function rebuildWord(
  textId: string,
  changes: TextChanges,
  failure = 'app.textTab.letteringCouldNotRebuiltV',
): Promise<void> {
  const tabId = shownTabId()
  return inTurn(async () => {
    const answer = await appBridge
      .editText(textId, changes, tabId)
      .catch((error: Error) => ({ ok: false, error: t(failure, { v: error.message }) }) as const)
    editOutcome.setState({ error: answer.ok ? null : answer.error })
  })
}
