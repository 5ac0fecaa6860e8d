// The menu of a design's tab.
import { ctrlKey, ctrlShiftKey } from '../../shared/ctrl-keys'
import { appBridge } from '../bridge'
import { everythingHandedIn } from '../document/edits-in-turn'
import { openDesigns } from '../document/open-designs'
import { t } from '../localisation'
import { openScreen } from '../open-screens'
import type { MenuEntry } from '../ui'

/**
 * Reads the store directly instead of through a hook, so the entries describe the tabs at the
 * moment of the call. The strip calls this on each render while its menu is open.
 */
export function tabMenuEntries(id: string, rename: () => void): MenuEntry[] {
  const { tabs, tabId } = openDesigns.getState()
  const isAlone = tabs.length < 2
  // The close shortcut is shown only on the menu of the tab in front.
  const isShown = id === tabId
  return [
    {
      label: t('app.preflightPanel.close'),
      keys: isShown ? ctrlKey('close') : null,
      onChoose: () => appBridge.closeTab(id),
    },
    { label: t('app.app.closeOthers'), disabled: isAlone, onChoose: () => appBridge.closeOtherTabs(id) },
    { label: t('app.app.closeAll'), keys: ctrlShiftKey('close'), onChoose: () => appBridge.closeAllTabs() },
    null,
    { label: t('app.app.rename'), onChoose: rename },
    { label: t('app.app.duplicateNewTab'), onChoose: () => duplicate(id) },
    { label: t('app.app.mergeDesignsIntoOne'), disabled: isAlone, onChoose: () => mergeInto(id) },
    null,
    { label: t('app.app.blankDesign'), keys: ctrlKey('new'), onChoose: () => appBridge.newTab() },
  ]
}

/** The copy has a word as it was typed last. */
async function duplicate(id: string) {
  // Must come before the copying, or edits still on their way would be absent from the duplicate.
  await everythingHandedIn(id)
  await appBridge.duplicateTab(id)
}

/** The dialog merges into the design in front. */
async function mergeInto(id: string) {
  // No request is made when the design is in front already. If activation is refused, the dialog
  // stays shut, as it would otherwise merge into a different design.
  const isInFront = id === openDesigns.getState().tabId || (await appBridge.activateTab(id))
  if (isInFront) openScreen('mergeDesigns')
}
