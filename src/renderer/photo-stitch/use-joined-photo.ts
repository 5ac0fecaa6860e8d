// The photo's thread with the border round it, as the design will join them: where the border begins decides whether the
// thread is cut on the way to it.
import { useEffect, useMemo, useState } from 'react'
import type { DesignFigures } from '../../shared/machine-files/figures'
import { newestOnly } from '../../shared/newest-only'
import type { PhotoStitchResult } from '../../shared/photo-stitch/photo-stitch'
import { appBridge } from '../bridge'
import type { SewnObject } from '../stage/thread/sewn-object'
import { useLatest } from '../ui/use-latest'
import type { PhotoChoices } from './choices'
import { photoObjects } from './placing/placement'

interface JoinedPhoto {
  /** What was joined: while the engine works, an earlier one. */
  readonly result: PhotoStitchResult
  /**
   * Null without a border, and also when joining has failed.
   */
  readonly border: SewnObject | null
  readonly figures: DesignFigures | null
}

/**
 * The objects to join, along with the result they were made from, so that an answer can be stored
 * with its own result.
 */
type PhotoObjects = ReturnType<typeof photoObjects> & { readonly result: PhotoStitchResult }

export function useJoinedPhoto(
  result: PhotoStitchResult | null,
  { settings: { border, borderWidthMm, borderThread }, chartId }: PhotoChoices,
): { readonly joined: JoinedPhoto | null; readonly isJoining: boolean } {
  // The identity of this object stands for the request in all that follows. It depends on the
  // single border settings, so that a change of any other setting doesn't start another join.
  const objects = useMemo((): PhotoObjects | null => {
    const settings = { border, borderWidthMm, borderThread }
    return (
      result && { result, ...photoObjects(result, settings, chartId, 'photo-stitch-preview', { x: 0, y: 0 }) }
    )
  }, [result, border, borderWidthMm, borderThread, chartId])
  const latest = useLatest(objects)
  const [known, setKnown] = useState<{ of: PhotoObjects; joined: JoinedPhoto } | null>(null)

  // Made once, so that all renders share one newestOnly. Its closure dates from the first render,
  // which is why it reads the current objects through latest.
  const [join] = useState(() =>
    newestOnly(async (wish: PhotoObjects) => {
      // Overtaken while it waited: the engine need not be asked for it.
      if (wish !== latest.current) return
      const { result, blocks, border } = wish
      // A failure becomes an answer without border or figures, so that the wish still counts as
      // settled and isJoining ends.
      const answer = await appBridge.photoStitchJoined(blocks, border).catch((error) => {
        console.error('[photo-stitch] The photo and its border could not be joined:', error)
        return { border: null, figures: null }
      })
      const stitches = answer.border
      const sewn = border && stitches ? { color: border.color, stitches } : null
      // Stored even if newer objects have come up meanwhile: the older join is shown until theirs
      // is ready, and isJoining stays true because known.of is another object.
      setKnown({ of: wish, joined: { result, border: sewn, figures: answer.figures } })
    }),
  )
  useEffect(() => {
    if (objects) join(objects)
  }, [objects, join])
  // Without a result nothing is being joined, but the last join is still given out.
  return { joined: known?.joined ?? null, isJoining: objects !== null && known?.of !== objects }
}
