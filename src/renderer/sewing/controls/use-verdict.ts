import { useEffect, useState } from 'react'
import type { GeneratedStitches } from '../../../bridge/stitches'
import type { Shape } from '../../../shared/document/shape'
import { appBridge } from '../../bridge'
import { freshStitches, useStitches } from '../../stitches/stitch-cache'
import { shapeCacheKey } from '../../stitches/stitch-key'

export type Verdict = Pick<
  GeneratedStitches,
  'cornerReducedMm' | 'columnCorners' | 'columnHalfMm' | 'directionLines'
>

/**
 * What the engine found out while it sewed an object: why its corners or direction lines come out as they do. Null until
 * it has answered for the object as it now is, and while nothing is asked.
 *
 * The objects that lie over it don't count. Where none does, the window has the stitches already; else it asks.
 */
export function useVerdict(shape: Shape | null): Verdict | null {
  const key = shape && shapeCacheKey(shape, [])
  const sewn = useStitches(() => (shape ? freshStitches(shape.id) : undefined))
  const isCovered = !!sewn && sewn.cacheKey !== key
  const [asked, setAsked] = useState<{ key: string; verdict: Verdict } | null>(null)

  // biome-ignore lint/correctness/useExhaustiveDependencies: the key stands for the object
  useEffect(() => {
    if (!shape || !key || !isCovered) return
    let isCurrent = true
    appBridge.generateStitches(shape).then(
      (answer) => isCurrent && !('error' in answer) && setAsked({ key, verdict: answer }),
      () => {},
    )
    return () => {
      isCurrent = false
    }
  }, [key, isCovered])

  if (sewn?.cacheKey === key) return sewn ?? null
  return asked?.key === key ? asked.verdict : null
}
