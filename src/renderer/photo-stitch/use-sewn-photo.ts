// The photo as the engine sews it, kept up to date while its settings change.
import { useEffect, useState } from 'react'
import { newestOnly } from '../../shared/newest-only'
import type { PhotoStitchRequest, PhotoStitchResult } from '../../shared/photo-stitch/photo-stitch'
import { appBridge } from '../bridge'
import { useEngineRestarts } from '../notices/engine'
import { plainMessage } from '../notices/plain-message'
import { useLatest } from '../ui/use-latest'

/** A slider that is moved asks once it rests. */
const REST_MS = 300

export interface SewnPhoto {
  /** The last that is known: while the engine works or has failed, of other settings. */
  readonly result: PhotoStitchResult | null
  /** What that was asked for. */
  readonly request: PhotoStitchRequest | null
  readonly isBusy: boolean
  readonly error: string | null
  /** For the same settings, after a failure that may pass; null after another. */
  readonly tryAgain: (() => void) | null
}

export function useSewnPhoto(request: PhotoStitchRequest | null): SewnPhoto {
  const wanted = request && JSON.stringify(request)
  const latest = useLatest(wanted)
  const [{ settled, mayPass, ...known }, setKnown] = useState({
    result: null as PhotoStitchResult | null,
    request: null as PhotoStitchRequest | null,
    error: null as string | null,
    mayPass: false,
    settled: null as string | null,
  })

  const [sew] = useState(() =>
    newestOnly(async (wish: string) => {
      if (wish !== latest.current) return
      const request: PhotoStitchRequest = JSON.parse(wish)
      let answer: Partial<SewnPhoto> & { mayPass?: true }
      try {
        const result = await appBridge.photoStitch(request)
        answer = 'empty' in result ? { error: result.empty } : { result, request, error: null }
      } catch (error) {
        answer = { error: plainMessage(error), mayPass: true }
      }
      if (wish === latest.current)
        setKnown((before) => ({ ...before, mayPass: false, ...answer, settled: wish }))
    }),
  )
  const restarts = useEngineRestarts()
  // biome-ignore lint/correctness/useExhaustiveDependencies: an engine that was started anew is asked again
  useEffect(() => {
    if (wanted === null) return
    const timer = setTimeout(sew, REST_MS, wanted)
    return () => clearTimeout(timer)
  }, [wanted, sew, restarts])

  const tryAgain = () => {
    if (wanted === null) return
    setKnown((before) => ({ ...before, error: null, settled: null }))
    sew(wanted)
  }
  return { ...known, isBusy: wanted !== null && settled !== wanted, tryAgain: mayPass ? tryAgain : null }
}
