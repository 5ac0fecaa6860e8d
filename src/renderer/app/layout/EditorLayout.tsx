import type { ReactNode } from 'react'
import { NoticeArea } from '../../ui'
import styles from './EditorLayout.module.css'

interface EditorLayoutProps {
  /** What is done with the design. As wide as the window, so that it needs few rows. */
  ribbon?: ReactNode
  /** A `SidePanel` at either side. */
  left?: ReactNode
  right?: ReactNode
  /** The room between the panels, with whatever floats over it. */
  canvas: ReactNode
  /** The one-line message over the foot of the canvas. */
  notice?: ReactNode
  /** One line of facts under the canvas. */
  info?: ReactNode
  /** These two share the row at the foot. */
  status?: ReactNode
  player?: ReactNode
}

/** Where the parts of the editor stand. It knows none of them; a place without content takes no room. */
export function EditorLayout({
  ribbon,
  left,
  right,
  canvas,
  notice,
  info,
  status,
  player,
}: EditorLayoutProps) {
  return (
    <div className={styles.layout}>
      {ribbon}
      <div className={styles.middle}>
        {left}
        <div className={styles.centre}>
          <main className={styles.canvas} data-region>
            {canvas}
            <NoticeArea className={styles.notice}>{notice}</NoticeArea>
          </main>
          {info}
        </div>
        {right}
      </div>
      <div className={styles.foot} data-foot data-region>
        {status}
        {player}
      </div>
    </div>
  )
}
