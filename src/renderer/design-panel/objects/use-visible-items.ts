import { type RefObject, useLayoutEffect, useState } from 'react'
import { flushSync } from 'react-dom'
import { itemAt, type ListItem } from './list-items'

/** Rows beyond the edges are there already when they are scrolled in. */
const AHEAD_PX = 220

/** The places of the items that can be seen, from the first up to, but not including, the second. */
export function useVisibleItems(
  view: RefObject<HTMLElement | null>,
  items: readonly ListItem[],
): readonly [from: number, to: number] {
  const [range, setRange] = useState<readonly [number, number]>([0, 0])
  useLayoutEffect(() => {
    const area = view.current!
    const measure = () => {
      const { scrollTop, clientHeight } = area
      const from = itemAt(items, scrollTop - AHEAD_PX)
      const to = items.length ? itemAt(items, scrollTop + clientHeight + AHEAD_PX) + 1 : 0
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
  }, [view, items])
  return range
}
