import type { TabState } from './document'
import { notice, push, request } from './operation'

/** An open design, as its tab shows it. */
export interface DesignTabInfo {
  id: string
  title: string
  /** Null for a design that was never saved. */
  filePath: string | null
  /** What the file was called that the design was made from or exported as last, until it gets another name. */
  knownAs?: string
  /** What files made of the design are called unless the user says otherwise, without an extension. */
  exportStem: string
  /** It has unsaved changes. */
  dirty: boolean
}

/** All open designs in the order of their tabs. */
export interface TabList {
  tabs: DesignTabInfo[]
}

export interface TabsInFront extends TabList {
  activeId: string
}

/** The whole design that came to the front, as an update of nothing. */
export interface TabActivated extends TabsInFront {
  state: TabState
}

export type MergeTarget = 'active' | 'newTab'
export type MergeAnswer = { ok: true } | { ok: false; error: string }

/**
 * While a screen or a long job holds the designs, whatever would change which tabs there are, or which is in front, is
 * refused; the main process tells the user why.
 */
export const tabOperations = {
  getTabs: request<() => TabsInFront>(),
  /** Opens a blank design in front. */
  newTab: request<() => void>(),
  /** False when it was refused, or when the tab is gone. */
  activateTab: request<(id: string) => boolean>(),
  // Closing asks about unsaved changes, and answers whether everything was closed that should be.
  closeTab: request<(id: string) => boolean>(),
  closeOtherTabs: request<(id: string) => boolean>(),
  closeAllTabs: request<() => boolean>(),
  /** The copy stands in front; false when it was refused. */
  duplicateTab: request<(id: string) => boolean>(),
  /** Names the design; an empty name takes its file's name again. */
  renameTab: request<(id: string, name: string) => boolean>(),
  /** To a place among the tabs, from 0 on. */
  moveTab: request<(id: string, to: number) => boolean>(),
  /** Brings the objects of other open designs into the one in front, or into a copy of it. */
  mergeDesigns: request<(sourceIds: string[], into: MergeTarget) => MergeAnswer>(),
  /** What the window's screen that works on the design is called, or null when it is done. */
  setTabsHold: notice<(what: string | null) => void>(),

  onTabActivated: push<(activated: TabActivated) => void>(),
  onTabsChanged: push<(list: TabList) => void>(),
  onShowMergeDesigns: push<() => void>(),
  /** A merge, a template or a drawing brought objects into a design. */
  onShapesAdded: push<(shapeIds: string[], tabId: string) => void>(),
}
