import type { HTMLAttributes, ReactNode } from 'react'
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
  return (
    <div
      role={kind === 'error' ? 'alert' : 'status'}
      {...native}
      className={classes(styles.notice, styles[kind], floating && styles.floating, className)}
    >
      <Icon name={SIGNS[kind]} />
      <div className={styles.words} data-selectable>
        {title && <strong>{title} </strong>}
        {children}
      </div>
      {actions && <div className={styles.actions}>{actions}</div>}
      {onClose && (
        <IconButton icon="close" size="small" label={t('app.preflightPanel.close')} onClick={onClose} />
      )}
    </div>
  )
}
