// Where the joins and crosses of the design in front run. The engine works it out once the design has been left alone for a
// while.
import { useEffect, useState } from 'react'
import type { HoopingSplitView } from '../../../bridge/multi-hoop'
import type { MultiHoopLayout } from '../../../shared/document/multi-hoop-layout'
import { newestOnly } from '../../../shared/newest-only'
import { appBridge } from '../../bridge'
import { useDesign, useShownTabId } from '../../document/open-designs'
import { noteSewnHoopings } from '../../stitches/sewn-hoopings'

const REST_MS = 1200

/** A large design takes a while: only the newest of its states waits. */
const ask = newestOnly(({ told }: { told: (view: HoopingSplitView | null) => void }) =>
  appBridge
    .multiHoopSplitView()
    .then(told, (error) => console.error("[multi-hoop] the canvas's joins could not be laid:", error)),
)

/** Until a new answer comes, the one before it stays, unless it was for another layout. */
export function useSplitView(layout: MultiHoopLayout): HoopingSplitView | null {
  const tabId = useShownTabId()
  const shapes = useDesign((design) => design.shapes)
  const overlaps = useDesign(({ overlapSettings }) => overlapSettings)
  const connectors = useDesign(({ connectorSettings }) => connectorSettings)
  const [held, setHeld] = useState<{ layout: MultiHoopLayout; view: HoopingSplitView } | null>(null)
  // biome-ignore lint/correctness/useExhaustiveDependencies: the split changes with the design
  useEffect(() => {
    let isCurrent = true
    const told = (view: HoopingSplitView | null) => {
      if (!isCurrent || !view) return
      noteSewnHoopings(layout, view.sewn)
      setHeld({ layout, view })
    }
    const timer = setTimeout(ask, REST_MS, { told })
    return () => {
      isCurrent = false
      clearTimeout(timer)
    }
  }, [tabId, layout, shapes, overlaps, connectors])
  return held?.layout === layout ? held.view : null
}
