import type { ButtonHTMLAttributes, Ref } from 'react'
import { Icon } from '../../icons'
import { classes } from '../classes'
import { type TipProps, tipAttributes } from '../tip'
import styles from './Swatch.module.css'

interface SwatchProps extends Omit<ButtonHTMLAttributes<HTMLButtonElement>, 'color'>, TipProps {
  /** Any colour of a style sheet; null for none. */
  color: string | null
  /** The colour's name, such as the thread it stands for. */
  label: string
  size?: number
  selected?: boolean
  ref?: Ref<HTMLButtonElement>
}

/** A colour to pick or to change: `<Swatch color="#c92a45" label="Crimson 1147" onClick={pick} />`. */
export function Swatch({ color, label, size = 24, selected, tip, keys, reason, ...native }: SwatchProps) {
  return (
    <button
      type="button"
      {...native}
      {...tipAttributes({ tip: tip ?? label, keys, reason })}
      className={classes(styles.swatch, color === null && styles.none, native.className)}
      style={{ width: size, height: size, backgroundColor: color ?? undefined }}
      aria-label={label}
      aria-pressed={selected}
    >
      {selected && <Icon name="tick" size={Math.round(size * 0.6)} />}
    </button>
  )
}
