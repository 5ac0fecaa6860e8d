// The main process splits the design for the layout that is tried.
import { useEffect, useMemo, useRef, useState } from 'react'
import type { HoopingPreview, MultiHoopDesignInput } from '../../bridge/multi-hoop'
import type { MultiHoopLayout } from '../../shared/document/multi-hoop-layout'
import { type HoopingNumbering, hoopingNumbers } from '../../shared/multi-hoop/colours'
import { occupiedHoopings } from '../../shared/multi-hoop/joins'
import { appBridge } from '../bridge'
import { plainMessage } from './plain-message'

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

/** While a design is split, only the newest of the changes waits: the engine never works on what nobody wants any more. */
export function useSplit(layout: MultiHoopLayout | null, design: MultiHoopDesignInput | null): KnownSplit {
  const [{ last, of, error }, setAnswer] = useState<Answer>({ last: null, of: null, error: null })
  const [settled, setSettled] = useState<MultiHoopLayout | null>(null)
  const running = useRef<Promise<unknown>>(Promise.resolve())

  useEffect(() => {
    if (!layout) return
    let isNewest = true
    const ask = async () => {
      await running.current
      if (!isNewest) return
      const answer = appBridge.multiHoopPreview(layout)
      running.current = answer.catch(() => {})
      try {
        const preview = await answer
        if (isNewest && preview) setAnswer({ last: preview, of: layout, error: null })
      } catch (reason) {
        if (isNewest) setAnswer((before) => ({ ...before, error: plainMessage(reason) }))
      }
      if (isNewest) setSettled(layout)
    }
    const timer = setTimeout(ask, REST_MS)
    return () => {
      isNewest = false
      clearTimeout(timer)
    }
  }, [layout])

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
