// The stitches of the design in front, for whoever draws them. The main process has them sewn and keeps them; it tells what
// has changed, object by object.
import { useSyncExternalStore } from 'react'
import { createStore } from 'zustand/vanilla'
import type { StitchNews } from '../../bridge/stitches'
import { openDesigns } from '../document/open-designs'
import type { StitchEntry } from './stitch-entry'

interface HeldStitches {
  readonly tabId: string
  /** The state of the design that the main process has told of. */
  revision: number
  readonly entries: Map<string, StitchEntry>
  /** Objects that can't be sewn, and why. */
  readonly failures: Map<string, string>
  /** Objects whose stitches are still to come; the old ones may be among the entries. */
  readonly awaited: Set<string>
}

const nothingHeld = (tabId: string): HeldStitches => ({
  tabId,
  revision: -1,
  entries: new Map(),
  failures: new Map(),
  awaited: new Set(),
})

let held = nothingHeld('')
/** Those of the design that was in front before, which may come back soon. The main process counts on them. */
let left: HeldStitches | null = null

const news = createStore<{ version: number }>(() => ({ version: 0 }))

/** Raised whenever stitches came or went. */
export const stitchVersion = (): number => news.getState().version
export const onStitchesChanged = (listener: () => void): (() => void) => news.subscribe(listener)
/** `useStitches(() => getStitches(id))`: draws again only when the answer is another one. */
export const useStitches = <T>(read: () => T): T => useSyncExternalStore(onStitchesChanged, read)

/** None while a design comes to the front for the first time. */
function shown(): HeldStitches | null {
  const { tabId } = openDesigns.getState()
  return held.tabId === tabId ? held : left?.tabId === tabId ? left : null
}

/**
 * The stitches that the window holds for an object of the design in front, be they stale: what draws them asks
 * `entryDrawable`.
 */
export const getStitches = (shapeId: string): StitchEntry | undefined => shown()?.entries.get(shapeId)

/** The stitches of an object as it now is. */
export const freshStitches = (shapeId: string): StitchEntry | undefined =>
  shown()?.awaited.has(shapeId) ? undefined : getStitches(shapeId)

/** Why an object can't be sewn. */
export const stitchFailure = (shapeId: string): string | undefined => shown()?.failures.get(shapeId)

/** Whether some finished objects of the design in front have neither stitches nor a reason why they can't be sewn. */
export const areStitchesAwaited = (): boolean => !shown() || shown()!.awaited.size > 0

let lastWhole = 0
/** The same as `stitchVersion`, but for whoever can wait until none is awaited. */
export function wholeStitchVersion(): number {
  if (!areStitchesAwaited()) lastWhole = stitchVersion()
  return lastWhole
}

/** Whether none is awaited, and the main process has looked at the design as it now is. */
export const areStitchesReady = (): boolean =>
  !areStitchesAwaited() && shown()!.revision >= openDesigns.getState().revision

export function takeStitches(tabId: string, revision: number, changes: readonly StitchNews[]): void {
  if (held.tabId !== tabId) {
    const back = left?.tabId === tabId ? left : nothingHeld(tabId)
    left = openDesigns.getState().tabs.some(({ id }) => id === held.tabId) ? held : null
    held = back
  }
  const { entries, failures, awaited } = held
  held.revision = revision
  for (const one of changes) {
    const { shapeId } = one
    if ('isAwaited' in one) awaited.add(shapeId)
    else awaited.delete(shapeId)
    failures.delete(shapeId)
    if ('error' in one) failures.set(shapeId, one.error)
    if ('stitches' in one) entries.set(shapeId, one)
    else if (!('isAwaited' in one)) entries.delete(shapeId)
  }
  news.setState(({ version }) => ({ version: changes.length ? version + 1 : version }))
}
