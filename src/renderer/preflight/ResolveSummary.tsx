import type { ResolveOutcome } from '../../bridge/resolve'
import { groupTitle } from '../../shared/preflight/finding-texts'
import { Icon } from '../icons'
import { useTranslation } from '../localisation'
import { Notice } from '../ui'
import styles from './ResolveSummary.module.css'
import { forgetResolving, useResolving } from './resolving'

/** What Resolve has done, and why some findings are still there. Once the design is another one it says nothing of it. */
export function ResolveSummary({ isPast }: { isPast: boolean }) {
  const { t } = useTranslation()
  const { outcomes, changed, error } = useResolving()
  if (error) {
    return (
      <Notice kind="error" className={styles.notice} onClose={forgetResolving}>
        {error}
      </Notice>
    )
  }
  if (!outcomes.length || isPast) return null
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
        {outcomes.map((outcome) => (
          <Outcome key={outcome.code} {...outcome} />
        ))}
      </ul>
    </Notice>
  )
}

/**
 * What became of the findings of one kind: "3 → 1" where another number is left. Of what is mended it tells how, and not what
 * was wrong.
 */
function Outcome({ code, before, after, done, left }: ResolveOutcome) {
  const isMended = !after && done.length > 0
  return (
    <li data-code={code}>
      <Icon name={!after ? 'tick' : after < before ? 'half' : 'dash'} />
      <div>
        {!isMended && <strong>{groupTitle({ code, count: before })}</strong>}
        {after > 0 && after !== before && ` ${before} → ${after}`}
        {[...done, ...left].map((sentence) => (
          <p key={sentence}>{sentence}</p>
        ))}
      </div>
    </li>
  )
}
