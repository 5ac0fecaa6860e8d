import { type ReactNode, useId, useLayoutEffect, useRef } from 'react'
import { Icon, type IconName } from '../../icons'
import { useTranslation } from '../../localisation'
import { IconButton } from '../Button'
import { classes } from '../classes'
import styles from './Dialog.module.css'
import { Layer } from './Layer'
import { pressFirst, trapTab, useModalFocus } from './modal-focus'

interface DialogProps {
  title: string
  /** Escape, the close button and, with `closesOnPressOutside`, a press beside the dialog. */
  onClose: () => void
  icon?: IconName
  tone?: 'info' | 'warning' | 'danger'
  /** Width in pixels; it shrinks in a narrow window. */
  width?: number
  /** The buttons at the foot, the primary one last. Mark the one that gets the focus with `data-first-focus`. */
  actions?: ReactNode
  /** Stands at the other end of the foot. */
  aside?: ReactNode
  /** For a question that has to be answered. */
  alert?: boolean
  closesOnPressOutside?: boolean
  /** The content brings its own margins. */
  flush?: boolean
  children?: ReactNode
}

/**
 * A dialog over the dimmed window. It has the keys while it is open, and the focus returns afterwards.
 *
 *     <Dialog title="Merge designs" onClose={close} actions={<Button look="primary" data-first-focus …/>}>…</Dialog>
 */
export function Dialog({
  title,
  onClose,
  icon,
  tone = 'info',
  width = 440,
  actions,
  aside,
  alert,
  closesOnPressOutside,
  flush,
  children,
}: DialogProps) {
  const { t } = useTranslation()
  const titleId = useId()
  const dialog = useRef<HTMLDivElement>(null)
  useModalFocus(dialog)
  useLayoutEffect(() => {
    if (alert) window.desktop?.forgetKeys?.()
  }, [alert])
  return (
    <Layer
      className={styles.scrim}
      onEscape={onClose}
      onKey={(event) => trapTab(event, dialog.current) || pressFirst(event, dialog.current)}
      onPointerDown={(event) => {
        if (closesOnPressOutside && event.target === event.currentTarget) onClose()
      }}
    >
      {/* biome-ignore lint/a11y/useAriaPropsSupportedByRole: either of the roles supports them */}
      <div
        ref={dialog}
        className={styles.dialog}
        style={{ width }}
        role={alert ? 'alertdialog' : 'dialog'}
        aria-modal="true"
        aria-labelledby={titleId}
        tabIndex={-1}
      >
        <div className={styles.head}>
          {icon && (
            <span className={classes(styles.sign, styles[tone])}>
              <Icon name={icon} size={20} />
            </span>
          )}
          <h2 id={titleId} className={styles.title}>
            {title}
          </h2>
          <IconButton icon="close" label={t('app.preflightPanel.close')} keys="Escape" onClick={onClose} />
        </div>
        <div className={classes(styles.body, flush && styles.flush)}>{children}</div>
        {(actions || aside) && (
          <div className={styles.foot}>
            <div className={styles.aside}>{aside}</div>
            {actions}
          </div>
        )}
      </div>
    </Layer>
  )
}

interface ScreenProps {
  title: string
  onClose: () => void
  icon?: IconName
  /** Stands in the head, between the title and the close button. */
  tools?: ReactNode
  /** The foot: what ends the work of the screen, the primary button last. */
  actions?: ReactNode
  aside?: ReactNode
  /** What becomes of the work when the screen is closed, where that isn't plain. */
  closeTip?: string
  /** The window is seen all round the screen, where there is room. */
  framed?: boolean
  /** It takes the place of a screen that was there while this one was awaited. */
  follows?: boolean
  children: ReactNode
}

/** A full-window screen over the editor, below the title bar. Its body fills the room and lays itself out. */
export function Screen({
  title,
  onClose,
  icon,
  tools,
  actions,
  aside,
  closeTip,
  framed,
  follows,
  children,
}: ScreenProps) {
  const { t } = useTranslation()
  const titleId = useId()
  const screen = useRef<HTMLDivElement>(null)
  useModalFocus(screen)
  return (
    <Layer
      ref={screen}
      className={classes(styles.screen, framed && styles.framed, follows && styles.follows)}
      onEscape={onClose}
      onKey={(event) => trapTab(event, screen.current)}
      role="dialog"
      aria-labelledby={titleId}
      tabIndex={-1}
    >
      <div className={styles.bar}>
        {icon && <Icon name={icon} size={20} />}
        <h1 id={titleId} className={styles.screenTitle}>
          {title}
        </h1>
        <div className={styles.tools}>{tools}</div>
        <IconButton
          icon="close"
          size="large"
          label={t('app.preflightPanel.close')}
          tip={closeTip ?? t('app.preflightPanel.close')}
          keys="Escape"
          onClick={onClose}
        />
      </div>
      <div className={styles.room}>{children}</div>
      {(actions || aside) && (
        <div className={styles.foot}>
          <div className={styles.aside}>{aside}</div>
          {actions}
        </div>
      )}
    </Layer>
  )
}
