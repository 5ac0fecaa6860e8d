import type { ComponentProps } from 'react'
import { NumberField } from '../ui'
import styles from './Lettering.module.css'

/** A number of the lettering under its name: three of them stand side by side in the panel. */
export const Measure = (field: ComponentProps<typeof NumberField>) => (
  <div className={styles.measure}>
    <span aria-hidden>{field.label}</span>
    <NumberField {...field} />
  </div>
)
