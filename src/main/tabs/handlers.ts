import type { Handlers } from '../../bridge/operation'
import type { tabOperations } from '../../bridge/tabs'
import { doNew } from '../files/new-design'
import { closeAllTabs, closeOtherTabs, closeTabs } from './close-tabs'
import { mergeDesigns } from './merge-designs'
import { setScreenHold, tabsFree } from './tab-holds'
import { tabsInFront } from './tab-list'
import { activateTab, duplicateTab, moveTab, renameTab } from './tab-operations'

export const tabHandlers: Handlers<typeof tabOperations> = {
  getTabs: tabsInFront,
  newTab: doNew,
  activateTab: (id) => tabsFree() && activateTab(id),
  closeTab: (id) => closeTabs([id]),
  closeOtherTabs,
  closeAllTabs,
  duplicateTab: (id) => duplicateTab(id) !== undefined,
  renameTab,
  moveTab,
  mergeDesigns,
  setTabsHold: setScreenHold,
}
