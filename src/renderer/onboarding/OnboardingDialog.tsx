import { type ReactNode, useId, useRef } from 'react'
import { classes, Layer, trapTab, useModalFocus } from '../ui'
import styles from './OnboardingDialog.module.css'

interface OnboardingDialogProps {
  /** Says where in the flow the user is. */
  lead: ReactNode
  title: string
  text: string
  /** Fills the upper part. */
  picture?: ReactNode
  /** The way out, at the other end from the buttons. */
  aside?: ReactNode
  actions: ReactNode
  onEscape: () => void
  /** True when the key was used up. */
  onKey?: (event: KeyboardEvent) => boolean
  children?: ReactNode
}

/** One page of the first start. */
export function OnboardingDialog({
  lead,
  title,
  text,
  picture,
  aside,
  actions,
  onEscape,
  onKey,
  children,
}: OnboardingDialogProps) {
  const titleId = useId()
  const textId = useId()
  const dialog = useRef<HTMLDivElement>(null)
  useModalFocus(dialog, { focus: 'first' })
  return (
    <Layer
      className={styles.scrim}
      onEscape={onEscape}
      onKey={(event) => onKey?.(event) || trapTab(event, dialog.current)}
    >
      <div
        ref={dialog}
        className={classes(styles.dialog, !!picture && styles.pictured)}
        role="dialog"
        aria-modal="true"
        aria-labelledby={titleId}
        aria-describedby={textId}
        tabIndex={-1}
      >
        {picture}
        <div className={styles.page}>
          <div className={styles.lead}>{lead}</div>
          {/* The next page keeps the focus on the same button. */}
          <div aria-live="polite" aria-atomic="true">
            <h2 id={titleId} className={styles.title}>
              {title}
            </h2>
            <p id={textId} className={styles.text}>
              {text}
            </p>
          </div>
          {children}
        </div>
        <div className={styles.foot}>
          <div className={styles.aside}>{aside}</div>
          {actions}
        </div>
      </div>
    </Layer>
  )
}
