// The ties, trims and travels between the objects of a design. The main process plans them from the stitches that the
// window holds, once every object has its own.
import { useEffect, useState } from 'react'
import type { DesignStitches } from '../../bridge/connectors'
import type { ConnectorSummary } from '../../shared/connectors/connector-plan'
import type { ConnectorRuns } from '../../shared/connectors/from-stitches'
import type { DesignDocument } from '../../shared/document/design-document'
import type { Shape } from '../../shared/document/shape'
import type { Box } from '../../shared/geometry/box'
import { appBridge } from '../bridge'
import { useDesign, useShownTabId } from '../document/open-designs'
import { areStitchesReady, freshStitches, stitchFailure, stitchVersion, useStitches } from './stitch-cache'
import type { StitchEntry } from './stitch-entry'

const NONE = {
  stitches: new Float64Array(0),
  borderStitches: new Float64Array(0),
  runBreaks: undefined,
  borderBreaks: undefined,
}

/** Stitches are never changed in place: a number stands for them wherever they would have to be compared. */
const numbers = new WeakMap<StitchEntry, number>()
let lastNumber = 0
function numberOf(entry: StitchEntry | undefined): number {
  if (!entry) return 0
  if (!numbers.has(entry)) numbers.set(entry, ++lastNumber)
  return numbers.get(entry)!
}

const finished = ({ shapes }: Pick<DesignDocument, 'shapes'>) => shapes.filter(({ closed }) => closed)

/** Changes whenever the connectors may; null while stitches are missing, and for a design without finished objects. */
export function connectorSignature(design: DesignDocument): string | null {
  const shapes = finished(design)
  if (!shapes.length || !areStitchesReady()) return null
  const parts = shapes.map(({ id, color, stitchLeadKind, textGroupId, glyphIndex }) =>
    [id, numberOf(freshStitches(id)), color, stitchLeadKind, textGroupId, glyphIndex].join('~'),
  )
  return `${parts.join('|')}|${JSON.stringify(design.connectorSettings)}`
}

/** An object that can't be sewn has none, like one that sews nothing. */
const heldStitches = (shapes: readonly Shape[]): DesignStitches =>
  Object.fromEntries(
    shapes.map(({ id }) => {
      const { stitches, borderStitches, runBreaks, borderBreaks } = freshStitches(id) ?? NONE
      return [
        id,
        { stitches, borderStitches, ...(runBreaks && { runBreaks }), ...(borderBreaks && { borderBreaks }) },
      ]
    }),
  )

type Runs = Readonly<Record<string, ConnectorRuns>>

/**
 * The lines to draw between the objects of the design in front; null while there are none, or none are wanted. They are
 * asked for anew whenever they may have changed. Until the answer comes, those before it stay.
 */
export function useConnectorRuns(areWanted: boolean): Runs | null {
  const design = useDesign((design) => design)
  const tabId = useShownTabId()
  useStitches(stitchVersion)
  const [held, setHeld] = useState<{ tabId: string; runs: Runs | null } | null>(null)
  const signature = areWanted ? connectorSignature(design) : null

  // biome-ignore lint/correctness/useExhaustiveDependencies: the signature stands for all that is read
  useEffect(() => {
    if (!signature) {
      setHeld(null)
      return
    }
    let isCurrent = true
    const hold = (runs: Runs | null) => isCurrent && setHeld({ tabId, runs })
    appBridge.connectorRuns(heldStitches(finished(design)), tabId).then(hold, () => hold(null))
    return () => {
      isCurrent = false
    }
  }, [tabId, signature])

  return areWanted && held?.tabId === tabId ? held.runs : null
}

/** How many ties, travels and trims a design has; null while stitches are missing. */
export const connectorTotals = (design: DesignDocument, tabId: string): Promise<ConnectorSummary | null> =>
  appBridge.connectorSummary(heldStitches(finished(design)), tabId)

/**
 * The room that some objects take once they are sewn, with their ties and the travels between them; null when they sew
 * nothing.
 */
export function useSewnExtents(shapes: readonly Shape[]): Box | 'pending' | null {
  const tabId = useShownTabId()
  const settings = useDesign(({ connectorSettings }) => connectorSettings)
  useStitches(stitchVersion)
  const [held, setHeld] = useState<{ signature: string; box: Box | null } | null>(null)
  const sewn = finished({ shapes })
  const areReady = sewn.every(({ id }) => freshStitches(id) || stitchFailure(id) !== undefined)
  const parts = sewn.map(({ id }) => [id, numberOf(freshStitches(id))])
  const signature = sewn.length && areReady ? JSON.stringify([tabId, settings, parts]) : null

  // biome-ignore lint/correctness/useExhaustiveDependencies: the signature stands for all that is read
  useEffect(() => {
    if (!signature) return
    let isCurrent = true
    const hold = (box: Box | null) => isCurrent && setHeld({ signature, box })
    appBridge.sewnExtents(heldStitches(sewn), tabId).then(hold, () => hold(null))
    return () => {
      isCurrent = false
    }
  }, [signature])

  if (!sewn.length) return null
  return held?.signature === signature ? held.box : 'pending'
}
