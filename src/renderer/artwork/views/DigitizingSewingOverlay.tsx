import { useTranslation } from '../../localisation'
import styles from './DigitizingSewingOverlay.module.css'

/** A seam runs round the picture while its objects are made. */
export function DigitizingSewingOverlay() {
  const { t } = useTranslation()
  return (
    <div className={styles.overlay} aria-hidden="true">
      <svg className={styles.seam} aria-hidden="true">
        <rect className={styles.track} pathLength={1000} />
        <rect className={styles.lead} pathLength={1000} />
      </svg>
      <span className={styles.chip}>
        <span className={styles.needle} />
        {t('app.importScreen.digitizingTakesAWhile')}
      </span>
    </div>
  )
}
