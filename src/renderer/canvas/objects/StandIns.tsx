import { useEffect, useState } from 'react'
import { useShownTabId } from '../../document/open-designs'
import { isFlat, type ViewMode } from '../../stage/looks'
import { onPaintingDone } from '../../stage/thread/painting-threads'
import { DesignObjects } from './DesignObjects'

/**
 * Stitches take a moment to be painted when a flat view gives way to them, or another design comes to the front. Until then
 * the objects lie under them as they are drawn, so that the design never vanishes.
 */
export function StandIns({ mode }: { mode: ViewMode }) {
  const [awaited, setAwaited] = useState<ViewMode | null>(null)
  useEffect(() => {
    if (isFlat(mode)) setAwaited(mode)
    else return onPaintingDone(() => setAwaited(null))
  }, [mode])
  const tabId = useShownTabId()
  // biome-ignore lint/correctness/useExhaustiveDependencies: only another design is painted from the start
  useEffect(() => {
    if (!isFlat(mode)) setAwaited('solid')
  }, [tabId])
  return !isFlat(mode) && awaited ? <DesignObjects mode={awaited} areFinished areOnScreenOnly /> : null
}
