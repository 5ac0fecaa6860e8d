/*
 * Shows the verdict on the design in front as an icon, a tip and a count, and toggles the panel
 * with the details. The verdict is derived from the stored check on each render, while the state
 * held here is just the pressed button and its tab. Opening also starts a new check, whose result
 * reaches button and panel through the shared store.
 */
import { useState } from 'react'
import { groupFindings } from '../../shared/preflight/findings'
import { useDesign, useShownTabId } from '../document/open-designs'
import type { IconName } from '../icons'
import { useTranslation } from '../localisation'
import { Button, classes, loadedLater, Spinner } from '../ui'
import { runCheck, type ShownCheck, useCheck, type Verdict, verdictOf } from './checks'
import styles from './PreflightButton.module.css'
import { forgetResolving, useResolving } from './resolving'

const PreflightPanel = loadedLater(() => import('./PreflightPanel'), 'PreflightPanel')

const ICONS: Readonly<Record<Exclude<Verdict, 'running'>, IconName>> = {
  idle: 'shield',
  clean: 'shieldTick',
  issues: 'shieldWarning',
}

/** Tells whether the design will sew, and opens the panel that says why not. */
export function PreflightButton() {
  const { t } = useTranslation()
  const text = (key: string) => t(`app.designInfoBar.${key}`)
  const check = useCheck()
  const verdict = verdictOf(check)
  const { isRunning: isResolving } = useResolving()
  // No icon means work in progress: the button then shows the spinner in place of its name.
  const icon = verdict === 'running' || isResolving ? undefined : ICONS[verdict]
  const canSew = useDesign(({ shapes }) => shapes.some(({ closed }) => closed))
  const tabId = useShownTabId()
  const [opened, setOpened] = useState<{ anchor: Element; tabId: string } | null>(null)
  // A panel opened in tab a isn't drawn while tab b is in front, and is drawn again when a
  // returns, as long as the state is kept.
  const anchor = opened?.tabId === tabId ? opened.anchor : null
  const problems = verdict === 'issues' && !isResolving ? problemCount(check) : 0
  const tips: Readonly<Record<Verdict, string>> = {
    running: 'checkWhetherDesignWillActually',
    idle: check?.isStale ? 'designHasChangedSinceLast' : 'checkWhetherDesignWillActually',
    clean: 'preflightFoundNoProblemsDesign',
    issues: 'preflightFoundIssuesDesignOpen',
  }
  // Another design that comes to the front leaves what Resolve has told.
  const close = () => {
    setOpened(null)
    forgetResolving()
  }
  const press = (button: Element) => {
    if (anchor) return close()
    setOpened({ anchor: button, tabId })
    // While Resolve runs no check is started here, as it runs one itself after a change.
    if (!isResolving) void runCheck()
  }
  return (
    <>
      <Button
        look="quiet"
        size="small"
        icon={icon}
        className={classes(styles.button, styles[verdict])}
        data-verdict={verdict}
        disabled={!canSew || verdict === 'running'}
        tip={text(tips[verdict])}
        aria-expanded={!!anchor}
        onClick={({ currentTarget }) => press(currentTarget)}
      >
        {icon ? (
          text('preflight')
        ) : (
          <span className={styles.checking}>
            <Spinner size={14} />
            {isResolving ? t('app.preflightPanel.resolving') : text('checking')}
          </span>
        )}
        {problems > 0 && <span className={styles.count}>{problems}</span>}
      </Button>
      {anchor && <PreflightPanel anchor={anchor} onClose={close} />}
    </>
  )
}

/**
 * Counts groups, not single findings: three groups of severity error, warning and info give 2.
 * With the verdict "issues", a check without a result has failed and counts as 1.
 */
const problemCount = (check: ShownCheck | null) =>
  check?.result
    ? groupFindings(check.result.findings).filter(({ severity }) => severity !== 'info').length
    : 1
