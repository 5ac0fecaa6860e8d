import { useStore } from 'zustand'
import { useTranslation } from '../../localisation'
import styles from './KeyPointer.module.css'
import { keyPointer } from './key-pointer'

const CROSS = 'M0 -13V-4M0 4V13M-13 0H-4M4 0H13'

/** The pointer that the keys move, drawn once by the window's root. Until it is used, it tells how. */
export function KeyPointer() {
  const { t } = useTranslation()
  const { at, isNew } = useStore(keyPointer)
  if (!at) return null
  return (
    <div className={styles.pointer} style={{ left: at.x, top: at.y }}>
      <svg viewBox="-14 -14 28 28" aria-hidden="true">
        <path d={CROSS} />
        <path d={CROSS} />
        <circle r="1" />
      </svg>
      {isNew && <span className={styles.how}>{t('canvas.keyPointer')}</span>}
    </div>
  )
}
