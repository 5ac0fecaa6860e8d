import type { ReactNode } from 'react'
import styles from './Heard.module.css'

/** Never seen, and read aloud whenever it changes. It has to stand there before it has something to say. */
export const Heard = ({ children }: { children: ReactNode }) => (
  <span className={styles.heard} aria-live="polite" aria-atomic="true">
    {children}
  </span>
)
