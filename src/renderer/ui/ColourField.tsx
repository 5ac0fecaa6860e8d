import type { Ref } from 'react'
import styles from './ColourField.module.css'
import { type TipProps, tipAttributes } from './tip'
import { useChosenColour } from './use-chosen-colour'

interface ColourInputProps extends TipProps {
  label: string
  /** "#rrggbb" */
  value: string
  /** With every movement in the picker. */
  onPick: (color: string) => void
  onLeave?: (color: string) => void
  ref?: Ref<HTMLInputElement>
}

/** Any colour, chosen in the system's own picker and shown while it is being looked for. */
export const ColourInput = ({ label, value, onPick, onLeave, ref, ...tip }: ColourInputProps) => (
  <span className={styles.field} {...tipAttributes(tip)}>
    <input
      ref={ref}
      type="color"
      aria-label={label}
      value={value}
      onChange={(event) => onPick(event.target.value)}
      onBlur={(event) => onLeave?.(event.target.value)}
    />
  </span>
)

interface ColourFieldProps extends TipProps {
  label: string
  /** "#rrggbb" */
  value: string
  /** Once, when the choice is made: it can be one command. */
  onCommit: (color: string) => void
}

/** Any colour, told of when it is chosen. */
export const ColourField = ({ value, onCommit, ...props }: ColourFieldProps) => (
  <ColourInput {...props} {...useChosenColour(value, onCommit)} />
)
