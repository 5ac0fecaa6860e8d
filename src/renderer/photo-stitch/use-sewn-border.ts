/*
 * Asks the engine for the stitches of the border round a photo and returns them with their colour,
 * ready to paint. Each new shape starts a request, and the answer is stored together with its
 * shape. A failed request is logged and leaves the hook at null for that shape.
 */
import { useEffect, useMemo, useState } from 'react'
import type { PhotoStitchResult } from '../../shared/photo-stitch/photo-stitch'
import { appBridge } from '../bridge'
import type { SewnObject } from '../stage/thread/sewn-object'
import type { PhotoChoices } from './choices'
import { photoBorder } from './placing/border'

const PREVIEW = { id: 'photo-stitch-preview-border', groupId: 'photo-stitch-preview', by: { x: 0, y: 0 } }

/** The border round the photo as it will sew; null while there is none. */
export function useSewnBorder(
  result: PhotoStitchResult | null,
  { settings: { border, borderWidthMm, borderThread }, chartId }: PhotoChoices,
): SewnObject | null {
  const shape = useMemo(
    () => result && photoBorder(result, { border, borderWidthMm, borderThread }, chartId, PREVIEW),
    [result, border, borderWidthMm, borderThread, chartId],
  )
  const [sewn, setSewn] = useState<{ shape: typeof shape; object: SewnObject } | null>(null)
  useEffect(() => {
    if (!shape) return
    // The cleanup runs before the next shape is asked for and on unmounting, so a late answer is
    // not stored.
    let isWanted = true
    appBridge.photoStitchBorder(shape).then(
      (stitches) => isWanted && setSewn({ shape, object: { color: shape.color, stitches } }),
      (error) => console.error('[photo-stitch] border preview failed:', error),
    )
    return () => {
      isWanted = false
    }
  }, [shape])
  // A border of an earlier shape is held back, as it might not fit the photo now shown.
  return shape && sewn?.shape === shape ? sewn.object : null
}
