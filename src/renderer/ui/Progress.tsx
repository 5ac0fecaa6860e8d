import { classes } from './classes'
import styles from './Progress.module.css'

interface ProgressProps {
  /** What is going on, for assistive technology. */
  label: string
  /** From 0 to 1; without it the bar only says that work goes on. */
  value?: number
}

export function Progress({ label, value }: ProgressProps) {
  const percent = value === undefined ? undefined : Math.round(Math.min(1, Math.max(0, value)) * 100)
  return (
    <div
      className={classes(styles.track, percent === undefined && styles.endless)}
      role="progressbar"
      aria-label={label}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={percent}
    >
      <div className={styles.bar} style={{ width: percent === undefined ? undefined : `${percent}%` }} />
    </div>
  )
}

/** A small turning ring for a wait inside a control or a row. */
export function Spinner({ size = 16 }: { size?: number }) {
  return (
    <svg className={styles.spinner} width={size} height={size} viewBox="0 0 16 16" aria-hidden="true">
      <circle cx="8" cy="8" r="6.2" />
      <path d="M8 1.8A6.2 6.2 0 0 1 14.2 8" />
    </svg>
  )
}
