// What the main process knows of a design once all of its objects are sewn: the ties and travels between them, and the
// room that it takes. The window asks when it holds every stitch, and asks anew after every change.
import { useEffect, useMemo, useState } from 'react'
import type { ConnectorRuns } from '../../shared/connectors/connector-runs'
import type { Shape } from '../../shared/document/shape'
import type { Box } from '../../shared/geometry/box'
import type { DesignFigures } from '../../shared/machine-files/figures'
import { appBridge } from '../bridge'
import { useDesign, useShownTabId } from '../document/open-designs'
import {
  areStitchesAwaited,
  areStitchesReady,
  freshStitches,
  stitchFailure,
  stitchVersion,
  useStitches,
} from './stitch-cache'
import type { StitchEntry } from './stitch-entry'

type Runs = Readonly<Record<string, ConnectorRuns>>

/** Another record whenever an answer about the whole design may be another one. */
function useSewnMoment(): { readonly tabId: string; readonly isReady: boolean } {
  const tabId = useShownTabId()
  const shapes = useDesign((design) => design.shapes)
  const settings = useDesign((design) => design.connectorSettings)
  const version = useStitches(stitchVersion)
  const isReady = useStitches(areStitchesReady)
  // biome-ignore lint/correctness/useExhaustiveDependencies: the answer changes with the design and its stitches
  return useMemo(() => ({ tabId, isReady }), [tabId, shapes, settings, version, isReady])
}

/**
 * The lines to draw between the objects of the design in front; null while stitches are awaited, and when none are wanted.
 * Until a new answer comes, the one before it stays.
 */
export function useConnectorRuns(areWanted: boolean): Runs | null {
  const moment = useSewnMoment()
  const isAwaited = useStitches(areStitchesAwaited)
  const [held, setHeld] = useState<{ tabId: string; runs: Runs | null } | null>(null)

  useEffect(() => {
    if (!areWanted || isAwaited) setHeld(null)
    const { tabId, isReady } = moment
    if (!areWanted || !isReady) return
    let isCurrent = true
    const hold = (runs: Runs | null) => isCurrent && setHeld({ tabId, runs })
    appBridge.connectorRuns(tabId).then(hold, () => hold(null))
    return () => {
      isCurrent = false
    }
  }, [areWanted, isAwaited, moment])

  return areWanted && held?.tabId === moment.tabId ? held.runs : null
}

const NONE: ReadonlySet<string> = new Set()
const areSame = (a: ReadonlySet<string>, b: ReadonlySet<string>) =>
  a.size === b.size && [...a].every((id) => b.has(id))

/** The objects that are sewn from their last needle point to their first. Until a new answer comes, the one before it stays. */
export function useSewnBackwards(): ReadonlySet<string> {
  const moment = useSewnMoment()
  const [held, setHeld] = useState<{ tabId: string; ids: ReadonlySet<string> } | null>(null)
  useEffect(() => {
    const { tabId, isReady } = moment
    if (!isReady) return
    let isCurrent = true
    // Most edits change nothing of it: then the marks aren't drawn anew.
    const hold = (ids: ReadonlySet<string>) =>
      isCurrent &&
      setHeld((last) => (last?.tabId === tabId && areSame(last.ids, ids) ? last : { tabId, ids }))
    appBridge.sewnBackwards(tabId).then(
      (ids) => hold(new Set(ids)),
      () => hold(NONE),
    )
    return () => {
      isCurrent = false
    }
  }, [moment])
  return held?.tabId === moment.tabId ? held.ids : NONE
}

interface WholeFigures {
  /** Null when no machine can sew the design, and until it is sewn for the first time. */
  readonly figures: DesignFigures | null
  /** They are still those from before the last change. */
  readonly isCounting: boolean
}

/** The figures of the design in front, as its machine file has them. */
export function useWholeFigures(): WholeFigures {
  const moment = useSewnMoment()
  const [held, setHeld] = useState<{ tabId: string; figures: DesignFigures | null } | null>(null)
  const [isCounting, setIsCounting] = useState(true)

  useEffect(() => {
    const { tabId, isReady } = moment
    setIsCounting(true)
    if (!isReady) return
    let isCurrent = true
    const hold = (figures: DesignFigures | null) => {
      if (!isCurrent) return
      setHeld({ tabId, figures })
      setIsCounting(false)
    }
    appBridge.designFigures(tabId).then(hold, () => hold(null))
    return () => {
      isCurrent = false
    }
  }, [moment])

  return { figures: held?.tabId === moment.tabId ? held.figures : null, isCounting }
}

/** Before an order is tried, the pointer rests on it for so long. */
const REST_MS = 120
let lastTrial: Promise<unknown> = Promise.resolve()

/** What the figures would be in another sewing order; null until they are known. One order is tried at a time. */
export function useOrderFigures(order: readonly string[]): DesignFigures | null {
  const tabId = useShownTabId()
  const [held, setHeld] = useState<{ order: readonly string[]; figures: DesignFigures | null } | null>(null)
  useEffect(() => {
    let isCurrent = true
    const hold = (figures: DesignFigures | null) => isCurrent && setHeld({ order, figures })
    const timer = setTimeout(async () => {
      await lastTrial
      if (isCurrent) lastTrial = appBridge.orderFigures(tabId, order).then(hold, () => hold(null))
    }, REST_MS)
    return () => {
      isCurrent = false
      clearTimeout(timer)
    }
  }, [tabId, order])
  return held?.order === order ? held.figures : null
}

/** Stitches are never changed in place: a number stands for them wherever they would have to be compared. */
const numbers = new WeakMap<StitchEntry, number>()
let lastNumber = 0
function numberOf(entry: StitchEntry): number {
  if (!numbers.has(entry)) numbers.set(entry, ++lastNumber)
  return numbers.get(entry)!
}

/** What is sewn of some objects, with their ties and the travels between them; null when no machine can sew them. */
export function useSewnFigures(ids: readonly string[]): DesignFigures | 'pending' | null {
  const tabId = useShownTabId()
  const settings = useDesign(({ connectorSettings }) => connectorSettings)
  useStitches(stitchVersion)
  const [held, setHeld] = useState<{ signature: string; figures: DesignFigures | null } | null>(null)
  const sewn = ids.map((id) => {
    const entry = freshStitches(id)
    return entry ? numberOf(entry) : stitchFailure(id)
  })
  const signature =
    !ids.length || sewn.includes(undefined) ? null : JSON.stringify([tabId, settings, ids, sewn])

  // biome-ignore lint/correctness/useExhaustiveDependencies: the signature stands for all that the answer depends on
  useEffect(() => {
    if (!signature) return
    let isCurrent = true
    const hold = (figures: DesignFigures | null) => isCurrent && setHeld({ signature, figures })
    appBridge.designFigures(tabId, ids).then(hold, () => hold(null))
    return () => {
      isCurrent = false
    }
  }, [signature])

  return held?.signature === signature ? held.figures : 'pending'
}

/** The room that some objects take once they are sewn; null when they sew nothing. */
export function useSewnExtents(shapes: readonly Shape[]): Box | 'pending' | null {
  const ids = shapes.flatMap(({ id, closed }) => (closed ? id : []))
  const figures = useSewnFigures(ids)
  if (!ids.length) return null
  return figures === 'pending' ? figures : (figures?.extents ?? null)
}
