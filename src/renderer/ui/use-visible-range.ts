import { type RefObject, useLayoutEffect, useRef, useState } from 'react'
import { flushSync } from 'react-dom'

/** The places in a list, from the first up to, but not including, the second. */
export type VisibleRange = readonly [from: number, to: number]

/** Beyond the edges of the view, items are there already when they are scrolled in. */
const AHEAD_PX = 220

/**
 * Which items of a long list are drawn. `between` answers those that lie between two heights of the list; the range is
 * measured anew whenever it is another function.
 */
export function useVisibleRange(
  view: RefObject<HTMLElement | null>,
  between: (top: number, bottom: number) => VisibleRange,
): VisibleRange {
  const [range, setRange] = useState<VisibleRange>([0, 0])
  const drawn = useRef(range)
  useLayoutEffect(() => {
    const area = view.current!
    const measure = () => {
      const { scrollTop, clientHeight } = area
      const next = between(scrollTop - AHEAD_PX, scrollTop + clientHeight + AHEAD_PX)
      if (next[0] === drawn.current[0] && next[1] === drawn.current[1]) return
      drawn.current = next
      // Before the browser paints the list, so that no gap shows however fast it moves.
      flushSync(() => setRange(next))
    }
    // It calls back for the first time as soon as the list is laid out.
    const observer = new ResizeObserver(measure)
    observer.observe(area)
    area.addEventListener('scroll', measure, { passive: true })
    return () => {
      observer.disconnect()
      area.removeEventListener('scroll', measure)
    }
  }, [view, between])
  return range
}
