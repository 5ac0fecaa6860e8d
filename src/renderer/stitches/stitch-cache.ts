// The stitches of every open design, object by object. The window computes none: stitch-requests.ts has them made, and
// this is where they are kept and found.
import { useSyncExternalStore } from 'react'
import { createStore } from 'zustand/vanilla'
import type { StitchesAnswer } from '../../bridge/stitches'
import type { DesignDocument } from '../../shared/document/design-document'
import { defaultOverlapSettings } from '../../shared/document/overlap-settings'
import type { Shape } from '../../shared/document/shape'
import { coveringShapes } from '../../shared/overlap/covering'
import { shownTabId } from '../document/open-designs'
import { KeptStitches } from './kept-stitches'
import type { StitchEntry } from './stitch-entry'
import { shapeCacheKey, stitchGeomKey } from './stitch-key'

/** An object that has no stitches for its present state. */
export interface Unstitched {
  readonly shape: Shape
  /** The later objects that lie over it. */
  readonly covering: readonly Shape[]
  readonly cacheKey: string
}

interface DesignStitches {
  readonly entries: Map<string, StitchEntry>
  /** Objects that can't be sewn, and why. */
  readonly failures: Map<string, { readonly cacheKey: string; readonly error: string }>
  /** In sewing order. */
  unstitched: Map<string, Unstitched>
}

const designs = new Map<string, DesignStitches>()
const kept = new KeptStitches()

/** Raised whenever stitches came or went. */
const version = createStore<{ version: number }>(() => ({ version: 0 }))
const changed = () => version.setState(({ version }) => ({ version: version + 1 }))

export const stitchVersion = (): number => version.getState().version
export const onStitchesChanged = (listener: () => void): (() => void) => version.subscribe(listener)

function stitchesOf(tabId: string): DesignStitches {
  let stitches = designs.get(tabId)
  if (!stitches) {
    stitches = { entries: new Map(), failures: new Map(), unstitched: new Map() }
    designs.set(tabId, stitches)
  }
  return stitches
}

/**
 * The stitches that the window holds for an object of the design in front, be they stale: what draws them asks
 * `entryDrawable`.
 */
export const getStitches = (shapeId: string): StitchEntry | undefined =>
  designs.get(shownTabId())?.entries.get(shapeId)

/** The stitches of an object as it now is. */
export const freshStitches = (shapeId: string): StitchEntry | undefined =>
  designs.get(shownTabId())?.unstitched.has(shapeId) ? undefined : getStitches(shapeId)

/** Why an object can't be sewn. */
export const stitchFailure = (shapeId: string): string | undefined =>
  designs.get(shownTabId())?.failures.get(shapeId)?.error

/** Whether every finished object of the design in front has its stitches, or can't be sewn. */
export const areStitchesReady = (): boolean => !designs.get(shownTabId())?.unstitched.size

/** `useStitches(() => getStitches(id))`: draws again only when the answer is another one. */
export const useStitches = <T>(read: () => T): T => useSyncExternalStore(onStitchesChanged, read)

/** Finds what has to be stitched in a design that has changed. Stitches that were made for its state come back. */
export function adoptDesign(tabId: string, { shapes, overlapSettings }: DesignDocument): void {
  const stitches = stitchesOf(tabId)
  const { entries, failures } = stitches
  const settings = overlapSettings ?? defaultOverlapSettings()
  const unstitched = new Map<string, Unstitched>()
  const present = new Set<string>()

  const putAway = (id: string) => {
    const entry = entries.get(id)
    if (entry) kept.keep(tabId, id, entry)
    entries.delete(id)
  }

  shapes.forEach((shape, place) => {
    if (!shape.closed) return
    const { id } = shape
    present.add(id)
    const covering = coveringShapes(shapes, place, settings)
    const cacheKey = shapeCacheKey(shape, covering)
    if (entries.get(id)?.cacheKey === cacheKey || failures.get(id)?.cacheKey === cacheKey) return
    failures.delete(id)
    const back = kept.take(tabId, id, cacheKey)
    if (back) {
      putAway(id)
      entries.set(id, back)
    } else unstitched.set(id, { shape, covering, cacheKey })
  })

  for (const id of [...entries.keys()]) if (!present.has(id)) putAway(id)
  for (const id of [...failures.keys()]) if (!present.has(id)) failures.delete(id)
  stitches.unstitched = unstitched
  changed()
}

/** Takes the answer for an object. One that comes too late is kept: its state may come back. */
export function adoptStitches(tabId: string, { shape, cacheKey }: Unstitched, answer: StitchesAnswer): void {
  const stitches = designs.get(tabId)
  if (!stitches) return
  const { entries, failures, unstitched } = stitches
  const { id } = shape
  const isWanted = unstitched.get(id)?.cacheKey === cacheKey
  const old = entries.get(id)
  if (old?.cacheKey === cacheKey) return
  if ('error' in answer) {
    if (!isWanted) return
    entries.delete(id)
    failures.set(id, { cacheKey, error: answer.error })
  } else {
    const entry = { ...answer, cacheKey, geomKey: stitchGeomKey(shape) }
    if (!isWanted) {
      kept.keep(tabId, id, entry)
      return
    }
    entries.set(id, entry)
  }
  if (old) kept.keep(tabId, id, old)
  unstitched.delete(id)
  changed()
}

export const unstitchedShapes = (tabId = shownTabId()): ReadonlyMap<string, Unstitched> =>
  stitchesOf(tabId).unstitched

/** Gives the objects that could not be sewn another try. */
export function forgetFailures(): void {
  for (const { failures } of designs.values()) failures.clear()
}

export function dropStitches(tabId: string): void {
  designs.delete(tabId)
  kept.dropDesign(tabId)
}
