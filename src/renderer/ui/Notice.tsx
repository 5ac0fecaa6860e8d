import { createContext, type HTMLAttributes, type ReactNode, use } from 'react'
import { Icon, type IconName } from '../icons'
import { useTranslation } from '../localisation'
import { IconButton } from './Button'
import { classes } from './classes'
import styles from './Notice.module.css'

export type NoticeKind = 'info' | 'success' | 'warning' | 'error'

const SIGNS: Record<NoticeKind, IconName> = {
  info: 'info',
  success: 'success',
  warning: 'warning',
  error: 'error',
}

interface NoticeProps extends Omit<HTMLAttributes<HTMLDivElement>, 'title'> {
  kind?: NoticeKind
  title?: ReactNode
  /** A button or two. */
  actions?: ReactNode
  onClose?: () => void
  /** Floats over the canvas rather than standing in a panel. */
  floating?: boolean
  children?: ReactNode
}

const IsInArea = createContext(false)

/** Where notices come and go. It stands there before them, so that each is read aloud, and only once. */
export const NoticeArea = (native: HTMLAttributes<HTMLDivElement>) => (
  <IsInArea value={true}>
    <div role="status" aria-atomic="false" {...native} />
  </IsInArea>
)

/** Tells what happened, in a panel or, `floating`, over the canvas. */
export function Notice({
  kind = 'info',
  title,
  actions,
  onClose,
  floating,
  children,
  className,
  ...native
}: NoticeProps) {
  const { t } = useTranslation()
  const ownRole = kind === 'error' ? 'alert' : 'status'
  return (
    <div
      role={use(IsInArea) ? undefined : ownRole}
      {...native}
      className={classes(styles.notice, styles[kind], floating && styles.floating, className)}
    >
      <Icon name={SIGNS[kind]} />
      <div className={styles.body}>
        <div className={styles.words} data-selectable>
          {title && <strong>{title} </strong>}
          {children}
        </div>
        {actions && <div className={styles.actions}>{actions}</div>}
      </div>
      {onClose && (
        <IconButton icon="close" size="small" label={t('app.preflightPanel.close')} onClick={onClose} />
      )}
    </div>
  )
}
