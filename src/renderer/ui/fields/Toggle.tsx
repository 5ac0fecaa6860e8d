import type { ReactNode } from 'react'
import { classes } from '../classes'
import { type TipProps, tipAttributes } from '../tip'
import styles from './Toggle.module.css'

interface CheckProps extends TipProps {
  checked: boolean
  onChange: (checked: boolean) => void
  label?: ReactNode
  /** The accessible name where the label stands elsewhere. */
  'aria-label'?: string
  disabled?: boolean
}

interface ToggleProps extends CheckProps {
  /** Label at the left, switch at the right end of the row. */
  row?: boolean
}

/** A switch, for what takes effect at once: `<Toggle checked={snap} onChange={setSnap} label="Snap to edges" />`. */
export function Toggle({ row, ...check }: ToggleProps) {
  return <Check {...check} role="switch" look={classes(styles.toggle, row && styles.row)} />
}

interface CheckboxProps extends CheckProps {
  /** Some of what it stands for is on. */
  mixed?: boolean
}

/** A tick, for what is chosen now and done later, and for several of a list. */
export function Checkbox({ mixed, ...check }: CheckboxProps) {
  return <Check {...check} mixed={mixed} look={styles.checkbox} />
}

function Check({
  checked,
  onChange,
  label,
  disabled,
  mixed,
  look,
  role,
  tip,
  keys,
  reason,
  ...named
}: CheckboxProps & { look: string; role?: 'switch' }) {
  return (
    <label className={look} {...tipAttributes({ tip, keys, reason: disabled ? reason : undefined })}>
      <input
        type="checkbox"
        role={role}
        aria-label={named['aria-label']}
        ref={(input) => {
          if (input) input.indeterminate = !!mixed
        }}
        checked={checked}
        disabled={disabled}
        onChange={(event) => onChange(event.target.checked)}
      />
      {label && <span>{label}</span>}
    </label>
  )
}
