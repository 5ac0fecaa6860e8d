import { useState } from 'react'
import { MULTI_HOOP_LIMITS } from '../../../shared/document/multi-hoop-limits'
import { correctedBy, isCalibrated, type Offset } from '../../frames/calibrations'
import { useTranslation } from '../../localisation'
import { Button, Notice, NumberField, RowUnit } from '../../ui'
import styles from './calibrate.module.css'

const MISS_MAX_MM = 50
const CORRECTION_MAX_MM = MULTI_HOOP_LIMITS.correctionMm.max

const isWithin = (offsets: readonly Offset[], most: number) =>
  offsets.every(({ dx, dy }) => Math.max(Math.abs(dx), Math.abs(dy)) <= most)

interface CalibratePanelProps {
  /** Positions of the frame. */
  count: number
  /** With which the sew-out was made. */
  known?: readonly Offset[]
  /** Null forgets what was measured. */
  onSave: (corrections: Offset[] | null) => void
  onClose: () => void
}

/** Takes what was measured on a sew-out: by how much each position misses the one before it. */
export function CalibratePanel({ count, known, onSave, onClose }: CalibratePanelProps) {
  const { t } = useTranslation()
  const [misses, setMisses] = useState<readonly Offset[]>(() => Array(count).fill({ dx: 0, dy: 0 }))
  const corrected = correctedBy(known, misses, count)
  const problem = isWithin(misses, MISS_MAX_MM)
    ? isWithin(corrected, CORRECTION_MAX_MM)
      ? null
      : t('multiHoop.correctionLimit', { most: CORRECTION_MAX_MM })
    : t('multiHoop.missLimit')
  return (
    <fieldset className={styles.form} aria-label={t('multiHoop.calibrateLabel')}>
      <p className={styles.note}>{t('multiHoop.calibrateNote')}</p>
      <div className={styles.misses}>
        {misses.slice(1).map((miss, index) => {
          const position = index + 1
          const change = (part: Partial<Offset>) => setMisses(misses.with(position, { ...miss, ...part }))
          const n = position + 1
          return (
            <div key={position} className={styles.miss}>
              <span>{t('multiHoop.positionN', { n })}</span>
              <RowUnit value="mm">
                <NumberField
                  live
                  label={t('multiHoop.positionRight', { n })}
                  unit={t('multiHoop.right')}
                  step={0.1}
                  value={miss.dx}
                  onCommit={(dx) => change({ dx })}
                />
                <NumberField
                  live
                  label={t('multiHoop.positionDown', { n })}
                  unit={t('multiHoop.down')}
                  step={0.1}
                  value={miss.dy}
                  onCommit={(dy) => change({ dy })}
                />
              </RowUnit>
            </div>
          )
        })}
      </div>
      {problem && <Notice kind="warning">{problem}</Notice>}
      <div className={styles.buttons}>
        {isCalibrated(known) && (
          <Button look="quiet" tip={t('multiHoop.clearCalTitle')} onClick={() => onSave(null)}>
            {t('multiHoop.clearCalibration')}
          </Button>
        )}
        <Button onClick={onClose}>{t('multiHoop.cancel')}</Button>
        <Button
          look="primary"
          tip={t('multiHoop.saveCalTitle')}
          disabled={!!problem}
          onClick={() => onSave(corrected)}
        >
          {t('multiHoop.save')}
        </Button>
      </div>
    </fieldset>
  )
}
