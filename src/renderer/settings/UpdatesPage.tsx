/*
 * Shows the state of the updates and offers the action that fits it. The state starts as
 * NOT_ASKED, is filled by one request for the current state, and then follows the events from
 * appBridge. The buttons only send requests: what comes of them arrives as a new state, from which
 * the line, the progress bar and the button are all derived.
 */
import { useEffect, useState } from 'react'
import { version } from '../../../package.json'
import type { UpdateState } from '../../bridge/updates'
import { percentText } from '../../shared/localisation'
import { BrandMark } from '../brand/Brand'
import { appBridge } from '../bridge'
import { useTranslation } from '../localisation'
import { openScreen } from '../open-screens'
import { Button, classes, InfoTip, Progress } from '../ui'
import { SettingsCard } from './Setting'
import styles from './UpdatesPage.module.css'
import { useWebSite } from './use-web-site'

/**
 * The class that colours the status line. As a full Record it needs an entry for each new status.
 */
const TONES: Record<UpdateState['status'], 'ok' | 'active' | 'warn' | 'muted'> = {
  idle: 'muted',
  checking: 'active',
  upToDate: 'ok',
  available: 'active',
  downloading: 'active',
  downloaded: 'ok',
  unavailable: 'warn',
  error: 'warn',
}

/**
 * Shown until the first state arrives, with the version from package.json, so the page is never
 * without a version number.
 */
const NOT_ASKED: UpdateState = { status: 'idle', currentVersion: version, progress: null, message: null }

/** The installed version, and whether there is a newer one. The main process looks, downloads and installs. */
export function SettingsAbout() {
  const { t } = useTranslation()
  const webSite = useWebSite()
  const [state, setState] = useState(NOT_ASKED)
  useEffect(() => {
    // Becomes true with the first event, so that a slower answer from getState cannot overwrite
    // newer news with an older state.
    let isTold = false
    const stop = appBridge.updates.onState((next) => {
      isTold = true
      setState(next)
    })
    // A failed request is passed over in silence: the page keeps what it shows, and later events
    // still reach it.
    appBridge.updates.getState().then(
      (now) => isTold || setState(now),
      () => {},
    )
    return () => {
      // An answer that arrives after the page has closed is dropped by the same flag.
      isTold = true
      stop()
    }
  }, [])

  const { status, currentVersion, latestVersion, progress, message } = state
  // An available update whose version is unknown falls back to the plain text for that status.
  const isNamed = status === 'available' && latestVersion
  const line = isNamed
    ? t('settings.updates.status.availableVersion', { version: latestVersion })
    : t(`settings.updates.status.${status}`)
  // Progress counts to 100 and percentText takes a share of 1, so 42 is passed as 0.42. Null means
  // that the amount is unknown: the line then has no percentage and the bar below stands at 0.
  const share = status === 'downloading' && progress !== null ? ` ${percentText(progress / 100)}` : ''
  return (
    <SettingsCard
      title={
        <>
          {t('settings.updates.title')}
          <InfoTip label={t('settings.updates.title')}>{t('settings.updates.hint')}</InfoTip>
        </>
      }
    >
      <div className={styles.head}>
        <BrandMark size={44} />
        <div>
          <strong>Quendle Studio</strong>
          <p>{t('settings.updates.versionLabel', { version: currentVersion })}</p>
          <p className={classes(styles.line, styles[TONES[status]])} role="status">
            {(message ?? line) + share}
          </p>
          {status === 'unavailable' && webSite && (
            <p className={styles.more}>{t('settings.updates.status.unavailableSub')}</p>
          )}
        </div>
      </div>
      {status === 'downloading' && <Progress label={line} value={(progress ?? 0) / 100} />}
      <div className={styles.actions}>
        <UpdateButton state={state} />
        {webSite && (
          <Button onClick={() => window.open(`${webSite}/download`)}>
            {t('settings.updates.actions.downloadPage')}
          </Button>
        )}
        <Button onClick={() => openScreen('about')}>{t('settings.updates.actions.about')}</Button>
      </div>
    </SettingsCard>
  )
}

/**
 * One button for the next step: install once downloaded, download once available, and otherwise
 * check. In the states unavailable and error it can be pressed to try again.
 */
function UpdateButton({ state: { status, latestVersion = '' } }: { state: UpdateState }) {
  const { t } = useTranslation()
  const { updates } = appBridge
  if (status === 'downloaded') {
    return (
      <Button look="primary" onClick={() => updates.install()}>
        {t('settings.updates.actions.restartInstall')}
      </Button>
    )
  }
  if (status === 'available') {
    return (
      <Button look="primary" onClick={() => updates.download()}>
        {t('settings.updates.actions.downloadVersion', { version: latestVersion })}
      </Button>
    )
  }
  // The button is disabled during a check and a download, so neither is disturbed by another
  // check.
  const isChecking = status === 'checking'
  return (
    <Button icon="again" disabled={isChecking || status === 'downloading'} onClick={() => updates.check()}>
      {t(isChecking ? 'settings.updates.actions.checking' : 'settings.updates.actions.check')}
    </Button>
  )
}
