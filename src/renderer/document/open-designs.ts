// The open designs as the main process tells of them: the list of tabs, and the design in front. The window never
// changes its copy; an edit leaves as a command (edits.ts) and comes back as an update. Every object that an update
// leaves alone keeps its record, so what is worked out of a record may be remembered by it.
import { useStore } from 'zustand'
import { createStore } from 'zustand/vanilla'
import type { TabState } from '../../bridge/document'
import type { DesignTabInfo } from '../../bridge/tabs'
import { type DesignDocument, emptyDocument } from '../../shared/document/design-document'
import { arrivedShapes, updatedDesign } from '../../shared/document/edits/design-update'
import { appBridge } from '../bridge'
import { noteShapeIds } from './shape-ids'

export interface OpenDesigns {
  /** In the order of the tab strip. */
  readonly tabs: readonly DesignTabInfo[]
  /** The tab in front; "" until the main process has told. */
  readonly tabId: string
  readonly design: DesignDocument
  /** The number of this state of the design. */
  readonly revision: number
}

export const openDesigns = createStore<OpenDesigns>(() => ({
  tabs: [],
  tabId: '',
  design: emptyDocument(),
  revision: 0,
}))

export const getDesign = (): DesignDocument => openDesigns.getState().design
/** An asynchronous step remembers the tab it began with, and compares it afterwards. */
export const shownTabId = (): string => openDesigns.getState().tabId

/** The design of a tab as it is now, whether it is in front or not. */
export async function readDesign(tabId: string): Promise<DesignDocument> {
  if (tabId === shownTabId()) return getDesign()
  return updatedDesign(null, (await appBridge.getState(tabId)).update)
}

/** `useDesign(({ hoopSize }) => hoopSize)`: draws again only when that part changed. */
export const useDesign = <T>(select: (design: DesignDocument) => T): T =>
  useStore(openDesigns, ({ design }) => select(design))
export const useShownTabId = (): string => useStore(openDesigns, ({ tabId }) => tabId)
export const useTabs = (): readonly DesignTabInfo[] => useStore(openDesigns, ({ tabs }) => tabs)

/** Tells of every other design that comes to the front, before the window is drawn with it. */
export const onTabSwitch = (listener: (tabId: string, previous: string) => void): (() => void) =>
  openDesigns.subscribe(({ tabId }, before) => {
    if (before.tabId && tabId !== before.tabId) listener(tabId, before.tabId)
  })

/** The last known state of each tab: a design that comes back unchanged comes back with the records it had. */
const known = new Map<string, { revision: number; design: DesignDocument }>()

function show(tabId: string, revision: number, design: DesignDocument, tabs = openDesigns.getState().tabs) {
  known.set(tabId, { revision, design })
  openDesigns.setState({ tabs, tabId, design, revision })
}

const closings = createStore(() => 0)

/** Another number whenever designs were closed: what was kept of them can go. */
export const useClosings = (): number => useStore(closings)

/** Shows a design that arrived whole, or by what has changed since it was shown last; false when that isn't known here. */
function showTab({ tabId, revision, update, since }: TabState, tabs?: readonly DesignTabInfo[]): boolean {
  const held = known.get(tabId)
  if (since !== undefined && held?.revision !== since) return false
  const before = since === undefined ? null : held!.design
  const design = held?.revision === revision ? held.design : updatedDesign(before, update)
  noteShapeIds(design.shapes)
  show(tabId, revision, design, tabs)
  return true
}

/** Listens to the main process while the editor is mounted; answers the function that ends it. */
export function followDesigns(): () => void {
  let ended = false
  /** The newest revision of each tab that was heard of, taken or not. */
  const heard = new Map<string, number>()

  /** Asks for the whole design: at the start, and after an update went missing. */
  const read = async (wanted = shownTabId()) => {
    const before = shownTabId()
    const [{ tabs, activeId }, state] = await Promise.all([
      appBridge.getTabs(),
      appBridge.getState(wanted || null),
    ])
    // What came to the front meanwhile was told of.
    if (ended || shownTabId() !== before || state.tabId !== (wanted || activeId)) return
    if (wanted !== before && wanted !== activeId) return
    showTab(state, tabs)
    if ((heard.get(state.tabId) ?? 0) > state.revision) await read()
  }
  const reread = (tabId?: string) =>
    read(tabId).catch((error) => console.error('[app] The design could not be read:', error))

  const stops = [
    appBridge.onStateUpdate(({ tabId, revision, update }) => {
      const shown = shownTabId()
      if (shown && tabId !== shown) return
      heard.set(tabId, revision)
      const held = known.get(tabId)
      if (!shown || !held || revision <= held.revision) return
      if (revision !== held.revision + 1) return void reread()
      noteShapeIds(arrivedShapes(update))
      show(tabId, revision, updatedDesign(held.design, update))
    }),
    appBridge.onTabActivated(({ tabs, state }) => {
      if (!showTab(state, tabs)) void reread(state.tabId)
    }),
    appBridge.onTabsChanged(({ tabs }) => openDesigns.setState({ tabs })),
    openDesigns.subscribe(({ tabs }, before) => {
      if (tabs === before.tabs) return
      const open = new Set(tabs.map(({ id }) => id))
      const gone = [...known.keys()].filter((id) => !open.has(id))
      for (const id of gone) known.delete(id)
      if (gone.length) closings.setState((count) => count + 1)
    }),
  ]
  void reread()

  return () => {
    ended = true
    for (const stop of stops) stop()
  }
}
