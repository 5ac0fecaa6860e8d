/*
 * Shows the request at the head of the dialog store as a modal box and sends the number of the
 * pressed button back through `answerAppDialog`. That call takes the request out of the store, so
 * the next one waiting appears by itself. Nothing about the queue is kept here.
 */
import { useEffect } from 'react'
import { useStore } from 'zustand'
import type { AppDialogRequest } from '../../bridge/dialogs'
import type { IconName } from '../icons'
import { Button, Dialog } from '../ui'
import styles from './AppDialog.module.css'
import { answerAppDialog, appDialogs, drawAppDialogs, shownAppDialog } from './app-dialogs'
import { buttonIcon } from './button-icon'

/**
 * Keyed by the request's kinds, so a new kind doesn't compile until it has a sign.
 */
const SIGNS: Record<AppDialogRequest['kind'], { icon: IconName; tone: 'info' | 'warning' | 'danger' }> = {
  info: { icon: 'info', tone: 'info' },
  question: { icon: 'question', tone: 'info' },
  warning: { icon: 'warning', tone: 'warning' },
  error: { icon: 'error', tone: 'danger' },
}

/** Three long buttons stand side by side. */
const WIDE = 620

/** Draws the message boxes of the application, for the life of the window. */
export function AppDialog() {
  const request = useStore(appDialogs, shownAppDialog)
  // Until this has run, and again after unmounting, `askAppDialog` doesn't queue its question but
  // resolves at once with the cancel button's number.
  useEffect(drawAppDialogs, [])
  // The key gives each request a fresh box, with nothing carried over from the last.
  return request && <MessageBox key={request.requestId} request={request} />
}

/**
 * Without a title the message moves up into its place and is left out of the body. Closing counts
 * as pressing `cancelId`.
 */
function MessageBox({ request }: { request: AppDialogRequest }) {
  const { kind, title, message, detail, thumb, buttons, defaultId, cancelId } = request
  return (
    <Dialog
      {...SIGNS[kind]}
      alert
      title={title || message}
      width={buttons.length > 2 ? WIDE : undefined}
      onClose={() => answerAppDialog(request, cancelId)}
      actions={buttons.map((label, button) => (
        <Button
          // biome-ignore lint/suspicious/noArrayIndexKey: a button is known by its number
          key={button}
          size="large"
          look={button === defaultId ? 'primary' : 'plain'}
          icon={buttonIcon(label)}
          data-first-focus={button === defaultId || undefined}
          onClick={() => answerAppDialog(request, button)}
        >
          {label}
        </Button>
      ))}
    >
      <div className={styles.body}>
        {thumb && <img className={styles.picture} src={thumb} alt="" />}
        <div className={styles.words} data-selectable>
          {title && message && <p className={styles.message}>{message}</p>}
          {detail && <p className={styles.detail}>{detail}</p>}
        </div>
      </div>
    </Dialog>
  )
}
