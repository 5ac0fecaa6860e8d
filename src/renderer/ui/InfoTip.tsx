import { type ReactNode, useId, useState } from 'react'
import { classes } from './classes'
import styles from './InfoTip.module.css'
import { walksByKey } from './layers/lost-focus'
import { Popover } from './layers/Popover'

interface InfoTipProps {
  label: string
  /** For more than a sentence or two. */
  wide?: boolean
  children: ReactNode
}

/** An "i" that explains: its card shows while it is pointed at, and stays after a click. */
export function InfoTip({ label, wide, children }: InfoTipProps) {
  const [button, setButton] = useState<HTMLButtonElement | null>(null)
  const [hovered, setHovered] = useState(false)
  const [pinned, setPinned] = useState(false)
  const id = useId()
  const open = hovered || pinned
  return (
    <>
      <button
        ref={setButton}
        type="button"
        className={styles.button}
        aria-label={label}
        aria-expanded={open}
        aria-describedby={open ? id : undefined}
        onPointerEnter={() => setHovered(true)}
        onPointerLeave={() => setHovered(false)}
        onFocus={() => walksByKey() && setHovered(true)}
        onBlur={() => setHovered(false)}
        onClick={() => setPinned(!pinned)}
      >
        <span>i</span>
      </button>
      {open && button && (
        <Popover
          anchor={button}
          side="right"
          align="centre"
          gap={10}
          takesFocus={false}
          className={classes(styles.card, wide && styles.wide, !pinned && styles.passing)}
          onClose={() => {
            setPinned(false)
            setHovered(false)
          }}
        >
          <div id={id}>{children}</div>
        </Popover>
      )}
    </>
  )
}
