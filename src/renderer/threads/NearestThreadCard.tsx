// Which threads of the other charts come nearest to a colour: a card that shows while a swatch is pointed at.
import { type FocusEvent, type PointerEvent, type ReactNode, useEffect, useRef, useState } from 'react'
import type { ThreadChartId } from '../../shared/threads/chart'
import { loadedLater } from '../ui'
import { walksByKey } from '../ui/layers/lost-focus'

const SHOW_DELAY_MS = 220

const NearestCard = loadedLater(() => import('./NearestCard'), 'NearestCard', { inPlace: true })

export interface CardSubject {
  readonly hex: string
  /** The thread that the colour is: its chart is left out of the rows. */
  readonly chartId?: ThreadChartId
  readonly code?: string
  readonly name?: string
  /** A line about it from the caller. */
  readonly note?: string
}

/**
 * Shows the card of whatever is pointed at:
 *
 *     const nearest = useNearestThreadCard()
 *     <button {...nearest.bind({ hex, chartId, code, name })} />
 *     {nearest.card}
 */
export function useNearestThreadCard(): {
  card: ReactNode
  bind: (subject: CardSubject) => object
  hide: () => void
} {
  const [shown, setShown] = useState<{ subject: CardSubject; anchor: Element } | null>(null)
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)

  const hide = () => {
    clearTimeout(timer.current)
    setShown(null)
  }
  useEffect(() => () => clearTimeout(timer.current), [])
  useEffect(() => {
    if (!shown) return
    const close = () => setShown(null)
    window.addEventListener('scroll', close, true)
    window.addEventListener('blur', close)
    return () => {
      window.removeEventListener('scroll', close, true)
      window.removeEventListener('blur', close)
    }
  }, [shown])

  const bind = (subject: CardSubject) => ({
    onPointerEnter({ currentTarget }: PointerEvent) {
      clearTimeout(timer.current)
      timer.current = setTimeout(
        () => currentTarget.isConnected && setShown({ subject, anchor: currentTarget }),
        SHOW_DELAY_MS,
      )
    },
    onPointerLeave: hide,
    /** Focus that comes from a click is not meant: the pointer has served it. */
    onFocus({ currentTarget }: FocusEvent) {
      if (walksByKey()) setShown({ subject, anchor: currentTarget })
    },
    onBlur: hide,
  })

  const card = shown && <NearestCard key={shown.subject.hex} {...shown} onClose={hide} />
  return { card, bind, hide }
}
