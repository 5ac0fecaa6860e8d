import type { ReactNode } from 'react'
import { Icon, type IconName } from '../icons'
import styles from './EmptyState.module.css'

interface EmptyStateProps {
  icon?: IconName
  title: string
  /** What would stand here, or how to get it. */
  children?: ReactNode
  actions?: ReactNode
}

/** What a list, a panel or a screen shows while it has nothing to show. */
export function EmptyState({ icon, title, children, actions }: EmptyStateProps) {
  return (
    <div className={styles.empty}>
      {icon && <Icon name={icon} size={28} />}
      <p className={styles.title}>{title}</p>
      {children && <p className={styles.text}>{children}</p>}
      {actions && <div className={styles.actions}>{actions}</div>}
    </div>
  )
}
