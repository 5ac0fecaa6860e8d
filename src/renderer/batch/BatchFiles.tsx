import type { BatchFileStatus, BatchSummary } from '../../bridge/batch'
import { Icon, type IconName } from '../icons'
import { useTranslation } from '../localisation'
import { classes, Progress, Spinner } from '../ui'
import styles from './BatchScreen.module.css'
import type { BatchState } from './batch-run'

const SIGNS: Partial<Record<BatchFileStatus['status'], IconName>> = { done: 'success', failed: 'error' }

/** How far the run is, file by file, and what came of it. */
export function BatchFiles({ files, isRunning, summary }: BatchState) {
  const { t } = useTranslation()
  const processed = files.filter(({ status }) => status === 'done' || status === 'failed').length
  const current = files.find(({ status }) => status === 'processing')?.filename
  const total = files.length
  return (
    <div className={styles.run}>
      <div className={styles.head} role="status">
        <span>{t('app.batchScreen.processed', { processed, total })}</span>
        {isRunning && <span className={styles.current}>{current ?? t('app.batchScreen.starting')}</span>}
      </div>
      <Progress label={t('app.batchScreen.batchDigitizeFolder')} value={total ? processed / total : 0} />
      <ul className={styles.files}>
        {files.map((file) => (
          <FileLine key={file.filename} {...file} />
        ))}
      </ul>
      {summary && <Summary {...summary} />}
    </div>
  )
}

function FileLine({ filename, status, thumbnail, error, note }: BatchFileStatus) {
  const sign = SIGNS[status]
  return (
    <li className={styles.file} data-status={status}>
      <span className={styles.sign}>
        {status === 'processing' ? <Spinner /> : sign ? <Icon name={sign} /> : '○'}
      </span>
      <span className={styles.picture}>{thumbnail && <img src={thumbnail} alt="" />}</span>
      <span className={styles.words}>
        <span className={styles.name}>{filename}</span>
        {error && <span className={styles.error}>{error}</span>}
        {note && <span className={styles.note}>{note}</span>}
      </span>
    </li>
  )
}

function Summary({ succeeded, failed, total, logPath }: BatchSummary) {
  const { t } = useTranslation()
  // Only a run that was cancelled leaves files out.
  const left = total - succeeded - failed
  return (
    <div className={styles.summary} role="status">
      <strong className={classes(failed > 0 && styles.partly)}>
        {[
          t('app.batchScreen.succeeded', { succeeded, count: total }),
          failed > 0 && t('app.batchScreen.failedFailed', { failed }),
          left > 0 && t('app.convertScreen.cancelled', { count: left }),
        ]
          .filter(Boolean)
          .join(' · ')}
      </strong>
      {logPath && <span>{t('app.batchScreen.logSaved', { file: logPath })}</span>}
    </div>
  )
}
