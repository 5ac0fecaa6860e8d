/*
 * Sets the extra stitches through change, which alters the setup and the present layout without
 * moving a hooping. Marks and their size are offered for a hoop that is moved over the fabric, a
 * frame with positions shows a note in their place, and basting is there for both.
 */
import { MULTI_HOOP_LIMITS } from '../../../shared/document/multi-hoop-limits'
import { useTranslation } from '../../localisation'
import { SliderRow, Toggle } from '../../ui'
import type { LayoutSettingsProps } from './LayoutSettings'
import styles from './LayoutSettings.module.css'

/** What is sewn beside the design, and pulled out afterwards. */
export function MarkRows({ laying: { setup, change } }: LayoutSettingsProps) {
  const { t } = useTranslation()
  // Switching the kind in HoopRows sets marks too, so a switch to a frame turns them off although
  // their toggle is then hidden.
  const { marks, markSizeMm, basting } = setup.settings
  return (
    <>
      {setup.kind === 'rehoop' ? (
        <>
          <Toggle
            row
            label={t('multiHoop.regMarks')}
            tip={t('multiHoop.regMarksTitle')}
            checked={marks}
            onChange={(marks) => change({ marks })}
          />
          <SliderRow
            unit="mm"
            label={t('multiHoop.markSize')}
            limits={MULTI_HOOP_LIMITS.markSizeMm}
            value={markSizeMm}
            onChange={(markSizeMm) => change({ markSizeMm })}
          />
        </>
      ) : (
        <p className={styles.note}>{t('multiHoop.noMarks')}</p>
      )}
      <Toggle
        row
        label={t('multiHoop.basting')}
        tip={t('multiHoop.bastingTitle')}
        checked={basting}
        onChange={(basting) => change({ basting })}
      />
    </>
  )
}
