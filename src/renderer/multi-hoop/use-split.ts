// The main process splits the design for the layout that is tried.
import { useEffect, useMemo, useState } from 'react'
import type { HoopingPreview, MultiHoopDesignInput } from '../../bridge/multi-hoop'
import type { MultiHoopLayout } from '../../shared/document/multi-hoop-layout'
import { type HoopingNumbering, hoopingNumbers } from '../../shared/multi-hoop/colours'
import { occupiedHoopings } from '../../shared/multi-hoop/joins'
import { newestOnly } from '../../shared/newest-only'
import { appBridge } from '../bridge'
import { useEngineRestarts } from '../notices/engine'
import { plainMessage } from '../notices/plain-message'
import { useLatest } from '../ui/use-latest'

/** A slider that is moved asks once it rests. */
const REST_MS = 350

export interface KnownSplit {
  /** The last one that is known. It may be of another layout than the one that is tried. */
  readonly last: HoopingPreview | null
  /** Null while hoopings or joins have moved since. */
  readonly current: HoopingPreview | null
  readonly numberOf: HoopingNumbering
  readonly isBusy: boolean
  readonly error: string | null
}

interface Answer {
  readonly last: HoopingPreview | null
  /** The layout that was split. */
  readonly of: MultiHoopLayout | null
  readonly error: string | null
}

export function useSplit(layout: MultiHoopLayout | null, design: MultiHoopDesignInput | null): KnownSplit {
  const [{ last, of, error }, setAnswer] = useState<Answer>({ last: null, of: null, error: null })
  const [settled, setSettled] = useState<MultiHoopLayout | null>(null)
  const wanted = useLatest(layout)

  // The engine never works on what nobody wants any more.
  const [ask] = useState(() =>
    newestOnly(async (wish: MultiHoopLayout) => {
      let answer: Partial<Answer>
      try {
        const preview = await appBridge.multiHoopPreview(wish)
        answer = preview ? { last: preview, of: wish, error: null } : {}
      } catch (reason) {
        answer = { error: plainMessage(reason) }
      }
      if (wanted.current !== wish) return
      setAnswer((before) => ({ ...before, ...answer }))
      setSettled(wish)
    }),
  )
  const restarts = useEngineRestarts()
  // biome-ignore lint/correctness/useExhaustiveDependencies: an engine that was started anew is asked again
  useEffect(() => {
    if (!layout) return
    const timer = setTimeout(ask, REST_MS, layout)
    return () => clearTimeout(timer)
  }, [layout, ask, restarts])

  const current = layout && of && liesAlike(layout, of) ? last : null
  const numberOf = useMemo(() => {
    if (!layout) return hoopingNumbers([])
    const sewn = current
      ? current.parts.map(({ index }) => index)
      : occupiedHoopings(layout, design?.points ?? NO_POINTS)
    // Before anything is drawn, each of them may come to sew.
    return hoopingNumbers(sewn.length ? sewn : layout.hoopings.keys())
  }, [layout, current, design])

  return { last, current, numberOf, isBusy: !!layout && settled !== layout, error }
}

const NO_POINTS = new Float64Array()

/** Other settings keep these lists. */
const liesAlike = (a: MultiHoopLayout, b: MultiHoopLayout) =>
  a.hoopings === b.hoopings && a.joinX === b.joinX && a.joinY === b.joinY
