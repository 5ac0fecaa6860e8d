/*
 * Stacks the groups of layout settings in a rail and gives them all the same laying object, so a
 * choice made in one group shows in the others at the next drawing. No state is kept here.
 */
import { useTranslation } from '../../localisation'
import { AttrGroup, ScreenRail } from '../../ui'
import type { LayingOut } from '../laying-out/use-laying-out'
import { HoopRows } from './HoopRows'
import { JoinRows } from './JoinRows'
import { PositionRows, RehoopRows } from './LayoutRows'
import styles from './LayoutSettings.module.css'
import { MarkRows } from './MarkRows'

export interface LayoutSettingsProps {
  laying: LayingOut
}

/** What the user chooses about the layout. */
export function LayoutSettings({ laying }: LayoutSettingsProps) {
  const { t } = useTranslation()
  // The setup changes at once but the layout only when the worker answers, so for a moment these
  // rows may belong to a newer kind than the layout does.
  const isRehoop = laying.setup.kind === 'rehoop'
  return (
    <ScreenRail className={styles.rail} label={t('multiHoop.sections.layout')}>
      <AttrGroup title={t('multiHoop.sections.hoop')}>
        <HoopRows laying={laying} />
      </AttrGroup>
      <AttrGroup title={t('multiHoop.sections.layout')}>
        {isRehoop ? <RehoopRows laying={laying} /> : <PositionRows laying={laying} />}
      </AttrGroup>
      <AttrGroup title={t('multiHoop.sections.joins')}>
        <JoinRows laying={laying} />
      </AttrGroup>
      <AttrGroup title={t('multiHoop.sections.marks')}>
        <MarkRows laying={laying} />
      </AttrGroup>
    </ScreenRail>
  )
}
