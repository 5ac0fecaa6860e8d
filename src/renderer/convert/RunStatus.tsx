/*
 * Tells the state of the conversion in one line, with a bar during a run and after it while there
 * is a summary. Everything comes from the conversion store, save the number of formats, which the
 * preferences give.
 */
import { formatNumber, type Translate, useTranslation } from '../localisation'
import { Progress } from '../ui'
import styles from './ConvertScreen.module.css'
import { type ConversionState, useConversion } from './conversion'
import { convertPreferences } from './convert-preferences'

/** How far the run is, or what came of it. */
export function RunStatus() {
  const { t } = useTranslation()
  const state = useConversion((all) => all)
  const { formats } = convertPreferences.use()
  const { files, processed, isRunning, summary, startError } = state
  const text = statusText(t, state, formats.length)
  // Removing the last row after a run leaves a summary without files; the bar then stands at 0
  // instead of dividing by zero.
  return (
    <div className={styles.status}>
      {(isRunning || summary) && (
        <Progress
          label={t('app.convertScreen.convertEmbroideryFiles')}
          value={files.length ? processed / files.length : 0}
        />
      )}
      <span role="status">{text}</span>
      {startError && (
        <span role="alert" className={styles.startError}>
          {startError}
        </span>
      )}
    </div>
  )
}

function statusText(t: Translate, state: ConversionState, formats: number): string {
  const { files, processed, isRunning, isPaused, summary } = state
  const { length: all } = files
  const length = formatNumber(all)
  // A paused run is still running, so this case must come before the next.
  if (isRunning && isPaused) {
    return t('app.convertScreen.pausedProcessedLength', { processed: formatNumber(processed), length })
  }
  if (isRunning) {
    // Counts the file in hand: 4 processed of 10 reads as 5. Once all 10 are processed, the
    // minimum holds it at 10 until the summary arrives.
    return t('app.convertScreen.convertingVLength', { v: formatNumber(Math.min(processed + 1, all)), length })
  }
  if (summary) {
    const { succeeded, total, doubtful, failed, skipped, canceled, filesWritten } = summary
    // Doubtful and failed files are mentioned only when there are some, and skipped ones only
    // after a cancelled run.
    return [
      t('app.convertScreen.succeededTotalConverted', {
        succeeded: formatNumber(succeeded),
        total: formatNumber(total),
      }),
      doubtful > 0 && t('app.convertScreen.doubtful', { count: doubtful }),
      failed > 0 && t('app.batchScreen.failedFailed', { failed: formatNumber(failed) }),
      canceled && t('app.convertScreen.cancelled', { count: skipped }),
      t('app.convertScreen.filesWritten', { count: filesWritten }),
    ]
      .filter(Boolean)
      .join(' · ')
  }
  if (!all) return t('app.convertScreen.ready')
  return t('app.convertScreen.readyToConvert', {
    files: t('app.convertScreen.fileCount', { count: all }),
    outputs: t('app.convertScreen.outputCount', { count: all * formats }),
  })
}
