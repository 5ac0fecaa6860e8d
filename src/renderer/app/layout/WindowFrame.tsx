import type { ReactNode } from 'react'
import styles from './WindowFrame.module.css'

/** The title bar over everything else. */
export function WindowFrame({ titleBar, children }: { titleBar: ReactNode; children: ReactNode }) {
  return (
    <div className={styles.frame}>
      {titleBar}
      <div className={styles.body}>{children}</div>
    </div>
  )
}
