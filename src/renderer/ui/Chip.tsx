import type { ReactNode } from 'react'
import styles from './Chip.module.css'
import { classes } from './classes'
import { type TipProps, tipAttributes } from './tip'

interface ChipProps extends TipProps {
  isOn: boolean
  /** A small number after the label. */
  count?: number
  disabled?: boolean
  onClick: () => void
  children: ReactNode
}

/** One of many small choices that stand side by side. The keyboard focus stays where it is. */
export const Chip = ({ isOn, count, disabled, onClick, children, ...tip }: ChipProps) => (
  <button
    type="button"
    className={classes(styles.chip, isOn && styles.on)}
    aria-pressed={isOn}
    aria-disabled={disabled || undefined}
    onMouseDown={(event) => event.preventDefault()}
    onClick={() => !disabled && onClick()}
    {...tipAttributes(tip)}
  >
    {children}
    {count !== undefined && <span className={styles.count}> {count}</span>}
  </button>
)
