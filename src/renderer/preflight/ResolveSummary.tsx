import { useTranslation } from '../localisation'
import { Notice } from '../ui'
import styles from './ResolveSummary.module.css'
import { forgetResolving, useResolving } from './resolving'

/** What Resolve has done, and why some findings are still there. */
export function ResolveSummary() {
  const { t } = useTranslation()
  const { outcomes, changed, error } = useResolving()
  if (error) {
    return (
      <Notice kind="error" className={styles.notice} onClose={forgetResolving}>
        {error}
      </Notice>
    )
  }
  if (!outcomes.length) return null
  const what = changed?.count
    ? t('app.preflightPanel.changedObjects', { count: changed.count })
    : t('app.preflightPanel.theDesign')
  return (
    <Notice
      kind={changed ? 'success' : 'info'}
      className={styles.notice}
      title={
        changed
          ? t('app.preflightPanel.resolveChangedVCtrlZ', { v: what })
          : t('app.preflightPanel.resolveCouldNotChangeAnything')
      }
      onClose={forgetResolving}
    >
      <ul className={styles.outcomes}>
        {outcomes.flatMap(({ code, done, left }) =>
          [...done, ...left].map((sentence) => <li key={`${code} ${sentence}`}>{sentence}</li>),
        )}
      </ul>
    </Notice>
  )
}
