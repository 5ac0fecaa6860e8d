import { type RefObject, useLayoutEffect, useState } from 'react'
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
  useLayoutEffect(() => {
    const area = view.current!
    const measure = () => {
      const { scrollTop, clientHeight } = area
      const [from, to] = between(scrollTop - AHEAD_PX, scrollTop + clientHeight + AHEAD_PX)
      setRange((last) => (last[0] === from && last[1] === to ? last : [from, to]))
    }
    // Before the browser paints the scrolled list, so that no gap shows however fast it moves.
    const scroll = () => flushSync(measure)
    measure()
    const observer = new ResizeObserver(measure)
    observer.observe(area)
    area.addEventListener('scroll', scroll, { passive: true })
    return () => {
      observer.disconnect()
      area.removeEventListener('scroll', scroll)
    }
  }, [view, between])
  return range
}
