import { type RefObject, useLayoutEffect, useState } from 'react'
import { flushSync } from 'react-dom'

/** Rows beyond the edges are there already when they are scrolled in. */
const AHEAD = 6

/** Of a list of rows of one height: which are drawn, from the first up to, but not including, the second. */
export function useVisibleRows(
  view: RefObject<HTMLElement | null>,
  rowHeight: number,
): readonly [from: number, to: number] {
  const [range, setRange] = useState<readonly [number, number]>([0, 0])
  useLayoutEffect(() => {
    const area = view.current!
    const measure = () => {
      const from = Math.max(0, Math.floor(area.scrollTop / rowHeight) - AHEAD)
      const to = Math.ceil((area.scrollTop + area.clientHeight) / rowHeight) + AHEAD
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
  }, [view, rowHeight])
  return range
}
