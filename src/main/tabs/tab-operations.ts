// What the user does with open designs: open, bring to the front, copy, name and move them.
import path from 'node:path'
import type { DesignDocument } from '../../shared/document/design-document'
import { cleanDesignName, DEFAULT_DOCUMENT_NAME, givenDesignName } from '../../shared/document/design-name'
import { nameText } from '../../shared/document/names'
import { log } from '../log'
import type { RecoveryFiles } from '../recovery/recovery-files'
import type { DesignTab, DesignTabInit } from './design-tab'
import type { FillTab } from './design-tabs'
import { designTabs } from './open-designs'
import { areTabsHeld, tabsFree } from './tab-holds'
import { announceActivated, announceTabs } from './tab-list'
import { disposeTab, wireTab } from './wire-tab'

/** Brings a design to the front; false when no open design has the id. Who does so for the user asks `tabsFree` first. */
export function activateTab(id: string): boolean {
  const tab = designTabs.get(id)
  if (!tab) return false
  designTabs.setActive(id)
  announceActivated()
  log.info(`[tabs] In front: ${tab.title} (${id})`)
  return true
}

/** Before a question about a design. While the designs are held, the one in front stays there. */
export const showAskedAbout = ({ id }: DesignTab) =>
  id === designTabs.activeId || areTabsHeld() || activateTab(id)

export interface NewTabOptions {
  /** An untouched empty design in front gives way to the new one; unless this is false. */
  reusePristine?: boolean
  /** The tab that the new one stands next to; otherwise it is the last. */
  after?: string
  /** When it fails, no tab is opened. */
  fill?: FillTab
  /** The recovery copy that the design was read from, and goes on with. */
  copy?: RecoveryFiles
}

/** Opens a design in a tab of its own, in front. */
export function openInNewTab(
  start: 'newDesign' | DesignTabInit,
  { reusePristine = true, after, fill, copy }: NewTabOptions = {},
): DesignTab {
  const front = designTabs.active
  const replaced = reusePristine && after === undefined && front.isPristine() ? front : undefined
  const init = start === 'newDesign' ? designTabs.newDesignInit(replaced) : start
  const tab = replaced ? designTabs.replace(replaced.id, init, fill) : designTabs.create(init, after, fill)
  if (replaced) disposeTab(replaced)
  wireTab(tab, copy)
  activateTab(tab.id)
  return tab
}

/** Nothing came of what the design was opened for: it goes again, and the one from before it is in front. */
export function closeUnusedTab(tab: DesignTab) {
  const before = tab.openedFrom && designTabs.get(tab.openedFrom)
  if (!before || !tab.isPristine()) return
  if (designTabs.active === tab) activateTab(before.id)
  removeTabs([tab])
}

/** Opens a copy next to the design; none while the designs are held. */
export function duplicateTab(id: string): DesignTab | undefined {
  const source = designTabs.get(id)
  if (!source || !tabsFree()) return undefined
  const { filePath, title, bus } = source
  const stem = filePath ? path.parse(filePath).name : title
  const isSaved = source.isPristine() || (filePath !== null && !bus.isDirty())
  const name = givenDesignName(bus.documentName())
  const design: DesignDocument = name
    ? { ...bus.getState(), name: cleanDesignName(nameText('copyOf', { name })) }
    : bus.getState()
  const copy = openInNewTab(
    { label: nameText('copyOf', { name: title }), saveStem: nameText('copyOf', { name: stem }) },
    {
      after: id,
      fill(tab) {
        tab.bus.loadDocument(design)
        if (isSaved) tab.bus.markSaved()
      },
    },
  )
  log.info(`[tabs] Duplicated ${title} as ${copy.title}`)
  return copy
}

/** Names a design, as one undo step. Without a name it is called by its file again. */
export function renameTab(id: string, typed: string): boolean {
  const tab = designTabs.get(id)
  if (!tab || !tabsFree()) return false
  const name = cleanDesignName(typed) || DEFAULT_DOCUMENT_NAME
  if (name === tab.bus.documentName()) return true
  const { knownAs } = tab
  // Before the window is told of the new name.
  tab.knownAs = null
  const result = tab.bus.dispatch({ type: 'SetDocumentName', payload: { name } })
  if (!result.ok) {
    tab.knownAs = knownAs
    log.error(`[tabs] Naming ${tab.title} refused: ${result.error}`)
    return false
  }
  log.info(`[tabs] Named ${id} ${givenDesignName(name) ?? "(no name — its file's name again)"}`)
  return true
}

/** The user has named an export, without an extension. A design without a name and a file goes on under it. */
export function noteExportName(tab: DesignTab, stem: string) {
  if (tab.knownAs === stem) return
  tab.knownAs = stem
  // After a crash the design is offered by the name that it has here.
  tab.autosaver?.noteChange()
  announceTabs()
}

export function moveTab(id: string, to: number): boolean {
  const hasMoved = designTabs.move(id, to)
  if (hasMoved) announceTabs()
  return hasMoved
}

/** The next design (1) or the previous one (-1) comes to the front. */
export function stepTab(step: 1 | -1) {
  if (tabsFree()) activateTab(designTabs.neighbour(designTabs.activeId, step).id)
}

/** Takes designs out without asking. A new empty one follows the last. */
export function removeTabs(tabs: readonly DesignTab[]) {
  const front = designTabs.activeId
  for (const tab of tabs) {
    if (designTabs.get(tab.id) !== tab) continue
    const { title } = tab
    const { next, created } = designTabs.remove(tab.id)
    disposeTab(tab)
    if (created) wireTab(next)
    log.info(`[tabs] Closed ${title} (${tab.id})`)
  }
  if (designTabs.activeId === front) announceTabs()
  else activateTab(designTabs.activeId)
}
