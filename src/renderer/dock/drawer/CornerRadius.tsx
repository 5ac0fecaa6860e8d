import { useTranslation } from '../../localisation'
import { roundedCornerMm } from '../../tools/place-shape/placing-shape'
import { SliderField, tipAttributes } from '../../ui'
import styles from './DockDrawer.module.css'

/** Of the rounded rectangles that are placed from now on. */
export function CornerRadius() {
  const { t } = useTranslation()
  return (
    <div className={styles.radius} {...tipAttributes({ tip: t('app.canvasDock.cornersRadiusMmHeldHalf') })}>
      {t('app.cornersControl.cornerRadius')}
      <SliderField
        label={t('app.canvasDock.cornerRadiusMm')}
        value={roundedCornerMm.use()}
        min={0.5}
        max={25}
        step={0.5}
        decimals={1}
        after="mm"
        onPreview={roundedCornerMm.set}
        onCommit={roundedCornerMm.set}
      />
    </div>
  )
}
