import { type CSSProperties, useState } from 'react'
import type { NextObject } from '../../../shared/sewing/next-object'
import type { ChartThread } from '../../../shared/threads/chart-thread'
import { Icon } from '../../icons'
import { useTranslation } from '../../localisation'
import { ThreadPicker } from '../../threads/ThreadPicker'
import { useDesignChartId } from '../../threads/thread-charts'
import { nextObject } from '../../tool-kit/next-object'
import { classes, tipAttributes } from '../../ui'
import styles from './NextObject.module.css'

/** The thread of the next objects; without one, each takes another colour. */
export function NextThread() {
  const { t } = useTranslation()
  const next = nextObject.use()
  const chartId = useDesignChartId()
  const [anchor, setAnchor] = useState<Element | null>(null)
  const { thread } = next
  const tip = thread
    ? t('app.dockNextThread.colourNewObjectsCodeName', { code: thread.code, name: thread.name })
    : t('app.dockNextThread.colourNewObjectsAutomaticDifferent')
  const pick = (picked: ChartThread | null) => {
    nextObject.set({ ...next, thread: picked })
    setAnchor(null)
  }
  return (
    <>
      <button
        type="button"
        className={styles.thread}
        aria-label={tip}
        aria-haspopup="dialog"
        aria-expanded={!!anchor}
        {...(anchor ? {} : tipAttributes({ tip }))}
        onMouseDown={(event) => event.preventDefault()}
        onClick={(event) => setAnchor(anchor ? null : event.currentTarget)}
      >
        <NextObjectPreview next={next} />
        <Icon name="chevronDown" size={12} />
      </button>
      {anchor && (
        <ThreadPicker
          label={t('app.nextThreadPicker.threadNewObjects')}
          anchor={anchor}
          align="end"
          chartId={chartId}
          current={thread}
          onPick={pick}
          onClose={() => setAnchor(null)}
        >
          <h2 className={styles.heading}>{t('app.nextThreadPicker.colourNewObjects')}</h2>
          <button
            type="button"
            className={styles.automatic}
            aria-pressed={!thread}
            title={t('app.nextThreadPicker.eachNewObjectAutomaticallyTakes')}
            onClick={() => pick(null)}
          >
            <span className={classes(styles.preview, styles.auto)} />
            <span>
              <strong>{t('app.nextThreadPicker.automatic')}</strong>
              <small>{t('app.nextThreadPicker.differentColourEachObject')}</small>
            </span>
            {!thread && <Icon name="tick" />}
          </button>
        </ThreadPicker>
      )}
    </>
  )
}

/** A patch that looks as the next object will. */
function NextObjectPreview({ next: { thread, stitch, border } }: { next: NextObject }) {
  return (
    <span
      aria-hidden="true"
      className={classes(
        styles.preview,
        styles[stitch],
        !thread && styles.auto,
        border && stitch !== 'run' && styles.border,
      )}
      style={thread ? ({ '--thread': thread.hex } as CSSProperties) : undefined}
    />
  )
}
