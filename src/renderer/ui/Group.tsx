import { createContext, type ReactNode } from 'react'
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

/** What the numbers of a row count. */
export const RowUnit = createContext<string | undefined>(undefined)

interface RowProps {
  label: string
  /** In quieter type after the label. */
  unit?: string
  tip?: string
  /** The control under the label, over the whole width. */
  stacked?: boolean
  /** Several controls, whose own names don't tell what they are for. */
  isGroup?: boolean
  children: ReactNode
}

/** A label and its control; the controls of all rows begin on one line. */
export function Row({ label, unit, tip, stacked, isGroup, children }: RowProps) {
  return (
    <div className={classes(styles.row, stacked && styles.stacked)}>
      <span className={styles.label} {...tipAttributes({ tip })}>
        {label}
        {unit && <span className={styles.unit}> {unit}</span>}
      </span>
      <div className={styles.control} {...(isGroup && { role: 'group', 'aria-label': label })}>
        <RowUnit value={unit}>{children}</RowUnit>
      </div>
    </div>
  )
}
