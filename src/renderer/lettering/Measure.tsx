import type { ComponentProps, ReactNode } from 'react'
import { NumberField } from '../ui'
import styles from './Lettering.module.css'

/** A control under its name, for those that need the whole width of a narrow panel or stand side by side. */
export const Titled = ({ label, children }: { label: string; children: ReactNode }) => (
  <div className={styles.titled}>
    <span aria-hidden>{label}</span>
    {children}
  </div>
)

/** A number of the lettering. */
export const LetteringNumber = (field: ComponentProps<typeof NumberField>) => (
  <Titled label={field.label}>
    <NumberField leaves {...field} />
  </Titled>
)
