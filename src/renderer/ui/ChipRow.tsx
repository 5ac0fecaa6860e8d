import type { ComponentProps } from 'react'
import styles from './ChipRow.module.css'
import { classes } from './classes'
import { Toolbar } from './Toolbar'

interface ChipRowProps extends ComponentProps<typeof Toolbar> {
  /** Where there is little height: what doesn't fit is scrolled to, also with the wheel. */
  isOneRow: boolean
}

/** Chips to choose from, in as many rows as they need. */
export const ChipRow = ({ isOneRow, className, ...native }: ChipRowProps) => (
  <Toolbar
    className={classes(styles.chips, isOneRow && styles.oneRow, className)}
    data-fading-ends={isOneRow || undefined}
    onWheel={({ deltaY, currentTarget }) => {
      currentTarget.scrollLeft += deltaY
    }}
    {...native}
  />
)
