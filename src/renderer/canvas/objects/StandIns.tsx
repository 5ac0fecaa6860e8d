import { useEffect, useState } from 'react'
import { isFlat, type ViewMode } from '../../stage/looks'
import { onPaintingDone } from '../../stage/thread/painting-threads'
import { DesignObjects } from './DesignObjects'

/**
 * Stitches take a moment to be painted when a flat view gives way to them. Until then the objects lie under them as they
 * were, so that the design never vanishes.
 */
export function StandIns({ mode }: { mode: ViewMode }) {
  const [awaited, setAwaited] = useState<ViewMode | null>(null)
  useEffect(() => {
    if (isFlat(mode)) setAwaited(mode)
    else return onPaintingDone(() => setAwaited(null))
  }, [mode])
  return !isFlat(mode) && awaited ? <DesignObjects mode={awaited} areFinished areOnScreenOnly /> : null
}
