import { type ReactNode, useId, useState } from 'react'
import { Icon } from '../icons'
import styles from './CollapsibleSection.module.css'
import { classes } from './classes'
import { readPanelSectionState, writePanelSectionState } from './panel-sections'
import { tipAttributes } from './tip'

interface CollapsibleSectionProps {
  /** Under this id the window remembers whether the section is open. */
  id: string
  label: string
  defaultOpen?: boolean
  /** The look inside another section. */
  sub?: boolean
  /** The look of a heading that holds sections. */
  group?: boolean
  /** Shown beside the heading while the body is hidden, such as a count. */
  summary?: ReactNode
  /** Opens the section whenever it changes to a new value. */
  openSignal?: unknown
  /** Closes it likewise. */
  closeSignal?: unknown
  /** Shows the body whatever the section remembers. */
  forceOpen?: boolean
  /** Takes the place of `defaultOpen` after all sections were opened or closed at once. */
  bulkInit?: boolean
  /** Stands under the heading, open or not. */
  pinned?: ReactNode
  title?: string
  children: ReactNode
}

const isNew = (signal: unknown, seen: unknown) => signal !== undefined && signal !== seen

/** A titled part of a panel that the user folds and unfolds. */
export function CollapsibleSection({
  id,
  label,
  defaultOpen = true,
  sub,
  group,
  summary,
  openSignal,
  closeSignal,
  forceOpen,
  bulkInit,
  pinned,
  title,
  children,
}: CollapsibleSectionProps) {
  const bodyId = useId()
  const [open, setOpen] = useState(() => readPanelSectionState()[id] ?? bulkInit ?? defaultOpen)
  const [seen, setSeen] = useState({ openSignal, closeSignal })
  const opens = isNew(openSignal, seen.openSignal)
  const closes = isNew(closeSignal, seen.closeSignal)
  if (opens || closes) {
    setSeen({
      openSignal: opens ? openSignal : seen.openSignal,
      closeSignal: closes ? closeSignal : seen.closeSignal,
    })
    setOpen(!closes)
  }
  const shown = forceOpen || open
  const Heading = sub ? 'h4' : 'h3'

  const toggle = () => {
    writePanelSectionState(id, !open)
    setOpen(!open)
  }

  return (
    <section className={classes(styles.section, sub && styles.sub, group && styles.group)}>
      <Heading>
        <button
          type="button"
          className={styles.heading}
          aria-expanded={shown}
          aria-controls={bodyId}
          onClick={toggle}
          {...tipAttributes({ tip: title })}
        >
          <span className={styles.chevron}>
            <Icon name="chevronRight" size={12} />
          </span>
          <span className={styles.label}>{label}</span>
          {!shown && summary !== undefined && <span className={styles.summary}>{summary}</span>}
        </button>
      </Heading>
      {pinned && <div className={styles.body}>{pinned}</div>}
      {shown && (
        <div id={bodyId} className={styles.body}>
          {children}
        </div>
      )}
    </section>
  )
}
