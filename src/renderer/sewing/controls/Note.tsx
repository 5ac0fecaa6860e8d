import type { ReactNode } from 'react'
import { classes } from '../../ui'
import styles from './Note.module.css'

interface NoteProps {
  kind?: 'plain' | 'warning'
  action?: ReactNode
  children: ReactNode
}

/** A quiet line between the rows of a panel; nothing without a text. */
export const Note = ({ kind = 'plain', action, children }: NoteProps) =>
  children ? (
    <p className={classes(styles.note, styles[kind])}>
      <span>{children}</span>
      {action}
    </p>
  ) : null
