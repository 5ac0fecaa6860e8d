/*
 * Sets how joins run and how far pieces overlap. Both values go through change, which puts them
 * into the setup and the present layout at once, without the worker, so hoopings and joins stay
 * where they are.
 */
import { MULTI_HOOP_LIMITS } from '../../../shared/document/multi-hoop-limits'
import { useTranslation } from '../../localisation'
import { SliderRow, Toggle } from '../../ui'
import type { LayoutSettingsProps } from './LayoutSettings'
import styles from './LayoutSettings.module.css'

export function JoinRows({ laying: { setup, change } }: LayoutSettingsProps) {
  const { t } = useTranslation()
  // Taken from the setup, which is there even while no layout is.
  const { routeJoins, pieceOverlapMm } = setup.settings
  return (
    <>
      <Toggle
        row
        label={t('multiHoop.routeJoins')}
        tip={t('multiHoop.routeJoinsTitle')}
        checked={routeJoins}
        onChange={(routeJoins) => change({ routeJoins })}
      />
      <SliderRow
        unit="mm"
        label={t('multiHoop.pieceOverlap')}
        tip={t('multiHoop.pieceOverlapTitle')}
        limits={MULTI_HOOP_LIMITS.pieceOverlapMm}
        step={0.1}
        value={pieceOverlapMm}
        onChange={(pieceOverlapMm) => change({ pieceOverlapMm })}
      />
      <p className={styles.note}>{t('multiHoop.dragJoinNote')}</p>
    </>
  )
}
