/*
 * Draws the card that compares one colour with the installed thread charts. The subject's colour
 * and chart go through nearestInEachChart, whose results become rows under a head that names the
 * subject. The card places itself beside its anchor and leaves closing to the caller through
 * onClose.
 */
import { useMemo, useRef } from 'react'
import { decimalText } from '../../shared/localisation'
import { threadChartLabel } from '../../shared/threads/charts'
import { type MatchQuality, type NearestInChart, nearestInEachChart } from '../../shared/threads/nearest'
import { t, useTranslation } from '../localisation'
import { Layer } from '../ui'
import { usePlace } from '../ui/layers/Popover'
import styles from './NearestCard.module.css'
import type { CardSubject } from './NearestThreadCard'
import { useThreadCharts } from './thread-charts'

/**
 * Further charts are only counted: 11 results show 8 rows and a line for the other 3.
 */
const MAX_ROWS = 8

/** The words for how near a thread comes, in the language of the moment. */
const NEAREST_QUALITY_WORDS: Readonly<Record<MatchQuality, string>> = {
  // These are getters because a plain value would be fixed in the language that was set when the
  // module loaded.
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

interface NearestCardProps {
  subject: CardSubject
  anchor: Element
  onClose: () => void
}

export function NearestCard({ subject, anchor, onClose }: NearestCardProps) {
  const { t } = useTranslation()
  const { hex, chartId, code, name, note } = subject
  // Not used directly, but it must stay a dependency of the memo below: nearestInEachChart doesn't
  // take the charts as an argument, so otherwise the rows would stay stale after a chart is added
  // or removed.
  const charts = useThreadCharts()
  // biome-ignore lint/correctness/useExhaustiveDependencies: the rows are read from the installed charts
  const rows = useMemo(() => nearestInEachChart(hex, chartId), [hex, chartId, charts])
  const card = useRef<HTMLDivElement>(null)
  const { left, right } = anchor.getBoundingClientRect()
  // The card opens towards the middle of the window. In one 1000 pixels wide, an anchor from 700
  // to 740 has its centre at 720, beyond 500, so the card goes to its left.
  const isRight = (left + right) / 2 > window.innerWidth / 2
  usePlace(card, anchor, { side: isRight ? 'left' : 'right', gap: 10, shift: -10 })

  // Either part may be missing. Filtering first avoids a stray separator, and an empty result
  // leaves the line out.
  const context = [chartId && threadChartLabel(chartId), note].filter(Boolean).join(' · ')
  // Zero or negative when the rows fit, and then no count is shown.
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
      <div className={styles.head}>
        <i style={{ background: hex }} />
        <span>
          <strong>{code ? `${code} ${name ?? ''}`.trim() : hex}</strong>
          {context && <small>{context}</small>}
        </span>
      </div>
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

/**
 * One chart's nearest thread. The quality picks the words and is also set as a data attribute,
 * while the distance is shown to one decimal.
 */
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
