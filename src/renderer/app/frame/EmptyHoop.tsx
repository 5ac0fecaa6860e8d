import { useId } from 'react'
import styles from './EmptyHoop.module.css'

const STEP = 20

/** A hoop with its cloth and nothing on it. */
export function EmptyHoop() {
  const grid = useId()
  return (
    <svg className={styles.hoop} viewBox="0 0 400 400" aria-hidden="true">
      <defs>
        <pattern id={grid} width={STEP} height={STEP} patternUnits="userSpaceOnUse">
          <path d={`M${STEP} 0V${STEP}H0`} className={styles.grid} />
        </pattern>
      </defs>
      <rect x="20" y="20" width="360" height="360" rx="48" className={styles.ring} />
      <rect x="40" y="40" width="320" height="320" rx="30" className={styles.cloth} />
      <rect x="40" y="40" width="320" height="320" rx="30" fill={`url(#${grid})`} />
      <path d="M200 40v320M40 200h320" className={styles.axis} />
      <rect x="40" y="40" width="320" height="320" rx="30" className={styles.rim} />
    </svg>
  )
}
