// What the user has set up on the screen, and the layout that comes of it.
import { useEffect, useMemo, useRef, useState } from 'react'
import type { MultiHoopDesignInput } from '../../../bridge/multi-hoop'
import type { HoopSize } from '../../../shared/document/hoop-size'
import type { MultiHoopLayout } from '../../../shared/document/multi-hoop-layout'
import type { MultiHoopSettings } from '../../../shared/document/multi-hoop-limits'
import { type HoopingOrder, withOrder } from '../../../shared/multi-hoop/order'
import { shownTabId, useDesign } from '../../document/open-designs'
import { frameLibrary } from '../../frames/stored-frames'
import { useTextMemo } from '../../localisation'
import { useLatest } from '../../ui/use-latest'
import {
  type HoopChoice,
  type HoopChoices,
  hoopChoices,
  type LayoutSetup,
  startingSetup,
} from '../hoop-choices'
import type { DraggedJoin } from '../split-canvas/joins-in-hand'
import { type LayoutThread, startLayoutThread } from './layout-thread'
import { leftLayouts } from './left-layouts'

/** Settings that move neither hoopings nor joins. */
type StillSettings = Omit<MultiHoopSettings, 'minOverlapMm' | 'marginMm'>

type SetupChange = Partial<Omit<LayoutSetup, 'settings'>> & { readonly settings?: Partial<MultiHoopSettings> }

export interface LayingOut {
  readonly choices: HoopChoices
  readonly setup: LayoutSetup
  /** The hoop or frame that is chosen. */
  readonly choice: HoopChoice | undefined
  readonly layout: MultiHoopLayout | null
  /** The design is known, so that it can be laid out. */
  readonly isReady: boolean
  /** Nothing that was asked for is still being worked out. */
  readonly isLaidOut: boolean
  /** The hoop that leaves no room for the overlap: the layout before it stays. */
  readonly tooSmall: HoopChoice | null
  /** Lays the design out anew. */
  layOut(change: SetupChange): void
  /** Changes the layout as it lies. */
  change(settings: Partial<StillSettings>): void
  setOrder(order: HoopingOrder): void
  moveJoin(join: DraggedJoin): void
}

const chosen = ({ rehoop, multi }: HoopChoices, id: string) =>
  [...rehoop, ...multi].find((one) => one.id === id)

/** A join that was moved by less stays. */
const MOVED = 0.5

/** Begins with what was left here, or the design's own layout, unless a frame was chosen to lay it out anew. */
export function useLayingOut(hoop: HoopSize | undefined, design: MultiHoopDesignInput | null): LayingOut {
  const hoopSize = useDesign((shown) => shown.hoopSize)
  const own = useDesign(({ multiHoop }) => multiHoop)
  const library = frameLibrary.use()
  const hooped = useMemo(() => ({ hoopSize, layout: own, hoop }), [hoopSize, own, hoop])
  const choices = useTextMemo(() => hoopChoices(hooped, library), [hooped, library])
  const [left] = useState(() => (hoop ? undefined : leftLayouts.get(shownTabId())))
  const [setup, setSetup] = useState(() => left?.setup ?? startingSetup(hooped, choices))
  const [layout, setLayout] = useState<MultiHoopLayout | null>(left?.layout ?? ((!hoop && own) || null))
  const [tooSmall, setTooSmall] = useState<HoopChoice | null>(null)
  const thread = useRef<LayoutThread | null>(null)
  /** Something was set up before the design was known. */
  const isWaiting = useRef(false)
  const asked = useRef(0)
  const [answered, setAnswered] = useState(0)
  const latest = useLatest({ setup, layout })

  const layOut: LayingOut['layOut'] = ({ settings, ...change }) => {
    const next = { ...setup, ...change, settings: { ...setup.settings, ...settings } }
    setSetup(next)
    // the frames may have changed since the last drawing
    const choice = chosen(hoopChoices(hooped, frameLibrary.get()), next.hoopId)
    if (!choice) return setTooSmall(null)
    if (!thread.current) {
      isWaiting.current = true
      return
    }
    const number = ++asked.current
    const told = (laid?: MultiHoopLayout | null) => {
      setAnswered(number)
      if (laid === undefined) return
      setTooSmall(laid || next.kind !== 'rehoop' ? null : choice)
      if (!laid) return
      // what moves nothing may have been changed meanwhile
      const { order, settings } = latest.current.setup
      const { minOverlapMm, marginMm } = laid
      const ordered = withOrder({ ...laid, ...settings, minOverlapMm, marginMm }, order)
      setLayout((last) => (JSON.stringify(last) === JSON.stringify(ordered) ? last : ordered))
    }
    thread.current.layOut({ setup: next, choice, told })
  }

  useEffect(() => {
    leftLayouts.delete(shownTabId())
  }, [])

  // biome-ignore lint/correctness/useExhaustiveDependencies: what waits is laid out once the design is known
  useEffect(() => {
    if (!design) return
    const started = startLayoutThread(design)
    thread.current = started
    if (!latest.current.layout || isWaiting.current) layOut({})
    return () => started.end()
  }, [design])

  return {
    choices,
    setup,
    choice: chosen(choices, setup.hoopId),
    layout,
    isReady: !!design,
    isLaidOut: asked.current === answered,
    tooSmall,
    layOut,
    change(settings) {
      setSetup({ ...setup, settings: { ...setup.settings, ...settings } })
      if (layout) setLayout({ ...layout, ...settings })
    },
    setOrder(order) {
      setSetup({ ...setup, order })
      if (layout) setLayout(withOrder(layout, order))
    },
    moveJoin({ axis, index, value }) {
      if (!layout) return
      const list = axis === 'x' ? 'joinX' : 'joinY'
      if (Math.abs(layout[list][index] - value) < MOVED) return
      setLayout({ ...layout, [list]: layout[list].with(index, value) })
    },
  }
}
