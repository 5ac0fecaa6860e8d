import type { ReactNode } from 'react'
import { classes } from './classes'
import styles from './Group.module.css'
import { tipAttributes } from './tip'

interface AttrGroupProps {
  title: string
  /** Stands in the place of the rows while they can't be used, and says why. */
  unavailable?: string
  children?: ReactNode
}

/** A titled group of rows in a panel. */
export function AttrGroup({ title, unavailable, children }: AttrGroupProps) {
  return (
    <fieldset className={styles.group}>
      <legend className={styles.title}>{title}</legend>
      {unavailable ? <p className={styles.note}>{unavailable}</p> : children}
    </fieldset>
  )
}

interface RowProps {
  label: string
  /** In quieter type after the label. */
  unit?: string
  tip?: string
  /** The control under the label, over the whole width. */
  stacked?: boolean
  children: ReactNode
}

/** A label and its control; the controls of all rows begin on one line. */
export function Row({ label, unit, tip, stacked, children }: RowProps) {
  return (
    <div className={classes(styles.row, stacked && styles.stacked)}>
      <span className={styles.label} {...tipAttributes({ tip })}>
        {label}
        {unit && <span className={styles.unit}> {unit}</span>}
      </span>
      <div className={styles.control}>{children}</div>
    </div>
  )
}
