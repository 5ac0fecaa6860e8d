import { useEffect, useState } from 'react'
import type { Shape } from '../../../shared/document/shape'
import type { SewingVerdict } from '../../../shared/stitches/object-stitches'
import { stitchKey } from '../../../shared/stitches/stitch-key'
import { appBridge } from '../../bridge'
import { shownTabId } from '../../document/open-designs'
import { freshStitches, useStitches } from '../../stitches/stitch-cache'

/**
 * What the engine found out while it sewed an object: why its corners or direction lines come out as they do. The objects
 * that lie over it don't count. Null until the object is sewn as it now is, and while nothing is asked.
 */
export function useVerdict(shape: Shape | null): SewingVerdict | null {
  const key = shape && stitchKey(shape)
  const isSewn = useStitches(() => !!shape && !!freshStitches(shape.id))
  const [held, setHeld] = useState<{ key: string; verdict: SewingVerdict | null } | null>(null)

  // biome-ignore lint/correctness/useExhaustiveDependencies: the key stands for the object
  useEffect(() => {
    if (!shape || !key || !isSewn) return
    let isCurrent = true
    appBridge.sewingVerdict(shape.id, shownTabId()).then(
      (verdict) => isCurrent && setHeld({ key, verdict }),
      () => {},
    )
    return () => {
      isCurrent = false
    }
  }, [key, isSewn])

  return held?.key === key ? held.verdict : null
}
