import type { HTMLAttributes, ReactNode, Ref } from 'react'
import { Icon, type IconName } from '../icons'
import { classes } from './classes'
import styles from './ListRow.module.css'
import { type TipProps, tipAttributes } from './tip'

interface ListRowProps extends Omit<HTMLAttributes<HTMLDivElement>, 'title'>, TipProps {
  selected?: boolean
  /** Quieter, for what is hidden or switched off. */
  dimmed?: boolean
  /** Steps of indent in a tree. */
  depth?: number
  icon?: IconName
  /** A picture or a colour before the text. */
  picture?: ReactNode
  detail?: ReactNode
  /** Buttons at the end that show while the row is pointed at, holds the focus or is selected. */
  tools?: ReactNode
  ref?: Ref<HTMLDivElement>
  children: ReactNode
}

/** A row of a list. The list sets `role` and the keyboard's way through its rows (see `roveChoices`). */
export function ListRow({
  selected,
  dimmed,
  depth = 0,
  icon,
  picture,
  detail,
  tools,
  tip,
  keys,
  reason,
  className,
  children,
  ...native
}: ListRowProps) {
  return (
    <div
      {...native}
      {...tipAttributes({ tip, keys, reason })}
      className={classes(styles.row, selected && styles.selected, dimmed && styles.dimmed, className)}
      style={{ paddingLeft: 10 + 16 * depth, ...native.style }}
    >
      {picture}
      {icon && <Icon name={icon} />}
      <span className={styles.text}>{children}</span>
      {detail && <span className={styles.detail}>{detail}</span>}
      {tools && <span className={styles.tools}>{tools}</span>}
    </div>
  )
}
