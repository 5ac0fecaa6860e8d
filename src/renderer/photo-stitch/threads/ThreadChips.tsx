/*
 * Lists the palette of a sewn photo as chips and turns a swap or a lock on one of them into new
 * choices for onChange. The chips show the result, not the choices, so a swap becomes visible when
 * a new result comes in. Outside mono, a button to pick all threads anew appears as soon as a
 * thread is locked or excluded.
 */
import type { PhotoStitchResult } from '../../../shared/photo-stitch/photo-stitch'
import type { PhotoStyle } from '../../../shared/photo-stitch/settings'
import type { ThreadChart } from '../../../shared/threads/chart'
import { useTranslation } from '../../localisation'
import { Button } from '../../ui'
import { type PhotoChoices, withKeptSwitched, withThreadSwapped, withThreadsPickedAnew } from '../choices'
import { ThreadChip } from './ThreadChip'
import styles from './ThreadChips.module.css'

interface ThreadChipsProps {
  result: PhotoStitchResult
  /** In which it was sewn. */
  style: PhotoStyle
  chart: ThreadChart
  choices: PhotoChoices
  onChange: (choices: PhotoChoices) => void
}

/** The threads that the photo is sewn in. */
export function ThreadChips({ result, style, chart, choices, onChange }: ThreadChipsProps) {
  const { t } = useTranslation()
  const { settings, excluded } = choices
  // Judged by the style of the result: settings may already name another style while this palette
  // is still shown.
  const isMono = style === 'mono'
  return (
    <div className={styles.chips}>
      {result.palette.map((entry) => (
        <ThreadChip
          key={entry.code}
          entry={entry}
          chart={chart}
          isMono={isMono}
          onSwap={(code) => onChange(withThreadSwapped(choices, entry.code, code))}
          onKeep={() => onChange(withKeptSwitched(choices, entry))}
        />
      ))}
      {!isMono && (settings.locked.length > 0 || excluded.length > 0) && (
        <Button
          icon="again"
          tip={t('photoStitch.autoPickAllTitle')}
          onClick={() => onChange(withThreadsPickedAnew(choices))}
        >
          {t('photoStitch.autoPickAll')}
        </Button>
      )}
    </div>
  )
}
