/*
 * Lays out the last check of the design in front in a popover: progress, notices, the groups of
 * findings and the figures of the design. Two shared stores feed it, the check and the state of
 * Resolve, and the offers of a fix follow from both together. Its buttons call into the resolving
 * module, which updates those stores, and the new state comes back through the hooks. Closing the
 * panel stops neither a check nor Resolve.
 */
import type { FindingCode } from '../../shared/preflight/checks'
import { groupTitle } from '../../shared/preflight/finding-texts'
import { groupFindings } from '../../shared/preflight/findings'
import { isResolvable } from '../../shared/preflight/resolve-rules'
import { useHelpContext } from '../help/context-help'
import { LearnLink } from '../help/LearnLink'
import { useTranslation } from '../localisation'
import { Button, Heard, IconButton, Notice, NoticeArea, Popover, Progress } from '../ui'
import { useCheck } from './checks'
import { DesignMetrics } from './DesignMetrics'
import { FindingRow } from './FindingRow'
import styles from './PreflightPanel.module.css'
import { ResolveSummary } from './ResolveSummary'
import { checkAgain, resolveFindings, stopResolving, useResolving } from './resolving'

/** What another layout over several hoopings may mend. */
const OUTSIDE: readonly FindingCode[] = ['out-of-hoop', 'hooping-out-of-field']

/** Whether the design will sew: what was found, the worst first. It stays while the user mends the design. */
export function PreflightPanel({ anchor, onClose }: { anchor: Element; onClose: () => void }) {
  const { t } = useTranslation()
  const text = (key: string) => t(`app.preflightPanel.${key}`)
  useHelpContext('preflight')
  const check = useCheck()
  const isRunning = check?.state === 'running'
  // Without a result, as while a check runs or after it failed, the groups are empty too. An empty
  // list means "no problems" only where check.result is there as well.
  const groups = groupFindings(check?.result?.findings ?? [])
  const { isRunning: isResolving, isStopping, share, outcomes } = useResolving()
  // What Resolve has left it would leave again.
  const left = new Set(outcomes.flatMap(({ code, after }) => (after ? code : [])))
  // A fix is offered only on a finished check that still fits the design. Otherwise codes stays
  // empty, which hides the buttons for one kind and for all.
  const canResolve = check?.state === 'done' && !check.isStale && !isResolving
  // Of all of them Resolve tells what became of it, also where it has no remedy.
  const problems = groups.flatMap(({ code, severity }) => (severity === 'info' ? [] : code))
  // Only the first finding of each group is looked at; one with this remedy takes the out-of-hoop
  // fix off the offer.
  const isTooLarge = groups.some(({ first }) => first.remedy === 'outOfHoop')
  // Three tests must pass: there is a rule for the code, the last run left nothing of it, and
  // out-of-hoop isn't barred by isTooLarge. An outcome with 3 before and 1 after puts its code in
  // left, so its button is gone until the outcomes are cleared.
  const canMend = (code: FindingCode) =>
    isResolvable(code) && !left.has(code) && (code !== 'out-of-hoop' || !isTooLarge)
  // Decides which buttons appear, not what is sent. With two problems, one of them in left, codes
  // holds just the other, yet the button for all passes both on.
  const codes = canResolve ? problems.filter(canMend) : []
  // The result of a stale check stays on show, marked by data-stale, so the old findings can still
  // be read beside the notice. A new check starts with a null result, which clears the list until
  // the answer is there.
  return (
    <Popover
      anchor={anchor}
      side="above"
      align="end"
      onClose={onClose}
      label={text('preflightWillSew')}
      stays
      padded={false}
      className={styles.panel}
    >
      <div className={styles.head}>
        <h2>{text('preflightWillSew')}</h2>
        {codes.length > 0 && (
          <Button
            size="small"
            look="primary"
            tip={text('fixEveryIssueResolveCan')}
            onClick={() => resolveFindings(problems)}
          >
            {text('resolveAll')}
          </Button>
        )}
        <LearnLink id="preflight" label={text('howToFix')} />
        <IconButton icon="close" size="small" label={text('close')} onClick={onClose} />
      </div>
      <Heard>
        {isRunning || !check?.result
          ? ''
          : groups.length
            ? groups.map(groupTitle).join(', ')
            : text('noProblems')}
      </Heard>
      {isRunning && (
        <div className={styles.running} role="status">
          <Progress label={text('generatingStitchesChecking')} />
          {text('generatingStitchesChecking')}
        </div>
      )}
      {isResolving && (
        <div className={styles.running} role="status">
          <Progress label={text('resolving')} value={share} />
          {text('resolvingTryingEachFixCopy')}
          <Button size="small" disabled={isStopping} onClick={stopResolving}>
            {t(isStopping ? 'app.batchScreen.stopping' : 'sewPath.stop')}
          </Button>
        </div>
      )}
      <NoticeArea>{!isResolving && <ResolveSummary isPast={!!check?.isStale && !isRunning} />}</NoticeArea>
      {check?.isStale && !isRunning && !isResolving && (
        <Notice
          kind="warning"
          className={styles.notice}
          actions={
            <Button size="small" look="primary" icon="again" onClick={checkAgain}>
              {text('checkAgain')}
            </Button>
          }
        >
          {text('designHasChangedSinceCheck')}
        </Notice>
      )}
      {check?.state === 'failed' && (
        <Notice
          kind="error"
          className={styles.notice}
          actions={
            <Button size="small" icon="again" onClick={checkAgain}>
              {text('checkAgain')}
            </Button>
          }
        >
          {t('app.designInfoBar.preflightCouldNotRunStitch')}{' '}
          {t('app.designInfoBar.checkSidecarStatusStatusBar')}
        </Notice>
      )}
      {check?.result && (
        <div className={styles.result} data-stale={check.isStale || undefined}>
          {groups.length ? (
            <ul className={styles.findings}>
              {groups.map((group) => (
                <FindingRow
                  key={group.code}
                  group={group}
                  canResolve={codes.includes(group.code)}
                  canLayOut={
                    OUTSIDE.includes(group.code) &&
                    (group.first.remedy !== 'besideHoop' || left.has(group.code))
                  }
                  onLeave={onClose}
                />
              ))}
            </ul>
          ) : (
            <Notice kind="success" role="note" className={styles.notice}>
              {text('noProblems')}
            </Notice>
          )}
          <DesignMetrics metrics={check.result.metrics} />
        </div>
      )}
    </Popover>
  )
}
