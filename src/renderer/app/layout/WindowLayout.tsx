import type { ReactNode } from 'react'
import styles from './WindowLayout.module.css'

/** The title bar over everything else. */
export function WindowLayout({ titleBar, children }: { titleBar: ReactNode; children: ReactNode }) {
  return (
    <div className={styles.layout}>
      {titleBar}
      <div className={styles.body}>{children}</div>
    </div>
  )
}
