// What follows from the stitches of a whole design: the ties, trims and travels between its objects, and the box that
// is sewn. The main process plans it, once every object has its stitches.
import { useEffect, useState } from 'react'
import type { GeneratedStitches } from '../../bridge/stitches'
import type { DesignDocument } from '../../shared/document/design-document'
import { useDesign, useShownTabId } from '../document/open-designs'
import { areStitchesReady, freshStitches, stitchVersion, useStitches } from './stitch-cache'
import type { StitchEntry } from './stitch-entry'

/** By object. One that can't be sewn has none, like one that sews nothing. */
export type DesignStitches = Readonly<
  Record<string, Pick<GeneratedStitches, 'stitches' | 'borderStitches' | 'borderBreaks'>>
>

const NONE = { stitches: new Float64Array(0), borderStitches: new Float64Array(0) }

/** Stitches are never changed in place: a number stands for them wherever they would have to be compared. */
const numbers = new WeakMap<StitchEntry, number>()
let lastNumber = 0
function numberOf(entry: StitchEntry | undefined): number {
  if (!entry) return 0
  if (!numbers.has(entry)) numbers.set(entry, ++lastNumber)
  return numbers.get(entry)!
}

const finished = ({ shapes }: DesignDocument) => shapes.filter(({ closed }) => closed)

/** Changes whenever the connectors may; null while stitches are missing, and for a design without finished objects. */
export function connectorSignature(design: DesignDocument): string | null {
  const shapes = finished(design)
  if (!shapes.length || !areStitchesReady()) return null
  const parts = shapes.map(({ id, color, stitchLeadKind, textGroupId, glyphIndex }) =>
    [id, numberOf(freshStitches(id)), color, stitchLeadKind, textGroupId, glyphIndex].join('~'),
  )
  return `${parts.join('|')}|${JSON.stringify(design.connectorSettings)}`
}

/** Likewise for what colours don't change, such as the box that is sewn. */
export function extentsSignature(design: DesignDocument): string | null {
  const shapes = finished(design)
  if (!shapes.length || !areStitchesReady()) return null
  const parts = shapes.map(({ id }) => `${id}:${numberOf(freshStitches(id))}`)
  return `${parts.join('|')}|${JSON.stringify(design.connectorSettings)}`
}

const designStitches = (design: DesignDocument): DesignStitches =>
  Object.fromEntries(
    finished(design).map(({ id }) => {
      const { stitches, borderStitches, borderBreaks } = freshStitches(id) ?? {
        ...NONE,
        borderBreaks: undefined,
      }
      return [id, { stitches, borderStitches, ...(borderBreaks && { borderBreaks }) }]
    }),
  )

export interface Planned<T> {
  /** The last answer; null when there is none, or when it failed. */
  readonly value: T | null
  /** Whether it belongs to the design as it now is. */
  readonly isCurrent: boolean
}

/**
 * Asks anew whenever the signature changes, and drops answers that come too late. While an answer is on its way, the one
 * before it stays.
 *
 *     usePlanned(connectorSignature, appBridge.connectorRuns).value
 */
export function usePlanned<T>(
  signatureOf: (design: DesignDocument) => string | null,
  ask: (stitches: DesignStitches, tabId: string) => Promise<T>,
): Planned<T> {
  const design = useDesign((design) => design)
  const tabId = useShownTabId()
  useStitches(stitchVersion)
  const [held, setHeld] = useState<{ tabId: string; signature: string; value: T | null } | null>(null)
  const signature = signatureOf(design)

  // biome-ignore lint/correctness/useExhaustiveDependencies: the signature stands for all that is read
  useEffect(() => {
    if (!signature) {
      setHeld(null)
      return
    }
    let isCurrent = true
    const hold = (value: T | null) => isCurrent && setHeld({ tabId, signature, value })
    ask(designStitches(design), tabId).then(hold, () => hold(null))
    return () => {
      isCurrent = false
    }
  }, [tabId, signature])

  const isOfTab = held?.tabId === tabId
  return { value: isOfTab ? held.value : null, isCurrent: isOfTab && held.signature === signature }
}
