import type { CSSProperties, Ref } from 'react'
import { type TipProps, tipAttributes } from '../tip'
import styles from './ColourField.module.css'
import { useChosenColour } from './use-chosen-colour'

interface ColourInputProps extends TipProps {
  label: string
  /** "#rrggbb" */
  value: string
  /** Several things with different colours: it shows them side by side. */
  colours?: readonly string[]
  /** With every movement in the picker. */
  onPick: (color: string) => void
  ref?: Ref<HTMLInputElement>
}

/** Any colour, chosen in the system's own picker and shown while it is being looked for. */
export const ColourInput = ({ label, value, colours, onPick, ref, ...tip }: ColourInputProps) => (
  <span
    className={styles.field}
    style={colours && ({ '--colours': stripes(colours) } as CSSProperties)}
    {...tipAttributes(tip)}
  >
    <input
      ref={ref}
      type="color"
      aria-label={label}
      value={value}
      onChange={(event) => onPick(event.target.value)}
    />
  </span>
)

const MOST_STRIPES = 4

function stripes(colours: readonly string[]): string {
  const shown = [...new Set(colours)].slice(0, MOST_STRIPES)
  const edge = (place: number) => `${(100 * place) / shown.length}%`
  return `linear-gradient(90deg, ${shown.map((colour, n) => `${colour} ${edge(n)} ${edge(n + 1)}`)})`
}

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
