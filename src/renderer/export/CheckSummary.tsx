/*
 * Shows a design check in one of four ways: progress while it runs, nothing when it gave no
 * result, a success notice when it found nothing, or a notice that lists the findings. The
 * findings are grouped first, and the same groups feed both the list and the counting line above
 * it. All state comes in through the check prop.
 */
import { groupMessage } from '../../shared/preflight/finding-texts'
import { type FindingGroup, groupFindings, type Severity } from '../../shared/preflight/findings'
import { RichText, useTranslation } from '../localisation'
import type { ShownCheck } from '../preflight/checks'
import { SeverityIcon } from '../preflight/SeverityIcon'
import { Notice, type NoticeKind, Progress } from '../ui'
import styles from './CheckSummary.module.css'

const KINDS: Readonly<Record<Severity, NoticeKind>> = { error: 'error', warning: 'warning', info: 'info' }

/** What the design checks found, in short, before anything is written. When they can't run, it says nothing. */
export function CheckSummary({ check }: { check: ShownCheck }) {
  const { t } = useTranslation()
  if (check.state === 'running') {
    return (
      <div className={styles.running} role="status">
        <Progress label={t('app.exportDesignScreen.checkingTheDesign')} />
        {t('app.exportDesignScreen.checkingTheDesign')}
      </div>
    )
  }
  // A finished check without a result must not reach the success notice below, which would claim
  // that nothing was found.
  if (!check.result) return null
  const groups = groupFindings(check.result.findings)
  if (!groups.length) {
    return <Notice kind="success">{t('app.exportDesignScreen.preflightFoundNothing')}</Notice>
  }
  // The first group alone sets the kind of the notice, so the order in which groupFindings returns
  // the groups matters here.
  return (
    <Notice kind={KINDS[groups[0].severity]}>
      <Counts groups={groups} />
      <ul className={styles.findings}>
        {groups.map((group) => (
          <li key={group.code}>
            <SeverityIcon severity={group.severity} />
            {groupMessage(group)}
          </li>
        ))}
      </ul>
    </Notice>
  )
}

/** Advice is not counted. */
function Counts({ groups }: { groups: readonly FindingGroup[] }) {
  const { t } = useTranslation()
  // Groups are counted, not single findings: one error group and two warning groups give problems
  // 1 and warnings 2.
  const [problems, warnings] = (['error', 'warning'] as const).map(
    (severity) => groups.filter((group) => group.severity === severity).length,
  )
  // With advice alone both counts are 0 and this line drops out, while the list under it still
  // shows the advice.
  if (!problems && !warnings) return null
  const found = problems && warnings ? 'Both' : problems ? 'Problems' : 'Warnings'
  return (
    <RichText
      textKey={`app.exportDesignScreen.preflightFound${found}`}
      values={{
        problems: t('app.exportDesignScreen.problemCount', { count: problems }),
        warnings: t('app.exportDesignScreen.warningCount', { count: warnings }),
      }}
      components={[<strong key="0" />]}
    />
  )
}
