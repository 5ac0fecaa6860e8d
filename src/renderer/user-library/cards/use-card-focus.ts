import { type RefObject, useLayoutEffect, useState } from 'react'
import type { Box } from '../../../shared/geometry/box'

/** The one card that Tab leads to. It may lie out of sight, where no other card is drawn. */
export function useCardFocus(view: RefObject<HTMLElement | null>, count: number) {
  const [place, setPlace] = useState({ index: 0, isMoved: false })
  const index = Math.min(place.index, Math.max(0, count - 1))
  useLayoutEffect(() => {
    if (!place.isMoved) return
    view.current!.querySelector<HTMLElement>(`[data-card="${place.index}"]`)?.focus({ preventScroll: true })
  }, [view, place])

  const scrollTo = ({ minY, maxY }: Box) => {
    const area = view.current!
    const { paddingTop, paddingBottom } = getComputedStyle(area)
    const lowest = maxY + Number.parseFloat(paddingTop) + Number.parseFloat(paddingBottom)
    area.scrollTop = Math.max(lowest - area.clientHeight, Math.min(area.scrollTop, minY))
  }
  return {
    index,
    come: (index: number) => setPlace((last) => (last.index === index ? last : { index, isMoved: false })),
    /** A key leads to the card. */
    move(index: number, box: Box) {
      scrollTo(box)
      setPlace({ index, isMoved: true })
    },
    /** One that is partly seen stays: the second press of a double click is still to come. */
    bringIntoSight(box: Box) {
      const { scrollTop, clientHeight } = view.current!
      if (box.maxY < scrollTop || box.minY > scrollTop + clientHeight) scrollTo(box)
    },
  }
}
