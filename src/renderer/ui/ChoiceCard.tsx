import type { ButtonHTMLAttributes, ReactNode } from 'react'
import { Icon, type IconName } from '../icons'
import styles from './ChoiceCard.module.css'
import { classes } from './classes'

interface ChoiceCardProps extends ButtonHTMLAttributes<HTMLButtonElement> {
  icon: IconName
  title: string
  /** A line on what happens. */
  detail: ReactNode
  /** Colours the sign, to tell the choices apart. */
  tone?: 'danger' | 'info'
  /** Stands out as the usual choice. */
  usual?: boolean
  /** Further words, under a picture-like head: for a few choices side by side. */
  children?: ReactNode
}

/** A large button that goes on at once: one of a few ways to go, each with a word of explanation. */
export function ChoiceCard({ icon, title, detail, tone, usual, children, ...native }: ChoiceCardProps) {
  return (
    <button
      type="button"
      {...native}
      className={classes(
        styles.card,
        tone && styles[tone],
        usual && styles.usual,
        !!children && styles.upright,
        native.className,
      )}
    >
      <span className={styles.sign}>
        <Icon name={icon} size={20} />
      </span>
      <span className={styles.words}>
        <strong>{title}</strong>
        <span className={styles.detail}>{detail}</span>
        {children && <span className={styles.more}>{children}</span>}
      </span>
    </button>
  )
}
