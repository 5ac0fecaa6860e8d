import type { ReactNode } from 'react'
import styles from './EditorFrame.module.css'

interface EditorFrameProps {
  /** What is done with the design, above its tab. */
  ribbon?: ReactNode
  /** The open designs, above the canvas. */
  tabs?: ReactNode
  /** A `SidePanel` at either side. */
  left?: ReactNode
  right?: ReactNode
  /** The room between the panels, with whatever floats over it. */
  canvas: ReactNode
  /** The one-line message over the foot of the canvas. */
  notice?: ReactNode
  /** Under the canvas, as wide as it. */
  player?: ReactNode
  status?: ReactNode
}

/** Where the parts of the editor stand. It knows none of them; a place without content takes no room. */
export function EditorFrame({ ribbon, tabs, left, right, canvas, notice, player, status }: EditorFrameProps) {
  return (
    <div className={styles.frame}>
      <div className={styles.middle}>
        {left}
        <div className={styles.work}>
          {ribbon}
          {tabs}
          <main className={styles.canvas}>
            {canvas}
            {notice && <div className={styles.notice}>{notice}</div>}
          </main>
          {player}
        </div>
        {right}
      </div>
      {status}
    </div>
  )
}
