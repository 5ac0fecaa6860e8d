/*
 * Keeps the corner radius as a stored choice outside the component, so that makeObjects can read
 * it without a render when a shape is placed. The slider writes it on preview as well as on
 * commit, and both go through the same setter. A stored text that gives zero or no number is read
 * as 3.
 */
import { CORNER_RADIUS_MAX_MM, CORNER_RADIUS_MIN_MM } from '../../../shared/document/settings/corner-settings'
import { useTranslation } from '../../localisation'
import { storedChoice } from '../../preferences/stored-choice'
import { SliderField, tipAttributes } from '../../ui'
import styles from './CornerRadius.module.css'

/** Of the rounded rectangle, in millimetres. */
export const roundedCornerMm = storedChoice('quendle.roundedCornerMm', (text) => Number(text) || 3, String)

/** Of the rounded rectangles that are placed from now on. */
export function CornerRadius() {
  const { t } = useTranslation()
  return (
    <div className={styles.radius} {...tipAttributes({ tip: t('app.canvasDock.cornersRadiusMmHeldHalf') })}>
      {t('app.cornersControl.cornerRadius')}
      <SliderField
        label={t('app.canvasDock.cornerRadiusMm')}
        value={roundedCornerMm.use()}
        min={CORNER_RADIUS_MIN_MM}
        max={CORNER_RADIUS_MAX_MM}
        step={0.5}
        decimals={1}
        after="mm"
        onPreview={roundedCornerMm.set}
        onCommit={roundedCornerMm.set}
      />
    </div>
  )
}
