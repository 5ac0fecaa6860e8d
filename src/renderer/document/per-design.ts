import { useSyncExternalStore } from 'react'
import { createStore } from 'zustand/vanilla'
import type { DesignDocument } from '../../shared/document/design-document'
import { openDesigns, shownTabId } from './open-designs'

export interface PerDesign<T> {
  get(tabId?: string): T
  set(value: T, tabId?: string): void
  /** Calls back whenever the design in front has another value, be it through a switch to another design. */
  subscribe(listener: (value: T) => void): () => void
}

/**
 * A value that each open design has for itself, such as what is selected in it: it comes back with the design's tab
 * and goes when the tab closes. Without a tab id, the design in front is meant.
 *
 * `adapt` makes the value suit a design that has changed; `before` is the design as it was seen last, and null when it
 * never was. It answers the same value when nothing is to change.
 */
export function perDesign<T>(
  initial: T,
  adapt?: (value: T, design: DesignDocument, before: DesignDocument | null) => T,
): PerDesign<T> {
  const values = createStore<ReadonlyMap<string, T>>(() => new Map())
  /** The designs behind the one in front, as they were left. */
  const left = new Map<string, DesignDocument>()

  const get = (tabId = shownTabId()) => {
    const all = values.getState()
    return all.has(tabId) ? (all.get(tabId) as T) : initial
  }
  const set = (value: T, tabId = shownTabId()) => {
    if (!Object.is(value, get(tabId))) values.setState(new Map(values.getState()).set(tabId, value), true)
  }

  openDesigns.subscribe(({ tabs, tabId, design }, before) => {
    if (adapt && tabId !== before.tabId) left.set(before.tabId, before.design)
    if (tabs !== before.tabs) {
      const open = new Set(tabs.map(({ id }) => id))
      for (const id of left.keys()) if (!open.has(id)) left.delete(id)
      const closed = before.tabs.filter(({ id }) => !open.has(id) && values.getState().has(id))
      if (closed.length) {
        const rest = new Map(values.getState())
        for (const { id } of closed) rest.delete(id)
        values.setState(rest, true)
      }
    }
    if (adapt && design !== before.design) {
      set(
        adapt(get(tabId), design, tabId === before.tabId ? before.design : (left.get(tabId) ?? null)),
        tabId,
      )
    }
  })

  return {
    get,
    set,
    subscribe(listener) {
      let last = get()
      const tell = () => {
        const value = get()
        if (Object.is(value, last)) return
        last = value
        listener(value)
      }
      const stops = [values.subscribe(tell), openDesigns.subscribe(tell)]
      return () => {
        for (const stop of stops) stop()
      }
    },
  }
}

/** The value of the design in front, for a component. */
export const usePerDesign = <T>({ subscribe, get }: PerDesign<T>): T =>
  useSyncExternalStore(subscribe, () => get())
