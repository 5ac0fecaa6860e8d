// Which threads of the other charts come nearest to a colour: a card that shows while a swatch is pointed at.
import {
  type FocusEvent,
  type PointerEvent,
  type ReactNode,
  useEffect,
  useMemo,
  useRef,
  useState,
} from 'react'
import { decimalText } from '../../shared/localisation'
import type { ThreadChartId } from '../../shared/threads/chart'
import { threadChartLabel } from '../../shared/threads/charts'
import { type MatchQuality, type NearestInChart, nearestInEachChart } from '../../shared/threads/nearest'
import { t, useTranslation } from '../localisation'
import { Layer } from '../ui'
import { usePlace } from '../ui/layers/Popover'
import styles from './NearestThreadCard.module.css'
import { useThreadCharts } from './thread-charts'

const SHOW_DELAY_MS = 220
const MAX_ROWS = 8

/** The words for how near a thread comes, in the language of the moment. */
const NEAREST_QUALITY_WORDS: Readonly<Record<MatchQuality, string>> = {
  get exact() {
    return t('threads.quality.exact')
  },
  get close() {
    return t('threads.quality.close')
  },
  get approximate() {
    return t('threads.quality.approximate')
  },
  get outOfGamut() {
    return t('threads.quality.outOfGamut')
  },
}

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
      if (currentTarget.matches(':focus-visible')) setShown({ subject, anchor: currentTarget })
    },
    onBlur: hide,
  })

  const card = shown && <NearestCard key={shown.subject.hex} {...shown} onClose={hide} />
  return { card, bind, hide }
}

interface NearestCardProps {
  subject: CardSubject
  anchor: Element
  onClose: () => void
}

function NearestCard({ subject, anchor, onClose }: NearestCardProps) {
  const { t } = useTranslation()
  const { hex, chartId, code, name, note } = subject
  const charts = useThreadCharts()
  // biome-ignore lint/correctness/useExhaustiveDependencies: the rows are read from the installed charts
  const rows = useMemo(() => nearestInEachChart(hex, chartId), [hex, chartId, charts])
  const card = useRef<HTMLDivElement>(null)
  const { left, right } = anchor.getBoundingClientRect()
  const isRight = (left + right) / 2 > window.innerWidth / 2
  usePlace(card, anchor, { side: isRight ? 'left' : 'right', gap: 10, shift: -10 })

  const context = [chartId && threadChartLabel(chartId), note].filter(Boolean).join(' · ')
  const more = rows.length - MAX_ROWS
  return (
    <Layer
      ref={card}
      className={styles.card}
      anchor={anchor}
      role="tooltip"
      sharesKeys
      onEscape={onClose}
      onPressOutside={onClose}
    >
      <header className={styles.head}>
        <i style={{ background: hex }} />
        <span>
          <strong>{code ? `${code} ${name ?? ''}`.trim() : hex}</strong>
          {context && <small>{context}</small>}
        </span>
      </header>
      {rows.length > 0 ? (
        <>
          <h3>{chartId ? t('threads.nearestOther') : t('threads.nearestCharts')}</h3>
          {rows.slice(0, MAX_ROWS).map((row) => (
            <NearestRow key={row.chartId} {...row} />
          ))}
          {more > 0 && <p>{t('threads.moreCharts', { count: more })}</p>}
          <p>{t('threads.foot')}</p>
        </>
      ) : (
        <p>{t('threads.noCharts')}</p>
      )}
    </Layer>
  )
}

function NearestRow({ chartLabel, entry, distance, quality }: NearestInChart) {
  const { code, name, r, g, b } = entry
  return (
    <div className={styles.row}>
      <i style={{ background: `rgb(${r} ${g} ${b})` }} />
      <span>
        <small>{chartLabel}</small>
        {`${code} ${name}`}
      </span>
      <em data-quality={quality}>
        {NEAREST_QUALITY_WORDS[quality]}
        <small>ΔE {decimalText(distance, 1)}</small>
      </em>
    </div>
  )
}
