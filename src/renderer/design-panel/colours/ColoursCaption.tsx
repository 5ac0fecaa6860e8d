import { useEffect, useState } from 'react'
import type { ThreadInfo } from '../../../shared/document/thread-info'
import { useTranslation } from '../../localisation'
import { classes } from '../../ui'
import styles from './ColoursTab.module.css'

const NUDGE_MS = 1200

/** Points to the caption for a moment, when a click could do nothing. */
export function useNudge(): [isNudged: boolean, nudge: () => void] {
  const [nudges, setNudges] = useState(0)
  useEffect(() => {
    if (!nudges) return
    const timer = setTimeout(() => setNudges(0), NUDGE_MS)
    return () => clearTimeout(timer)
  }, [nudges])
  return [nudges > 0, () => setNudges((last) => last + 1)]
}

interface ColoursCaptionProps {
  /** Those of the selected objects that are of the chart. */
  threads: readonly ThreadInfo[]
  /** How many objects are selected. */
  count: number
  isNudged: boolean
}

/** What a click on a thread would do. */
export function ColoursCaption({ threads, count, isNudged }: ColoursCaptionProps) {
  const { t } = useTranslation()
  const [first, ...others] = threads
  return (
    <p className={classes(styles.caption, !count && styles.hint, isNudged && styles.nudged)} role="status">
      {!count ? (
        t('app.coloursTab.selectObjectsThenClickThread')
      ) : !first ? (
        t('app.coloursTab.objectsSelected', { count })
      ) : others.length ? (
        t('app.coloursTab.severalThreads', { size: threads.length, count })
      ) : (
        <>
          <i style={{ background: first.rgb }} />
          <strong>{t('app.nextThreadPicker.codeName', { code: first.code, name: first.name })}</strong>
          {` · ${t('app.activeDesignPanel.countObjects', { count })}`}
        </>
      )}
    </p>
  )
}
